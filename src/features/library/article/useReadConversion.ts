import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { convertedObjectIDsAfterSearch } from '@/content'
import type { ScreenParams } from '@/core/navigation'

/** So near the end counts as having read it. */
const NEAR = 120

/** Tells the search service once that an article it found was read. Returns what the page's scroll view needs. */
export function useReadConversion(article: ScreenParams['article'], hasLoaded: boolean) {
  const { algoliaQueryID: queryID, algoliaIndex: index, algoliaObjectID: objectID } = article
  const isSent = useRef(false)
  return {
    scrollEventThrottle: 100,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, layoutMeasurement, contentSize } = nativeEvent
      const isNearEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR
      if (isSent.current || !hasLoaded || !isNearEnd || !queryID || !index || !objectID) return
      isSent.current = true
      convertedObjectIDsAfterSearch({ index, queryID, objectIDs: [objectID], eventName: 'Article Read' })
    },
  }
}
