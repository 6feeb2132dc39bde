import { Platform } from 'react-native'
// The package's main module would prepare a second styler, with the default looks.
import { create } from 'twrnc/create'
import { typography } from '../tokens/typography'
import { markResolved, type PlainStyle } from './resolved'

const { primary: sofia, secondary: europa } = typography

const colors = {
  primary: '#30384D',
  accent: '#9D3F21',
  secondary: '#F4F2F1',
  tertiary: '#EEEDF2',
  'success-primary': '#E7FDEF',
  'success-secondary': '#1B6E35',
  white: '#FFFFFF',
  black: '#171923',
  'gray-100': '#F5F5F7',
  'gray-200': '#E6E8EC',
  'gray-300': '#667085',
  'blue-10': '#E5EEFF',
  'blue-500': '#2B5CC0',
  'yellow-10': '#FFF3E5',
  'yellow-500': '#8A5200',
}

export type ColorName = keyof typeof colors

const styler = create(
  {
    theme: {
      extend: {
        colors,
        fontFamily: {
          sofia: sofia.regular,
          'sofia-medium': sofia.medium,
          'sofia-semibold': sofia.semibold,
          'sofia-bold': sofia.bold,
          'sofia-black': sofia.black,
          europa: europa.normal,
        },
        fontSize: { normal: ['15px', '20px'], md: ['17px', '24px'] },
      },
    },
  },
  Platform.OS,
  Platform.constants?.reactNativeVersion,
)

/** The style that a text of utility classes stands for: `tw('flex-1 px-4 text-primary')`. */
export const tw = (classes: string): PlainStyle => markResolved(styler.style(classes) as PlainStyle)

/** The value of a colour name of the utility classes, for properties that take a colour. */
export const getColor = (name: ColorName): string => colors[name]
