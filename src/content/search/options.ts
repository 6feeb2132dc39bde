/** A choice of a filter form. */
export type FilterOption<Value = string> = { label: Value; value: Value }

/** Choices that editors gave no place of their own come last. */
export const placed = (order?: number | null) => order || 99

export const byOrder = (one: { order: number }, other: { order: number }) => one.order - other.order
