/*
 * Reports clicks, views and conversions on search results as single events over HTTP. `sender`
 * fixes the event type and a fallback name, and returns the function that callers give the index
 * and the remaining fields. The senders share one user token, kept in this module, and return
 * before the request has finished.
 */
import { settings } from '@/platform'

type Named = { index: string; eventName?: string | null }
type Results = { objectIDs: string[] }
type AfterSearch = Results & { queryID: string }

type InsightsEvent = {
  eventType: 'click' | 'view' | 'conversion'
  userToken: string
  /** Milliseconds. */
  timestamp: number
  eventName: string
  index: string
  filters?: string[]
  queryID?: string
  objectIDs?: string[]
  /** Counted from 1. */
  positions?: number[]
}

let userToken: string | undefined

/** Names nobody and lasts until the app closes. */
const getUserToken = () => {
  // The first event creates the token and later ones reuse it; `slice(2, 11)` drops the leading
  // "0." and keeps up to nine characters.
  userToken ??= `anon-${Date.now()}-${Math.random().toString(36).slice(2, 11)}`
  return userToken
}

/** Tells the search vendor what a parent did with results. Nobody waits for it or learns that it failed. */
const sender =
  <Fields extends object>(eventType: InsightsEvent['eventType'], defaultName: string) =>
  ({ index, eventName, ...fields }: Named & Fields): void => {
    const { ALGOLIA_APP_ID: appId, ALGOLIA_SEARCH_KEY: key, ALGOLIA_INSIGHTS_URL: url } = settings
    // Without an app id or key the event is dropped before a token is made.
    if (!appId || !key) return
    // A null or missing `eventName` falls back to the default, while an empty one is kept.
    const event: InsightsEvent = {
      eventType,
      userToken: getUserToken(),
      timestamp: Date.now(),
      eventName: eventName ?? defaultName,
      index,
      ...fields,
    }
    fetch(`${url}/1/events`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-Algolia-Application-Id': appId,
        'X-Algolia-API-Key': key,
      },
      body: JSON.stringify({ events: [event] }),
    }).catch(() => {})
  }

export const clickedFilters = sender<{ filters: string[] }>('click', 'Filter Clicked')
export const clickedObjectIDs = sender<Results>('click', 'Item Clicked')
export const clickedObjectIDsAfterSearch = sender<AfterSearch & { positions: number[] }>('click', 'Item Clicked')
export const convertedObjectIDs = sender<Results>('conversion', 'Video Watched')
export const convertedObjectIDsAfterSearch = sender<AfterSearch>('conversion', 'Content Read')
export const viewedObjectIDs = sender<Results>('view', 'Item Viewed')
