/*
 * Draws the suggestion form with the aero theme and says thanks in a toast, leaving the form in
 * place. useSuggestion does the sending; its success callback shows the toast and sets hasThanked,
 * which starts the timer that finally calls onSubmitSuccess. After that the field and the button
 * stay locked, since the progress remains 'sent'.
 */
import Mail from 'lucide-react-native/icons/mail'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, Text, TextInput } from '@/ui'
import { type SuggestionProps, useSuggestion } from './useSuggestion'

/** How long the thanks show. */
const THANKS = 4000

/**
 * Takes sourceScreen out and adds it back as optional, while the other props stay as
 * SuggestionProps has them.
 */
interface FoodSuggestionFormV3Props extends Omit<SuggestionProps, 'sourceScreen'>, Partial<SuggestionProps> {
  /** After the thanks, if the box is still there. */
  onSubmitSuccess?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** Asks for what a search didn't find, in the current look. */
export function FoodSuggestionFormV3(props: FoodSuggestionFormV3Props) {
  const { onSubmitSuccess, containerStyle, sourceScreen = 'meals-screen', ...about } = props
  const [hasThanked, setHasThanked] = useState(false)
  useLanguage()

  const { text, setText, progress, submitSuggestion } = useSuggestion({ ...about, sourceScreen }, () => {
    // The key is completed from its ending, so 'Title' gives suggestionToastTitle. Renaming these
    // translations has to keep both endings.
    const words = (key: 'Title' | 'Message') => translate(`tastara.recipesTab.allMeals.suggestionToast${key}`)
    CustomToast.show({ title: words('Title'), message: words('Message'), visibilityTime: THANKS })
    setHasThanked(true)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each suggestion, whatever the caller draws meanwhile
  useEffect(() => {
    // hasThanked never turns false again, so the timer starts once at most. It calls the
    // onSubmitSuccess of the render in which hasThanked became true, and unmounting before the
    // 4000 ms are over cancels it.
    if (!hasThanked) return
    const timer = setTimeout(() => onSubmitSuccess?.(), THANKS)
    return () => clearTimeout(timer)
  }, [hasThanked])

  // False for blank text, while sending and after sending. The button's `disabled` makes an
  // exception for 'sending', where `loading` is shown instead.
  const canSend = progress === 'writing' && text.trim() !== ''
  return (
    <View style={[styles.box, containerStyle]}>
      <Text tx="tastara.recipesTab.allMeals.suggestionTitle" style={styles.caption} />
      <TextInput
        multiline
        numberOfLines={3}
        autoCorrect={false}
        textAlignVertical="top"
        height={96}
        editable={progress !== 'sent'}
        placeholder={translate('tastara.recipesTab.allMeals.placeholder')}
        placeholderTextColor={colors.textLighter}
        value={text}
        onChangeText={setText}
        containerStyle={styles.field}
        inputStyle={styles.input}
      />
      <AeroButton
        text={translate('search.submitSuggestion')}
        leftIcon={<Mail size={24} color={canSend ? colors.backgroundPrimary : colors.textDisabled} />}
        disabled={!canSend && progress !== 'sending'}
        loading={progress === 'sending'}
        onPress={submitSuggestion}
      />
    </View>
  )
}

/**
 * `text` is renamed because the component uses that name for what is typed. The component above
 * can use `colors` and `styles` since its body runs only after the module has loaded.
 */
const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  box: { gap: 12 },
  caption: { ...type.regular.sm, color: colors.textLighter },
  field: { borderWidth: 1, borderColor: colors.borderPrimary },
  input: { ...type.regular.base, fontSize: 15, lineHeight: 24, paddingVertical: 12, color: colors.brandPrimary },
})
