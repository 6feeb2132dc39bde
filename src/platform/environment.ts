import { Dimensions, Platform } from 'react-native'
import { getScreenWidth, settings } from '@/platform'

export const isAndroid = Platform.OS === 'android'
export const isIos = Platform.OS === 'ios'

/** The window's size at start; turning the device doesn't change it. */
export const dimensions = { screenWidth: getScreenWidth(), screenHeight: Dimensions.get('window').height }

export const BASE_URL = settings.API_BASE_URL
export const DYNAMO_BASE_URL = settings.AWS_API_BASE_URL
/** The folder of the web site's uploads, ending in a slash. */
export const ASSETS_URL = settings.ASSETS_URL
