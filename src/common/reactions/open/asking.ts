import { useMemo, useSyncExternalStore } from 'react'
import { useAppSelector } from '@/core/store'
import type { OpenReaction } from '@/model/allergens'
import { watched } from '@/platform/watched'

/** The sheet that asks about a reaction, by the names of both. */
const askers = watched<Readonly<Record<string, string>>>({})

export const isAskedAbout = ({ name }: OpenReaction): boolean => name in askers.get()

/** Each reaction is asked about in one sheet: the last that was opened takes it over. */
export const takeOver = (sheet: string, reactions: readonly OpenReaction[]): void =>
  askers.set({ ...askers.get(), ...Object.fromEntries(reactions.map(({ name }) => [name, sheet])) })

/** What a sheet has still to ask about: `unjudged` are also those that another one has taken over. */
export function useLeftToAsk(sheet: string, babyId: string, reactions: readonly OpenReaction[]) {
  const open = useAppSelector(({ openReactions }) => openReactions.byBaby[babyId]?.open)
  const kept = useAppSelector(({ keptLogs }) => keptLogs)
  const asker = useSyncExternalStore(askers.subscribe, askers.get)
  const unjudged = useMemo(() => {
    // No list of logs tells of what waits on the device.
    const isKept = (name: string) => Object.keys(kept).some((id) => name.startsWith(`${id} `))
    return reactions.flatMap(
      (reaction) =>
        open?.find(({ name }) => name === reaction.name) ?? (open && !isKept(reaction.name) ? [] : reaction),
    )
  }, [open, kept, reactions])
  return { unjudged, left: unjudged.filter(({ name }) => asker[name] === sheet) }
}
