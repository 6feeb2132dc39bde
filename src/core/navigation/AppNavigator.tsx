/*
 * Wraps the root stack in the container, whose ref lets code outside of components navigate as
 * well.
 */
import { NavigationContainer } from '@react-navigation/native'
import { navigationRef } from './navigate'
import { AppStack } from './RootStack'

export const AppNavigator = () => (
  <NavigationContainer ref={navigationRef} navigationInChildEnabled documentTitle={{ enabled: false }}>
    <AppStack />
  </NavigationContainer>
)
