/*
 * Lays library pages out in one horizontal row, under an optional heading. The card width follows
 * from the frame width, and the same width plus the gap serves both as the snap interval and as
 * the slot around each card.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LibraryPage } from '@/content'
import type { Maybe } from '@/model/records/maybe'
import { SectionHeader, SnapRow, useFrameWidth } from '@/ui'
import { LibraryCard } from './LibraryCard'

const GAP = 16

interface LibraryCarouselProps {
  items: Maybe<readonly LibraryPage[]>
  title?: Maybe<string>
  showTitle?: boolean
}

/** Pages of the library in a row that comes to rest with a card in place. It takes the whole width of the screen. */
export const LibraryCarousel = memo(function LibraryCarousel(props: LibraryCarouselProps) {
  const { items, title, showTitle = true } = props
  // In a frame 410 wide this is (410 - 10) * 0.425 = 170, so each slot and each snap step measure
  // 170 + 16 = 186.
  const width = Math.round((useFrameWidth() - 10) * 0.425)
  // The keys below read `page.sys.id`, so entries without an id have to go first. Null `items`
  // give an empty row, with the heading still in place.
  const pages = (items ?? []).filter((page) => page?.sys?.id)
  return (
    <View style={styles.column}>
      {showTitle && (
        <SectionHeader type="secondary" sectionTitle={title ?? ''} showViewAll={false} containerStyle={styles.title} />
      )}
      <SnapRow interval={width + GAP} paddingLeft={GAP} paddingRight={0}>
        {pages.map((page) => (
          <View key={page.sys.id} style={{ width: width + GAP }}>
            <LibraryCard page={page} width={width} />
          </View>
        ))}
      </SnapRow>
    </View>
  )
})

const styles = StyleSheet.create({ column: { gap: 12 }, title: { paddingHorizontal: GAP } })
