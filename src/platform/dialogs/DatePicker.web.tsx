/*
 * Asks for a date in a browser dialog around a native date input. What is typed stays text until
 * Enter or the done button checks it; a fault is then shown in place, and only a date without one
 * reaches `onChange`. Cancelling closes without a choice.
 */
import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { DatePickerProps } from './datePickerProps'
import { useModal } from './useModal.web'
import { words } from './words.web'

/**
 * The local calendar day in the form the input reads and writes, such as "2025-03-09", without the
 * time.
 */
const dayText = (date: Date) => formatISO(date, { representation: 'date' })

/**
 * The checks run in order, and the first fault found is the one shown. Both limits are themselves
 * allowed.
 */
type Limits = Pick<DatePickerProps, 'minimumDate' | 'maximumDate' | 'locale'>

/** What keeps a typed date from being chosen, if anything does. */
function faultOf(text: string, { minimumDate, maximumDate, locale }: Limits): string | undefined {
  // Limits are named in the reader's own language, not in the input's form.
  const spoken = (date: Date) => date.toLocaleDateString(locale, { dateStyle: 'long' })
  // An emptied or half-typed input gives an empty text, which parses to an invalid date.
  if (!isValid(parseISO(text))) return words().chooseDate
  // Year, month and day have fixed widths, so comparing texts compares days: "2025-09-30" comes
  // before "2025-10-01". A limit's time of day plays no part.
  if (minimumDate && text < dayText(minimumDate)) return words().from(spoken(minimumDate))
  if (maximumDate && text > dayText(maximumDate)) return words().until(spoken(maximumDate))
  return undefined
}

const Calendar = ({ title, value, onChange, onClose, cancelLabel, doneLabel, ...limits }: DatePickerProps) => {
  const ref = useRef<HTMLDialogElement>(null)
  const [fault, setFault] = useState<string>()
  // Kept as text because a `Date` could not hold an emptied input. It starts from `value` at each
  // opening, since closing unmounts the calendar.
  const [text, setText] = useState(() => dayText(value))
  useModal(ref, onClose)
  const finish = () => {
    // The input's `min` and `max` do not stop a date from being typed beyond them, so it is
    // checked here as well.
    const found = faultOf(text, limits)
    setFault(found)
    if (found) return
    // A day without a time parses to local midnight, so the chosen day stays the same in the
    // user's time zone.
    onChange(parseISO(text))
    onClose()
  }
  return (
    <dialog
      ref={ref}
      aria-label={title}
      style={{ border: 0, padding: 0, background: 'transparent', margin: 'auto', width: 300 }}
      onCancel={(event) => {
        // Keeps the browser from closing the element by itself; the owner's `isOpen` decides
        // whether it is there.
        event.preventDefault()
        onClose()
      }}
    >
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <input
          type="date"
          aria-label={title}
          lang={limits.locale}
          data-testid="date-picker"
          value={text}
          min={limits.minimumDate && dayText(limits.minimumDate)}
          max={limits.maximumDate && dayText(limits.maximumDate)}
          onChange={(event) => {
            setText(event.target.value)
            // The old fault spoke of the old text; the new one is judged at the next attempt to
            // finish.
            setFault(undefined)
          }}
          onKeyDown={(event) => event.key === 'Enter' && finish()}
          style={{
            font: '500 20px SofiaPro-Medium',
            color: '#30384D',
            padding: 12,
            borderRadius: 16,
            border: '1px solid #E1E1E1',
          }}
        />
        {fault && (
          <Text accessibilityRole="alert" style={styles.fault}>
            {fault}
          </Text>
        )}
        <View style={styles.answers}>
          <Pressable accessibilityRole="button" onPress={onClose} style={styles.answer}>
            <Text style={[styles.label, styles.cancel]}>{cancelLabel}</Text>
          </Pressable>
          <Pressable accessibilityRole="button" onPress={finish} style={[styles.answer, styles.done]}>
            <Text style={[styles.label, styles.doneLabel]}>{doneLabel}</Text>
          </Pressable>
        </View>
      </View>
    </dialog>
  )
}

export const DatePicker = (props: DatePickerProps) => (props.isOpen ? <Calendar {...props} /> : null)

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 20, padding: 20, gap: 16 },
  title: { fontFamily: 'SofiaPro-SemiBold', fontSize: 16, lineHeight: 22, textAlign: 'center', color: '#30384D' },
  fault: { fontFamily: 'SofiaPro-Medium', fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#D23F63' },
  answers: { flexDirection: 'row', gap: 8 },
  answer: {
    flex: 1,
    minHeight: 48,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F4F2F1',
  },
  done: { backgroundColor: '#30384D' },
  label: { fontFamily: 'SofiaPro-SemiBold', fontSize: 15, color: '#30384D' },
  cancel: { fontFamily: 'SofiaPro-Medium', color: '#53586A' },
  doneLabel: { color: '#FFFFFF' },
})
