/*
 * Connects the numbers in the texts with the footnotes under them. The renderer reports the
 * footnotes it finds, state carries them to the list below, and a tap on a number hands that
 * list's view to `scrollTo`.
 */
import { useCallback, useRef, useState } from 'react'
import { View } from 'react-native'
import { handleDeeplinkClick } from '@/common/followLink'
import { RenderHtmlWithFootnotes } from '@/content'
import type { HtmlSection } from '@/model/records'
import { FoodFootnote } from '../html/FoodFootnote'
import { NothingYet } from './NothingYet'

type FootnotedTextProps = { sections: readonly HtmlSection[]; scrollTo: (target: View | null) => void }

/** Texts with their footnotes below; a tap on a number leads there. */
export function FootnotedText({ sections, scrollTo }: FootnotedTextProps) {
  const [footnotes, setFootnotes] = useState<string[]>([])
  // The view is read at the tap, when it is mounted. `collapsable={false}` keeps Android from
  // flattening it away, which would leave nothing to scroll to.
  const list = useRef<View>(null)
  const showFootnotes = useCallback(() => scrollTo(list.current), [scrollTo])
  // Stays below the hooks, which have to run on every render, with or without sections.
  if (sections.length === 0) return <NothingYet />
  return (
    <View>
      <RenderHtmlWithFootnotes
        sections={sections}
        onFootnotes={setFootnotes}
        onDeeplinkClick={handleDeeplinkClick}
        onFootnotePress={showFootnotes}
      />
      <View ref={list} collapsable={false}>
        <FoodFootnote footnotes={footnotes} />
      </View>
    </View>
  )
}
