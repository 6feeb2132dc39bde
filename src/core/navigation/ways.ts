import type { RouteId } from './routes'
import { FLOWS, STACKS, type StackId, TEXTS } from './stacks'

type Way = readonly StackId[]

const isStack = (page: RouteId): page is StackId => page in STACKS

/** Every page in a stack, with the stacks that lead to it from the root. */
function pagesIn(stack: StackId, above: Way = []): [page: RouteId, way: Way][] {
  const way = [...above, stack]
  return STACKS[stack].flatMap((page: RouteId): [RouteId, Way][] => [
    [page, way],
    ...(isStack(page) && page !== stack ? pagesIn(page, way) : []),
  ])
}

const inTabs = pagesIn('tabs')
const beside = (Object.keys(STACKS) as StackId[]).filter((stack) => !inTabs.some(([, way]) => way.includes(stack)))
const outside = new Set<RouteId>([...FLOWS, ...TEXTS, ...beside.flatMap((stack) => STACKS[stack])])

/**
 * The stacks that lead to a page of one tab, which may not be there yet: tabs are made ready after the first one has been
 * drawn. Nothing for a page that lies in several places, as it opens in the stack in front.
 */
export function wayTo(page: RouteId): Way {
  const ways = inTabs.filter(([name]) => name === page).map(([, way]) => way)
  // A tab may share its name with the first page inside it, which is the one that is meant.
  const own = ways.find((way) => way.at(-1) === page)
  if (own) return own
  return ways.length === 1 && !outside.has(page) ? (ways[0] ?? []) : []
}
