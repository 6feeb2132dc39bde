import {
  createContext,
  createRef,
  type ReactElement,
  type RefObject,
  use,
  useEffect,
  useSyncExternalStore,
} from 'react'
import { translate } from '@/i18n'
import { watched } from '@/platform/watched'
import type { SheetHandle } from '../sheets/types'
import { forgetRefusal, forgetSaves, leadBack, type Outcome, reasonOf, stateOf } from './saves'
import { useSave } from './useSave'

interface Opened {
  name: string
  element: ReactElement
  sheet: RefObject<SheetHandle | null>
}

const opened = watched<readonly Opened[]>([])

const end = (name: string) => opened.set(opened.get().filter((other) => other.name !== name))

const givenUp = new Set<(name: string) => void>()

/** Tells of each sheet that a parent closes for good without having saved it, by its name. */
export const onGivenUp = (listener: (name: string) => void) => givenUp.add(listener)

function giveUp(name: string) {
  forgetRefusal(name)
  end(name)
  for (const listener of givenUp) listener(name)
}

const isOpen = ({ sheet }: Opened) => sheet.current?.phase() === 'open'

/** What was refused is there once more: the parent goes on with it or leaves it for good. */
function present({ name, sheet }: Opened) {
  forgetRefusal(name)
  sheet.current?.present()
}

/**
 * Opens a sheet that belongs to no page, so that it can be left while it is being saved: it keeps what was typed until
 * that is stored. `name` says what it is about, such as one log; the same name brings back what is still there. The
 * element's component holds the sheet with `useOpenSheet`.
 */
export function openSheet(name: string, element: ReactElement): void {
  const begun = opened.get().find((other) => other.name === name)
  if (begun) present(begun)
  else opened.set([...opened.get(), { name, element, sheet: createRef() }])
}

/** Draws an open sheet anew with what its page knows by now. */
export function renewSheet(name: string, element: ReactElement): void {
  if (!opened.get().some((one) => one.name === name)) return
  opened.set(opened.get().map((one) => (one.name === name ? { ...one, element } : one)))
}

/** For sheets that make way: each is told when it has gone. */
const leaving = new Map<string, () => void>()

/** Sheets lie above every page, so that all of them have to make way for one. */
async function giveWay(pick: () => unknown) {
  const all = opened.get().filter(isOpen)
  const leave = ({ name, sheet }: Opened) =>
    new Promise<void>((gone) => {
      leaving.set(name, gone)
      sheet.current?.dismiss()
    })
  await Promise.all(all.map(leave))
  await pick()
  for (const { sheet } of all) sheet.current?.present()
}

const OpenedContext = createContext<Opened | undefined>(undefined)

/** The place of these sheets: once, among the screens of a signed-in parent. */
export function OpenSheets() {
  const all = useSyncExternalStore(opened.subscribe, opened.get)
  useEffect(
    () => () => {
      opened.set([])
      forgetSaves()
    },
    [],
  )
  return all.map((one) => (
    <OpenedContext key={one.name} value={one}>
      {one.element}
    </OpenedContext>
  ))
}

/**
 * What a sheet that `openSheet` has opened is held and saved with:
 *
 *     const [text, setText] = useState(textOf(note))
 *     const { sheet, save } = useOpenSheet(translate('error.errorEditingNote'))
 *     return <QuestionSheet {...sheet} onAnswer={() => save(() => saveNote(note, text))} … />
 *
 * What is typed lives in that component: the content of a sheet is drawn only while it is open.
 * `wayBack` wraps what leads back to a refused one, where it has to look after more, such as whose it is.
 * For a report, which must not be left before there is an answer: `canBeLeft={false}`.
 */
export function useOpenSheet(refusal = translate('library.errorTitle'), wayBack = (open: () => void) => open) {
  const one = use(OpenedContext)
  if (!one) throw new Error('The sheet was not opened with openSheet')
  const { name, sheet } = one
  const comeBack = wayBack(() => present(one))
  const { isSaving, failure, save } = useSave(refusal, {
    name,
    isInSight: () => isOpen(one),
    comeBack,
  })
  useEffect(() => sheet.current?.present(), [sheet])

  return {
    name,
    isSaving,
    close: () => sheet.current?.dismiss(),
    /** Answers whether it is stored; the sheet closes then. */
    async save(send: () => Promise<Outcome>): Promise<boolean> {
      const isStored = await save(send)
      if (isStored && sheet.current?.phase() === 'closed') end(name)
      else if (isStored) sheet.current?.dismiss()
      return isStored
    },
    /** Closes the sheet for a page to choose from, and opens it again after that. */
    giveWay,
    sheet: {
      sheet,
      isBusy: isSaving,
      canBeLeft: true,
      failure,
      onDismiss() {
        const gone = leaving.get(name)
        leaving.delete(name)
        if (gone) gone()
        else if (!stateOf(name) || reasonOf(name)) giveUp(name)
        else if (stateOf(name) === 'refused') leadBack({ name, refusal, comeBack })
      },
    },
  }
}
