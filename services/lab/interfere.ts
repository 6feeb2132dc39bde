import { setTimeout as wait } from 'node:timers/promises'
import type { FastifyInstance, FastifyReply } from 'fastify'
import type { Context } from '../context'
import { mergePatch } from './mergePatch'
import type { createRecord } from './record'
import { contentOf, pathOf, type RecordedRequest, recordOf } from './requests'
import type { createRules, Rule } from './rules'

declare module 'fastify' {
  interface FastifyRequest {
    recorded?: RecordedRequest
    rule?: Rule
  }
}

type Lab = { requests: ReturnType<typeof createRecord<RecordedRequest>>; rules: ReturnType<typeof createRules> }

const patched = (payload: unknown, patch: object) => {
  if (typeof payload !== 'string') return payload
  try {
    return JSON.stringify(mergePatch(JSON.parse(payload), patch))
  } catch {
    return payload
  }
}

/**
 * A browser that gets nothing at all quietly sends the request again, up to seven times, also a POST. The head of an
 * answer keeps it from that; without the permission to read it, the app sees a lost connection.
 */
const drop = ({ raw }: FastifyReply) => {
  raw.writeHead(200, { 'content-length': 2 })
  raw.write('{', () => raw.destroy())
}

/** Records every request and lets the rules change what becomes of it. */
export const interfere = (app: FastifyInstance, context: Context, { requests, rules }: Lab) => {
  app.addHook('onRequest', async (request) => {
    if (request.method === 'OPTIONS' || pathOf(request.url).startsWith('/_lab')) return
    request.recorded = requests.add(recordOf(request, context.now()))
  })

  app.addHook('preHandler', async (request, reply) => {
    const { recorded } = request
    if (!recorded) return
    Object.assign(recorded, contentOf(request))
    const rule = rules.decide(recorded)
    request.rule = rule
    if (!rule || rule.execute) return
    if (rule.drop) {
      if (rule.delayMs) await wait(rule.delayMs)
      reply.hijack()
      return drop(reply)
    }
    // Sent from here, the answer keeps the handler from running.
    if (rule.status !== undefined) return reply.code(rule.status).send(rule.body ?? {})
  })

  app.addHook('onSend', async ({ recorded, rule }, reply, payload) => {
    if (!recorded) return payload
    let answer = payload
    if (rule?.execute && rule.status !== undefined) {
      reply.code(rule.status).type('application/json; charset=utf-8').removeHeader('content-length')
      answer = JSON.stringify(rule.body ?? {})
    }
    if (rule?.patch) {
      answer = patched(answer, rule.patch)
      reply.removeHeader('content-length')
    }
    recorded.status = rule?.drop ? 0 : reply.statusCode
    if (rule?.delayMs) await wait(rule.delayMs)
    if (!rule?.drop) return answer
    drop(reply)
    // Nothing else is to be sent.
    return new Promise(() => {})
  })
}
