import { useEffect, useRef } from 'react'
import { useBottomSheetModalRef } from './BottomSheetModal'

/**
 * For a sheet about something: it is open while there is a subject, and keeps showing it until it has closed. Its
 * `onDismiss` takes the subject away, so that the next one opens it again.
 */
export function useSheetOf<Subject>(subject: Subject | null | undefined) {
  const sheet = useBottomSheetModalRef()
  const last = useRef<Subject>(undefined)
  const isOpen = subject !== null && subject !== undefined
  useEffect(() => {
    if (isOpen) last.current = subject
  }, [isOpen, subject])
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpen, sheet])
  return { sheet, shown: subject ?? last.current }
}
