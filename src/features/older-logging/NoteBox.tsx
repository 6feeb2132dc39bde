/*
 * Draws the text box for the note of a log, with the text held by the caller.
 */
import { StyleSheet, TextInput } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, growth } from '@/ui'

interface NoteBoxProps {
  note: string
  /**
   * Called with the whole text at each change, not with the part that was typed.
   */
  onChange: (note: string) => void
  /**
   * Runs when the box loses focus, which is the time to judge a finished note rather than one half
   * typed.
   */
  onLeave?: () => void
  disabled: boolean
}

export const NoteBox = ({ note, onChange, onLeave, disabled }: NoteBoxProps) => (
  <TextInput
    multiline
    numberOfLines={4}
    maxFontSizeMultiplier={growth.reading}
    aria-label={translate('tracker.addNotes')}
    placeholder={translate('tracker.startTyping')}
    placeholderTextColor={colors.textLighter}
    value={note}
    onChangeText={onChange}
    onBlur={onLeave}
    editable={!disabled}
    style={styles.box}
  />
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  box: {
    ...text.regular.base,
    height: 112,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
    textAlignVertical: 'top',
    color: colors.brandPrimary,
  },
})
