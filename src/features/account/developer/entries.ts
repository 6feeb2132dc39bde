import { isSecretName } from '@/core/reports'
import type { DevLog } from '@/core/store'
import { toJson } from '@/ui'

/** Says only that there is something. */
export const MASK = '••••••'

const TOKEN = /eyJ[\w-]+\.[\w-]+\.[\w-]*/g
const withoutTokens = (text: string) => text.replace(TOKEN, MASK)

const masked = (name: string, value: unknown) => {
  if (value && isSecretName(name)) return MASK
  return typeof value === 'string' ? withoutTokens(value) : value
}

/** The parts of an object with their names; what a parent signs in with is masked. */
export const entriesOf = (value: object): [string, unknown][] =>
  Object.entries(value).map(([name, part]) => [name, masked(name, part)])

const write = ({ args }: DevLog, json: (value: object | null) => string) =>
  args.map((value) => withoutTokens(typeof value === 'object' ? json(value) : String(value)))

export const summarizeLog = (log: DevLog): string => write(log, toJson).join(', ')
export const formatLog = (log: DevLog): string =>
  write(log, (value) => JSON.stringify(JSON.parse(toJson(value)), null, 2)).join('\n')
