import { useRef, useState } from 'react'
import { CustomToast } from '@/ui'

/** What is wrong with each field: a message, or true where the form says nothing about it. */
export type Messages<Values> = { [Field in keyof Values]?: string | boolean }

interface Form<Values> {
  initial: Values
  check: (values: Values) => Messages<Values>
  /** Called with values that pass every rule, once at a time. */
  onSubmit: (values: Values) => Promise<void> | void
}

/** Leaving a field often means pressing a button, which a message that appears at once would move from under the finger. */
const PRESS_MS = 200

/** The first of several messages that applies. */
export const firstMessage = (...messages: readonly (string | false)[]): string | false =>
  messages.find((message) => message) ?? false

/**
 * Keeps what a parent types and says what is wrong with it. A field's message shows once the parent has left the field
 * or tried to submit.
 */
export function useForm<Values extends object>({ initial, check, onSubmit }: Form<Values>) {
  type Field = keyof Values & string
  const [values, setValues] = useState(initial)
  const [touched, setTouched] = useState<readonly Field[]>([])
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isUnderWay = useRef(false)

  const messages = check(values)
  const isValid = !Object.values(messages).some(Boolean)

  const set = <Name extends Field>(field: Name, value: Values[Name]) =>
    setValues((current) => ({ ...current, [field]: value }))
  const touch = (field: Field) => {
    setTimeout(() => setTouched((current) => [...current, field]), PRESS_MS)
  }

  const submit = async () => {
    setTouched(Object.keys(values) as Field[])
    if (!isValid || isUnderWay.current) return
    isUnderWay.current = true
    setIsSubmitting(true)
    CustomToast.hideFailures()
    try {
      await onSubmit(values)
    } finally {
      isUnderWay.current = false
      setIsSubmitting(false)
    }
  }

  return {
    values,
    isValid,
    isSubmitting,
    set,
    /** With other values, as if nobody had typed yet. */
    beginAnew: (next: Values) => {
      setValues(next)
      setTouched([])
    },
    touch,
    submit,
    error: (field: Field): string | undefined => {
      const message = touched.includes(field) && messages[field]
      return typeof message === 'string' ? message : undefined
    },
    /** What a text input needs to edit a field. */
    input: <Name extends Field>(field: Name) => ({
      value: values[field],
      onChangeText: (text: Values[Name] & string) => set(field, text),
      onBlur: () => touch(field),
    }),
  }
}
