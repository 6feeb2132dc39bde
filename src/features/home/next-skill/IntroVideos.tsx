/*
 * Pages through short videos with the words of the current one below, and a main button that steps
 * to the next page or, on the last, begins. The index is the state they share: a swipe sets it
 * through the row, while the dots and the button go through `show`, which also moves the row. The
 * words are rich text where the video has it, otherwise the plain caption. A link in them goes
 * through `follow`, which tells the parent when it led to a screen of the app.
 */
import { INLINES, MARKS } from '@contentful/rich-text-types'
import { type ReactNode, useMemo, useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { ContentfulRichTextV3, VideoPlayer } from '@/content'
import type { SkillVideo } from '@/core/rest'
import { interpolateBabyName } from '@/model/texts'
import { openLink } from '@/platform'
import { pathOfAppLink } from '@/platform/allowedLinks'
import { AeroButton, aeroTheme, CustomToast, SheetScrollArea, type SnapHandle, SnapRow, Standing, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { captionOf } from './captions'

/** Upright, like the phones they were filmed with. A low window keeps room for the words and buttons. */
const sizeIn = (windowHeight: number) => {
  // The 440 is what the rest of the sheet gets. A window 700 high leaves 260, so a frame of 146.25
  // by 260; from 760 on it stays at 180 by 320.
  const height = Math.min(320, windowHeight - 440)
  return { width: (height * 9) / 16, height }
}

interface IntroVideosProps {
  videos: readonly SkillVideo[]
  babyName: string
  /** After the last video. */
  onBegin: () => void
  /** A link has led to another screen of the app. */
  onLeave: () => void
  /** Below the main button. */
  children: ReactNode
}

/** Videos to turn over like pages, each with its words. */
export function IntroVideos({ videos, babyName, onBegin, onLeave, children }: IntroVideosProps) {
  const row = useRef<SnapHandle>(null)
  const [index, setIndex] = useState(0)
  // The 40 matches the sheet's padding of 20 on either side. The same width serves as page width
  // and as snap interval; if they differed, the row would come to rest between two pages.
  const width = useFrameWidth() - 40
  const size = sizeIn(useWindowDimensions().height)
  // Falls back to the first video should the list have become shorter than the index. It is
  // undefined only for an empty list.
  const video = videos[index] ?? videos[0]
  // captionOf copies the whole document to put the name in, so the copy is kept until the video or
  // the name changes.
  const document = useMemo(() => video && captionOf(video, babyName), [video, babyName])
  // With three videos, index 2 is the last. The `>=` also covers an index beyond a shortened list,
  // where the button then begins and doesn't step further.
  const isLast = index >= videos.length - 1

  const show = (next: number) => {
    // Set at once, so the dots, words and button change without waiting for the row to report
    // where it has snapped.
    setIndex(next)
    row.current?.snapToItem(next)
  }
  const follow = async (url: unknown) => {
    // The address comes out of the rich text untyped; anything but a string with content is
    // dropped without a message.
    if (typeof url !== 'string' || !url) return
    // The outcome is awaited before onLeave, so a link that fails shows a toast and leaves the
    // sheet open.
    const isOpen = await openLink(url)
    if (!isOpen) CustomToast.show({ type: 'error', text1: 'Failed to open deep link' })
    // A page outside leaves this one as it is.
    else if (pathOfAppLink(url) !== undefined) onLeave()
  }

  return (
    <>
      <View style={styles.videos}>
        <SnapRow ref={row} interval={width} paddingLeft={0} paddingRight={0} onSnapToItem={setIndex}>
          {videos.map(({ vimeoUrl }) => (
            <View key={vimeoUrl} style={[styles.page, { width, height: size.height }]}>
              <VideoPlayer
                url={vimeoUrl}
                width={size.width}
                containerViewStyle={styles.frame}
                videoStyle={styles.video}
              />
            </View>
          ))}
        </SnapRow>
        <View style={styles.dots}>
          {videos.map(({ vimeoUrl, title }, place) => (
            <Pressable
              key={vimeoUrl}
              accessibilityRole="button"
              aria-label={title}
              aria-selected={place === index}
              hitSlop={10}
              onPress={() => show(place)}
              style={[styles.dot, place === index && styles.current]}
            />
          ))}
        </View>
      </View>
      <SheetScrollArea style={styles.caption}>
        {document ? (
          <ContentfulRichTextV3
            value={document}
            options={{
              renderMark: { [MARKS.BOLD]: (words) => <Text style={styles.bold}>{words}</Text> },
              renderNode: {
                // Replaces the renderer for links, so that a press goes through `follow` and the
                // sheet can make way for the screen it opens.
                [INLINES.HYPERLINK]: ({ data }, words) => (
                  <Text style={styles.link} onPress={() => follow(data.uri)}>
                    {words}
                  </Text>
                ),
              },
            }}
          />
        ) : (
          <Text text={interpolateBabyName(video?.caption ?? '', babyName)} style={styles.text} />
        )}
      </SheetScrollArea>
      <Standing style={styles.buttons}>
        <AeroButton text={isLast ? 'Continue' : 'Next'} onPress={isLast ? onBegin : () => show(index + 1)} />
        {children}
      </Standing>
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  videos: { gap: 12 },
  page: { alignItems: 'center', justifyContent: 'center' },
  frame: { borderRadius: 12, overflow: 'hidden' },
  video: { borderRadius: 12 },
  dots: { height: 8, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, opacity: 0.7, backgroundColor: '#CCCCCC' },
  current: { width: 8, height: 8, borderRadius: 4, opacity: 1, backgroundColor: '#666666' },
  // The page keeps its height from one video to the next.
  caption: { flexShrink: 1, minHeight: 72 },
  text: { ...text.regular.base, color: colors.textLighter },
  bold: { ...text.bold.base, color: colors.textLighter },
  link: { ...text.regular.base, textDecorationLine: 'underline', color: colors.brandPrimary },
  buttons: { gap: 12 },
})
