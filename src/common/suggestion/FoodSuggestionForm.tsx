/*
 * Draws the suggestion form and, once the suggestion has arrived, a notice in its place. The text,
 * the progress and the sending come from useSuggestion, and this component only maps them to the
 * input and the button.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { Button, getColor, Text, TextInput, tw } from '@/ui'
import { type SuggestionProps, useSuggestion } from './useSuggestion'

interface FoodSuggestionFormProps extends SuggestionProps {
  onSubmitSuccess?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** Asks for what a search didn't find. */
export function FoodSuggestionForm({ containerStyle, onSubmitSuccess, ...about }: FoodSuggestionFormProps) {
  // Whatever isn't for the form itself goes on to the hook, including onSubmitError and the search
  // term.
  const { text, setText, progress, submitSuggestion } = useSuggestion(about, onSubmitSuccess)
  useLanguage()

  // Nothing here leads back from 'sent', so the notice stays until the component is mounted anew.
  if (progress === 'sent') {
    return (
      <View style={[tw('rounded-2xl bg-success-primary p-4'), containerStyle]}>
        <Text
          accessibilityRole="alert"
          tx="search.suggestionSubmitted"
          style={tw('text-center text-success-secondary')}
        />
      </View>
    )
  }
  // Blank text can't be sent: "  " is trimmed to an empty string and disables the button.
  return (
    <View style={[tw('gap-3'), containerStyle]}>
      <TextInput
        multiline
        numberOfLines={3}
        variant="secondary"
        autoCorrect={false}
        textAlignVertical="top"
        height={96}
        placeholder={translate('search.suggestionPlaceholder')}
        placeholderTextColor={getColor('gray-300')}
        value={text}
        onChangeText={setText}
        inputStyle={tw('py-3')}
      />
      <Button
        tx="search.submitSuggestion"
        loading={progress === 'sending'}
        disabled={!text.trim()}
        onPress={submitSuggestion}
        containerStyleSx={{ flex: 0 }}
      />
    </View>
  )
}
