import { readFile } from 'node:fs/promises'
import { ownIcons } from './own-icons'
import { servedIcon } from './own-icons/served'

type IconSet = { icons: Record<string, { body: string }> }

/** Two thirds of the set, which no picture needs and which would only fill the memory. */
const UNUSED = /skin-tone|^flag-/

const load = async () => {
  const { icons } = JSON.parse(await readFile(require.resolve('@iconify-json/noto/icons.json'), 'utf8')) as IconSet
  const bodies = new Map<string, string>()
  for (const [name, { body }] of Object.entries(icons)) if (!UNUSED.test(name)) bodies.set(name, body)
  return (name: string) => ownIcons[name] ?? bodies.get(name) ?? servedIcon(name)
}

let loading: ReturnType<typeof load> | undefined

/** Inner SVG of an icon on a canvas of 128 by 128; foods that the icon set lacks are drawn here. */
export const icons = () => {
  loading ??= load()
  return loading
}
