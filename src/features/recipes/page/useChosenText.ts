import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView, View } from 'react-native'

/** From the top of the sections to their text: the pills and the gap below them. */
const PILLS = 62
const GAP = 8

/** Brings up the text that a parent has chosen, when it begins below the screen. */
export function useChosenText() {
  const scroll = useRef<ScrollView>(null)
  const frame = useRef<View>(null)
  const sections = useRef<View>(null)
  const place = useRef(0)
  const show = () =>
    frame.current?.measureInWindow((_x, top, _width, height) =>
      sections.current?.measureInWindow((_left, start) => {
        if (start + PILLS > top + height) scroll.current?.scrollTo({ y: place.current - GAP, animated: true })
      }),
    )
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    place.current = nativeEvent.layout.y
  }
  return { scroll, frame, area: { ref: sections, collapsable: false, onLayout }, show }
}
