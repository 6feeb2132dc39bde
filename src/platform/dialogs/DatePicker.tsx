import DateTimePicker from '@react-native-community/datetimepicker'
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import type { DatePickerProps } from './datePickerProps'

export const DatePicker = ({
  isOpen,
  value,
  minimumDate,
  maximumDate,
  locale,
  doneLabel,
  onChange,
  onClose,
}: DatePickerProps) => {
  if (!isOpen) return null
  const picker = (
    <DateTimePicker
      mode="date"
      display="spinner"
      value={value}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      locale={locale}
      onChange={(event, date) => {
        if (Platform.OS === 'android') onClose()
        if (event.type === 'set' && date) onChange(date)
      }}
    />
  )
  if (Platform.OS === 'android') return picker
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable style={styles.backdrop} onPress={onClose} accessibilityLabel={doneLabel} />
      <View style={styles.sheet}>
        <Pressable accessibilityRole="button" onPress={onClose} style={styles.done}>
          <Text style={styles.label}>{doneLabel}</Text>
        </Pressable>
        {picker}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(23, 25, 35, 0.4)' },
  sheet: { backgroundColor: '#FFFFFF', borderTopLeftRadius: 20, borderTopRightRadius: 20, paddingBottom: 24 },
  done: { alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
  label: { fontFamily: 'SofiaPro-SemiBold', fontSize: 16, color: '#30384D' },
})
