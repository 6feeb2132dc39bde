export type OptionValue = string | number

export interface Option<Value extends OptionValue = OptionValue> {
  label: string
  value: Value
}

/** Options by their key, shown in the order of the record. */
export type KeyedOptions<Key extends string = string> = Readonly<Record<Key, { key: Key; label: string }>>

export const listOptions = <Key extends string>(options: KeyedOptions<Key>) =>
  Object.values<{ key: Key; label: string }>(options)
