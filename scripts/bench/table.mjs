/**
 * Finds the middle of measured values and prints figures as an aligned table. The median sorts a
 * copy and takes the upper middle of an even count: 1, 2, 3, 4 gives 3.
 */
export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

const write = {
  kB: (bytes) => `${Math.round(bytes / 1000)} kB`,
  MB: (bytes) => `${(bytes / 1_000_000).toFixed(1)} MB`,
  ms: (time) => `${Math.round(time)} ms`,
  '%': (share) => `${share.toFixed(1)} %`,
}

const HEAD = ['', 'Empty app', 'Morsella', 'Target', '']

export function printTable(figures) {
  const rows = figures.map(({ name, unit, empty, app, target, isAtLeast }) => {
    const text = (value) => (value === undefined ? '' : write[unit](value))
    // Compares the unrounded value: 50.4 ms is printed as 50 ms and still misses a target of 50.
    const isMet = isAtLeast ? app >= target : app <= target
    return [name, text(empty), text(app), text(target), target === undefined ? '' : isMet ? 'met' : 'not met']
  })
  const widths = HEAD.map((_, column) => Math.max(...[HEAD, ...rows].map((row) => row[column].length)))
  for (const row of [HEAD, ...rows]) {
    console.log(
      row.map((text, column) => (column ? text.padStart(widths[column]) : text.padEnd(widths[0]))).join('   '),
    )
  }
}
