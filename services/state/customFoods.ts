/** Free-text foods are logged under this food, their own title standing in the notes. */
export const CATCH_ALL_FOOD = '2Et6gS5K9ORlXDobnSSLbY'

/** Everything behind the second mark is the parent's note. */
export const customFoodNotes = (title: string, note = '') => `CUSTOM_FOOD#${title}#${note}`

export const readCustomFood = (notes: string): { title?: string; note: string } => {
  const [, title, note = notes] = /^CUSTOM_FOOD#([^#]*)#(.*)$/s.exec(notes) ?? []
  return { title, note }
}
