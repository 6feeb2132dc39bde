/*
 * Shows the wheels in a sheet that slides up over a dimmed page. Each turn changes only the
 * sheet's own date, and the owner hears of it when the done button is pressed. Cancelling, a tap
 * on the backdrop and the system's request to close all end in `onClose` alone, which drops the
 * turned date.
 */
import { useState } from 'react'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { DateWheels } from './DateWheels'
import type { DatePickerProps } from './datePickerProps'

type Props = Omit<DatePickerProps, 'isOpen'>

/** The wheels of iOS come without a frame and without an answer of their own. */
const WheelSheet = ({ title, value, doneLabel, cancelLabel, onChange, onClose, ...wheels }: Props) => {
  // Read only on mounting: a new `value` while the sheet is open does not move the wheels.
  const [date, setDate] = useState(value)
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={cancelLabel}
        style={styles.backdrop}
        onPress={onClose}
      />
      <View style={styles.sheet}>
        <View style={styles.answers}>
          <Pressable accessibilityRole="button" onPress={onClose} style={styles.answer}>
            <Text style={[styles.label, styles.cancel]}>{cancelLabel}</Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            onPress={() => {
              // Hands on the date last turned to, or the starting value if nothing was turned.
              onChange(date)
              onClose()
            }}
            style={styles.answer}
          >
            <Text style={styles.label}>{doneLabel}</Text>
          </Pressable>
        </View>
        <DateWheels {...wheels} label={title} value={date} onChange={setDate} />
      </View>
    </Modal>
  )
}

/**
 * Unmounting the closed sheet discards its date, so the next opening starts from the current
 * `value`.
 */
export const DatePicker = ({ isOpen, ...props }: DatePickerProps) => (isOpen ? <WheelSheet {...props} /> : null)

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(23, 25, 35, 0.4)' },
  sheet: { backgroundColor: '#FFFFFF', borderTopLeftRadius: 24, borderTopRightRadius: 24, paddingBottom: 24 },
  answers: { flexDirection: 'row', justifyContent: 'space-between' },
  answer: { minHeight: 48, paddingHorizontal: 20, justifyContent: 'center' },
  label: { fontFamily: 'SofiaPro-SemiBold', fontSize: 16, color: '#30384D' },
  cancel: { fontFamily: 'SofiaPro-Medium', color: '#53586A' },
})
