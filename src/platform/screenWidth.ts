import { Dimensions } from 'react-native'

/** The width that a full-width view has, in whole points. */
export const getScreenWidth = (): number => Math.trunc(Dimensions.get('screen').width)
