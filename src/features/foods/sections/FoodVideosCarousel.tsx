/*
 * Draws one player per video, or a line that points to the other sections when there are none. The
 * url is the key, so it has to differ between the videos of a food.
 */
import { StyleSheet, View } from 'react-native'
import { VideoPlayer } from '@/content'
import type { Video } from '@/model/records'
import { Text, tw } from '@/ui'

/** A food's videos below each other. */
export const FoodVideosCarousel = ({ videos }: { videos: readonly Video[] }) =>
  videos.length > 0 ? (
    <View style={styles.list}>
      {videos.map(({ url, caption }) => (
        <VideoPlayer key={url} url={url} caption={caption} width={240} />
      ))}
    </View>
  ) : (
    <Text tx="error.readOtherSections" style={[tw('font-sofia-bold text-sm text-gray-300'), styles.none]} />
  )

const styles = StyleSheet.create({ list: { gap: 16 }, none: { minHeight: 100 } })
