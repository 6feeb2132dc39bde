import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'
import { babies } from './babies'
import { routesOf } from './routes'

export const rest: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  const routes = routesOf(app, context)
  babies(routes, context)
}
