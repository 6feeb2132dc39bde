/*
 * Connects React to the content store. `createWatch` keeps one snapshot of what is known about a
 * question; subscribing opens the store and starts the watch, whose reports pass through `show`,
 * and only a changed snapshot wakes the component. While an error stands, the question is left to
 * `keepRetrying`, until an answer comes or the component leaves.
 */
import type { OperationVariables } from '@apollo/client'
import { useMemo, useSyncExternalStore } from 'react'
import { keepRetrying } from '@/core/rest'
import { type Choice, openedStore, openStore } from './client'

type FetchPolicy = 'cache-and-network' | 'cache-first'

/** `loading` says that there is nothing to show yet; a fresher answer arrives unannounced. An `error` stands until then. */
export type Content<Answer> = { data?: Answer; loading: boolean; error?: Error }

function createWatch<Answer, Variables extends OperationVariables>(
  choose: Choice<Answer, Variables>,
  variables: Variables,
  fetchPolicy: FetchPolicy,
) {
  const store = openedStore()
  // Read while rendering, so that a known answer is there on the first draw if the store is open
  // already.
  const known = store?.recall({ query: choose(store.documents), variables })
  let content: Content<Answer> = { data: known, loading: known === undefined }
  let running: { refetch: () => Promise<unknown>; stop: () => void } | undefined
  let notify: (() => void) | undefined
  let stopAsking: (() => void) | undefined
  const giveUp = () => {
    stopAsking?.()
    stopAsking = undefined
  }

  const show = ({ data = content.data, loading: isAsking, error: failure }: Content<Answer>) => {
    // A request under way says nothing about the last failure, so the error stands until it ends.
    // Data that is missing leaves the known data in place.
    const error = isAsking ? content.error : failure
    const loading = isAsking && data === undefined && !error
    if (!error) giveUp()
    else if (notify) stopAsking ??= keepRetrying(refetch)
    // A new object would make React draw again although nothing changed.
    if (data === content.data && loading === content.loading && error === content.error) return
    content = { data, loading, error }
    notify?.()
  }

  async function start() {
    try {
      const { documents, watch } = await openStore()
      // The component may have left while the store was opening; a watch started then would never
      // be stopped.
      if (notify && !running) running = watch({ query: choose(documents), variables }, fetchPolicy, show)
    } catch (error) {
      show({ loading: false, error: error as Error })
    }
  }

  const refetch = async () => {
    await (running ? running.refetch() : start())
  }

  return {
    getContent: () => content,
    subscribe(listener: () => void) {
      notify = listener
      start()
      return () => {
        // Comes first, so that a late report can neither wake the component nor begin retrying.
        notify = undefined
        running?.stop()
        running = undefined
        giveUp()
      }
    },
    refetch,
  }
}

/**
 * Has to be one object, as React compares snapshots by identity.
 */
const nothing: Content<never> = { loading: false }
const idle = { getContent: () => nothing, subscribe: () => () => {}, refetch: async () => {} }

/** Watches a record of the content store: the known answer at once, then the fresh one. `choose` must be stable. */
export function useContent<Answer, Variables extends OperationVariables>(
  choose: Choice<Answer, Variables>,
  variables: Variables,
  { skip = false, fetchPolicy = 'cache-and-network' }: { skip?: boolean; fetchPolicy?: FetchPolicy } = {},
) {
  // Callers may build the variables anew for each draw; as text, equal ones keep the same watch.
  const asked = JSON.stringify(variables)
  const watch = useMemo(
    () => (skip ? idle : createWatch(choose, JSON.parse(asked) as Variables, fetchPolicy)),
    [choose, asked, skip, fetchPolicy],
  )
  const content: Content<Answer> = useSyncExternalStore(watch.subscribe, watch.getContent, watch.getContent)
  // Named as in the queries' results too, so that `known` reads both.
  return useMemo(() => ({ ...content, currentData: content.data, refetch: watch.refetch }), [content, watch])
}
