import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { Button, ErrorHandler, getColor, Text, TextInput, tw } from '@/ui'
import { type Suggestion, sendSuggestion } from './sendSuggestion'

type Props = Omit<Suggestion, 'suggestion'> & { containerStyle?: StyleProp<ViewStyle> }

/** Asks for what a search didn't find. */
export function FoodSuggestionForm({ searchTerm, sourceScreen, containerStyle }: Props) {
  const [text, setText] = useState('')
  const [progress, setProgress] = useState<'writing' | 'sending' | 'sent'>('writing')
  useLanguage()

  async function submitSuggestion() {
    setProgress('sending')
    try {
      await sendSuggestion({ suggestion: text, searchTerm, sourceScreen })
      setProgress('sent')
    } catch (error) {
      setProgress('writing')
      ErrorHandler({ error, text1: translate('library.errorTitle') })
    }
  }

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
