import {
  type NavigationProp,
  NavigationProvider,
  type ParamListBase,
  type Route,
  useTheme,
} from '@react-navigation/native'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type Props = {
  navigation: NavigationProp<ParamListBase>
  route: Route<string>
  isOpen: boolean
  /** Draws the header, for the pages that show one. */
  header: (() => ReactNode) | undefined
  style: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Headers are functions that may use hooks, and come and go while their page stays. */
const Header = ({ draw }: { draw: () => ReactNode }) => draw()

/** A navigator's page. Screen readers pass by those that aren't open. */
export function Page({ navigation, route, isOpen, header, style, contentStyle, children }: Props) {
  const { colors } = useTheme()
  return (
    <View aria-hidden={!isOpen} style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }, style]}>
      {header ? (
        <NavigationProvider navigation={navigation} route={route}>
          <View style={styles.header}>
            <Header draw={header} />
          </View>
        </NavigationProvider>
      ) : null}
      <View style={[styles.content, contentStyle]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  content: { flex: 1 },
})
