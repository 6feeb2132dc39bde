/*
 * Answers any address under /web with a small HTML page that names the path asked for.
 */
import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'

/**
 * One pass over the text, so the ampersands it writes are not escaped again: '<' becomes '&#60;'.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`)

const page = (path: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Morsella</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-content: center; gap: 8px; padding: 24px;
    font: 16px/1.5 system-ui, sans-serif; text-align: center; background: #fbf6ee; color: #33302c }
  code { overflow-wrap: anywhere; color: #8a5a3c }
</style>
<h1>Morsella</h1>
<p>This stands in for the page <code>${escaped(path)}</code> of the web site.</p>
</html>
`

/** The product's web site; nothing is looked up. */
export const pages: FastifyPluginAsync<{ context: Context }> = async (app) => {
  // The wildcard does not cover the bare '/web', which has no '*' parameter and is shown as '/'.
  for (const route of ['/web', '/web/*']) {
    app.get<{ Params: { '*'?: string } }>(route, async (request, reply) =>
      reply.type('text/html; charset=utf-8').send(page(`/${request.params['*'] ?? ''}`)),
    )
  }
}
