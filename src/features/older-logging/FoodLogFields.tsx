/*
 * Lays out the fields of one log: two marks, the reactions and the note. It holds no state of its
 * own; each field shows a value of the form and hands a partial change back to it, so the same
 * fields serve new logs and corrections. While the form is saving, all of them are disabled, so
 * that what is shown stays what is being sent.
 */
import Check from 'lucide-react-native/icons/check'
import Heart from 'lucide-react-native/icons/heart'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate } from '@/i18n'
import { isOwnFood } from '@/model/foods'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, Text } from '@/ui'
import { NoteBox } from './NoteBox'
import { changeReactions } from './reactions'
import { trackEntry } from './reports'
import type { FilledForm } from './useLogForm'

interface FoodLogFieldsProps {
  /**
   * Passed whole to changeReactions, which gets the form itself and not just the reactions.
   */
  form: FilledForm
  /**
   * Called when the note loses focus. The pages for new logs judge the note here; the page for
   * corrections passes nothing.
   */
  onNoteLeft?: () => void
}

/** Everything about one log on one page. What the parent typed in has no marks. */
export function FoodLogFields({ form, onNoteLeft }: FoodLogFieldsProps) {
  // A correction differs only in looks here: the box for reactions is at least 80 high instead of
  // 56, and its placeholder has no dots.
  const { food, values, change, isSaving, isCorrection } = form
  // Serves twice, as the visible text and in the spoken label. When it is empty, the box falls
  // back to the placeholder in a lighter colour.
  const reactions = getReactionsString(values.reactions)
  return (
    <View style={styles.fields}>
      {!isOwnFood(food) && (
        <View style={styles.marks}>
          <Mark
            icon={<Heart {...icon} fill={values.isFavourite ? icon.color : 'none'} />}
            label="common.quickLinksFavorites"
            isOn={values.isFavourite}
            disabled={isSaving}
            onChange={(isFavourite) => {
              trackEntry('Favourites', isFavourite)
              change({ isFavourite })
            }}
          />
          <Mark
            icon={values.isForLater && <Check {...icon} />}
            label="common.quickLinksTryLater"
            isOn={values.isForLater}
            disabled={isSaving}
            onChange={(isForLater) => {
              trackEntry('TryLater', isForLater)
              change({ isForLater })
            }}
          />
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        aria-label={`${translate('reactions.reactions')}: ${reactions}`}
        disabled={isSaving}
        onPress={() => changeReactions(form)}
        style={({ pressed }) => [styles.reactions, isCorrection && styles.high, pressed && styles.pressed]}
      >
        <TriangleAlert size={20} color={colors.brandPrimary} />
        {reactions ? (
          <Text text={reactions} style={styles.text} />
        ) : (
          <Text
            text={`${translate('reactions.reactions')}${isCorrection ? '' : '...'}`}
            style={[styles.text, styles.none]}
          />
        )}
      </Pressable>
      <NoteBox note={values.note} onChange={(note) => change({ note })} onLeave={onNoteLeft} disabled={isSaving} />
    </View>
  )
}

/**
 * What a mark needs from outside: it keeps no state, so a press shows only once the form has taken
 * the change and passes isOn back.
 */
interface MarkProps {
  /** In a box, which is empty without one. */
  icon: ReactNode
  /**
   * A key and not a finished text, because Text translates it through tx.
   */
  label: TranslationKey
  isOn: boolean
  disabled: boolean
  /**
   * Receives the state after the press, so the caller can store it as it is.
   */
  onChange: (isOn: boolean) => void
}

/**
 * The whole row is the checkbox, label included, which makes the target larger than the small box.
 * The box stays in place without an icon, so the label doesn't move when a mark is switched.
 */
const Mark = ({ icon, label, isOn, disabled, onChange }: MarkProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isOn}
    disabled={disabled}
    onPress={() => onChange(!isOn)}
    style={({ pressed }) => [styles.mark, pressed && styles.pressed]}
  >
    <View style={styles.box}>{icon}</View>
    <Text tx={label} style={styles.label} />
  </Pressable>
)

const { colors, text } = aeroTheme

/**
 * Shared by both marks. The heart is drawn in either state and takes this colour as its fill when
 * it is on, whereas the check is drawn only when it is on. Inside Mark, the prop of the same name
 * hides this constant.
 */
const icon = { size: 17, color: colors.backgroundAlternativeTertiary }

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 20 },
  marks: { flexDirection: 'row', gap: 12 },
  mark: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  pressed: { opacity: 0.6 },
  label: { ...text.regular.sm, flexShrink: 1, color: colors.textLighter },
  reactions: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  high: { minHeight: 80 },
  text: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  none: { color: colors.textLighter },
})
