import { type ComponentType, useEffect, useState } from 'react'
import { untilAnswered } from '@/core/rest/freshness/retrying'

/**
 * A component whose code loads when it is first shown. Until then it draws nothing; unlike a suspended one it appears
 * at once when the code is there, and doesn't take the screen down when it can't be fetched. `prepare` loads it before.
 */
export function whenNeeded<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let Loaded: ComponentType<Props> | undefined
  const prepare = async () => {
    Loaded ??= await load()
  }
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each component while its module loads, never in a render
  function WhenNeeded(props: Props) {
    const [isLoaded, setIsLoaded] = useState(Loaded !== undefined)
    useEffect(() => {
      if (isLoaded) return
      // A browser can't fetch the code without a connection, but may have one later.
      return untilAnswered(prepare, () => setIsLoaded(true))
    }, [isLoaded])
    return Loaded ? <Loaded {...props} /> : null
  }
  return Object.assign(WhenNeeded, { prepare })
}
