/*
 * Lays out the fields shared by logging and by correcting a log: day, reactions and note, with
 * places for the caller's own rows in between. The values live with the caller, and each field
 * reports its change through a callback. With `makesRoom`, everything but the note is taken away
 * while the keyboard is shown.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroTextField, endsOnReturn, useKeyboard } from '@/ui'
import { AddRow } from './AddRow'
import { DatePill } from './DatePill'
import { englishFullDate } from './englishDates'
import { ReactionChips } from './ReactionChips'

interface LogFieldsProps {
  calendarKey: string
  onDay: (calendarKey: string) => void
  /** Between the day and the reactions. */
  children?: ReactNode
  reactions: readonly string[]
  /**
   * Receives the reactions that are to remain, as a complete list.
   */
  onReactions: (reactions: string[]) => void
  /** Left out where nothing calls for it. */
  onAddReactions?: () => void
  /** The first reactions, and how many more there are. */
  hasFewReactions?: boolean
  /** Between the reactions and the note. */
  lists?: ReactNode
  note: string
  onNote: (note: string) => void
  /**
   * Locks the reaction controls and the note, so they can't change under a save that is under way.
   */
  isSaving: boolean
  /** While a phone's keyboard is up, the note stands alone. */
  makesRoom?: boolean
}

/** When it was, and how the baby responded. */
export function LogFields(props: LogFieldsProps) {
  // Sits on the outer view, which is rendered in both layouts, so `useKeyboard` has the same view
  // to work with throughout.
  const fields = useRef<View>(null)
  const { isShown } = useKeyboard(fields)
  // The note field stays outside the condition, so it remains mounted and keeps its focus when the
  // rest disappears. The other fields are unmounted for that time: their values survive with the
  // caller, but state inside `children` or `lists` would be lost.
  return (
    <View ref={fields} style={styles.fields}>
      {props.makesRoom && isShown ? null : (
        <>
          <View style={styles.day}>
            <DatePill calendarKey={props.calendarKey} show={englishFullDate} onChange={props.onDay} />
          </View>
          {props.children}
          {props.onAddReactions && (
            <View style={styles.reactions}>
              <AddRow
                Icon={TriangleAlert}
                tx="tastara.recipeDetailsScreen.mealLogs.editLog.addReactions"
                disabled={props.isSaving}
                onPress={props.onAddReactions}
              />
              <ReactionChips
                reactions={props.reactions}
                onChange={props.onReactions}
                disabled={props.isSaving}
                onMore={props.hasFewReactions ? props.onAddReactions : undefined}
              />
            </View>
          )}
          {props.lists}
        </>
      )}
      <AeroTextField
        label={translate('tastara.recipeDetailsScreen.logRecipe.notes')}
        placeholder={translate('tastara.recipeDetailsScreen.logRecipe.addNotesExample')}
        value={props.note}
        onChangeText={props.onNote}
        editable={!props.isSaving}
        {...endsOnReturn}
        autoCorrect={false}
        autoComplete="off"
        style={styles.note}
      />
    </View>
  )
}

/**
 * The note grows with its text from 96 to 150. The vertical alignment matters on Android, where
 * text in a tall field is otherwise centred.
 */
const styles = StyleSheet.create({
  fields: { gap: 12 },
  day: { flexDirection: 'row', justifyContent: 'center' },
  reactions: { gap: 8 },
  note: {
    minHeight: 96,
    maxHeight: 150,
    paddingBottom: 12,
    textAlignVertical: 'top',
  },
})
