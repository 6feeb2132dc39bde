/*
 * Opens Android's own date dialog when it mounts and dismisses it when it unmounts, drawing
 * nothing itself. `isOpen` therefore decides by mounting alone.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import type { DatePickerProps } from './datePickerProps'

type Props = Omit<DatePickerProps, 'isOpen'>

/** Asks once: were it drawn with the page, each new drawing would turn the wheels back to where they began. */
const Dialog = ({ title, value, minimumDate, maximumDate, doneLabel, cancelLabel, onChange, onClose }: Props) => {
  // The dialog outlives the render that opened it; an effect event still calls the callbacks of
  // the latest one. The owner hears of the closing before it hears of the date.
  const choose = useEffectEvent((date: Date) => {
    onClose()
    onChange(date)
  })
  const leave = useEffectEvent(onClose)
  const ask = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      title,
      value,
      minimumDate,
      maximumDate,
      positiveButton: { label: doneLabel },
      negativeButton: { label: cancelLabel },
      onValueChange: (_, date) => choose(date),
      onDismiss: () => leave(),
    }),
  )
  useEffect(() => {
    ask()
    // Takes the dialog away when the owner closes it or leaves the page.
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])
  return null
}

export const DatePicker = ({ isOpen, ...props }: DatePickerProps) => (isOpen ? <Dialog {...props} /> : null)
