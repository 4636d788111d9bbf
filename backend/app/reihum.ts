import { setImmediate } from 'node:timers/promises'
import { createMiddleware } from 'hono/factory'
import { reihe } from '../reihe'
import type { Umgebung } from '../umgebung'

/** No app of ours needs more. */
const ZUGLEICH = 20

/** So long at most a call waits for new connections that keep coming. */
const EMPFANG_MS = 10

let verbunden = 0

/** To be told of each new connection. */
export function neuVerbunden(): void {
  verbunden++
}

/**
 * Between two calls is read what others have sent. Node takes in one new connection a turn: it gets turns until there is
 * none left.
 */
async function empfangen(): Promise<void> {
  const bis = performance.now() + EMPFANG_MS
  let bisher: number
  // The turn in which the call itself was read may be over but for this.
  await setImmediate()
  do {
    bisher = verbunden
    await setImmediate()
  } while (verbunden > bisher && performance.now() < bis)
}

/** Everybody's calls have their turns, and of one caller only so many are at work at once. */
export function reihum() {
  const rufe = reihe(Infinity, ZUGLEICH)
  /** They may take minutes, in which their member goes on reading. */
  const hochladende = reihe(Infinity, ZUGLEICH)
  const beginnende = reihe(1)

  return createMiddleware<Umgebung>(async (c, next) => {
    const beginnen = () => beginnende(c, empfangen)
    // Its reads have turns of their own, for which it would wait for ever.
    if (c.req.path === '/buendel') return beginnen().then(next)
    const hochladen = c.req.header('Content-Type')?.startsWith('multipart/')
    return (hochladen ? hochladende : rufe)(c, async () => {
      await beginnen()
      // Who has gone meanwhile asks again. What they wanted changed still happens.
      if (c.req.method === 'GET' && c.env?.outgoing?.destroyed) return c.body(null, 408)
      return next()
    })
  })
}
