import { existsSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { join } from 'node:path'

/** Reading and merging the stored state, with all that the merge sets off at once. */
const RESTORING = /core\/store\/persistence\/|redux-persist\/.*(getStoredState|persistStore)/

/** The sources that the functions of a profile come from. */
function sourcesOf(build) {
  const maps = new Map()
  return ({ url, lineNumber, columnNumber }) => {
    const path = url.startsWith('http') ? new URL(url).pathname : ''
    const file = join(build, `${path}.map`)
    if (!path.startsWith('/assets/') || !existsSync(file)) return ''
    if (!maps.has(path)) maps.set(path, new SourceMap(JSON.parse(readFileSync(file, 'utf8'))))
    return maps.get(path).findEntry(lineNumber, columnNumber).originalSource ?? ''
  }
}

/** Milliseconds of script that restoring takes while `work` runs. */
export async function restoringTime(devtools, build, work) {
  await devtools.send('Profiler.enable')
  await devtools.send('Profiler.setSamplingInterval', { interval: 200 })
  await devtools.send('Profiler.start')
  await work()
  const { profile } = await devtools.send('Profiler.stop')

  const sourceOf = sourcesOf(build)
  const nodes = new Map(profile.nodes.map((node) => [node.id, node]))
  const restoring = new Set()
  const visit = (node, isInside) => {
    const { functionName } = node.callFrame
    // What was restored is written again where it changed, which is no part of it.
    if (functionName === 'setItem') return
    const counts = isInside || RESTORING.test(sourceOf(node.callFrame))
    if (counts) restoring.add(node.id)
    for (const child of node.children ?? []) visit(nodes.get(child), counts)
  }
  visit(profile.nodes[0], false)
  const microseconds = profile.samples.map((id, index) => (restoring.has(id) ? profile.timeDeltas[index] : 0))
  return microseconds.reduce((sum, time) => sum + time, 0) / 1000
}
