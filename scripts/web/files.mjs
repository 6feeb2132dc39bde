import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { basename, extname } from 'node:path'
import sharp from 'sharp'

const PICTURE = /\.(gif|jpe?g|png|webp)$/

/** What `require('./cat.png')` gives the app: a picture's address and size, or any other file's address. */
async function moduleOf(file, address) {
  if (!PICTURE.test(file)) return JSON.stringify(address)
  const { width, height } = await sharp(file).metadata()
  return `{ uri: ${JSON.stringify(address)}, width: ${width}, height: ${height}, toString() { return this.uri } }`
}

/** Puts pictures, fonts and films beside the scripts under names that change with their content. */
export const files = {
  name: 'files',
  load: {
    filter: { id: /\.(gif|jpe?g|mp4|otf|png|ttf|webp)$/ },
    async handler(file) {
      const source = readFileSync(file)
      const digest = createHash('sha256').update(source).digest('hex').slice(0, 8)
      const type = extname(file)
      const fileName = `assets/${basename(file, type)}-${digest}${type}`
      this.emitFile({ type: 'asset', fileName, source })
      return { code: `module.exports = ${await moduleOf(file, `/${fileName}`)}`, moduleType: 'js' }
    },
  },
}
