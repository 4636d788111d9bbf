import type { Einlader, EinladerStand, EinladerSuche, EinladerTreffer } from '../../src/promoter/typen'
import { Abweisung } from '../Abweisung'
import { verbundene } from '../auth/konten/verbundene'
import { bremsen, darfNoch, TAG } from '../bremsen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, mitgliedZu, modul, type Ruf } from '../umgebung'
import { codeInhaber } from './codes'
import { einladerSuchen, nummerIn } from './einladerSuchen'

/** Who invited me? Asked before there is an account, so anybody may call. */
export const einladung = modul()

einladung.get('/einladung/wer', (c) => {
  bremsen(c, 'code', 60)
  const mitglied = codeInhaber(c.get('zustand'), c.req.query('art'), c.req.query('code'))
  if (!mitglied) throw new Abweisung(404, t('abw.code_fehlt', 'Diesen Code gibt es nicht.'))
  if (c.req.query('art') === 'p') klickZaehlen(c, mitglied.id)
  return c.json<Einlader>({ vorname: mitglied.konto.display_name })
})

/** Whoever opens a promoter's link asks whose it is; the same device counts once a day. */
function klickZaehlen(c: Ruf, wer: string): void {
  const { klicks } = c.get('zustand').promoter
  if (darfNoch(c, `klick ${wer}`, 1, TAG)) klicks[wer] = { n: (klicks[wer]?.n ?? 0) + 1 }
}

einladung.get('/einladung/suche', (c) => {
  const { q = '', land } = c.req.query()
  // A number may be written as at home; names of all countries are looked through.
  const ich = mitgliedZu(c)
  const heimat = land ?? ich?.konto.country
  bremsen(c, 'suche', 120)
  // Nobody shall learn from us which of many numbers have an account.
  if (nummerIn(q, heimat)) bremsen(c, 'nummer', 10)
  return c.json<EinladerSuche>({ treffer: einladerSuchen(c.get('zustand'), q, { land, heimat, ich }) })
})

einladung.get('/me/einlader', (c) => {
  const { einlader, ohne_einlader } = c.get('ich')
  return c.json<EinladerStand>({ offen: !einlader && !ohne_einlader })
})

einladung.delete('/me/einlader', (c) => {
  c.get('ich').ohne_einlader = true
  return c.json({ ok: true })
})

einladung.post('/me/einlader', async (c) => {
  const ich = c.get('ich')
  const { art, code } = await koerper<EinladerTreffer>(c)
  const einlader = codeInhaber(c.get('zustand'), art, code)
  if (!einlader) throw new Abweisung(404, t('abw.code_fehlt', 'Diesen Code gibt es nicht.'))
  // Nobody earns on themselves, by way of their company either.
  if (verbundene(c.get('zustand'), ich.id).includes(einlader.id))
    throw new Abweisung(400, t('abw.code_eigen', 'Das ist dein eigener Code.'))
  if (ich.einlader)
    throw new Abweisung(409, t('abw.einladung_schon', 'Deine Einladung ist schon eingetragen.'))
  ich.einlader = {
    mitglied: einlader.id,
    art: art === 'p' ? 'p' : 'f',
    kanal: 'suche',
    freund: false,
    ueberstimmt: null,
    seit: jetzt(),
  }
  return c.json<Einlader>({ vorname: einlader.konto.display_name })
})
