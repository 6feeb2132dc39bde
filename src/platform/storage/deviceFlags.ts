import { deviceStorage } from './deviceStorage'

/** What the device was told under a name since the parent signed in; nothing as well where it can't be read. */
export async function readFlag(name: string): Promise<boolean | undefined> {
  const text = await deviceStorage.getItem(name).catch(() => null)
  return text === 'true' || (text === 'false' ? false : undefined)
}

/** Whether the device could keep it. Where it couldn't, the parent is asked or told once more at worst. */
export const writeFlag = (name: string, value: boolean): Promise<boolean> =>
  deviceStorage.setItem(name, String(value)).then(
    () => true,
    () => false,
  )
