import { PixelRatio } from 'react-native'
import { columnsOf } from './tables'

it('gives each column room for its longest word, and three of them no more than a narrow phone has', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1)
  const rows = [
    ['Respiración', 'Unas ronchas, enrojecimiento', 'Silbidos, tos constante'],
    ['Piel', 'Leve'],
  ]
  const widths = columnsOf(rows).map(({ least }) => least)
  // As wide as these words are in the heaviest type, with the space beside them.
  for (const [index, width] of [93, 117, 82].entries()) expect(widths[index]).toBeGreaterThanOrEqual(width)
  expect(widths.reduce((sum, width) => sum + width, 0)).toBeLessThanOrEqual(318)
})
