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

/**
 * A screen that loads when it is first opened. Features list theirs by route in a `screens.ts`. React's own lazy
 * components would hold each of them back for a third of a second, so that spinners don't flicker.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let Screen: ComponentType<Props> | undefined
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route while its table loads, never in a render
  return function LazyScreen(props: Props) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>()
    useLayoutEffect(() => {
      if (Screen) return
      load().then(
        (loaded) => {
          Screen = loaded
          setOutcome({})
        },
        (cause) => setOutcome({ error: new ScreenNotLoaded(load, cause) }),
      )
    }, [])
    if (outcome?.error) throw outcome.error
    return Screen ? <Screen {...props} /> : <View style={styles.blank} />
  }
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: '#FFFFFF' } })
