/*
 * Turns the entries embedded in a rich text into React Native views. drawEntries returns the
 * render rules for block and inline embeds; both look up a node's target id among the linked
 * entries that came with the text and hand the match to the drawing for its type. Inline footnotes
 * show just a number, taken from their place in the list that footnotesOf builds from the same
 * links. Passages lead back into ContentfulRichText, which gets no options from here, so these
 * rules don't carry over to entries inside a passage. An entry that isn't found, or has no drawing
 * here, shows nothing.
 */
import type { NodeRenderer } from '@contentful/rich-text-react-renderer'
import { BLOCKS, INLINES } from '@contentful/rich-text-types'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import type { EmbeddedEntry, EntryLinks, PictureFile } from '@/model/records'
import { itemsOf } from '@/model/records/collections'
import type { Maybe } from '@/model/records/maybe'
import { getScreenWidth, openLink } from '@/platform'
import { Image, Text, tw } from '@/ui'
import { VideoPlayer } from '../video'
import { AccordionItem } from './AccordionItem'
import { ContentfulRichText } from './ContentfulRichText'
import type { RichTextOptions } from './drawings'

type EntryRules = {
  /** Leaves out entries that editors made for the web site, and shows passages made for the app. */
  byPlatform?: boolean
  pictureFit?: 'cover' | 'contain'
}

/**
 * A missing or empty list counts as meant for the app. ['Web'] alone is left out, while ['Web',
 * 'App'] stays.
 */
const isForApp = (platforms: Maybe<string[]>) => platforms?.includes('App') || !platforms?.includes('Web')

/**
 * Width over height: 1200 by 800 gives 1.5. A missing or zero side falls back to 4 / 3, so callers
 * can divide by the result.
 */
const ratioOf = (picture: Maybe<PictureFile>) =>
  picture?.width && picture.height ? picture.width / picture.height : 4 / 3

function Picture({ entry, fit }: { entry: EmbeddedEntry<'Image'>; fit: 'cover' | 'contain' }) {
  const { image, link } = entry
  if (!image?.url) return null
  // The height comes from the screen and not from the parent: on a screen 380 wide, a picture with
  // a ratio of 1.5 gets (380 - 20) / 1.5 = 240. In a narrower parent the height stays, and `fit`
  // decides whether the picture is cropped or shown whole.
  const height = (getScreenWidth() - 20) / ratioOf(image)
  const picture = (
    <Image
      uri={`${image.url}?fm=webp`}
      resizeMode={fit}
      accessibilityLabel={image.title ?? undefined}
      style={[styles.picture, { height }]}
    />
  )
  return link ? (
    <Pressable accessibilityRole="link" accessibilityLabel={image.title ?? undefined} onPress={() => openLink(link)}>
      {picture}
    </Pressable>
  ) : (
    picture
  )
}

const PictureRow = ({ entry }: { entry: EmbeddedEntry<'ImageRow'> }) => (
  <View style={styles.grid}>
    {itemsOf(entry.imagesCollection).map(({ sys, image }) => (
      <View key={sys.id} style={styles.half}>
        <Image
          uri={image?.url}
          accessibilityLabel={image?.title ?? undefined}
          style={[styles.rounded, { aspectRatio: ratioOf(image) }]}
        />
      </View>
    ))}
  </View>
)

const VideoRow = ({ entry }: { entry: EmbeddedEntry<'VideoRow'> }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.videos}>
    {itemsOf(entry.videosCollection).map(({ sys, vimeoUrl }) => (
      <VideoPlayer key={sys.id} url={vimeoUrl} width={200} height={400} />
    ))}
  </ScrollView>
)

function drawBlock(entry: EmbeddedEntry, { byPlatform, pictureFit = 'cover' }: EntryRules) {
  // Only types that carry `platforms` can be filtered, so an entry that came without the field is
  // drawn.
  if (byPlatform && 'platforms' in entry && !isForApp(entry.platforms)) return null
  switch (entry.__typename) {
    case 'Image':
      return <Picture entry={entry} fit={pictureFit} />
    case 'ImageRow':
      return <PictureRow entry={entry} />
    case 'Video':
      return <VideoPlayer url={entry.vimeoUrl} height={400} />
    case 'VideoRow':
      return <VideoRow entry={entry} />
    case 'Accordion':
      return <AccordionItem data={entry} />
    case 'PlatformSpecificEntry':
      // Without byPlatform a passage is dropped altogether, not shown unfiltered.
      return byPlatform ? drawPassage(entry) : null
    default:
      return null
  }
}

/**
 * Only the first platform counts, unlike in isForApp: ['Web', 'App'] is hidden, ['App', 'Web'] is
 * shown, and so is a passage that names no platform.
 */
const drawPassage = ({ platform, platformSpecificContent }: EmbeddedEntry<'PlatformSpecificEntry'>) =>
  platform?.[0] === 'Web' ? null : <ContentfulRichText value={platformSpecificContent?.json} />

const find = (entries: Maybe<readonly Maybe<EmbeddedEntry>[]>, { data }: Parameters<NodeRenderer>[0]) =>
  entries?.find((entry) => entry?.sys?.id === data.target?.sys?.id)

/** The references of a text, in the order of their numbers. */
export const footnotesOf = (links: Maybe<EntryLinks>): EmbeddedEntry<'Footnote'>[] =>
  (links?.entries?.inline ?? []).filter((entry) => entry?.__typename === 'Footnote')

/** Options that draw the entries embedded in a text. Make them once for each text. */
export function drawEntries(links: Maybe<EntryLinks>, rules: EntryRules = {}): RichTextOptions {
  const footnotes = footnotesOf(links)
  return {
    renderNode: {
      [BLOCKS.EMBEDDED_ENTRY]: (node) => {
        const entry = find(links?.entries?.block, node)
        return entry ? drawBlock(entry, rules) : null
      },
      [INLINES.EMBEDDED_ENTRY]: (node) => {
        const entry = find(links?.entries?.inline, node)
        if (entry?.__typename === 'Footnote') {
          // indexOf compares by identity, which works because `footnotes` holds the very objects
          // of the inline list that `find` searches. A note cited twice shows the same number both
          // times.
          return <Text style={styles.note}>({footnotes.indexOf(entry) + 1}).</Text>
        }
        return entry?.__typename === 'PlatformSpecificEntry' && rules.byPlatform ? drawPassage(entry) : null
      },
    },
  }
}

/**
 * The grid's margin of -4 cancels the outer padding of the halves, so a row of pictures reaches
 * both edges of its parent and keeps 8 between the two.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 8 },
  rounded: { borderRadius: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginHorizontal: -4 },
  half: { width: '50%', paddingHorizontal: 4 },
  videos: { gap: 16 },
  note: { ...tw('font-sofia-medium text-primary'), fontSize: 14, lineHeight: 24 },
})
