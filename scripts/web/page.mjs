/*
 * Finishes a web build by writing its icon and its `index.html` into `output`. The caller passes
 * the names of the start scripts, entry first, and a `needs` value that is baked into a small
 * inline script. The tags are collected in one list and put into the head of the public page, so
 * the page always names the scripts of the same build. It keeps no state between calls and changes
 * only the output folder, not the sources.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { minifySync } from 'rolldown/utils'
import sharp from 'sharp'
import { at } from '../paths.mjs'

/** The page that starts the app: the one in `public`, with its icon and its scripts. */
export async function writePage(output, { start: [entry, ...others], needs }) {
  // The `assets` folder must already exist in `output`, as sharp doesn't create folders. Only the
  // width is given, so the height follows from the shape of the source picture.
  await sharp(at('assets/app/icon.png')).resize(48).png().toFile(join(output, 'assets/icon.png'))
  // The value goes in through a function because a plain replacement string would give `$&` or
  // `$$` in the JSON a special meaning. Only the first `= NEEDS` is replaced, so the script must
  // hold that exact text once.
  const demand = readFileSync(at('scripts/web/demand.js'), 'utf8').replace(
    '= NEEDS',
    () => `= ${JSON.stringify(needs)}`,
  )
  // For `start` = `['a.js', 'b.js']`, `b.js` gets a preload link and `a.js` the module script. The
  // inline script is a classic one, so it runs while the page is parsed and thus before the entry,
  // which waits as a module until parsing ends.
  const head = [
    '<link rel="icon" href="/assets/icon.png" />',
    ...others.map((name) => `<link rel="modulepreload" href="/assets/${name}" />`),
    `<script>${minifySync('demand.js', demand).code}</script>`,
    `<script type="module" src="/assets/${entry}"></script>`,
  ]
  const page = readFileSync(at('public/index.html'), 'utf8')
  // The match needs `</head>` with exactly two spaces before it; without a match the page is
  // written with none of the tags. Here too a function keeps `$` in the minified script literal.
  writeFileSync(
    join(output, 'index.html'),
    page.replace('  </head>', () => `    ${head.join('\n    ')}\n  </head>`),
  )
}
