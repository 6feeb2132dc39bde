/** Phones move their own pages. The browser's half draws the options that the app uses, without the library of looks behind theirs. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack'
