import { createContext, type ReactNode, use, useEffect, useId, useMemo, useState } from 'react'
import { type InputComponent, InputContext } from '../fields/Input'
import { BottomSheetTextInput } from './Sheet'

const Field = BottomSheetTextInput as InputComponent

interface Unsaved {
  /** What stood in each field before the parent typed, by its name. The sheet may be closed and opened again meanwhile. */
  before: Map<string, string>
  report: (id: string, isUnsaved: boolean) => void
}

const UnsavedContext = createContext<Unsaved>({ before: new Map(), report: () => {} })

function useReport(isUnsaved: boolean) {
  const { report } = use(UnsavedContext)
  const id = useId()
  useEffect(() => {
    if (!isUnsaved) return
    report(id, true)
    return () => report(id, false)
  }, [id, isUnsaved, report])
}

/** Stands in a sheet for a text that was typed there and is out of sight at the moment. */
export function UnsavedText(): null {
  useReport(true)
  return null
}

/** The field of a sheet. One that can't be edited holds what is being saved, and the parent may leave. */
const SheetInput: InputComponent = ({ onChangeText, ...props }) => {
  const { before } = use(UnsavedContext)
  const { 'aria-label': name = '', value = '', editable = true } = props
  useReport(editable && before.has(name) && before.get(name) !== value)
  const change = (text: string) => {
    if (!before.has(name)) before.set(name, value)
    onChangeText?.(text)
  }
  return <Field {...props} onChangeText={change} />
}

/** Whether a sheet holds something that was typed there and isn't saved; its content goes into `watch`. */
export function useUnsavedTexts() {
  const [unsaved, setUnsaved] = useState<readonly string[]>([])
  const context = useMemo<Unsaved>(
    () => ({
      before: new Map(),
      report: (id, isUnsaved) => setUnsaved((ids) => (isUnsaved ? [...ids, id] : ids.filter((other) => other !== id))),
    }),
    [],
  )
  return {
    hasUnsaved: unsaved.length > 0,
    watch: (children: ReactNode) => (
      <UnsavedContext value={context}>
        <InputContext value={SheetInput}>{children}</InputContext>
      </UnsavedContext>
    ),
  }
}
