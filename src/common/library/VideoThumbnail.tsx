/*
 * Shows a video's still picture and opens the player on a tap. `usePicture` looks the picture up
 * and has three outcomes: undefined while the lookup runs, an empty string when there is no video
 * address, and otherwise an address. The component turns these into a skeleton, the title with a
 * play sign, or the image. An image that fails to load falls back to the title as well.
 */
import Play from 'lucide-react-native/icons/play'
import { useEffect, useState } from 'react'
import { type DimensionValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getVimeoThumbnailFallback, getVimeoVideoInfo } from '@/content'
import { translate } from '@/i18n'
import type { Maybe } from '@/model/records/maybe'
import { AeroSkeletonView, aeroTheme, Image, Text } from '@/ui'
import { VideoModal } from './VideoModal'

interface VideoThumbnailProps {
  vimeoUrl: Maybe<string>
  /** Shows where no picture can. */
  title?: Maybe<string>
  /**
   * When given, it decides the size together with `width`, and `aspectRatio` is ignored.
   */
  height?: number
  width?: DimensionValue
  /** Where there is no height. */
  aspectRatio?: number
  style?: StyleProp<ViewStyle>
}

/** The address of a video's picture: empty when it has none, undefined until that is known. */
function usePicture(url: Maybe<string>): string | undefined {
  // The picture is kept with the video address it was found for. After `url` changes, the old
  // picture no longer matches and counts as unknown until the new lookup answers.
  const [found, setFound] = useState<{ url: string; picture: string }>()
  useEffect(() => {
    if (!url) return
    // Lookups can finish out of order. The cleanup clears this flag, so an answer for an earlier
    // address, or one after unmounting, is dropped.
    let isCurrent = true
    getVimeoVideoInfo(url).then((info) => {
      if (isCurrent) setFound({ url, picture: info?.thumbnailUrl || getVimeoThumbnailFallback(url) })
    })
    return () => {
      isCurrent = false
    }
  }, [url])
  // Not undefined, which would leave the skeleton and the loading text up for a video that has no
  // address.
  if (!url) return ''
  return found?.url === url ? found.picture : undefined
}

/** A video as its picture. A tap plays it over the whole screen. */
export function VideoThumbnail(props: VideoThumbnailProps) {
  const { vimeoUrl, title, height, width = '100%', aspectRatio = 16 / 9, style } = props
  const [isOpen, setIsOpen] = useState(false)
  // Holds the address that failed and not a mere flag, so a different picture still gets its try.
  const [missing, setMissing] = useState<string>()
  const picture = usePicture(vimeoUrl)
  // With a height of 140 the box is exactly 140 high; without one, a box 320 wide becomes 180 high
  // at 16:9.
  const size = height === undefined ? { width, aspectRatio } : { width, height }
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-label={[translate('spoken.playVideo'), title].filter(Boolean).join(': ')}
        onPress={() => setIsOpen(true)}
        style={[styles.box, size, style]}
      >
        {picture === undefined && <AeroSkeletonView width="100%" height="100%" backgroundColor={light} />}
        {picture && picture !== missing ? (
          <Image uri={picture} onError={() => setMissing(picture)} style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.instead}>
            <Play size={40} color={colors.backgroundAlternativeTertiary} />
            <Text
              numberOfLines={2}
              text={picture === undefined ? 'Loading...' : title || 'Video'}
              style={styles.title}
            />
          </View>
        )}
      </Pressable>
      <VideoModal visible={isOpen} onClose={() => setIsOpen(false)} vimeoUrl={vimeoUrl} />
    </>
  )
}

const { colors, text } = aeroTheme
const light = colors.backgroundTertiary
const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: colors.borderPrimary },
  instead: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 12 },
  title: { ...text.regular.sm, textAlign: 'center', color: colors.textLighter },
})
