/** @jest-environment node */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { needed } from '../settings/local.json'
import { readSettings } from '../settings/read.js'

const read = (own: object) => {
  const file = `${mkdtempSync(`${tmpdir()}/settings-`)}/own.json`
  writeFileSync(file, JSON.stringify(own))
  process.env.MORSELLA_SETTINGS = file
  return readSettings()
}
afterEach(() => delete process.env.MORSELLA_SETTINGS)

it('leads no family to the local services: it names what an owner’s file lacks, and takes the rest for empty', () => {
  const { AWS_API_BASE_URL: _, ...others } = needed
  expect(() => read({ ...others, SUPPORT_EMAIL: '' })).toThrow(
    /lacks these settings:\n {2}AWS_API_BASE_URL\n {2}SUPPORT_EMAIL$/,
  )
  expect(read(needed)).toMatchObject({ ...needed, RECORDING_SINK_URL: '', GALLERY: false })
})
