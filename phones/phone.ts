import { setTimeout as wait } from 'node:timers/promises'
import { type ComponentType, createElement } from 'react'
import type { ReactTestInstance } from 'react-test-renderer'
import { setRoom } from './disk'
import { beginRun, endRun } from './life'
import { setConnection } from './network'

type Name = string | RegExp
type Tell = (...sizes: number[]) => void

/** Loads anew with every start, as the app does with everything it is made of. */
let library: typeof import('@testing-library/react-native/pure')

const complaints: string[] = []

/** Animations always run, a tab's first screen may have the tab's name, and the walk itself takes the connection away. */
const EXPECTED = /Reduced motion setting is overwritten|screens with the same name nested|A network error has occurred/

const complain = (...said: unknown[]) => complaints.push(said.map(String).join(' ').slice(0, 1000))
Object.assign(console, { error: complain, warn: complain })

/** Nothing has a size in a test, so all views claim the same. */
const SIZE = { x: 0, y: 0, width: 390, height: 700 }
const measures = {
  measure: (tell: Tell) => tell(0, 0, SIZE.width, SIZE.height, 0, 0),
  measureInWindow: (tell: Tell) => tell(0, 0, SIZE.width, SIZE.height),
  measureLayout: (_: unknown, tell: Tell) => tell(0, 0, SIZE.width, SIZE.height),
  componentDidMount(this: { props: { onLayout?: (event: object) => void } }) {
    setTimeout(() => this.props.onLayout?.({ nativeEvent: { layout: SIZE } }))
  },
}

/** Starts the app by its entry, with what earlier runs have left on the phone. */
export async function start(): Promise<void> {
  beginRun()
  jest.resetModules()
  Object.assign(jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default, measures)
  const registered: ComponentType[] = []
  require('react-native').AppRegistry.registerComponent = (_: string, load: () => ComponentType) =>
    registered.push(load())
  require('../index')
  library = require('@testing-library/react-native/pure')
  library.render(createElement(registered.at(-1) as ComponentType))
  // From here on React draws when it sees fit, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
}

/** Ends the app without a word of warning, as phones do. */
function end(): void {
  endRun()
  library.screen.unmount()
}

export async function restart(): Promise<void> {
  end()
  await wait(1)
  await start()
}

function shown(name: Name, isInSheet: boolean): ReactTestInstance[] {
  const sheet = isInSheet ? library.screen.queryAllByTestId('sheet').at(-1) : undefined
  if (isInSheet && !sheet) return []
  const place = sheet ? library.within(sheet) : library.screen
  const labelled = place.queryAllByLabelText(name)
  return labelled.length > 0 ? labelled : place.queryAllByText(name)
}

function everythingShown(): string {
  const labels = library.screen
    .queryAllByLabelText(/./)
    .map(({ props }) => props.accessibilityLabel ?? props['aria-label'])
  const texts = library.screen.queryAllByText(/./).map(({ children }) => children.join(''))
  return [...new Set([...labels, ...texts])].join(' | ')
}

/** For half a minute at least: a busy machine is no failure. */
const LOOKS = 600

/** A sheet that has just come in the place of another takes none yet. */
const isInReach = (node: ReactTestInstance | null): boolean =>
  node === null ||
  (require('react-native').StyleSheet.flatten(node.props.style)?.pointerEvents !== 'none' && isInReach(node.parent))

const isOn = (node: ReactTestInstance | null): boolean =>
  node !== null && (node.props.onPress === undefined ? isOn(node.parent) : !node.props.disabled)

/** A button that still waits for something can't be pressed by a finger either. */
const canBePressed = (node: ReactTestInstance): boolean => isOn(node) && isInReach(node)

/** Waits for what has the name; of several it is the one on top. A failure points to the line of the walk, not to this one. */
async function find(
  name: Name,
  caller: (...given: never[]) => unknown,
  isMeant: (found: ReactTestInstance) => boolean = () => true,
  isInSheet = false,
): Promise<ReactTestInstance> {
  const missing = new Error()
  Error.captureStackTrace(missing, caller)
  for (let look = 1; look <= LOOKS; look += 1) {
    const found = shown(name, isInSheet).filter(isMeant).at(-1)
    if (found) return found
    await wait(50)
  }
  const complaints = await complaintsSoFar().catch((reason) => [String(reason)])
  missing.message = [`There is no "${name}" on the screen, but: ${everythingShown()}`, ...complaints].join('\n\n')
  throw missing
}

export async function see(name: Name): Promise<void> {
  await find(name, see)
}

export async function press(name: Name): Promise<void> {
  library.fireEvent.press(await find(name, press, canBePressed))
}

/** For a sheet that opens over a page with the same names. */
export async function pressInSheet(name: Name): Promise<void> {
  library.fireEvent.press(await find(name, pressInSheet, canBePressed, true))
}

/** A tap on the dimmed page above the sheet. */
export async function pressBesideSheet(): Promise<void> {
  library.fireEvent.press(library.screen.getAllByTestId('backdrop').at(-1) as ReactTestInstance)
}

export async function type(field: Name, text: string): Promise<void> {
  library.fireEvent.changeText(await find(field, type), text)
}

/** Nothing that the app asks for in the meantime gets an answer. */
export async function withoutConnection(steps: () => Promise<void>): Promise<void> {
  setConnection(false)
  await steps()
  setConnection(true)
}

/** The phone is full, and refuses whatever the app wants to store. */
export async function withoutRoom(steps: () => Promise<void>): Promise<void> {
  setRoom(false)
  await steps()
  setRoom(true)
}

export const isAndroid = process.env.EXPO_OS === 'android'

/** Android's key, which closes what lies on top. */
export async function pressBackKey(): Promise<void> {
  require('react-native').DeviceEventEmitter.emit('hardwareBackPress')
}

/** Whatever the app has complained of, on the console or in a crash report. */
async function complaintsSoFar(): Promise<string[]> {
  // A step may have failed without one, and this asks the services.
  setConnection(true)
  const { settings } = require('../src/platform') as typeof import('../src/platform')
  const events: { sink: string; kind: string }[] = await (await fetch(settings.RECORDING_SINK_URL)).json()
  const crashes = events.filter(({ sink, kind }) => sink === 'sentry' && kind === 'error')
  return [...complaints, ...crashes.map((crash) => JSON.stringify(crash))].filter((text) => !EXPECTED.test(text))
}

afterEach(async () => {
  const heard = await complaintsSoFar()
  end()
  // An answer that has just come is still being read.
  await wait(100)
  expect(heard).toEqual([])
})
