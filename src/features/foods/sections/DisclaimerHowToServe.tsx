/*
 * Loads the disclaimer in the parent's language and shows it folded at first. Folded, it is plain
 * text cut short; unfolded, it is drawn as HTML with links that can be followed. The button below
 * switches between the two.
 */
import { useCallback, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { handleDeeplinkClick } from '@/common/followLink'
import { apiGetDisclaimerFood } from '@/content'
import { dataOf, useAnswer } from '@/core/rest'
import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import { shortened } from '@/model/texts'
import { getColor, Text, tw } from '@/ui'
import { renderHtmlString } from '../html/renderHtmlString'
import { plainText, withoutMarkers } from '../html/withoutMarkers'

/**
 * Counted on the plain text, so tags don't use up the preview. Two lines are the limit as well,
 * whichever is reached first.
 */
const PREVIEW_LENGTH = 130

/** The first lines of what holds for preparing any food, and the rest on demand. */
export function DisclaimerHowToServe() {
  const locale = useAppSelector(selectedLanguageSelector)
  // The function changes only with the locale, which ties the request to the language and not to
  // each render.
  const answer = useAnswer(useCallback(() => apiGetDisclaimerFood({ locale }), [locale]))
  const [isExpanded, setExpanded] = useState(false)
  // The empty place holds the room only while loading. A failed or empty answer leaves nothing
  // behind, not even the button.
  if (answer.state === 'loading') return <View style={styles.place} />
  const disclaimer = dataOf(answer)?.data
  if (!disclaimer) return null
  return (
    <View>
      {isExpanded ? (
        renderHtmlString({
          htmlString: withoutMarkers(disclaimer),
          wrapperStyles: styles.whole,
          onLinkPress: (_, href) => handleDeeplinkClick(href),
        })
      ) : (
        <Text numberOfLines={2} text={shortened(plainText(disclaimer), PREVIEW_LENGTH)} style={styles.preview} />
      )}
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        hitSlop={8}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.toggle}
      >
        <Text tx={isExpanded ? 'common.showLess' : 'common.readMore'} style={styles.toggleText} />
      </Pressable>
    </View>
  )
}

/**
 * Of the 72 points, two preview lines of 22 take 44, which leaves 28 for the button.
 */
const styles = StyleSheet.create({
  // As high as the preview with its button, so that the ages below stay where they are.
  place: { height: 72 },
  preview: { ...tw('font-sofia-medium'), fontSize: 15, lineHeight: 22 },
  whole: { marginBottom: 16 },
  toggle: { alignSelf: 'flex-start', paddingVertical: 4 },
  toggleText: { ...tw('font-sofia-medium'), color: getColor('accent') },
})
