const fs = require('node:fs')
const path = require('node:path')

/**
 * The app's settings: the table for the local services, overlaid by the file that MORSELLA_SETTINGS names.
 * Shared by the native build, the browser server and the tests, so that all of them agree.
 */
function readSettings(services = process.env.MORSELLA_SERVICES ?? 'http://127.0.0.1:4310') {
  const text = fs.readFileSync(path.join(__dirname, 'local.json'), 'utf8')
  const local = JSON.parse(
    text.replaceAll('{servicesHost}', services.replace(/^https?:\/\//, '')).replaceAll('{services}', services),
  )
  const own = process.env.MORSELLA_SETTINGS
  return own ? { ...local, GALLERY: false, RECORDING_SINK_URL: '', ...JSON.parse(fs.readFileSync(own, 'utf8')) } : local
}

module.exports = { readSettings }
