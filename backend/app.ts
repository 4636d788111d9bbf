import { cors } from 'hono/cors'
import { Abweisung } from './Abweisung'
import { auth } from './auth/auth'
import { anfragen } from './chats/anfragen'
import { chats } from './chats/chats'
import { linkVorschau } from './chats/linkVorschau'
import { nachrichten } from './chats/nachrichten'
import { posteingang } from './chats/posteingang'
import { schutz } from './chats/schutz'
import { dev } from './dev/dev'
import type { Lager } from './lager'
import { avatare } from './media/avatare'
import { sticker } from './media/sticker'
import { profile } from './profile/profile'
import { einladung } from './promoter/einladung'
import { hallo } from './promoter/hallo'
import { shell } from './shell/shell'
import { website } from './shell/website'
import { angemeldet, modul } from './umgebung'

const LOKAL = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/

/** The whole back end, answering out of one state. */
export function app(lager: Lager) {
  const alles = modul()

  alles.use(
    cors({
      origin: (herkunft) => (LOKAL.test(herkunft) ? herkunft : null),
      allowHeaders: [
        'Authorization',
        'Content-Type',
        'X-Velun-App',
        'X-Velun-Vertrieb',
        'X-Velun-Kann',
        'X-Velun-Zeitzone',
      ],
      exposeHeaders: ['x-velun-handy'],
      // Without it a browser asks before nearly every call.
      maxAge: 600,
    }),
  )
  alles.use(async (c, next) => {
    c.set('lager', lager)
    c.set('zustand', lager.zustand)
    await next()
    lager.sichern()
  })
  alles.use('/me/*', angemeldet)

  alles.route('/auth', auth)
  alles.route('/', shell)
  // Before the chats: a request answers under an address of theirs.
  alles.route('/', anfragen)
  alles.route('/', chats)
  alles.route('/', nachrichten)
  alles.route('/', posteingang)
  alles.route('/', linkVorschau)
  alles.route('/', schutz)
  alles.route('/', sticker)
  alles.route('/', avatare)
  alles.route('/', profile)
  alles.route('/', einladung)
  alles.route('/', hallo)
  alles.route('/', website)
  alles.route('/dev', dev)

  alles.notFound((c) => c.json({ fehler: 'Das gibt es hier nicht.' }, 404))
  alles.onError((fehler, c) => {
    if (fehler instanceof Abweisung) {
      return c.json({ fehler: fehler.message, details: fehler.details }, fehler.status)
    }
    console.error(fehler)
    return c.json({ fehler: 'Da ist bei uns etwas schiefgegangen. Bitte versuche es noch einmal.' }, 500)
  })
  return alles
}
