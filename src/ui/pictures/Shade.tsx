import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

const inks = { dark: '0, 0, 0', light: '255, 255, 255' }

interface ShadeProps {
  from: 'top' | 'bottom'
  /** How much of the height it takes to fade out. */
  reach?: number
  ink?: keyof typeof inks
  /** At the edge, from 0 to 1. */
  strength?: number
}

/** Lies over a picture, so that what is written there can be read. */
export const Shade = ({ from, reach = 1, ink = 'dark', strength = 0.6 }: ShadeProps) => (
  <LinearGradient
    colors={[`rgba(${inks[ink]}, ${strength})`, `rgba(${inks[ink]}, 0)`]}
    start={{ x: 0, y: from === 'top' ? 0 : 1 }}
    end={{ x: 0, y: from === 'top' ? reach : 1 - reach }}
    style={styles.layer}
  />
)

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
