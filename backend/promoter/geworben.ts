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

interface Zeitraum {
  von?: number
  bis?: number
}

const darin = (wann: number, { von = 0, bis = jetzt() }: Zeitraum) => wann >= von && wann < bis

/**
 * When those came who joined by a promoter's code, the first one first: customers, and promoters among them. Only who
 * has a confirmed number counts, as an account costs nothing.
 */
export function geworben(zustand: Zustand, wer: string, zeit: Zeitraum = {}) {
  const kunden = vonWem(zustand.mitglieder, wer).filter(
    ([, { einlader, konto }]) => einlader?.art === 'p' && !einlader.spaeter && konto.telefon_bestaetigt,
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
