import { isSecretName } from '@/core/reports'
import type { DevLog } from '@/core/store'

/** Says only that there is something. */
export const MASK = '••••••'

const masked = (name: string, value: unknown) => (value && isSecretName(name) ? MASK : value)

/** The parts of an object with their names; what a parent signs in with is masked. */
export const entriesOf = (value: object): [string, unknown][] =>
  Object.entries(value).map(([name, part]) => [name, masked(name, part)])

const asText = (value: unknown, indent?: number): string => {
  if (typeof value !== 'object') return String(value)
  const plain = value instanceof Error ? { ...value, name: value.name, message: value.message } : value
  return JSON.stringify(plain, masked, indent)
}

export const summarizeLog = ({ args }: DevLog): string => args.map((value) => asText(value)).join(', ')
export const formatLog = ({ args }: DevLog): string => args.map((value) => asText(value, 2)).join('\n')
