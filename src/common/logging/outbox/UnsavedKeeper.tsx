import { useEffect, useState } from 'react'
import { babiesApi, untilAnswered } from '@/core/rest'
import { store, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { selectLeftBehind } from './forms'
import { lookAgain } from './lookUp'
import { nameAll } from './names'
import type { OutboxLog } from './slice'

/** Names can be many. The line above the logs stays. */
const SEEN_MS = 12_000

/** Answers whose fate is known by now. One that can't be looked up holds up no other. */
async function lookForAll(logs: readonly OutboxLog[]): Promise<readonly string[]> {
  const looks = await Promise.allSettled(logs.map(lookAgain))
  const known = logs.filter((_, position) => looks[position]?.status === 'fulfilled')
  const failed = looks.find((look) => look.status === 'rejected')
  if (known.length === 0) throw failed?.reason
  return known.map(({ id }) => id)
}

/** Finds out which of the logs left behind the service has after all, and tells the parent once of the others. */
export function UnsavedKeeper({ about, onOpen }: { about: string; onOpen: () => void }) {
  const left = useAppSelector(selectLeftBehind)
  const [lookedFor, setLookedFor] = useState<readonly string[]>([])
  const fresh = left.filter(({ id }) => !lookedFor.includes(id))
  const ids = fresh.map(({ id }) => id).join()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the ids say which they are
  useEffect(() => {
    if (fresh.length === 0) return
    return untilAnswered(
      () => lookForAll(fresh),
      (known) => {
        setLookedFor([...lookedFor, ...known])
        const missing = selectLeftBehind(store.getState()).filter(({ found }) => found)
        if (!missing.some(({ id }) => known.includes(id))) return
        const { data: babies = [] } = babiesApi.endpoints.getBabiesData.select()(store.getState())
        CustomToast.show({
          type: 'warning',
          about,
          title: translate('unsaved.title'),
          message: nameAll(missing, babies),
          visibilityTime: SEEN_MS,
          isBelowSheets: true,
          action: { text: translate('unsaved.open'), onPress: onOpen },
        })
      },
    )
  }, [ids])
  useEffect(() => () => CustomToast.hide(about), [about])
  return null
}
