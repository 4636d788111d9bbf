import type { Hono } from 'hono'
import { stream } from 'hono/streaming'
import { koerper, modul, type Umgebung } from '../umgebung'

const HOECHSTENS = 40

/**
 * Several reads in one call. Each goes through the whole back end as if it came by itself, so its rights and limits
 * hold, and is answered with a line of its own as soon as it is done.
 */
export const buendel = (alles: Hono<Umgebung>) =>
  modul().post('/buendel', async (c) => {
    const { wege } = await koerper<{ wege: string[] }>(c)
    const gute = Array.isArray(wege) && wege.length <= HOECHSTENS && wege.every(istWeg)
    if (!gute) return c.body(null, 400)

    const { origin } = new URL(c.req.url)
    const headers = new Headers(c.req.raw.headers)
    for (const name of ['Content-Length', 'Content-Type', 'Accept-Encoding']) headers.delete(name)
    // A proxy that compresses would wait for the last of them.
    c.header('Cache-Control', 'no-store, no-transform')
    // They ask for one moment: what has fallen due by then is done with the first.
    const umgebung = (nr: number) => c.env && { ...c.env, nebenher: nr > 0 }
    return stream(c, async (zeilen) => {
      const lesen = async (weg: string, nr: number) => {
        const antwort = await nurText(alles.fetch(new Request(origin + weg, { headers }), umgebung(nr)))
        const koepfe = Object.fromEntries(
          [...antwort.headers].filter(([name]) => name.startsWith('x-velun-')),
        )
        const text = await antwort.text()
        await zeilen.write(`${JSON.stringify({ nr, status: antwort.status, koepfe, text })}\n`)
      }
      await Promise.all(wege.map(lesen))
    })
  })

const istWeg = (weg: unknown): weg is string => typeof weg === 'string' && weg.startsWith('/')

/** Films and pictures go by themselves: many together would fill the memory. */
async function nurText(ganze: Response | Promise<Response>): Promise<Response> {
  const antwort = await ganze
  const typ = antwort.headers.get('Content-Type') ?? 'text/plain'
  if (/^(application\/json|text\/)/.test(typ)) return antwort
  await antwort.body?.cancel()
  return new Response(null, { status: 406 })
}
