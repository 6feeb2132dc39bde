/*
 * Draws a small tile with a picture or, without an address for one, an icon chosen by kind. It is
 * hidden from screen readers, so the name of the item has to be given beside it.
 */
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import Nut from 'lucide-react-native/icons/nut'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image } from '@/ui'

const drawings = { food: Carrot, meal: CookingPot, custom: Nut }

export interface ItemPictureProps {
  /** Tells what is drawn where there is no picture. */
  kind: keyof typeof drawings
  /**
   * An empty string counts as no picture too.
   */
  uri?: string
  isRound: boolean
  size?: number
}

/** Something to buy, as small as rows show it. */
export function ItemPicture({ kind, uri, isRound, size = 48 }: ItemPictureProps) {
  // The capital letter matters: JSX takes lower-case names for built-in elements.
  const Drawing = drawings[kind]
  // Half the size as radius makes a circle, 24 for 48, and overrides the 6 of the tile.
  return (
    <View aria-hidden style={[styles.tile, { width: size, height: size }, isRound && { borderRadius: size / 2 }]}>
      {uri ? (
        <Image uri={uri} recyclingKey={uri} style={StyleSheet.absoluteFill} />
      ) : (
        <Drawing size={22} strokeWidth={1.75} color={colors.brandPrimary} />
      )}
    </View>
  )
}

const { colors } = aeroTheme

const styles = StyleSheet.create({
  tile: {
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.infoTertiary,
    overflow: 'hidden',
  },
})
