import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useEffect, useId, useRef, useSyncExternalStore } from 'react'
import { forgetRefusal, type Outcome, onSaves, reasonOf, startSave, stateOf } from './saves'

export const useStateOfSave = (name: string) => useSyncExternalStore(onSaves, () => stateOf(name))

/** Tells whether the parent still looks at the page that asks. */
export function useIsInSight(): () => boolean {
  const navigation = use(NavigationContext)
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return useCallback(() => isThere.current && (navigation?.isFocused() ?? true), [navigation])
}

/** For what the parent may leave while it is being saved. */
interface Leaving {
  /** Names what is saved, such as the one log: it is the same for whoever comes back to it. */
  name: string
  /** Leads back to what was typed. */
  comeBack: () => void
  /** Where it isn't the page in front that tells. */
  isInSight?: () => boolean
}

/** For what needs no way back: a page that tells of a refusal itself only now and then. */
interface Telling {
  name?: undefined
  comeBack?: undefined
  isInSight: () => boolean
}

/**
 * Saves what a page or sheet holds. Whoever has left by then hears of a refusal wherever they are:
 *
 *     const { isSaving, failure, save } = useSave(translate('…notSaved'))
 *     const answer = async () => {
 *       if (await save(() => report(babyId, allergens))) onSuccess()
 *     }
 *
 * `save` takes the values as they stand when the parent presses, and answers whether they are stored. What it is given
 * answers the same, or in words why they never can be.
 */
export function useSave(refusal: string, leaving?: Leaving | Telling) {
  const id = useId()
  const name = leaving?.name ?? id
  const state = useStateOfSave(name)
  const isPageInSight = useIsInSight()
  const isInSight = leaving?.isInSight ?? isPageInSight
  useEffect(() => () => forgetRefusal(id), [id])
  return {
    isSaving: state === 'running',
    /** Of the last try, until the next one. */
    failure: state === 'refused' && (reasonOf(name) ?? refusal),
    save: (send: () => Promise<Outcome>) => startSave({ name, send, refusal, isInSight, comeBack: leaving?.comeBack }),
    forget: useCallback(() => forgetRefusal(name), [name]),
    isInSight,
  }
}
