import type * as z from 'zod/mini'
import { reportApiValidationWarning } from '@/core/reports'
import { removeTypenames } from '../removeTypenames'
import { mend } from './mend'

/**
 * A crooked answer is reported and used all the same, with its gaps mended, so that a change of the service never empties
 * a screen. An answer that passes keeps only the fields that its schema names.
 */
export function softValidate<Value>(
  answer: unknown,
  schema: z.ZodMiniType<Value>,
  endpoint: string,
  method: string,
): Value {
  const plain = removeTypenames(answer)
  const read = schema.safeParse(plain)
  if (read.success) return read.data
  reportApiValidationWarning({ error: read.error, endpoint, method })
  return mend(plain, schema)
}
