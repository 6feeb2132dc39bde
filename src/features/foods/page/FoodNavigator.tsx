/*
 * Builds the stack that begins with a food's page and can go on to its warning and its recipes.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { DEFAULT_STACK_NAVIGATOR_OPTIONS, lazyScreen, Routes, SCREEN_ANIMATION } from '@/core/navigation'
import { PlainScreen } from '@/core/navigation/PlainScreen'
import { FoodDetailsScreenV3 } from './FoodDetailsScreenV3'

const Stack = createNativeStackNavigator()

/**
 * The import stands inside a function, so the warning's module isn't loaded along with this one.
 * then picks the named export out of the module.
 */
const FoodWarningScreen = lazyScreen(() =>
  import('../warning/FoodWarningScreen').then((module) => module.FoodWarningScreen),
)

/** One food and what its page leads to. */
export const FoodNavigator = () => (
  <Stack.Navigator screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...SCREEN_ANIMATION }}>
    <Stack.Screen name={Routes.foodDetails} component={FoodDetailsScreenV3} />
    <Stack.Screen name={Routes.foodWarning} component={FoodWarningScreen} />
    <Stack.Screen name={Routes.foodRecipeDetails} component={PlainScreen} />
  </Stack.Navigator>
)
