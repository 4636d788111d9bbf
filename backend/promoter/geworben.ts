import { verzeichnis } from '../lager/verzeichnis'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { istPromoter } from './rolle/stand'

const vonWem = verzeichnis<Mitglied>(({ einlader }) =>
  einlader?.art === 'p' ? einlader.mitglied : undefined,
)

interface Zeitraum {
  von?: number
  bis?: number
}

const darin = (wann: number, { von = 0, bis = jetzt() }: Zeitraum) => wann >= von && wann < bis

/** When those came who joined by a promoter's code, the first one first: customers, and promoters among them. */
export function geworben(zustand: Zustand, wer: string, zeit: Zeitraum = {}) {
  const alle = vonWem(zustand.mitglieder, wer)
    .map(([id, { einlader }]) => ({ id, seit: einlader?.seit ?? 0 }))
    .filter(({ seit }) => darin(seit, zeit))
    .sort((a, b) => a.seit - b.seit)
  return {
    alle,
    promoter: alle.filter(({ id }) => istPromoter(zustand, id)),
    zahlend: vonWem(zustand.mitglieder, wer)
      .flatMap(([id]) => zustand.promoter.zahlende[id] ?? [])
      .filter(({ seit }) => darin(seit, zeit)),
  }
}
