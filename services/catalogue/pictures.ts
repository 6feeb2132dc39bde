import type { Picture } from './types'

/** The picture of a food's or a meal's card, whose upper corners the app covers with badges and a heart. */
export const underBadges = (card: 'food' | 'meal', { drawing, ...picture }: Picture): Picture => ({
  ...picture,
  ...(drawing && { drawing: { ...drawing, underBadges: card } }),
})
