import { html } from 'hono/html'
import type { Vorteile } from '../../src/promoter/typen'
import { TAG } from '../bremsen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import { modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { alsPromoter } from './geworben'
import { eingeladeneVon } from './kamUeber'
import { istPromoter, warPromoter } from './rolle/stand'
import { zahlteZwischen, zahltSeit, zahlungWechseln } from './zahlung'

/** What a promoter earns each month on somebody who pays. */
export const JE_MONAT = 500

/** What inviting others has brought a member. */
export const vorteile = modul()

vorteile.get('/me/einladen/vorteile', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const alle = eingeladene(zustand, [ich])
  return c.json<Vorteile>(
    istPromoter(zustand, ich.id)
      ? promoterVorteile(zustand, ich.id)
      : {
          rolle: 'kunde',
          eingeladen: alle.length,
          zahlend: zahlende(zustand, alle).length,
          // What somebody has earned as a promoter is theirs, whatever became of the contract.
          haettest_rappen: bisher(
            zustand,
            warPromoter(zustand, ich.id) ? alle.filter((wer) => !alsPromoter(wer)) : alle,
          ),
          je_freund_monat_rappen: JE_MONAT,
        },
  )
})

type Leute = readonly NurLesbar<Mitglied>[]

export function promoterVorteile(zustand: Zustand, ich: string): Extract<Vorteile, { rolle: 'promoter' }> {
  const alle = eingeladene(zustand, [{ id: ich }])
  const meine = alle.filter(alsPromoter)
  const heute = new Date(jetzt())
  const monatVor = (wie: number) => new Date(heute.getFullYear(), heute.getMonth() - wie).getTime()
  const verdient = (von: number, bis: number) =>
    JE_MONAT *
    meine.filter(({ id }) => zahlteZwischen(nurLesen(zustand.promoter.zahlende)[id], von, bis)).length
  const promoter = alle.filter(({ id }) => istPromoter(zustand, id))
  const darunter = eingeladene(zustand, promoter)
  const promoterDarunter = darunter.filter(({ id }) => istPromoter(zustand, id)).length
  return {
    rolle: 'promoter',
    klicks: nurLesen(zustand.promoter.klicks)[ich]?.n ?? 0,
    registriert: meine.length,
    zahlend: zahlende(zustand, meine).length,
    aktuell_monat_rappen: verdient(monatVor(1), monatVor(0)),
    dieser_monat_rappen: verdient(monatVor(0), Number.POSITIVE_INFINITY),
    team: {
      promoter_ebene2: promoter.length,
      promoter_ebene3: promoterDarunter,
      kunden_ebene2: alle.length - promoter.length,
      kunden_ebene3: darunter.length - promoterDarunter,
    },
    vorher: {
      haettest_rappen: bisher(
        zustand,
        alle.filter((wer) => !alsPromoter(wer)),
      ),
    },
  }
}

const eingeladene = (zustand: Zustand, von: readonly { id: string }[]): Leute =>
  von.flatMap(({ id }) => eingeladeneVon(zustand, id))

/** Since when those of them pay who do. */
const zahlende = ({ promoter }: Zustand, leute: Leute): number[] =>
  leute.flatMap(({ id }) => zahltSeit(nurLesen(promoter.zahlende)[id]) ?? [])

/** Each month counts from its first day. */
const bisher = (zustand: Zustand, leute: Leute): number =>
  zahlende(zustand, leute).reduce(
    (summe, seit) => summe + JE_MONAT * (1 + Math.floor((jetzt() - seit) / (30 * TAG))),
    0,
  )

export const vorteileRouten = modul()

vorteileRouten.post('/zahlt/:id', (c) => {
  const [zustand, id] = [c.get('zustand'), c.req.param('id')]
  if (Object.hasOwn(zustand.mitglieder, id)) zahlungWechseln(zustand, id)
  return c.redirect('/dev')
})

/** Nobody pays in development: here somebody does. */
export function eingeladeneZeigen(c: Ruf) {
  const { mitglieder, promoter } = c.get('zustand')
  const gekommen = Object.values(nurLesen(mitglieder)).filter(({ einlader }) => einlader)
  if (!gekommen.length) return ''
  return html`<h2>Eingeladene</h2>
    ${gekommen.map(
      ({ id, konto, einlader }) => html`<form method="post" action="/dev/zahlt/${id}">
        ${konto.display_name}, von ${mitglieder[einlader?.mitglied ?? '']?.konto.display_name}
        <button>${zahltSeit(promoter.zahlende[id]) ? 'zahlt nicht mehr' : 'zahlt'}</button>
      </form>`,
    )}`
}
