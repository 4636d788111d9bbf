import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { istPromoter } from './rolle/stand'
import { zahltSeit } from './zahlung'

const vonWem = verzeichnis<Mitglied>(({ einlader }) => einlader?.mitglied)

/** Who came by a link of this member's, of whichever kind; not who merely named them. */
export const gekommen = ({ mitglieder }: Zustand, wer: string) =>
  vonWem(mitglieder, wer).filter(([, { einlader }]) => einlader?.kanal !== 'suche')

/** Who came once their inviter was a promoter; a promoter's code says so by itself. */
export const alsPromoter = ({ einlader }: NurLesbar<Mitglied>): boolean =>
  einlader?.art === 'p' || einlader?.promoter === true

interface Zeitraum {
  von?: number
  bis?: number
}

const darin = (wann: number, { von = 0, bis = jetzt() }: Zeitraum) => wann >= von && wann < bis

/**
 * When those came whom a promoter has brought, the first one first: customers, and promoters among them. Only who
 * has a confirmed number counts, as an account costs nothing.
 */
export function geworben(zustand: Zustand, wer: string, zeit: Zeitraum = {}) {
  const kunden = vonWem(zustand.mitglieder, wer).filter(
    ([, wer]) => alsPromoter(wer) && !wer.einlader?.spaeter && wer.konto.telefon_bestaetigt,
  )
  const alle = kunden
    .map(([id, { einlader }]) => ({ id, seit: einlader?.seit ?? 0 }))
    .filter(({ seit }) => darin(seit, zeit))
    .sort((a, b) => a.seit - b.seit)
  return {
    alle,
    promoter: alle.filter(({ id }) => istPromoter(zustand, id)),
    zahlend: kunden
      .flatMap(([id]) => zustand.promoter.zahlende[id] ?? [])
      .filter((eine) => zahltSeit(eine) && darin(eine.seit, zeit))
      .sort((a, b) => a.seit - b.seit),
  }
}
