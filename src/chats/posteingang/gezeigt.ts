import type { ChatZeile, Direktanfrage, Posteingang } from '../typen'
import { FILTER, type Filter } from './filter'
import { titel, vorschau } from './vorschau'

interface Blick {
  filter: Filter
  suche: string
  einfach: boolean
}

interface Gezeigt {
  /** The rows before filter and search. */
  ordner: readonly ChatZeile[]
  anfragen: readonly Direktanfrage[]
  /** New connections without a word yet, which stand in a strip of their own. */
  neue: readonly ChatZeile[]
  /** All other rows, in the order of the back end. */
  zeilen: readonly ChatZeile[]
  pimo?: Posteingang['pimo']
}

/** What the inbox shows of its record. Each step only takes away: nothing is sorted here. */
export function gezeigt(eingang: Posteingang, { filter, suche, einfach }: Blick): Gezeigt {
  const gesucht = suche.trim().toLowerCase()
  // A search finds archived chats too, but never locked ones.
  const ordner = eingang.chats.filter(({ gesperrt, im_archiv }) => !gesperrt && (!im_archiv || gesucht))
  const passende = ordner
    .filter(FILTER[filter].passt)
    .filter((zeile) => !gesucht || `${titel(zeile)} ${vorschau(zeile)}`.toLowerCase().includes(gesucht))

  const streifen = ['alle', 'direkt'].includes(filter) && !gesucht && !einfach
  const neu = ({ typ, letzte, geleert }: ChatZeile) => streifen && typ === 'match' && !letzte && !geleert
  const { anfragen, pimo } = eingang
  return {
    ordner,
    anfragen: ['alle', 'direkt', 'ungelesen'].includes(filter) ? anfragen : [],
    neue: passende.filter(neu),
    zeilen: passende.filter((zeile) => !neu(zeile)),
    pimo: !gesucht && (filter === 'alle' || (filter === 'ungelesen' && pimo?.ungelesen)) ? pimo : undefined,
  }
}
