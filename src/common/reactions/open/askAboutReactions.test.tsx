import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { reportAllergens } from '@/common/path/reportAllergens'
import { OpenSheets } from '@/ui'
import { untilJudged } from './askAboutReactions'

jest.mock('@/common/path/reportAllergens', () => ({ reportAllergens: jest.fn() }))
jest.mock('@/common/path/AllergenPictures', () => ({ AllergenPictures: () => null }))
jest.useFakeTimers()

const settle = () => act(async () => jest.advanceTimersByTimeAsync(500))
const press = async (name: RegExp) => {
  fireEvent.press(screen.getByText(name))
  await settle()
}

it('answers each time it is asked, also after a report that was refused', async () => {
  const ask = async () => {
    const end = jest.fn()
    act(() => void untilJudged('mia', [{ name: 'log-1 a1', allergens: ['egg'] }]).then(end))
    // First its code loads.
    await settle()
    await settle()
    return end
  }
  render(<OpenSheets />)
  jest.mocked(reportAllergens).mockResolvedValue(false)
  const first = await ask()
  await press(/^Mark as/)
  fireEvent.press(screen.getByTestId('backdrop'))
  await settle()
  expect(first).toHaveBeenCalledWith(false)

  jest.mocked(reportAllergens).mockResolvedValue(true)
  const second = await ask()
  await press(/^Mark as/)
  expect(second).toHaveBeenCalledWith(true)
})
