/*
 * Derives a lenient reader from a zod schema by walking its definition, so no second description
 * of each answer is needed. For strings, arrays and kinds without a case of their own, a reader
 * registered with readBy takes precedence over the general one.
 */
import type * as z from 'zod/mini'
import { asGiven, byName, count, fields, list, optional, orNothing, type Read, text } from '../../gaps'
import { ownReaderOf } from './parts'

type Schema = z.core.$ZodTypes
type Shape = z.core.$ZodShape

const readersOf = (shape: Shape) =>
  Object.fromEntries(Object.entries(shape).map(([name, part]) => [name, readerOf(part as Schema)]))

function readerOf(schema: Schema): Read<unknown> {
  const { def } = schema._zod
  switch (def.type) {
    case 'string':
      return ownReaderOf(schema) ?? text
    case 'array':
      return ownReaderOf(schema) ?? list(readerOf(def.element as Schema))
    case 'number':
      return count
    case 'object':
      return fields(readersOf(def.shape))
    case 'record':
      return byName(readerOf(def.valueType as Schema))
    case 'optional':
    case 'nullable':
      return optional(readerOf(def.innerType as Schema))
    default:
      return ownReaderOf(schema) ?? asGiven
  }
}

/** Reads an answer that its schema refuses: gaps are filled, and what can't be used is missing. */
export function mend<Value>(answer: unknown, schema: z.ZodMiniType<Value>): Value {
  // The schema must be an object at its top, as its shape is read straight away. Wrapping each top
  // part in orNothing keeps one unusable part from costing the others.
  const { shape } = (schema as z.ZodMiniType as unknown as z.core.$ZodObject)._zod.def
  const readers = Object.entries(readersOf(shape)).map(([name, read]) => [name, orNothing(read)])
  return fields(Object.fromEntries(readers))(answer) as Value
}
