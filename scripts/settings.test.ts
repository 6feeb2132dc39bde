/** @jest-environment node */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { needed } from '../settings/local.json'
import { readSettings } from '../settings/read.js'

/**
 * Each call writes to a new temporary folder, so no case reads the file of another.
 */
const read = (own: object | null) => {
  const file = `${mkdtempSync(`${tmpdir()}/settings-`)}/own.json`
  writeFileSync(file, JSON.stringify(own))
  process.env.MORSELLA_SETTINGS = file
  return readSettings()
}
// The setting belongs to the whole process and would otherwise reach later tests.
afterEach(() => delete process.env.MORSELLA_SETTINGS)

/**
 * A complete file, from which each case departs in its own way.
 */
const own = Object.fromEntries(Object.keys(needed).map((name) => [name, 'of the family']))
/**
 * With this name absent and SUPPORT_EMAIL empty, the first case expects both to be reported: empty
 * counts as lacking.
 */
const { AWS_API_BASE_URL: _, ...incomplete } = own

it.each([
  [
    'lacks a name',
    { ...incomplete, SUPPORT_EMAIL: '' },
    /lacks these settings:\n {2}AWS_API_BASE_URL\n {2}SUPPORT_EMAIL$/,
  ],
  ['was copied from the local ones', { ...own, FAQ_URL: needed.FAQ_URL }, /names the local services in:\n {2}FAQ_URL$/],
  ['holds nothing', null, /has to hold the settings by their names/],
])('leads no family to the local services: it refuses an owner’s file that %s', (_name, file, message) => {
  expect(() => read(file)).toThrow(message)
})

it('takes for empty what may be left out', () => {
  // The two names are not in the file, so these values are the expected defaults.
  expect(read(own)).toMatchObject({ ...own, RECORDING_SINK_URL: '', GALLERY: false })
})
