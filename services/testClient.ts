/*
 * Lets tests call the whole server in memory through inject. The identity call signs in with a
 * name and password; the id token from its answer is then bound into a function that sends it with
 * each request.
 */
import type { FastifyInstance } from 'fastify'
import { createServer } from './server'

/**
 * A value of type never fits wherever another type is expected, so tests can take the body without
 * a cast.
 */
type Answer = { status: number; body: never }
export type Call = (method: string, path: string, body?: unknown, headers?: Record<string, string>) => Promise<Answer>

/** What the identity provider answers to one of its operations. */
export const identityCall = async (app: FastifyInstance, operation: string, payload: object) => {
  const { statusCode, body } = await app.inject({
    method: 'POST',
    url: '/identity/',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityProviderService.${operation}`,
    },
    payload: JSON.stringify(payload),
  })
  return { status: statusCode, body: JSON.parse(body) }
}

/** Calls with the token of a demo account, in memory and without a port. */
export const testServer = async () => {
  const app = await createServer(null)
  const callWith =
    (token?: string): Call =>
    async (method, url, body, headers = {}) => {
      // The token is spread after the caller's headers and so replaces an "authorization" among
      // them. An undefined body sends no payload, but null is sent as the text "null".
      const {
        statusCode,
        payload,
        headers: responseHeaders,
      } = await app.inject({
        method: method as 'GET',
        url,
        headers: { ...headers, ...(token && { authorization: `Bearer ${token}` }) },
        ...(body !== undefined && { payload: JSON.stringify(body) }),
      })
      // Anything but JSON, such as a picture, comes back as the plain payload.
      const isJson = responseHeaders['content-type']?.toString().startsWith('application/json')
      return { status: statusCode, body: (isJson ? JSON.parse(payload) : payload) as never }
    }
  const signIn = async (name: string): Promise<Call> => {
    const { body } = await identityCall(app, 'InitiateAuth', {
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: `${name}@example.test`, PASSWORD: 'Morsella-1' },
    })
    // A refused sign-in has no AuthenticationResult, so it fails here and not in a later call.
    return callWith(body.AuthenticationResult.IdToken)
  }
  return { app, signIn, callWith, lab: callWith() }
}
