/*
 * Shows one food's texts and videos as the app renders them, for a food picked from a short list.
 * Each section with content becomes a sample with its own footnotes beneath it, and the food's
 * general videos come before those on its preparation.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { RenderHtmlWithFootnotes, renderHtmlString, types, VideoPlayer } from '@/content'
import { useGetFoodQuery } from '@/core/rest'
import type { HtmlSection } from '@/model/records'
import { Loading, Picker } from '@/ui'
import { Sample } from '../Sample'
import { useContentLanguage } from './useContentLanguage'

const foods = ['food-banana', 'food-egg', 'food-salmon', 'food-peanut', 'food-grape'].map((value) => ({
  value,
  label: value.replace('food-', ''),
}))

function Footnoted({ sections }: { sections: HtmlSection[] }) {
  // The renderer hands its notes over through `onFootnotes`, and storing them here brings the
  // second render that lists them. Each section has its own list, so the numbering starts again at
  // 1 in each.
  const [footnotes, setFootnotes] = useState<string[]>([])
  return (
    <View>
      <RenderHtmlWithFootnotes sections={sections} onFootnotes={setFootnotes} />
      {footnotes.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a repeated note has a repeated text
        <View key={index}>{renderHtmlString({ htmlString: `${index + 1}. ${text}`, type: types.FOOTNOTE })}</View>
      ))}
    </View>
  )
}

/** A food's page as its texts arrive: sections with footnotes, pictures and tables, then its videos. */
export function FoodTextPage() {
  const [id, setId] = useState('food-banana')
  const { data: food } = useGetFoodQuery({ id })
  useContentLanguage()
  // Stands below the hooks, which have to run in the same order whether or not the food has
  // arrived.
  if (!food) return <Loading />
  const { foodWarning, when, healthy, hazard, commonAllergen, altFood, videos, prep } = food
  // The key mounts the whole page afresh for another food, so no footnotes of the previous one
  // linger in a section of the same name.
  return (
    <View key={id}>
      <Picker options={foods} value={id} onChange={setId} />
      {Object.entries({ foodWarning, when, healthy, hazard, commonAllergen, altFood }).map(([name, sections]) =>
        sections.length > 0 ? (
          <Sample key={name} name={name}>
            <Footnoted sections={sections} />
          </Sample>
        ) : null,
      )}
      <Sample name="videos">
        {[...videos, ...prep.videos].map(({ url, caption }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page may show a video twice
          <VideoPlayer key={index} url={url} caption={caption} />
        ))}
      </Sample>
    </View>
  )
}
