import type { Einlader, EinladerStand, EinladerSuche, EinladerTreffer } from '../../src/promoter/typen'
import { Abweisung } from '../Abweisung'
import { verbundene } from '../auth/konten/verbundene'
import { anschluss, bremsen, darfNoch, TAG, VIELE, zaehlen } from '../bremsen'
import { blockiert } from '../chats/chat'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, mitgliedZu, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { codeInhaber } from './codes'
import { einladerSuchen, nummerIn } from './einladerSuchen'
import { istPromoter } from './rolle/stand'

/** Thirty people who join at a party may be behind one address, and each mistypes a number once. */
const NUMMERN_JE_TAG = 60

/** Who invited me? Asked before there is an account, so anybody may call. */
export const einladung = modul()

einladung.get('/einladung/wer', (c) => {
  bremsen(c, 'einlader', VIELE)
  const mitglied = mitCode(c, c.req.query('art'), c.req.query('code'))
  if (c.req.query('art') === 'p' || istPromoter(c.get('zustand'), mitglied.id)) klickZaehlen(c, mitglied.id)
  return c.json<Einlader>({ vorname: mitglied.konto.display_name })
})

/** Whose code it is; for whom a block keeps from them it is nobody's. */
function mitCode(c: Ruf, art: unknown, code: unknown): Mitglied {
  const zustand = c.get('zustand')
  const ich = mitgliedZu(c)?.id
  const mitglied = codeInhaber(zustand, art, code)
  if (mitglied && !(ich && blockiert(zustand, ich, mitglied.id))) return mitglied
  throw new Abweisung(404, t('abw.code_fehlt', 'Diesen Code gibt es nicht.'))
}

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
  if (nummerIn(q, heimat)) nummerZaehlen(c)
  return c.json<EinladerSuche>({ treffer: einladerSuchen(c.get('zustand'), q, { land, heimat, ich }) })
})

/** Nobody shall learn from us which of many numbers have an account, however many accounts they have themselves. */
function nummerZaehlen(c: Ruf): void {
  if (zaehlen(c.get('zustand'), `einlader nummer ${anschluss(c)}`, NUMMERN_JE_TAG, TAG)) return
  throw new Abweisung(
    429,
    t('abw.einlader_nummern', 'Über Nummern geht es heute nicht mehr. Such mit Name, @Name oder Code.'),
  )
}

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
  const einlader = mitCode(c, art, code)
  // Nobody earns on themselves, by way of their company or of those they have brought either.
  const eigene = verbundene(c.get('zustand'), ich.id)
  if (eigene.includes(einlader.id)) {
    throw new Abweisung(400, t('abw.code_eigen', 'Das ist dein eigener Code.'))
  }
  if (eigene.some((einer) => ueberWen(c.get('zustand'), einlader.id).has(einer))) {
    throw new Abweisung(400, t('abw.einlader_umgekehrt', 'Diese Person ist selbst über dich gekommen.'))
  }
  if (ich.einlader)
    throw new Abweisung(409, t('abw.einladung_schon', 'Deine Einladung ist schon eingetragen.'))
  ich.einlader = {
    mitglied: einlader.id,
    art: art === 'p' ? 'p' : 'f',
    kanal: 'suche',
    freund: false,
    ueberstimmt: null,
    seit: jetzt(),
    promoter: istPromoter(c.get('zustand'), einlader.id),
    spaeter: true,
  }
  return c.json<Einlader>({ vorname: einlader.konto.display_name })
})

/** Who has brought the member, who has brought them, and so on. */
function ueberWen({ mitglieder }: Zustand, wer: string): Set<string> {
  const alle = new Set<string>()
  let von = mitglieder[wer]?.einlader?.mitglied
  while (von && !alle.has(von)) {
    alle.add(von)
    von = mitglieder[von]?.einlader?.mitglied
  }
  return alle
}
