/*
 * Draws a food's preparation from top to bottom: square pictures, a disclaimer, one accordion for
 * the ages, wide pictures with optional captions, and videos. All of it comes from the one prep
 * record, and the component keeps no state. The accordion reports a change to trackAge, which
 * passes the title on to PostHog, while links inside the HTML go to handleDeeplinkClick.
 */
import { StyleSheet, View } from 'react-native'
import { handleDeeplinkClick } from '@/common/followLink'
import { VideoPlayer } from '@/content'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import type { FoodPreparation } from '@/model/records'
import { getScreenWidth } from '@/platform'
import { getColor, Image, Text, tw } from '@/ui'
import { RenderHtmlAccordian } from '../html/RenderHtmlAccordian'
import { DisclaimerHowToServe } from './DisclaimerHowToServe'

function trackAge({ title }: { title: string }) {
  // The title is trimmed before the check, so " 6 months " is reported as "6 months" and a title
  // of nothing but spaces sends no event.
  const tabName = title.trim()
  if (tabName) trackPostHog(POSTHOG_EVENTS.foodServeAgeClicked, { tabName })
}

/** How to prepare a food for each age. */
export const HowToServeAccordion = ({ prep }: { prep: FoodPreparation }) => (
  <View style={styles.parts}>
    {prep.image.map(({ sizes: { square } }) => square && <Image key={square} uri={square} style={styles.square} />)}
    <DisclaimerHowToServe />
    <RenderHtmlAccordian sections={prep.ages} onChange={trackAge} onDeeplinkClick={handleDeeplinkClick} />
    {prep.additionalImages.map(({ sizes: { lg }, caption }) => (
      <View key={lg} style={styles.picture}>
        <Image uri={lg} accessibilityLabel={caption || undefined} style={styles.wide} />
        {caption ? <Text text={caption} style={tw('font-sofia text-gray-300')} /> : null}
      </View>
    ))}
    {prep.videos.map(({ url, caption }) => (
      <VideoPlayer key={url} url={url} caption={caption} width={getScreenWidth() - 80} />
    ))}
  </View>
)

/**
 * The margin of -16 on both sides makes a square picture 32 wider than the column it stands in.
 */
const styles = StyleSheet.create({
  parts: { gap: 16 },
  square: { marginHorizontal: -16, aspectRatio: 1, backgroundColor: getColor('gray-100') },
  picture: { gap: 8 },
  wide: { width: '100%', aspectRatio: 1.5, borderRadius: 16, backgroundColor: getColor('gray-100') },
})
