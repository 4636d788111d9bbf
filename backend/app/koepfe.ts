import { createMiddleware } from 'hono/factory'
import { NONCE, secureHeaders } from 'hono/secure-headers'
import type { Umgebung } from '../umgebung'

const sichere = secureHeaders({
  contentSecurityPolicy: {
    defaultSrc: ["'none'"],
    // A page's script names the `secureHeadersNonce` of its call.
    scriptSrc: [NONCE],
    styleSrc: ["'unsafe-inline'"],
    imgSrc: ["'self'", 'data:'],
    mediaSrc: ["'self'"],
    connectSrc: ["'self'"],
    formAction: ["'self'"],
    baseUri: ["'none'"],
    frameAncestors: ["'none'"],
  },
  xFrameOptions: 'DENY',
  // With less, a form of ours would no longer say where it comes from.
  referrerPolicy: 'same-origin',
  // The app shows our pictures, and a provider's window answers whoever has opened it.
  crossOriginResourcePolicy: false,
  crossOriginOpenerPolicy: false,
  // What a route says itself is stricter.
  overwrite: false,
})

/** What browsers have to keep to with our pages. The app's own calls need none of it. */
export const koepfe = createMiddleware<Umgebung>(async (c, next) => {
  if (c.req.header('X-Velun-App')) return next()
  await sichere(c, next)
  const { headers } = c.res
  if (headers.get('Content-Type')?.startsWith('text/html')) {
    // Somebody's application or account number must not stay in the browser of whoever sits there next.
    if (!headers.has('Cache-Control')) headers.set('Cache-Control', 'no-store')
  } else if (headers.get('Content-Security-Policy')?.includes("'nonce-")) {
    // Nothing else runs scripts, and the same answer must be the same again.
    headers.delete('Content-Security-Policy')
  }
})
