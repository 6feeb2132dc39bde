import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { aeroTheme, useDrawnSoFar } from '@/ui'
import { AeroTastaraAccordion } from './AeroTastaraAccordion'
import { Cards } from './Cards'

/** What belongs to one stage of the guided path; without a title its items simply follow each other. */
export type Stage<Item> = { title?: string; items: readonly Item[] }

interface StageSectionsProps<Item> {
  stages: readonly Stage<Item>[]
  renderItem: (item: Item) => ReactNode
  isOneColumn?: boolean
}

/** As many cards as fill a screen, and how many follow at a time. */
const FIRST = 8
const STEP = 4

/** Each stage that holds something in a section of its own, all open at first. */
export function StageSections<Item>({ stages, renderItem, isOneColumn }: StageSectionsProps<Item>) {
  const filled = stages
    .map((stage, place) => ({ ...stage, hasLine: place > 0 && !isOneColumn }))
    .filter(({ items }) => items.length > 0)
  const count = filled.reduce((sum, { items }) => sum + items.length, 0)
  let left = useDrawnSoFar(count, FIRST, STEP)
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
    >
      {filled.map(({ title, items, hasLine }) => {
        const drawn = items.slice(0, left)
        left -= drawn.length
        if (drawn.length === 0) return null
        const cards = <Cards key={title ?? 'all'}>{drawn.map(renderItem)}</Cards>
        return title === undefined ? (
          cards
        ) : (
          <View key={title} style={[styles.stage, hasLine && styles.next]}>
            <AeroTastaraAccordion title={title} defaultOpen>
              {cards}
            </AeroTastaraAccordion>
          </View>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  stage: { marginBottom: 16 },
  next: { borderTopWidth: 1, borderTopColor: aeroTheme.colors.borderPrimary },
})
