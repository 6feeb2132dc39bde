import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import Nut from 'lucide-react-native/icons/nut'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image } from '@/ui'

const drawings = { food: Carrot, meal: CookingPot, custom: Nut }

interface ItemPictureProps {
  /** Tells what is drawn where there is no picture. */
  kind: keyof typeof drawings
  uri?: string
  isRound: boolean
}

/** Something to buy, as small as rows show it. */
export function ItemPicture({ kind, uri, isRound }: ItemPictureProps) {
  const Drawing = drawings[kind]
  return (
    <View aria-hidden style={[styles.tile, isRound && styles.round]}>
      {uri ? (
        <Image uri={uri} recyclingKey={uri} style={StyleSheet.absoluteFill} />
      ) : (
        <Drawing size={22} strokeWidth={1.75} color={colors.brandPrimary} />
      )}
    </View>
  )
}

const { colors } = aeroTheme

const SIZE = 48

const styles = StyleSheet.create({
  tile: {
    width: SIZE,
    height: SIZE,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.infoTertiary,
    overflow: 'hidden',
  },
  round: { borderRadius: SIZE / 2 },
})
