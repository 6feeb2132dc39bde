/*
 * Shows a strip with the translated word for a warning in bold and the start of the warning's text
 * after it. excerptOf turns the HTML into plain text of at most 100 characters, and numberOfLines
 * cuts that again to the width of the screen. A press is reported to Mixpanel and then opens the
 * warning page.
 */
import { Pressable, StyleSheet } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import type { HtmlSection } from '@/model/records'
import { getColor, Text, typography } from '@/ui'
import { excerptOf } from './excerpt'

/** The beginning of a food's warning in one line of the older page; a press opens all of it. */
export function FoodWarningBanner({ foodId, warning }: { foodId: string; warning?: HtmlSection }) {
  useLanguage()
  const excerpt = excerptOf(warning)
  // A missing warning and one whose plain text is empty both give an empty excerpt, and then there
  // is no strip to press.
  if (!excerpt) return null
  const title = translate('common.warning')
  const press = () => {
    trackMixpanel(MIXPANEL_EVENTS.InformativeArticles, { Article_Title: 'warning' })
    // Only the food's id travels, not the text; the page loads the food by it.
    navigate(Routes.foodWarning, { id: foodId, title })
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={({ pressed }) => [styles.strip, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={styles.text}>
        <Text text={`${title}: `} style={styles.title} />
        {excerpt}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  strip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: getColor('accent') },
  pressed: { opacity: 0.8 },
  text: { fontFamily: typography.primary.regular, fontSize: 14, lineHeight: 20, color: '#FFFFFF' },
  title: { fontFamily: typography.primary.bold },
})
