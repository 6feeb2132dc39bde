/*
 * Checks that a whole, a fractional and an excessive progress give the same share in the label and
 * the accessible value, while the left label names the bar.
 */
import { render, screen } from '@testing-library/react-native'
import { AeroLinearProgressBar } from './AeroLinearProgressBar'

it.each([
  [67, '67%'],
  [200 / 3, '67%'],
  [130, '100%'],
])('says and shows that %d percent are done', (progress, share) => {
  render(<AeroLinearProgressBar progress={progress} leftSideLabel="2/3" />)
  expect(screen.getByText(`${share} completed`)).toBeOnTheScreen()
  expect(screen.getByRole('progressbar', { name: '2/3' })).toHaveAccessibilityValue({ now: Number.parseInt(share, 10) })
})
