import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, drawEntries, ForReading } from '@/content'
import type { LinkedText } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'

/** Articles leave out what editors made for the web site; guides have no such passages. */
const RULES = { article: { byPlatform: true }, guide: { pictureFit: 'contain' } } as const

/** The body of an article, a guide or a topic, with the pictures, videos and notes embedded in it. */
export function ReadingText({ text, kind }: { text: Maybe<LinkedText>; kind: keyof typeof RULES }) {
  const links = text?.links
  const options = useMemo(() => drawEntries(links, RULES[kind]), [links, kind])
  return (
    <ForReading>
      <View style={styles.body}>
        <ContentfulRichText value={text?.json} options={options} />
      </View>
    </ForReading>
  )
}

const styles = StyleSheet.create({ body: { gap: 16 } })
