/*
 * Checks rules that are sent in and decides which one, if any, applies to a request. A rule is
 * parsed by the schema, added to a list, and tried in the order of adding; its counters are used
 * up on the way, so decide() changes state and must be called once for a request.
 */
import { z } from 'zod'
import type { RecordedRequest } from './requests'

/**
 * The length check leaves '//' as plain text, not an empty pattern.
 */
const isPattern = (text: string) => text.length > 2 && text.startsWith('/') && text.endsWith('/')

const isUsable = (path: string) => {
  if (!isPattern(path)) return true
  try {
    // Only the throw matters, as an object is truthy.
    return Boolean(new RegExp(path.slice(1, -1)))
  } catch {
    return false
  }
}

export const Rule = z.strictObject({
  match: z.strictObject({
    method: z.string().optional(),
    /** Exact text, or a regular expression between slashes. */
    path: z.string().refine(isUsable, 'Not a regular expression').optional(),
    operation: z.string().optional(),
  }),
  after: z.int().min(0).default(0),
  times: z.int().min(1).optional(),
  delayMs: z.number().min(0).optional(),
  status: z.int().min(200).max(599).optional(),
  body: z.unknown().optional(),
  execute: z.boolean().optional(),
  patch: z.record(z.string(), z.unknown()).optional(),
  drop: z.boolean().optional(),
})
export type Rule = z.output<typeof Rule>

/**
 * An absent or empty condition matches anything. A pattern may match any part of the path unless
 * it is anchored.
 */
const matches = ({ match }: Rule, { method, path, operation }: RecordedRequest) =>
  (!match.method || match.method.toUpperCase() === method) &&
  (!match.operation || match.operation === operation) &&
  (!match.path || (isPattern(match.path) ? new RegExp(match.path.slice(1, -1)).test(path) : match.path === path))

export const createRules = () => {
  let inForce: (Rule & { id: string })[] = []
  let count = 0
  return {
    all: () => inForce,
    clear() {
      inForce = []
    },
    add(rule: Rule): string {
      // clear() leaves the count alone, so ids are not reused.
      const id = `rule-${++count}`
      // A copy, because decide() counts down after and times on it.
      inForce.push({ ...rule, id })
      return id
    },
    /** The first rule that has something to say about the request; those that let it pass count it. */
    decide(request: RecordedRequest): Rule | undefined {
      for (const rule of inForce) {
        if (!matches(rule, request)) continue
        if (rule.after > 0) {
          rule.after -= 1
          continue
        }
        if (rule.times !== undefined) {
          rule.times -= 1
          if (rule.times === 0) inForce = inForce.filter((other) => other !== rule)
        }
        return rule
      }
      return undefined
    },
  }
}
