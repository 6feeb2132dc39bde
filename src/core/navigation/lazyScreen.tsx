import { type ComponentType, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** A browser could not fetch the screen's code; `load` tries again. */
export class ScreenNotLoaded extends Error {
  constructor(
    readonly load: () => Promise<unknown>,
    cause: unknown,
  ) {
    super(cause instanceof Error ? cause.message : String(cause), { cause })
  }
}

/** What open screens still wait for. */
const onTheirWay = new Set<Promise<unknown>>()

/** Once every open screen is there, or can't be had. */
export const openScreensLoaded = (): Promise<unknown> => Promise.all(onTheirWay)

/** `load` fetches the screen before it is opened. */
export type LazyScreen<Props> = ComponentType<Props> & { load: () => Promise<void> }

/**
 * A screen that loads when it is first opened. Features list theirs by route in a `screens.ts`. React's own lazy
 * components would hold each of them back for a third of a second, so that spinners don't flicker.
 */
export function lazyScreen<Props extends object>(fetch: () => Promise<ComponentType<Props>>): LazyScreen<Props> {
  let Screen: ComponentType<Props> | undefined
  const load = async () => {
    Screen = await fetch()
  }
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route while its table loads, never in a render
  function LazyScreen(props: Props) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>()
    const isDrawn = Screen !== undefined
    useLayoutEffect(() => {
      if (isDrawn) return
      const arrival = load()
        .then(
          () => setOutcome({}),
          (cause) => setOutcome({ error: new ScreenNotLoaded(load, cause) }),
        )
        .finally(() => onTheirWay.delete(arrival))
      onTheirWay.add(arrival)
    }, [isDrawn])
    if (outcome?.error) throw outcome.error
    return Screen ? <Screen {...props} /> : <View style={styles.blank} />
  }
  return Object.assign(LazyScreen, { load })
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: '#FFFFFF' } })
