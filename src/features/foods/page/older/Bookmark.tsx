/*
 * Draws a button that adds a food to the baby's bookmarks or removes it. Whether it is kept comes
 * from the list when that is known, and otherwise from the last change made here. A press awaits
 * the server's answer, and only success changes the local state.
 */
import BookmarkIcon from 'lucide-react-native/icons/bookmark'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { tellIfRefused } from '@/common/tellIfRefused'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { known, useCreateBookmarkMutation, useDeleteBookmarkMutation, useGetBookmarksForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { PickedFood } from '@/model/foods'
import { getColor, Text, typography } from '@/ui'

/** Keeps a food to be tried later, also while the list that says whether it is on it can't be had. */
export function Bookmark({ item }: { item: PickedFood }) {
  const babyId = useAppSelector(selectActiveBabyId)
  const list = known(useGetBookmarksForBabyQuery(babyId))
  // Counts just while the list can't be had. It starts at false, so the first press then adds the
  // food.
  const [hasAdded, setAdded] = useState(false)
  const [createBookmark] = useCreateBookmarkMutation()
  const [deleteBookmark] = useDeleteBookmarkMutation()
  // Nothing can be pressed before it is clear whether a press adds or removes. The return stays
  // below the hooks, which must run on every draw.
  if (list.state === 'loading') return null
  const isKept = list.state === 'known' ? list.data.includes(item.id) : hasAdded

  const toggle = async () => {
    // Both mutations take the same argument, so isKept merely picks one. RTK Query resolves with
    // an error field instead of rejecting, which is why no try is needed.
    const { error } = await (isKept ? deleteBookmark : createBookmark)({
      babyId,
      foodId: item.id,
      titleForAnalytics: item.title,
    })
    tellIfRefused(!error, `later ${item.id}`)
    if (error) return
    // isKept is still the value from the draw that was pressed, even if the list has changed
    // during the wait. False therefore becomes true here and counts as an addition below.
    setAdded(!isKept)
    if (!isKept) trackPostHog(POSTHOG_EVENTS.foodTryLaterAdded, { foodName: item.title })
  }

  return (
    <Pressable
      accessibilityRole="button"
      aria-pressed={isKept}
      onPress={toggle}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <BookmarkIcon size={16} color={getColor('primary')} fill={isKept ? getColor('primary') : 'none'} />
      <Text tx="common.tryLater" style={styles.label} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  pressed: { opacity: 0.6 },
  label: { fontFamily: typography.primary.bold, fontSize: 13, lineHeight: 18, color: getColor('primary') },
})
