const fs = require('node:fs')
const path = require('node:path')
const { version } = require('../package.json')

const emptied = (table) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, typeof value === 'boolean' ? false : '']))

function parse(file) {
  if (!fs.existsSync(file)) throw new Error(`There is no ${file}, which MORSELLA_SETTINGS names.`)
  const text = fs.readFileSync(file, 'utf8')
  try {
    return JSON.parse(text)
  } catch (error) {
    throw new Error(`${file} is not valid JSON: ${error.message}`)
  }
}

function readOwn(file, needed) {
  const own = parse(file)
  if (own === null || typeof own !== 'object' || Array.isArray(own)) {
    throw new Error(`${file} has to hold the settings by their names: { "API_BASE_URL": "https://…", … }`)
  }
  // What is missing or copied must not lead real families to the local services.
  const missing = Object.keys(needed).filter((name) => !own[name])
  if (missing.length > 0) throw new Error(`${file} lacks these settings:\n  ${missing.join('\n  ')}`)
  const copied = Object.keys(own).filter((name) => String(own[name]).includes('{services'))
  if (copied.length > 0) throw new Error(`${file} names the local services in:\n  ${copied.join('\n  ')}`)
  return own
}

/**
 * The app's settings: those of the file that MORSELLA_SETTINGS names, or the table for the local services.
 * Shared by the native build, the browser server and the tests, so that all of them agree.
 */
function readSettings(services = process.env.MORSELLA_SERVICES ?? 'http://127.0.0.1:4310') {
  const text = fs.readFileSync(path.join(__dirname, 'local.json'), 'utf8')
  const { needed, mayBeEmpty } = JSON.parse(
    text.replaceAll('{servicesHost}', services.replace(/^https?:\/\//, '')).replaceAll('{services}', services),
  )
  const file = process.env.MORSELLA_SETTINGS
  if (!file) return { VERSION_NUMBER_NEXT: version, ...needed, ...mayBeEmpty }

  return { VERSION_NUMBER_NEXT: version, ...emptied(mayBeEmpty), ...readOwn(file, needed) }
}

module.exports = { readSettings }
