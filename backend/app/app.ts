import { cors } from 'hono/cors'
import { HTTPException } from 'hono/http-exception'
import { Abweisung } from '../Abweisung'
import { dev } from '../dev/dev'
import { faelligesTun } from '../faellig'
import { type Lager, teile } from '../lager/lager'
import { t } from '../texte'
import { angemeldet, modul } from '../umgebung'
import { gebend } from '../vertrag/gebend'
import { streng } from '../vertrag/streng'
import { buendel } from './buendel'
import { einmal } from './einmal'
import { koepfe } from './koepfe'
import { mitSprache } from './mitSprache'
import { reihum } from './reihum'

const LOKAL = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/

/** The whole back end, answering out of one state; `nurVertrag` without all that the app must not need. */
export function app(lager: Lager, { nurVertrag = false } = {}) {
  const alles = modul()

  alles.use(koepfe)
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
        'X-Velun-Vorgang',
        'X-Velun-Abwesend',
        'X-Velun-Geraet',
      ],
      exposeHeaders: ['x-velun-handy', 'x-velun-kennt'],
      // Without it a browser asks before nearly every call.
      maxAge: 600,
    }),
  )
  alles.use((c, next) => {
    c.set('lager', lager)
    c.set('zustand', lager.zustand)
    return next()
  })
  alles.use(nurVertrag ? streng : gebend)
  alles.use(mitSprache)
  alles.use(reihum())
  alles.route('/', buendel(alles))
  alles.use(async (c, next) => {
    const sichern = lager.beginnen()
    if (!c.env?.nebenher) faelligesTun(lager)
    await next()
    // What the reply confirms must not be lost with the process.
    sichern()
  })
  alles.use(einmal(lager.zustand))
  alles.use('/me/*', angemeldet)

  for (const [, { routen = [] }] of teile) for (const eine of routen) alles.route('/', eine)
  alles.route('/dev', dev)

  alles.notFound((c) => c.json({ fehler: t('abw.weg', 'Das gibt es hier nicht.') }, 404))
  alles.onError((fehler, c) => {
    if (fehler instanceof Abweisung) {
      return c.json({ fehler: fehler.message, details: fehler.details }, fehler.status)
    }
    if (fehler instanceof HTTPException) return fehler.getResponse()
    console.error(fehler)
    const fehlerText = t('abw.panne', 'Da ist bei uns etwas schiefgegangen. Bitte versuche es noch einmal.')
    return c.json({ fehler: fehlerText }, 500)
  })
  return alles
}
