import { createMiddleware } from 'hono/factory'
import { KOPFZEILEN } from './zugaben'

/** Tells the app with each reply which headers of its own count here. */
export const gebend = createMiddleware(async (c, next) => {
  await next()
  c.header('X-Velun-Kennt', KOPFZEILEN.join())
})
