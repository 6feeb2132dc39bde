/*
 * Serves a built app over HTTP, with its settings made at startup rather than read from the build.
 * A request is answered with those settings, a file of the folder, a 404, or the app's page.
 * Bodies go out compressed where type and browser allow, and are kept in memory after the first
 * request.
 */
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { brotliCompressSync, constants, gzipSync } from 'node:zlib'
import read from '../settings/read.js'

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}
const COMPRESSED = new Set(['.css', '.html', '.js', '.json', '.otf', '.svg', '.ttf'])

/** A mistyped address may hold a broken escape sequence, which names no file either. */
function pathOf(url = '/') {
  const [pathname] = url.split('?')
  try {
    return decodeURIComponent(pathname)
  } catch {
    return pathname
  }
}

/** Serves a built app with the settings for one set of services. Resolves once it listens. */
export function serveApp({ folder, port, services, host = '127.0.0.1', overrides = {} }) {
  if (!existsSync(join(folder, 'index.html'))) throw new Error(`${folder} holds no app yet: npm start builds it.`)
  const settings = `window.MORSELLA_SETTINGS = ${JSON.stringify({ ...read.readSettings(services), ...overrides })}\n`
  const cache = new Map()

  const encoded = (file, encoding) => {
    // The modification time is part of the key, so a file that is built anew while the server runs
    // is read again.
    const key = `${file}|${encoding}|${statSync(file).mtimeMs}`
    if (!cache.has(key)) {
      const data = readFileSync(file)
      const brotli = () => brotliCompressSync(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } })
      cache.set(key, encoding === 'br' ? brotli() : encoding === 'gzip' ? gzipSync(data) : data)
    }
    return cache.get(key)
  }

  const server = createServer((request, response) => {
    const path = pathOf(request.url)
    // Answered before the folder is looked at, so a settings.js in the build never replaces these
    // settings.
    if (path === '/settings.js') {
      response.writeHead(200, { 'Content-Type': TYPES['.js'], 'Cache-Control': 'no-store' })
      return response.end(settings)
    }
    const wanted = join(folder, normalize(path))
    const isFile = wanted.startsWith(folder) && existsSync(wanted) && statSync(wanted).isFile()
    // Any other path is a screen of the app.
    if (!isFile && extname(path) in TYPES) {
      // A missing /assets/cat.png ends here, while /foods/12 has no known extension and gets the
      // page. A script or picture that is gone thus never arrives as HTML.
      response.writeHead(404)
      return response.end()
    }
    const file = isFile ? wanted : join(folder, 'index.html')
    // Taken from the file that is sent, not from the address: /foods/12 has to go out as HTML.
    const type = extname(file)
    const accepted = String(request.headers['accept-encoding'] ?? '')
    // Brotli wins when the browser accepts both. Types outside the set, such as pictures and
    // films, go out as they are.
    const encoding = !COMPRESSED.has(type)
      ? ''
      : accepted.includes('br')
        ? 'br'
        : accepted.includes('gzip')
          ? 'gzip'
          : ''
    response.writeHead(200, {
      'Content-Type': TYPES[type] ?? 'application/octet-stream',
      'Cache-Control': path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(encoding && { 'Content-Encoding': encoding }),
      Vary: 'Accept-Encoding',
    })
    response.end(encoded(file, encoding))
  })
  return new Promise((resolve, reject) => {
    // A port in use is reported as an event, not thrown; this turns it into a rejection for the
    // caller.
    server.on('error', reject)
    server.listen(port, host, () => resolve(server))
  })
}
