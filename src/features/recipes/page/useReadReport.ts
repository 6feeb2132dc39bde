import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { convertedObjectIDsAfterSearch } from '@/content'
import type { SearchOrigin } from '@/core/navigation'

/** How near to the end of a page counts as read. */
const NEAR = 120

/** Tells the search service once that a recipe which it found was read to its end. For the scroll view of the page. */
export function useReadReport({ algoliaQueryID, algoliaIndex, algoliaObjectID }: SearchOrigin) {
  const isReported = useRef(false)
  return {
    scrollEventThrottle: 100,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
      const isRead = contentSize.height > 0 && contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR
      if (!isRead || isReported.current || !algoliaQueryID || !algoliaIndex || !algoliaObjectID) return
      isReported.current = true
      convertedObjectIDsAfterSearch({
        index: algoliaIndex,
        queryID: algoliaQueryID,
        objectIDs: [algoliaObjectID],
        eventName: 'Recipe Read',
      })
    },
  }
}
