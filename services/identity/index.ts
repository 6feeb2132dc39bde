/*
 * Answers POST /identity by running the operation that the x-amz-target header names after the
 * service prefix. The operation receives the shared context and the unchecked body. A Refusal
 * becomes a 400 with its name and message, and other errors go on to Fastify.
 */
import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'
import { operations } from './operations'
import { Refusal } from './refusal'

const TARGET = 'AWSCognitoIdentityProviderService.'

export const identity: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  app.post('/identity', async (request, reply) => {
    const target = String(request.headers['x-amz-target'])
    const name = target.startsWith(TARGET) ? target.slice(TARGET.length) : ''
    // Looking at own keys alone keeps a name such as toString from finding an inherited function.
    const operation = Object.hasOwn(operations, name) ? operations[name as keyof typeof operations] : undefined
    try {
      if (!operation) throw new Refusal('UnknownOperationException', `Unknown operation ${target}.`)
      // Without this await, a rejected operation would escape the catch below.
      return await operation(context, request.body)
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      return reply.status(400).send({ __type: error.name, message: error.message })
    }
  })
}
