import type { FetchBaseQueryMeta } from '@reduxjs/toolkit/query'
import type * as z from 'zod/mini'
import { captureException } from '@/core/reports'
import { removeTypenames } from './removeTypenames'
import type { answerSchemas } from './schemas'

type Schemas = typeof answerSchemas
type Answers = { [Endpoint in keyof Schemas]: z.output<Schemas[Endpoint]> }
export type AnswerOf<Endpoint extends keyof Schemas> = Answers[Endpoint]

/**
 * Checks the answer of an endpoint leniently, after `prepare` has completed it. The validator is heavy and comes with
 * the first answer that needs it; without it the answer still counts, or a saved write would look refused.
 */
export const readAnswer =
  <Endpoint extends keyof Schemas, Answer extends object>(endpoint: Endpoint, prepare?: (answer: Answer) => unknown) =>
  async (answer: Answer, meta: FetchBaseQueryMeta | undefined): Promise<Answers[Endpoint]> => {
    const prepared = prepare ? prepare(answer) : answer
    try {
      const { answerSchemas, softValidate } = await import('./schemas')
      const schemas: { [Name in keyof Answers]: z.ZodMiniType<Answers[Name]> } = answerSchemas
      return softValidate(prepared, schemas[endpoint], endpoint, meta?.request.method ?? 'GET')
    } catch (error) {
      captureException(error)
      return removeTypenames(prepared) as Answers[Endpoint]
    }
  }
