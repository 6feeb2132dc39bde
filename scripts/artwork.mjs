// Draws the pictures that ship with the app: assets/source/<picture>.svg becomes assets/<picture>.
import { mkdir, readdir } from 'node:fs/promises'
import { dirname, extname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'

/** Pixels for each point of a source's own width and height. */
const SCALE = 2

const assets = fileURLToPath(new URL('../assets/', import.meta.url))
const source = join(assets, 'source')

const write = {
  '.png': (picture) => picture.png({ palette: true, quality: 95, effort: 10 }),
  '.jpg': (picture) => picture.flatten({ background: '#FFFFFF' }).jpeg({ quality: 88, mozjpeg: true }),
}
write['.jpeg'] = write['.jpg']

const files = (await readdir(source, { recursive: true })).filter((name) => name.endsWith('.svg'))

for (const name of files) {
  const target = join(assets, name.slice(0, -'.svg'.length))
  await mkdir(dirname(target), { recursive: true })
  await write[extname(target)](sharp(join(source, name), { density: 72 * SCALE })).toFile(target)
}
console.log(`${files.length} pictures drawn`)
