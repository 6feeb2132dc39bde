/*
 * Turns plain functions into HTTP routes and does for them what each call needs: it checks the
 * token, finds the baby, validates the body and answers refusals with a status. routesOf hands out
 * get and write for accounts and for babies; the route modules register their paths through these.
 * A request first becomes a Call, then the baby is looked up, then the body is parsed, and only
 * then does the handler run. Writes go through the context, reads answer directly.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { z } from 'zod'
import type { Context } from '../context'
import { readToken, TokenRefused, type User } from '../identity/tokens'
import { dayOf } from '../state/days'
import type { Baby, Day, Occasion } from '../state/types'
import { type View, viewOf } from '../view'

/** An answer that says why a request was refused. */
export class HttpError extends Error {
  /**
   * Fastify takes the status of the reply from the statusCode of a thrown error, so the field must
   * keep this name.
   */
  constructor(
    readonly statusCode: 400 | 401 | 403 | 404 | 409,
    message: string,
  ) {
    super(message)
  }
}

/**
 * Only builds the error; the caller has to throw it.
 */
export const notFound = (kind: string, id: string) => new HttpError(404, `There is no ${kind} ${id}.`)

/** The entry of that id, or a refusal with 404. */
export const lookUp = <T>(entries: ReadonlyMap<string, T>, kind: string, id: string): T => {
  const found = entries.get(id)
  if (!found) throw notFound(kind, id)
  return found
}

/**
 * Reads the parameter names out of the path: '/v2/recipes/:babyId/lists/:listId' gives babyId from
 * the first branch, then '/lists/:listId' gives listId from the second. A handler that asks for a
 * name its path lacks does not compile.
 */
type ParamsOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? { [K in Name]: string } & ParamsOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? { [K in Name]: string }
    : object

type Method = 'POST' | 'PUT' | 'DELETE'
type Call<Path extends string> = {
  params: ParamsOf<Path>
  query: Record<string, string | undefined>
  view: View
  /** In the server's zone */
  today: Day
  user: User
  reply: FastifyReply
}
/**
 * The body has its type after parsing, with defaults filled in and transforms applied.
 */
type Written<Body extends z.ZodType> = { body: z.output<Body> } & Occasion

const userOf = async (context: Context, request: FastifyRequest): Promise<User> => {
  // Without a header the scheme is an empty string, which fails the check below and gives 401.
  // Upper and lower case do not matter.
  const [scheme, token = ''] = (request.headers.authorization ?? '').split(' ')
  if (scheme?.toLowerCase() !== 'bearer') throw new HttpError(401, 'A bearer token is needed.')
  // Only a refused token becomes a 401; any other failure is thrown on as it is, so a fault of the
  // server does not look like a bad login.
  return readToken(context, token, 'id').catch((error: Error) => {
    throw error instanceof TokenRefused ? new HttpError(401, error.message) : error
  })
}

export const parseBody = <Body extends z.ZodType>(schema: Body, given: unknown): z.output<Body> => {
  const read = schema.safeParse(given)
  if (!read.success) throw new HttpError(400, z.prettifyError(read.error))
  return read.data
}

/** How the calls of the guided path answer. */
export const success = { success: true, message: 'Done.' }

/** For calls whose body nobody reads. */
export const anyBody = z.unknown()

/**
 * The two kinds of calls: of an account, and of one of its babies (`:babyId` in the path). Both need an identity
 * token. A call that writes works on a copy of the baby, so a refused one changes nothing.
 */
export const routesOf = (app: FastifyInstance, context: Context) => {
  // The token is checked before the view is built, and every route starts here, so no handler runs
  // without a user.
  const callOf = async <Path extends string>(request: FastifyRequest, reply: FastifyReply): Promise<Call<Path>> => ({
    reply,
    user: await userOf(context, request),
    params: request.params as ParamsOf<Path>,
    query: request.query as Record<string, string | undefined>,
    view: viewOf(request, context),
    today: dayOf(context.now(), context.timeZone),
  })
  const ownBaby = ({ user, params }: Call<string>) => {
    const { babyId = '' } = params as { babyId?: string }
    // A baby of another account gets the same 404 as one that does not exist, so the answer does
    // not tell them apart.
    const baby = user.account.babyIds.includes(babyId) ? context.state.babies[babyId] : undefined
    if (!baby) throw notFound('baby', babyId)
    return baby
  }

  return {
    forAccount: {
      get<Path extends string>(path: Path, answer: (call: Call<Path>) => unknown) {
        // A handler that returns nothing or null is answered with an empty object, so the reply is
        // JSON in every case.
        app.get(path, async (request, reply) => (await answer(await callOf<Path>(request, reply))) ?? {})
      },
      write<Path extends string, Body extends z.ZodType>(
        method: Method,
        path: Path,
        schema: Body,
        change: (call: Call<Path> & Written<Body>) => unknown,
      ) {
        app.route({
          method,
          url: path,
          handler: async (request, reply) => {
            const call = await callOf<Path>(request, reply)
            // Parsed after the token check: a call with neither a valid token nor a valid body
            // gets 401, not 400.
            const body = parseBody(schema, request.body)
            // The occasion is spread after the call, so its fields win where both have one of the
            // same name.
            return context.change((_, occasion) => change({ ...call, ...occasion, body })) ?? {}
          },
        })
      },
    },
    forBaby: {
      get<Path extends string>(path: Path, answer: (call: Call<Path> & { baby: Baby }) => unknown) {
        app.get(path, async (request, reply) => {
          const call = await callOf<Path>(request, reply)
          // The baby is the one found in the state, not a working copy, so an answer must not
          // change it.
          return (await answer({ ...call, baby: ownBaby(call) })) ?? {}
        })
      },
      write<Path extends string, Body extends z.ZodType>(
        method: Method,
        path: Path,
        schema: Body,
        change: (call: Call<Path> & { baby: Baby } & Written<Body>) => unknown,
        options?: { settles?: boolean },
      ) {
        app.route({
          method,
          url: path,
          handler: async (request, reply) => {
            const call = await callOf<Path>(request, reply)
            // Only the id is kept from this lookup, which serves to refuse foreign babies; the
            // handler must work on the baby that changeBaby passes to make, or its changes would
            // miss the copy.
            const { id } = ownBaby(call)
            const body = parseBody(schema, request.body)
            const make = (baby: Baby, occasion: Occasion) => change({ ...call, ...occasion, baby, body })
            return context.changeBaby(id, make, options) ?? {}
          },
        })
      },
    },
  }
}

export type Routes = ReturnType<typeof routesOf>
