import { basename } from 'node:path'

/** Scripts ask the page for those that load later; see `demand.js`. The new name is as long as the old, so that source maps hold. */
export const loadingLater = {
  name: 'loading-later',
  renderChunk: (code) => ({ code: code.replace(/\bimport(?=\(\s*["'`]\.\/)/g, 'demand'), map: null }),
}

/** The scripts that the app starts with, the first one first, and what each of the others needs, itself included. */
export function needsOf(written) {
  const chunks = new Map(written.filter(({ type }) => type === 'chunk').map((chunk) => [chunk.fileName, chunk]))
  const add = (name, needs) => {
    if (!chunks.has(name) || needs.has(name)) return needs
    needs.add(name)
    for (const other of chunks.get(name).imports) add(other, needs)
    return needs
  }
  const start = add(written.find(({ isEntry }) => isEntry).fileName, new Set())
  const later = new Set([...chunks.values()].flatMap(({ dynamicImports }) => dynamicImports))
  const needs = [...later].map((name) => [
    basename(name),
    [...add(name, new Set())].filter((other) => !start.has(other)).map((other) => basename(other)),
  ])
  return { start: [...start].map((name) => basename(name)), needs: Object.fromEntries(needs) }
}
