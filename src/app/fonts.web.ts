import { withTimeout } from '@/platform/withTimeout'
import { customFontsToLoad } from '@/ui/tokens/fonts'

const PATIENCE_MS = 12_000

async function load([family, file]: [family: string, file: number]) {
  const font = new FontFace(family, `url("${file}")`)
  document.fonts.add(font)
  await font.load()
}

/** On their way while the rest of the app is still being read: the entry imports this file first. */
export const fonts = withTimeout(Promise.all(Object.entries(customFontsToLoad).map(load)), PATIENCE_MS)

// The app hears of a failure when it comes to wait for them.
fonts.catch(() => {})
