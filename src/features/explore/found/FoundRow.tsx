/*
 * Draws one kind of search result as a titled row that scrolls sideways. While there are no cards
 * and a search runs, four placeholders stand in; once there are cards they are drawn, at half
 * opacity if they are old. An empty row whose search is over disappears together with its title.
 */
import type { ReactElement } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme, SectionHeader, useDrawnSoFar } from '@/ui'

interface FoundRowProps<Card> {
  title: string
  cards: readonly Card[]
  isSearching: boolean
  /** Those of the search before, until this one is answered. */
  areOld: boolean
  /** Of a card, for those still to come. */
  size: { width: number; height: number }
  onViewAll: () => void
  /**
   * `position` counts from 0 in the order of `cards`; callers use it to report which card was
   * tapped.
   */
  renderCard: (card: Card, position: number) => ReactElement
}

/** What was found of one kind, side by side; nothing at all where nothing was. */
export function FoundRow<Card extends { id: string }>(props: FoundRowProps<Card>) {
  const { title, cards, isSearching, areOld, size, onViewAll, renderCard } = props
  // Caps how many cards `slice` lets through below. It is called before the early return so that
  // the hook runs on each render.
  const drawn = useDrawnSoFar(cards.length, 5, 4)
  const isWaiting = cards.length === 0
  if (isWaiting && !isSearching) return null
  return (
    <View aria-busy={isSearching} style={styles.group}>
      <SectionHeader
        type="secondary"
        sectionTitle={title}
        showViewAll={!isWaiting}
        onPress={onViewAll}
        containerStyle={styles.inset}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.row, styles.inset, areOld && styles.old]}
      >
        {isWaiting
          ? ['a', 'b', 'c', 'd'].map((key) => (
              <AeroSkeletonView key={key} {...size} borderRadius={8} backgroundColor={backgroundTertiary} />
            ))
          : cards.slice(0, drawn).map((card, position) => <View key={card.id}>{renderCard(card, position)}</View>)}
      </ScrollView>
    </View>
  )
}

const { backgroundTertiary } = aeroTheme.colors
const styles = StyleSheet.create({
  group: { gap: 12 },
  inset: { paddingHorizontal: 16 },
  row: { gap: 16 },
  old: { opacity: 0.5 },
})
