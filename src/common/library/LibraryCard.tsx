/*
 * Shows one library page as a card and decides what a tap does. The helpers in `pages` derive the
 * title, picture, minutes and watched sign from the page, and `PageCard` lays them out. A video
 * plays in a modal that the card holds itself, while other pages are handed to `openPage`, which
 * navigates.
 */
import { memo, useState } from 'react'
import type { DimensionValue } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import type { LibraryPage } from '@/content'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { PageCard, PICTURE_HEIGHT } from './PageCard'
import { isWatched, minutesOf, openPage, pictureOf, titleOf } from './pages'
import { VideoModal } from './VideoModal'
import { VideoThumbnail } from './VideoThumbnail'

interface LibraryCardProps {
  page: LibraryPage
  width?: DimensionValue
}

/** A page of the library, of whatever kind; a tap opens it. */
export const LibraryCard = memo(function LibraryCard({ page, width = '48%' }: LibraryCardProps) {
  const [isPlaying, setIsPlaying] = useState(false)
  // Kinds that the app doesn't know arrive without an id.
  if (!page?.sys?.id) return null
  // Narrowed once, so that the thumbnail, the press handler and the modal agree on whether this is
  // a video.
  const video = page.__typename === 'Video' ? page : undefined
  // `openPage` has no case for videos, so without this branch a tap on the words of a video card
  // would do nothing. The thumbnail handles its own taps with a modal of its own.
  const open = () => {
    trackPostHog(POSTHOG_EVENTS.guidesSearchResultClicked, { title: titleOf(page) })
    if (video) setIsPlaying(true)
    else openPage(page)
  }
  return (
    <>
      <PageCard
        width={width}
        title={titleOf(page)}
        picture={pictureOf(page)}
        video={video && <VideoThumbnail vimeoUrl={video.vimeoUrl} title={video.title} height={PICTURE_HEIGHT} />}
        mark={page.__typename === 'PageFood' && <ReactionBadge food={{ id: page.sys.id, title: titleOf(page) }} />}
        minutes={minutesOf(page)}
        isWatched={isWatched(page)}
        onPress={open}
      />
      {video && <VideoModal visible={isPlaying} onClose={() => setIsPlaying(false)} vimeoUrl={video.vimeoUrl} />}
    </>
  )
})
