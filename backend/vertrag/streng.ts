import { createMiddleware } from 'hono/factory'
import { matchedRoutes } from 'hono/route'
import type { Ruf, Umgebung } from '../umgebung'
import { sieben } from './sieben'
import { ABFRAGEN, FELDER, GELESEN, IMMER, KOPFZEILEN, ROUTEN, ZUGABEN } from './zugaben'

/**
 * A back end that keeps the contract with the app and gives nothing beyond it: no addition, nothing that may be missing
 * while it is empty, and no reply to a change where the app has nothing to read. What works with it works with any.
 */
export const streng = createMiddleware<Umgebung>(async (c, next) => {
  // The website's pages are ours, and so is what they ask.
  if (!c.req.header('X-Velun-App')) return next()
  // Compressed, a reply could not be read here.
  for (const name of [...KOPFZEILEN, 'Accept-Encoding']) c.req.raw.headers.delete(name)
  ohneAbfragen(c)
  c.set('ohneFelder', FELDER)
  const route = routeVon(c)
  if (ROUTEN.has(route)) return c.json({ detail: 'Not Found' }, 404)
  await next()
  if (!c.res.ok || !c.res.headers.get('Content-Type')?.startsWith('application/json')) return
  const { method } = c.req
  if (method !== 'GET' && !GELESEN.has(route)) {
    c.res = undefined
    c.res = method === 'POST' ? c.text('OK') : c.body(null, 204)
    return
  }
  const inhalt = sieben(await c.res.json(), ZUGABEN[route], IMMER[route])
  c.res = undefined
  c.res = c.json(inhalt)
})

function ohneAbfragen(c: Ruf): void {
  const url = new URL(c.req.url)
  for (const name of ABFRAGEN) url.searchParams.delete(name)
  Object.defineProperty(c.req.raw, 'url', { value: url.href })
}

/** The route as the back end writes it: "GET /me/chats/:id". Those for all methods only stand in front of others. */
function routeVon(c: Ruf): string {
  const ziel = matchedRoutes(c).find(({ method }) => method !== 'ALL')
  return ziel ? `${ziel.method} ${ziel.path}` : ''
}
