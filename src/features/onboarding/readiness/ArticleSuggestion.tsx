/*
 * Shown in place of search results when there are none, with a field for describing the article
 * the parent was looking for. The suggestion is sent together with the search term that found
 * nothing. Sending locks the field, and only a success empties it and shows the toast.
 */
import Mail from 'lucide-react-native/icons/mail'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendSuggestion } from '@/common/suggestion'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, EmptyStateV3, ErrorHandler, Text, TextInput, useBusy } from '@/ui'

const WORDS = 'tastara.readinessQuiz.articles'

/** Asks for an article that isn't there. */
export function ArticleSuggestion({ searchTerm }: { searchTerm: string }) {
  const [suggestion, setSuggestion] = useState('')
  useLanguage()

  const [isSending, send] = useBusy(async () => {
    try {
      await sendSuggestion({ searchTerm, suggestion, sourceScreen: 'articles-screen' })
    } catch (error) {
      // Returning here skips the clearing and the toast, so the parent's words stay in the field
      // for another try.
      return ErrorHandler({ text1: translate('library.errorTitle'), text2: translate('error.noConnection'), error })
    }
    // The field can't be edited while sending, so clearing it now doesn't wipe out words typed in
    // the meantime.
    setSuggestion('')
    CustomToast.show({
      title: translate(`${WORDS}.suggestionToastTitle`),
      message: translate(`${WORDS}.suggestionToastMessage`),
      visibilityTime: 4000,
    })
  })
  // Blanks alone don't count as a suggestion. The trimming serves this check only; the text is
  // sent as typed.
  const canSend = suggestion.trim() !== ''

  return (
    <View style={styles.form}>
      <EmptyStateV3 subTitleTx="tastara.readinessQuiz.learnMore.noResults" />
      <Text tx={`${WORDS}.suggestionTitle`} style={styles.caption} />
      <TextInput
        aria-label={translate(`${WORDS}.suggestionTitle`)}
        multiline
        autoCorrect={false}
        textAlignVertical="top"
        height={96}
        editable={!isSending}
        placeholder={translate(`${WORDS}.placeholder`)}
        value={suggestion}
        onChangeText={setSuggestion}
        containerStyle={styles.field}
        inputStyle={styles.input}
      />
      <AeroButton
        text={translate(`${WORDS}.submitButton`)}
        leftIcon={<Mail size={24} color={canSend ? colors.backgroundPrimary : colors.textDisabled} />}
        disabled={!canSend}
        loading={isSending}
        onPress={() => send()}
      />
    </View>
  )
}

const { colors, text } = aeroTheme
/**
 * The form's gap of 20 and the caption's margin of -12 leave 8 between the caption and its field,
 * which ties the two together.
 */
const styles = StyleSheet.create({
  form: { gap: 20 },
  caption: { ...text.regular.sm, marginBottom: -12, color: colors.textLighter },
  field: { borderWidth: 1, borderRadius: 14, borderColor: colors.borderPrimary },
  input: { ...text.regular.base, paddingVertical: 12, color: colors.brandPrimary },
})
