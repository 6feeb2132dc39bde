import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { DatePickerProps } from './datePickerProps'

const dayText = (date: Date) => formatISO(date, { representation: 'date' })

const Calendar = ({ value, minimumDate, maximumDate, locale, doneLabel, onChange, onClose }: DatePickerProps) => {
  const ref = useRef<HTMLDialogElement>(null)
  const [text, setText] = useState(() => dayText(value))
  useEffect(() => {
    const dialog = ref.current
    dialog?.showModal()
    return () => dialog?.close()
  }, [])
  const finish = () => {
    const date = parseISO(text)
    const isInside =
      isValid(date) && (!minimumDate || text >= dayText(minimumDate)) && (!maximumDate || text <= dayText(maximumDate))
    if (isInside) onChange(date)
    onClose()
  }
  return (
    <dialog
      ref={ref}
      aria-label={doneLabel}
      style={{ border: 0, padding: 0, background: 'transparent', margin: 'auto', width: 300 }}
      onCancel={(event) => {
        event.preventDefault()
        onClose()
      }}
    >
      <View style={styles.card}>
        <input
          type="date"
          lang={locale}
          data-testid="date-picker"
          value={text}
          min={minimumDate && dayText(minimumDate)}
          max={maximumDate && dayText(maximumDate)}
          onChange={(event) => setText(event.target.value)}
          onKeyDown={(event) => event.key === 'Enter' && finish()}
          style={{
            font: '500 20px SofiaPro-Medium',
            color: '#30384D',
            padding: 12,
            borderRadius: 12,
            border: '1px solid #E1E1E1',
          }}
        />
        <Pressable accessibilityRole="button" onPress={finish} style={styles.done}>
          <Text style={styles.label}>{doneLabel}</Text>
        </Pressable>
      </View>
    </dialog>
  )
}

export const DatePicker = (props: DatePickerProps) => (props.isOpen ? <Calendar {...props} /> : null)

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 20, padding: 20, gap: 16 },
  done: { minHeight: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center', backgroundColor: '#30384D' },
  label: { fontFamily: 'SofiaPro-SemiBold', fontSize: 16, color: '#FFFFFF' },
})
