import { type ComponentType, useEffect, useState } from 'react'
import { captureException } from './reports'

/**
 * A component whose code loads when it is first shown. Until then it draws nothing; unlike a suspended one it appears
 * at once when the code is there, and doesn't take the screen down when it can't be fetched.
 */
export function whenNeeded<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each component while its module loads, never in a render
  return function WhenNeeded(props: Props) {
    const [isLoaded, setIsLoaded] = useState(Loaded !== undefined)
    useEffect(() => {
      if (isLoaded) return
      load().then((component) => {
        Loaded = component
        setIsLoaded(true)
      }, captureException)
    }, [isLoaded])
    return Loaded ? <Loaded {...props} /> : null
  }
}
