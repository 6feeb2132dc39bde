import Bookmark from 'lucide-react-native/icons/bookmark'
import Heart from 'lucide-react-native/icons/heart'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate } from '@/i18n'
import { isOwnFood } from '@/model/foods'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, ErrorMessage, Text } from '@/ui'
import { NoteBox } from './NoteBox'
import { changeReactions } from './reactions'
import { trackEntry } from './reports'
import type { FilledForm } from './useLogForm'

interface FoodLogFieldsProps {
  form: FilledForm
  noteFault?: string
}

/** Everything about one log on one page. What the parent typed in has no marks. */
export function FoodLogFields({ form, noteFault }: FoodLogFieldsProps) {
  const { food, values, change, isSaving } = form
  const reactions = getReactionsString(values.reactions)
  return (
    <View style={styles.fields}>
      {!isOwnFood(food) && (
        <View style={styles.marks}>
          <Mark
            Icon={Heart}
            label="common.quickLinksFavorites"
            isOn={values.isFavourite}
            disabled={isSaving}
            onChange={(isFavourite) => {
              trackEntry('Favourites', isFavourite)
              change({ isFavourite })
            }}
          />
          <Mark
            Icon={Bookmark}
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
        style={({ pressed }) => [styles.reactions, pressed && styles.pressed]}
      >
        <TriangleAlert size={20} color={colors.brandPrimary} />
        {reactions ? (
          <Text text={reactions} style={styles.text} />
        ) : (
          <Text text={`${translate('reactions.reactions')}...`} style={[styles.text, styles.none]} />
        )}
      </Pressable>
      <View>
        <NoteBox note={values.note} onChange={(note) => change({ note })} disabled={isSaving} />
        {noteFault && <ErrorMessage error={noteFault} />}
      </View>
    </View>
  )
}

interface MarkProps {
  Icon: ComponentType<{ size: number; color: string; fill: string }>
  label: TranslationKey
  isOn: boolean
  disabled: boolean
  onChange: (isOn: boolean) => void
}

const Mark = ({ Icon, label, isOn, disabled, onChange }: MarkProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isOn}
    disabled={disabled}
    onPress={() => onChange(!isOn)}
    style={({ pressed }) => [styles.mark, isOn && styles.marked, pressed && styles.pressed]}
  >
    <Icon size={20} color={colors.brandPrimary} fill={isOn ? colors.brandPrimary : 'none'} />
    <Text tx={label} style={styles.label} />
  </Pressable>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 20 },
  marks: { flexDirection: 'row', gap: 12 },
  mark: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  marked: { borderColor: colors.brandPrimary, backgroundColor: colors.backgroundTertiary },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.sm, flexShrink: 1, color: colors.brandPrimary },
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
  },
  text: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  none: { color: colors.textLighter },
})
