import { PixelRatio } from 'react-native'

/** How far text follows the phone's setting: what is read up to twice its size, a label as far as its place allows. */
export const growth = { reading: 2, label: 1.5, mark: 1.3 } as const

/** The parent's text is so large that a line holds clearly fewer words: icons and columns make room for them. */
export const isTextLarge = () => PixelRatio.getFontScale() > 1.2
