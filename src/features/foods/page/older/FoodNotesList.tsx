/*
 * Shows the notes among a food's logs in a block that opens and closes, with a way to add one and
 * to delete each. The logs are the caller's: nothing here keeps a copy, so a deleted note leaves
 * the list when changed logs come in. Deleting goes from the trash button through a question to
 * `deleteNote`, and adding opens the same log form as the page's log button.
 */
import BookText from 'lucide-react-native/icons/book-text'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import Plus from 'lucide-react-native/icons/plus'
import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { changeFoodLog } from '@/common/logging/changeLogs'
import { tellIfRefused } from '@/common/tellIfRefused'
import { selectActiveBabyId, store } from '@/core/store'
import { getLogDay, translate, useLanguage } from '@/i18n'
import { dateOfCalendarKey } from '@/model/days'
import type { PickedFood } from '@/model/foods'
import { type FoodLog, newestDayFirst } from '@/model/logs'
import { alert } from '@/platform'
import { getColor, Text, tw } from '@/ui'
import { type LogsOfFood, openLogForm } from './logs'

/**
 * Hands over an empty note as the one change and does not ask for the log itself to be removed.
 * The filter in `FoodNotesList` then drops a log whose note is blank. The baby is read from the
 * store when the parent confirms, not when the note was drawn. A refusal arrives as `error` in the
 * answer and is told under the id of the log.
 */
async function deleteNote(log: FoodLog) {
  const { error } = await changeFoodLog(selectActiveBabyId(store.getState()), log, { note: '' })
  tellIfRefused(!error, `removal ${log.id}`)
}

/**
 * Nothing changes before the parent confirms; cancelling has no handler.
 */
const askToDelete = (log: FoodLog) =>
  alert({
    title: translate('tracker.deleteEntryTitle'),
    message: translate('tracker.deleteEntryDesc'),
    buttons: [
      { text: translate('common.cancel'), style: 'cancel' },
      { text: translate('common.confirm'), onPress: () => void deleteNote(log) },
    ],
  })

/** What the parent wrote about a food, the newest day first. Without a note it draws nothing. */
export function FoodNotesList({ food, logs }: { food: PickedFood; logs: LogsOfFood }) {
  // Lives as long as the component, even while that draws nothing, so a block that was open comes
  // back open when a note arrives.
  const [isExpanded, setExpanded] = useState(false)
  useLanguage()
  // Logs that are not known yet count as no notes. A note of mere spaces trims to '' and is left
  // out as well, so three logs with the notes 'liked it', '  ' and '' give one row.
  const noted = logs.state === 'known' ? logs.data.filter(({ note }) => note.trim()) : []
  // Has to stay below the hooks, which must run in the same order at each drawing.
  if (noted.length === 0) return null
  return (
    <View style={styles.block}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.header}
      >
        <BookText size={20} color={getColor('black')} />
        <Text tx="common.yourNotes" style={[tw('font-sofia-bold text-sm text-black'), styles.grow]} />
        <ChevronDown size={20} color={getColor('black')} style={isExpanded && styles.upsideDown} />
      </Pressable>
      {isExpanded && (
        <>
          {newestDayFirst(noted).flatMap(([, ofDay]) => ofDay.map((log) => <Note key={log.id} log={log} />))}
          <Pressable
            accessibilityRole="button"
            onPress={() => openLogForm(food, logs)}
            style={({ pressed }) => [styles.header, pressed && styles.pressed]}
          >
            <Plus size={20} color={getColor('black')} />
            <Text tx="tracker.addNote" style={tw('font-sofia-medium text-sm text-black')} />
          </Pressable>
        </>
      )}
    </View>
  )
}

/**
 * One row of the open list. The log's calendar key is turned into a date and then into the words
 * for the day, so several notes of one day each carry that day.
 */
function Note({ log }: { log: FoodLog }) {
  const day = getLogDay(dateOfCalendarKey(log.calendarKey))
  return (
    <View style={styles.note}>
      <Text text={day} style={[tw('font-sofia-bold text-xs text-black'), styles.day]} />
      <Text text={log.note} style={[tw('font-sofia-medium text-xs text-black'), styles.text]} />
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.delete', { name: log.note })}
        hitSlop={{ left: 8, right: 12 }}
        onPress={() => askToDelete(log)}
        style={({ pressed }) => [styles.trash, pressed && styles.pressed]}
      >
        <Trash size={18} color={getColor('black')} />
      </Pressable>
    </View>
  )
}

/**
 * Day and text share a vertical padding of 14, which puts their first lines level, and the fixed
 * width of the day lets the texts of all rows start at the same place.
 */
const styles = StyleSheet.create({
  block: { borderRadius: 12, paddingHorizontal: 16, backgroundColor: getColor('gray-100') },
  header: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  text: { flex: 1, paddingVertical: 14 },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.6 },
  note: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    borderTopWidth: 1,
    borderColor: getColor('gray-200'),
  },
  day: { width: 48, paddingVertical: 14 },
  trash: { minHeight: 44, justifyContent: 'center' },
})
