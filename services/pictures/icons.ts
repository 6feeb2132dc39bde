import { readFile } from 'node:fs/promises'
import { ownIcons } from './own-icons'

type IconSet = { icons: Record<string, { body: string } | undefined> }

let bodies: Promise<(name: string) => string | undefined> | undefined

/** Inner SVG of an icon on a canvas of 128 by 128; foods that the icon set lacks are drawn here. */
export const icons = () => {
  bodies ??= readFile(require.resolve('@iconify-json/noto/icons.json'), 'utf8').then((text) => {
    const set = JSON.parse(text) as IconSet
    return (name) => ownIcons[name] ?? set.icons[name]?.body
  })
  return bodies
}
