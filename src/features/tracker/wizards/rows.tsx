/*
 * Draws the building blocks of pages where foods, meals and notes are looked over and remarked on.
 * Values come in as props and changes go out through callbacks, so the caller owns what is
 * entered; the one thing kept here is whether a card shows its title in full. Cards and notes
 * share the same cross for removal, which is given a name so that a screen reader can say what
 * would be removed.
 */
import NotebookText from 'lucide-react-native/icons/notebook-text'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import X from 'lucide-react-native/icons/x'
import { type ComponentProps, type ComponentType, type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { AddRow } from '@/common/logging/AddRow'
import { ReactionChips } from '@/common/logging/ReactionChips'
import { Thumbnail } from '@/common/picking'
import { type TranslationKey, translate } from '@/i18n'
import { AeroTextField, aeroTheme, endsOnReturn, growth, Text } from '@/ui'

type LineIcon = ComponentType<{ size: number; color: string }>

/**
 * `styles` and `colors` are constants declared at the end of the module. The components can use
 * them because they read them when rendering, after the module has loaded; code that runs at the
 * top level up here would throw.
 */
export const SectionTitle = ({ Icon, tx }: { Icon: LineIcon; tx: TranslationKey }) => (
  <View style={styles.title}>
    <Icon size={20} color={colors.brandPrimary} />
    <Text accessibilityRole="header" tx={tx} style={styles.titleText} />
  </View>
)

const RemoveCross = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate('spoken.remove', { name })}
    onPress={onPress}
    style={({ pressed }) => [styles.cross, pressed && styles.pressed]}
  >
    <X size={20} color={colors.textLighter} />
  </Pressable>
)

interface EatenCardProps {
  title: string
  picture?: string
  /**
   * Taken from the props of `Thumbnail`, so the looks allowed here follow the ones it accepts.
   */
  look: ComponentProps<typeof Thumbnail>['look']
  badge?: ReactNode
  onRemove: () => void
  children: ReactNode
}

/** One food or meal that is about to be logged. */
export function EatenCard({ title, picture, look, badge, onRemove, children }: EatenCardProps) {
  // Each card has its own switch: a long title is cut to one line until it is tapped, and a second
  // tap cuts it again. It is forgotten when the card unmounts.
  const [isTitleWhole, setTitleWhole] = useState(false)
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Thumbnail uri={picture} look={look} />
        <Text
          accessibilityRole="text"
          numberOfLines={isTitleWhole ? undefined : 1}
          onPress={() => setTitleWhole(!isTitleWhole)}
          text={title}
          style={styles.name}
        />
        <View>{badge}</View>
        <RemoveCross name={title} onPress={onRemove} />
      </View>
      {children}
    </View>
  )
}

interface RemarksProps {
  /** Left out where nothing calls for it. */
  onAddReactions?: () => void
  /**
   * Missing reactions count as an empty list, so a food of which nothing has been said needs no
   * preparation by the caller.
   */
  reactions?: readonly string[]
  onReactions: (reactions: string[]) => void
  /**
   * Missing notes become '' before they reach the `TextInput`. With an undefined `value` the field
   * would no longer be controlled and could show a text that the caller doesn't have.
   */
  notes?: string
  onNotes: (notes: string) => void
}

/** How it went. */
export const Remarks = ({ onAddReactions, reactions = [], onReactions, notes = '', onNotes }: RemarksProps) => (
  <>
    {onAddReactions && (
      <AddRow Icon={TriangleAlert} tx="tastara.tracker.addAllergicReactions" onPress={onAddReactions} />
    )}
    <ReactionChips reactions={reactions} onChange={onReactions} />
    <View style={styles.note}>
      <NotebookText size={20} color={colors.textLighter} style={styles.noteIcon} />
      <TextInput
        {...endsOnReturn}
        numberOfLines={2}
        autoCorrect={false}
        autoComplete="off"
        maxFontSizeMultiplier={growth.reading}
        aria-label={translate('tastara.tracker.addNotesPlaceholder')}
        placeholder={translate('tastara.tracker.addNotesPlaceholder')}
        placeholderTextColor={colors.textLighter}
        value={notes}
        onChangeText={onNotes}
        style={styles.noteText}
      />
    </View>
  </>
)

interface NoteFieldProps {
  text: string
  onChange: (text: string) => void
  /**
   * Left out, the note has no cross. Otherwise the cross is named after the text of the note, or
   * after the general word for notes while the text is empty.
   */
  onRemove?: () => void
}

/** One note of a day. */
export const NoteField = ({ text: value, onChange, onRemove }: NoteFieldProps) => (
  <View style={styles.head}>
    <NotebookText size={20} color={colors.textLighter} />
    <View style={styles.field}>
      <AeroTextField
        value={value}
        onChangeText={onChange}
        placeholder={translate('tastara.tracker.writeYourNote')}
        autoCorrect={false}
        returnKeyType="done"
      />
    </View>
    {onRemove && <RemoveCross name={value || translate('tastara.tracker.notes')} onPress={onRemove} />}
  </View>
)

/**
 * `text` holds the type styles of the theme. `NoteField` takes its prop of the same name as
 * `value`, so that the two aren't mixed up.
 */
const { colors, text } = aeroTheme

/**
 * The cross has a touch area of 44 around an icon of 20, which leaves (44 - 20) / 2 = 12 empty on
 * each side. The right margin of -12 takes that back, so the icon itself, not its touch area,
 * lines up with the edge of the content. Change one of these numbers and the others have to
 * follow.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  titleText: { ...text.semibold.lg, color: colors.brandPrimary },
  pressed: { opacity: 0.6 },
  cross: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
  field: { flex: 1 },
  note: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  noteIcon: { marginTop: 2 },
  noteText: {
    ...text.regular.base,
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    padding: 0,
    textAlignVertical: 'top',
    color: colors.brandPrimary,
    outlineWidth: 0,
  },
})
