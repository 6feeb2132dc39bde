/*
 * Draws a row of icon links to the social media pages and reports each press to analytics before
 * opening the page. Everything about a service stands in one entry of the list: the name is the
 * React key and the spoken label, platform is the value sent with the event, and drawing is the
 * icon. A new service therefore needs just another entry with a name of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { openLink, settings } from '@/platform'

/** `platform` is what event analytics has always called it. */
const services = [
  {
    name: 'Facebook',
    platform: 'facebook',
    url: settings.SOCIAL_FACEBOOK_URL,
    drawing: 'M18 2h-3a5 5 0 0 0-5 5v3H7v4h3v8h4v-8h3l1-4h-4V7a1 1 0 0 1 1-1h3Z',
  },
  {
    name: 'Instagram',
    platform: 'instagram',
    url: settings.SOCIAL_INSTAGRAM_URL,
    drawing:
      'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5ZM16 12a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM17.500 6.500v.010',
  },
  {
    name: 'Pinterest',
    platform: 'pintrest',
    url: settings.SOCIAL_PINTEREST_URL,
    drawing:
      'M22 12a10 10 0 1 1-20 0 10 10 0 0 1 20 0ZM9.300 20.500 12 9.500M8.300 13.600C6.500 10.300 8.700 6.800 12.300 6.800c2.800 0 4.700 1.800 4.700 4.300 0 2.900-1.700 5-3.900 5-1.200 0-2.100-.700-2.300-1.600',
  },
  {
    name: 'YouTube',
    platform: 'youtube',
    url: settings.SOCIAL_YOUTUBE_URL,
    drawing:
      'M5 4.500h14a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3ZM10 8.800v6.400l5.500-3.200L10 8.800Z',
  },
  {
    name: 'TikTok',
    platform: 'tiktok',
    url: settings.SOCIAL_TIKTOK_URL,
    drawing: 'M13.500 2.500v13.300a4 4 0 1 1-4-4M13.500 2.500c.300 3.200 2.500 5.300 5.700 5.500',
  },
]

/**
 * The drawings are outlines on a 24 by 24 grid, stroked and never filled, so a new one has to work
 * as lines. Shown at 26 points they are scaled by 26/24, which makes the stroke of 1.8 about 1.95
 * points wide.
 */
export const SocialLinks = () => (
  <View style={styles.row}>
    {services.map(({ name, platform, url, drawing }) => (
      <Pressable
        key={name}
        accessibilityRole="link"
        aria-label={name}
        style={styles.button}
        onPress={() => {
          // The event carries platform and not name, so changing the visible name leaves the
          // reported value as it was.
          trackMixpanel(MIXPANEL_EVENTS.SocialInteraction, { Social_Platform: platform })
          void openLink(url)
        }}
      >
        <Svg width={26} height={26} viewBox="0 0 24 24">
          <Path
            d={drawing}
            stroke="#FFFFFF"
            strokeWidth={1.8}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
      </Pressable>
    ))}
  </View>
)

/**
 * The icon of 26 points sits in the middle of a 44 point button, which leaves 9 points to press on
 * each side. Five buttons and four gaps take 5 * 44 + 4 * 8 = 252 points.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
