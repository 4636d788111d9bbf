import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto'
import { createMiddleware } from 'hono/factory'
import { anschluss } from '../bremsen'
import { hash } from '../kennung'
import { jetzt } from '../uhr'
import { anmeldungZu, mitgliedZu, type Umgebung } from '../umgebung'
import type { Zustand } from '../zustand'
import { vorrat } from './vorrat'

/** A phone may be out of reach for hours before it tries again. */
const TAG_MS = 24 * 3600_000
const SONST_MS = 10 * 60_000
const KURZ = 4096
const HOECHSTENS = 256 * 1024

/**
 * A call that changes something carries a name of its own. When its reply was lost and it comes again, it gets the
 * same reply and changes nothing more; while the first is still at work, the second waits for it. What failed runs
 * anew, and so does what nobody may keep (`no-store`). The reply is saved together with the change, and readable with the call's name alone: it may hold a token.
 */
export function einmal(zustand: Zustand) {
  const gemerkt = vorrat(zustand)
  const { antworten, kurzeAntworten } = zustand.betrieb
  const laufende = new Map<string, Promise<unknown>>()

  return createMiddleware<Umgebung>(async (c, next) => {
    const name = c.req.header('X-Velun-Vorgang')
    if (!name || c.req.method === 'GET') return next()
    const wer = hash(mitgliedZu(c) ? anmeldungZu(c) : anschluss(c))
    const ruf = hash([c.req.method, c.req.path, anmeldungZu(c), name].join(' '))

    while (laufende.has(ruf)) await laufende.get(ruf)
    const schon = antworten[ruf] ?? kurzeAntworten[ruf]
    if (schon && jetzt() < schon.bis) {
      // A browser takes no answer before it has got rid of its upload.
      await c.req.raw.body?.pipeTo(new WritableStream())
      const { status, typ, text } = JSON.parse(entschluesselt(schon.inhalt, name))
      return new Response(text || null, { status, headers: typ ? { 'Content-Type': typ } : {} })
    }

    const lauf = next().then(async () => {
      if (!c.res.ok || c.res.headers.get('Cache-Control') === 'no-store') return
      const typ = c.res.headers.get('Content-Type')
      const text = await c.res.clone().text()
      const bleibt = c.get('lager').geaendert()
      // What has changed nothing to be saved may as well run anew.
      if (text.length > (bleibt ? HOECHSTENS : KURZ)) return
      const inhalt = verschluesselt(JSON.stringify({ status: c.res.status, typ, text }), name)
      const lange = bleibt && text.length <= KURZ && c.req.header('Authorization')
      const tabelle = bleibt ? antworten : kurzeAntworten
      const antwort = { wer, inhalt, bis: jetzt() + (lange ? TAG_MS : SONST_MS) }
      tabelle[ruf] = antwort
      gemerkt(ruf, antwort)
    })
    laufende.set(ruf, lauf)
    await lauf.finally(() => laufende.delete(ruf))
  })
}

const schluessel = (name: string) => createHash('sha256').update(`Antwort ${name}`).digest()

function verschluesselt(text: string, name: string): string {
  const iv = randomBytes(12)
  const chiffre = createCipheriv('aes-256-gcm', schluessel(name), iv)
  const inhalt = Buffer.concat([chiffre.update(text, 'utf8'), chiffre.final()])
  return Buffer.concat([iv, chiffre.getAuthTag(), inhalt]).toString('base64')
}

function entschluesselt(inhalt: string, name: string): string {
  const alles = Buffer.from(inhalt, 'base64')
  const chiffre = createDecipheriv('aes-256-gcm', schluessel(name), alles.subarray(0, 12))
  chiffre.setAuthTag(alles.subarray(12, 28))
  return Buffer.concat([chiffre.update(alles.subarray(28)), chiffre.final()]).toString('utf8')
}
