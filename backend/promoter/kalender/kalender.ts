import type { Feedlink, IncentiveDaten, KalenderDaten } from '../../../src/promoter/kalender/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { istSprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { aboGeben, aboVon } from '../../kalenderabo'
import { kalenderdatei } from '../../kalenderdatei'
import { inSprache, t } from '../../texte'
import { angemeldet, modul, type Ruf } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import { darfHinein } from '../rolle/stand'
import { absagen, incentiveFuer, laufende, mitmachen } from './incentives'
import { type Programmpunkt, termine } from './termine'

/** What promoters are invited to, and what they can win. */
export const kalender = modul()

/** Whoever has nothing to do with the programme is told nothing of it. */
kalender.use('/promoter/:was{kalender|incentives}', angemeldet, async (c, next) => {
  pruefen(c)
  await next()
})

function pruefen(c: Ruf): void {
  if (darfHinein(c.get('zustand'), c.get('ich'))) return
  throw new Abweisung(403, t('abw.promoter', 'Das ist für Promoter.'))
}

const sprache = (c: Ruf) => {
  const lang = c.req.query('lang')
  return istSprache(lang) ? lang : c.get('ich').konto.language
}

kalender.get('/promoter/kalender', (c) => {
  const aktiv = c.get('zustand').promoter.feeds[c.get('ich').id] !== undefined
  return c.json<KalenderDaten>({
    eintraege: inSprache(sprache(c), termine).map(({ wann, ...punkt }) => ({
      ...punkt,
      ganztag: 'von' in wann,
      start: 'von' in wann ? wann.von : serverZeit(wann.start),
    })),
    feed: { aktiv },
  })
})

kalender.get('/promoter/incentives', (c) =>
  c.json<{ incentives: IncentiveDaten[] }>({
    incentives: inSprache(sprache(c), () =>
      laufende().map((eines) => incentiveFuer(c.get('zustand'), c.get('ich').id, eines)),
    ),
  }),
)

kalender.on(['POST', 'DELETE'], '/promoter/incentives/:id/dabei', angemeldet, (c) => {
  const eines = laufende().find(({ id }) => id === c.req.param('id'))
  if (!eines) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  const tun = c.req.method === 'POST' ? mitmachen : absagen
  tun(c.get('zustand'), c.get('ich').id, eines)
  return c.json({ ok: true })
})

kalender.post('/promoter/kalender/feed', angemeldet, (c) => {
  pruefen(c)
  return c.json<Feedlink>(aboGeben(c, c.get('zustand').promoter.feeds, '/promoter/kalender'))
})

kalender.delete('/promoter/kalender/feed', angemeldet, (c) => {
  delete c.get('zustand').promoter.feeds[c.get('ich').id]
  return c.json({ ok: true })
})

kalender.get('/promoter/kalender/:datei', (c) => {
  const zustand = c.get('zustand')
  const ich = aboVon(c, zustand.promoter.feeds)
  if (!ich || !darfHinein(zustand, ich)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  const als = ({ id, titel, ort, wann, link }: Programmpunkt) => ({
    id,
    titel,
    ort,
    ...wann,
    url: eigeneWebsite(c) + link,
  })
  return inSprache(ich.konto.language, () =>
    c.body(kalenderdatei(t('kal.nav', 'VELUN-Kalender'), termine().map(als)), 200, {
      'Content-Type': 'text/calendar; charset=utf-8',
      'Cache-Control': 'no-store',
    }),
  )
})
