import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { onBack } from '../onBack'
import type { DatePickerProps } from './datePickerProps'

const dayText = (date: Date) => formatISO(date, { representation: 'date' })

const Calendar = ({
  title,
  value,
  minimumDate,
  maximumDate,
  locale,
  onChange,
  onClose,
  ...labels
}: DatePickerProps) => {
  const ref = useRef<HTMLDialogElement>(null)
  const [text, setText] = useState(() => dayText(value))
  const leave = useEffectEvent(onClose)
  useEffect(() => onBack(leave), [])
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
      aria-label={title}
      style={{ border: 0, padding: 0, background: 'transparent', margin: 'auto', width: 300 }}
      onCancel={(event) => {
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
            borderRadius: 16,
            border: '1px solid #E1E1E1',
          }}
        />
        <View style={styles.answers}>
          <Pressable accessibilityRole="button" onPress={onClose} style={styles.answer}>
            <Text style={[styles.label, styles.cancel]}>{labels.cancelLabel}</Text>
          </Pressable>
          <Pressable accessibilityRole="button" onPress={finish} style={[styles.answer, styles.done]}>
            <Text style={[styles.label, styles.doneLabel]}>{labels.doneLabel}</Text>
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
