// Draws the pictures that ship with the app: each entry of assets/source/pictures becomes a file below assets.
import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { dirname, extname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const assets = fileURLToPath(new URL('../assets/', import.meta.url))
const pictures = join(assets, 'source/pictures')

// The renderer finds typefaces through this file alone, so the words look the same on every machine.
process.env.FONTCONFIG_FILE = join(tmpdir(), 'morsella-artwork-fonts.conf')
await writeFile(process.env.FONTCONFIG_FILE, `<fontconfig><dir>${join(assets, 'fonts')}</dir></fontconfig>`)
const { default: sharp } = await import('sharp')

const write = {
  '.png': (picture) => picture.png({ palette: true, quality: 90, effort: 10, dither: 0, compressionLevel: 9 }),
  // Of mozjpeg's tables the fifth keeps flat colours truest in a small file.
  '.jpg': (picture) =>
    picture.flatten({ background: '#FFFFFF' }).jpeg({ quality: 60, quantisationTable: 5, mozjpeg: true }),
}
write['.jpeg'] = write['.jpg']

const only = process.argv[2] ?? ''
for (const file of (await readdir(pictures)).sort()) {
  for (const group of Object.values(await import(join(pictures, file)))) {
    for (const [name, { width, height, scale = 3, draw }] of Object.entries(group)) {
      if (!name.includes(only)) continue
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${draw()}</svg>`
      const target = join(assets, name)
      await mkdir(dirname(target), { recursive: true })
      const { size } = await write[extname(name)](sharp(Buffer.from(svg))).toFile(target)
      console.log(`${name}  ${width * scale} × ${height * scale}, ${Math.ceil(size / 1024)} KB`)
    }
  }
}
