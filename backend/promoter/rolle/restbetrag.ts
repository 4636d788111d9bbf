import { html } from 'hono/html'
import { geld } from '../../../src/promoter/geld'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { verdeckt } from '../portal/iban'
import type { Auszahlung } from '../typen'
import { promoterVorteile } from '../vorteile'
import { rolleVon } from './stand'

/** What somebody had earned when their account was deleted: all that stays of them, until it is paid. */
export interface Restbetrag extends Auszahlung {
  letzter_monat: number
  dieser_monat: number
}

/** Nothing where nobody pays who came by them. */
function offen(
  zustand: Zustand,
  wer: string,
): Pick<Restbetrag, 'letzter_monat' | 'dieser_monat'> | undefined {
  const { aktuell_monat_rappen, dieser_monat_rappen } = promoterVorteile(zustand, wer)
  return aktuell_monat_rappen + dieser_monat_rappen > 0
    ? { letzter_monat: aktuell_monat_rappen, dieser_monat: dieser_monat_rappen }
    : undefined
}

export function restbetragHalten(zustand: Zustand, wer: string): void {
  const { auszahlung } = rolleVon(zustand, wer) ?? {}
  const betrag = auszahlung && offen(zustand, wer)
  if (betrag) zustand.promoter.restbetraege[neueId()] = { ...auszahlung, ...betrag }
}

/** What a promoter has to know before they ask for their deletion. */
export function verdienstDanach(zustand: Zustand, wer: string): string | undefined {
  if (!offen(zustand, wer)) return undefined
  const { auszahlung } = rolleVon(zustand, wer) ?? {}
  return auszahlung
    ? t(
        'konto.loesch_verdienst',
        'Was du als Promoter bis zur Löschung verdienst, zahlen wir noch aus, auf {iban}. Danach bekommst du für deine Kunden nichts mehr.',
        { iban: verdeckt(auszahlung.iban) },
      )
    : t(
        'konto.loesch_ohne_iban',
        'Was du als Promoter verdient hast, können wir ohne Adresse und IBAN nicht auszahlen: Hinterlege sie vorher im Promoter-Portal.',
      )
}

export const restbetragRouten = modul()

restbetragRouten.post('/restbetrag/:id', (c) => {
  delete c.get('zustand').promoter.restbetraege[c.req.param('id')]
  return c.redirect('/dev')
})

/** Stands in for the people who pay. */
export function restbetraegeZeigen(c: Ruf) {
  const offene = Object.entries(nurLesen(c.get('zustand').promoter.restbetraege))
  if (!offene.length) return ''
  return html`<h2>Verdienst gelöschter Promoter</h2>
    ${offene.map(
      ([
        id,
        { name, iban, letzter_monat, dieser_monat },
      ]) => html`<form method="post" action="/dev/restbetrag/${id}">
        ${name}, ${iban}: letzter Monat ${geld(letzter_monat)}, dieser ${geld(dieser_monat)}
        <button>Ausbezahlt</button>
      </form>`,
    )}`
}
