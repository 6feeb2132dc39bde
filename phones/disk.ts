/** What stays on the phone when the app ends. */
const disk = new Map<string, Map<string, string>>()

let hasRoom = true

export const setRoom = (isThere: boolean): void => {
  hasRoom = isThere
}

class Texts extends Map<string, string> {
  override set(key: string, text: string): this {
    // Only writing needs room: get, delete and clear still work, and a refused set leaves the
    // earlier text in place.
    if (!hasRoom) throw new Error('There is no room left on the phone')
    return super.set(key, text)
  }
}

/**
 * One name gives one map, however often it is asked for.
 */
export function textsOf(name: string): Map<string, string> {
  const texts = disk.get(name) ?? new Texts()
  disk.set(name, texts)
  return texts
}
