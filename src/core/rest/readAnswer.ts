import type { FetchBaseQueryMeta } from '@reduxjs/toolkit/query'
import type * as z from 'zod/mini'
import type { answerSchemas } from './schemas'

type Schemas = typeof answerSchemas

/** Checks the answer of an endpoint leniently. The validator is heavy and comes with the first answer that needs it. */
export const readAnswer =
  <Endpoint extends keyof Schemas>(endpoint: Endpoint) =>
  async (answer: unknown, meta: FetchBaseQueryMeta | undefined): Promise<z.output<Schemas[Endpoint]>> => {
    const { answerSchemas, softValidate } = await import('./schemas')
    return softValidate<Schemas[Endpoint]>(answer, answerSchemas[endpoint], endpoint, meta?.request.method ?? 'GET')
  }
