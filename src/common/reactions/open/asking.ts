import { useMemo, useSyncExternalStore } from 'react'
import { useAppSelector } from '@/core/store'
import type { OpenReaction } from '@/model/allergens'
import { watched } from '@/platform/watched'

/** What was asked about, and the sheet that does it, by the log. */
const askers = watched<Readonly<Record<string, { name: string; sheet: string }>>>({})

/** A reaction gets another name when the other parent adds to its log, but the question about it goes on. */
const logOf = ({ name }: OpenReaction): string => name.slice(0, name.lastIndexOf(' '))

export const isAskedAbout = (reaction: OpenReaction): boolean => askers.get()[logOf(reaction)]?.name === reaction.name

/** Each reaction is asked about in one sheet: the last that was opened takes it over. */
export const takeOver = (sheet: string, reactions: readonly OpenReaction[]): void =>
  askers.set({
    ...askers.get(),
    ...Object.fromEntries(reactions.map((reaction) => [logOf(reaction), { name: reaction.name, sheet }])),
  })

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
        open?.find((now) => logOf(now) === logOf(reaction)) ?? (open && !isKept(reaction.name) ? [] : reaction),
    )
  }, [open, kept, reactions])
  return { unjudged, left: unjudged.filter((reaction) => asker[logOf(reaction)]?.sheet === sheet) }
}
