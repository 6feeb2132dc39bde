import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { isOwnFood, type PickedFood } from '@/model/foods'
import { getReactionsString } from '@/model/reactions'

const yesOrNo = (value: unknown) => (value ? 'yes' : 'no')

/** What a parent does in a form. */
export const trackEntry = (field: 'Favourite' | 'Favourites' | 'TryLater' | 'Reaction' | 'Notes', value: unknown) =>
  trackMixpanel(MIXPANEL_EVENTS.TrackerEntry, { [field]: yesOrNo(value) })

interface Tracked {
  isFavourite: boolean
  isForLater: boolean
  reactions: readonly string[]
  note: string
}

/** A food that was logged, or whose log was corrected. What parents typed in isn't counted. */
export function trackAnalytics(food: PickedFood, { isFavourite, isForLater, reactions, note }: Tracked): void {
  if (isOwnFood(food)) return
  trackMixpanel(MIXPANEL_EVENTS.TrackedItem, {
    'Food Name': food.title,
    Favourite: yesOrNo(isFavourite),
    'Try Later': yesOrNo(isForLater),
    Reaction: yesOrNo(reactions.length > 0),
    Reactions: getReactionsString(reactions),
    Notes: note,
  })
}
