import { t } from '@/shell/texte'
import { raumKurz } from '../raumKurz'
import type { HeuteWahl, Modus } from '../typen'
import { filterText } from './filterText'
import type { Filter } from './stapel'

interface Gewaehlt {
  modus: Modus
  raum: string
  filter: Filter
  heute?: HeuteWahl
}

/** Whom the deck holds, in one line: the mode or the room, and all that narrows it. */
export function wahltext({ modus, raum, filter, heute }: Gewaehlt): string {
  const wo = raum
    ? t('wm.m_raum', 'Raum: {name}', { name: raumKurz(raum) })
    : {
        vorschlaege: t('wm.m_vorschlaege', 'Vorschläge'),
        alle: t('wm.m_alle', 'Alle'),
        zweiter: t('wm.m_zweiter', '2. Blick'),
      }[modus]
  // What the member feels like today narrows the picks alone.
  const lust = modus === 'vorschlaege' && !raum ? (heute?.wahl ?? []) : []
  return [
    wo,
    ...(filter === 'alle' ? [] : [filterText(filter)]),
    ...lust.map((id) => t(`heute.k_${id}`, id)),
  ].join(' · ')
}
