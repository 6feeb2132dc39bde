/*
 * Passes events and profile changes to event analytics. A favourite goes both ways, as an event
 * with the food's name and as a step in the profile's total.
 */
import { type EventProperties, eventAnalytics } from '@/platform/reporting'
import { MIXPANEL_EVENTS } from './events/mixpanel'

export const mixpanel = eventAnalytics

export const trackMixpanel = (event: string, properties?: EventProperties): void =>
  eventAnalytics.track(event, properties)

/** The current user's profile. */
export const mixpanelGetPeople = () => eventAnalytics.people

function trackFavourite(type: 'add' | 'remove', title: string | undefined, change: number) {
  // `||` rather than `??`, so that an empty title gets the substitute as well as an absent one.
  trackMixpanel(MIXPANEL_EVENTS.Favourite, { Type: type, Food_Name: title?.toLowerCase() || 'No food title' })
  mixpanelGetPeople().increment(MIXPANEL_EVENTS.TotalFavourites, change)
}

export const trackAddFavourite = (title?: string): void => trackFavourite('add', title, 1)
export const trackRemoveFavourite = (title?: string): void => trackFavourite('remove', title, -1)
