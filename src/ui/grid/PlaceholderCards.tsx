/*
 * Draws eight grey cards, each a picture with two bars below it for the lines of text. The size of
 * the picture follows from the card's width, so the caller decides on the columns.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView } from '../loading/AeroSkeletonView'
import { aeroTheme } from '../tokens/aero'

const { backgroundTertiary } = aeroTheme.colors

interface PlaceholderCardsProps {
  /**
   * Sets the height of the picture too: a width of 100 with the default ratio gives 100 / (1 /
   * 0.88), or 88.
   */
  cardWidth: number
  /** Width over height of the pictures to come. */
  aspectRatio?: number
}

/** The grid before its first foods have arrived. */
export const PlaceholderCards = ({ cardWidth, aspectRatio = 1 / 0.88 }: PlaceholderCardsProps) => (
  <View aria-busy style={styles.grid}>
    {['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'].map((key) => (
      <View key={key} style={{ width: cardWidth }}>
        <AeroSkeletonView height={cardWidth / aspectRatio} borderRadius={16} backgroundColor={backgroundTertiary} />
        <View style={styles.title} />
        <View style={styles.type} />
      </View>
    ))}
  </View>
)

const line = { borderRadius: 4, backgroundColor: backgroundTertiary }

/**
 * The cards wrap, so two stand side by side when twice `cardWidth` plus 48, for the gap and the
 * side paddings, fits the width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 16, paddingTop: 8, paddingHorizontal: 16 },
  title: { ...line, width: '64%', height: 16, marginTop: 12, marginBottom: 4 },
  type: { ...line, width: '40%', height: 12, marginVertical: 4 },
})
