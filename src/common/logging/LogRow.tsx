/*
 * Draws one logged time as a pressable row inside a swipeable one. LogRow shows the day, lets
 * Remarks add the note and the reactions below it, and closes with a tick box or a spinner where
 * one is due. Line lays out an icon next to words, both for the remarks and for the allergy
 * warning. Nothing is stored here: the props decide between the plain, the selecting and the
 * deleting look, and presses go back through the callbacks.
 */
import Ban from 'lucide-react-native/icons/ban'
import NotebookText from 'lucide-react-native/icons/notebook-text'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, RightActions, SwipeRow, Text, TickBox } from '@/ui'
import type { Logged } from './changeLogs'
import { englishDay } from './englishDates'

/**
 * The two kinds of log keep their note under different names; the presence of the `foodId` key
 * tells them apart, even if its value is empty.
 */
export const noteOf = (log: Logged): string => ('foodId' in log ? log.note : log.notes)

interface LogRowProps {
  log: Logged
  isMarkedAsAllergic: boolean
  /** Set while the parent chooses several. */
  isSelected?: boolean
  isDeleting: boolean
  /** Something is being deleted: no row opens meanwhile. */
  isLocked: boolean
  onPress: () => void
  onDelete: () => void
}

/** One time that it was eaten: a press edits it, a swipe shows what else there is. */
export function LogRow(props: LogRowProps) {
  const { log, isSelected, isDeleting, isLocked, onPress, onDelete } = props
  const day = englishDay(log.calendarKey)
  // False still means selecting, with this row unticked; only undefined means the plain list. A
  // truthiness test here would turn unticked rows back into buttons that can be swiped.
  const isSelecting = isSelected !== undefined
  // Swiping is off while selecting, so the edit action, which shares `onPress` with the row, can't
  // toggle a tick by mistake. A deletion elsewhere stops the swipe through `isLocked`, but only
  // the row's own `isDeleting` disables its press and pales it.
  return (
    <SwipeRow
      isEnabled={!isSelecting && !isLocked}
      actions={<RightActions entry={log} name={day} width={80} onEdit={onPress} onDelete={onDelete} />}
    >
      <Pressable
        accessibilityRole={isSelecting ? 'checkbox' : 'button'}
        aria-checked={isSelected}
        disabled={isDeleting}
        onPress={onPress}
        style={[styles.row, isDeleting && styles.pale]}
      >
        <View style={styles.texts}>
          <Text text={day} style={styles.day} />
          <Remarks log={log} />
          {props.isMarkedAsAllergic && (
            <Line icon={<Ban size={16} color={colors.errorPrimary} />}>
              <Text tx="tastara.recipeDetailsScreen.mealLogs.markedAsAllergic" style={styles.allergic} />
            </Line>
          )}
        </View>
        {isSelecting ? (
          <TickBox isChosen={isSelected} />
        ) : (
          isDeleting && <ActivityIndicator color={colors.brandPrimary} />
        )}
      </Pressable>
    </SwipeRow>
  )
}

function Remarks({ log }: { log: Logged }) {
  const words = 'tastara.recipeDetailsScreen'
  // Trimmed first, so a note of nothing but spaces counts as none: "  " with no reactions ends in
  // the `noNotes` text.
  const note = noteOf(log).trim()
  const { reactions } = log
  // The fallback needs both to be missing. With one reaction and no note, only the reaction line
  // appears, under the singular label; two reactions take the plural one.
  if (!note && reactions.length === 0) return <Text tx={`${words}.mealLogs.noNotes`} style={styles.text} />
  return (
    <>
      {note ? (
        <Line icon={<NotebookText size={16} color={colors.brandPrimary} />}>
          <Text style={styles.text}>
            <Text text={`${translate(`${words}.logRecipe.notes`)}: `} style={styles.label} />
            {note}
          </Text>
        </Line>
      ) : null}
      {reactions.length > 0 && (
        <Line icon={<TriangleAlert size={16} color={colors.brandPrimary} />}>
          <Text style={styles.text}>
            <Text
              text={`${translate(`${words}.mealLogs.${reactions.length > 1 ? 'reactions' : 'reaction'}`)}: `}
              style={styles.label}
            />
            {getReactionsString(reactions)}
          </Text>
        </Line>
      )}
    </>
  )
}

const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.words}>{children}</View>
  </View>
)

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has been evaluated.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
  },
  pale: { opacity: 0.5 },
  texts: { flex: 1, gap: 4 },
  day: { ...text.semibold.base, color: colors.brandPrimary },
  line: { flexDirection: 'row', gap: 8 },
  icon: { paddingTop: 2 },
  words: { flex: 1 },
  text: { ...text.regular.sm, color: colors.textLighter },
  label: { ...text.semibold.sm, color: colors.brandPrimary },
  allergic: { ...text.regular.sm, color: colors.errorPrimary },
})
