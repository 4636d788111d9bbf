import type { ChatZeile, Direktanfrage, Posteingang } from '@/chats/zeile/typen'
import { type Filter, passt } from './filter/filter'
import { titel, vorschau } from './vorschau'

export interface Blick {
  filter: Filter
  suche: string
  einfach: boolean
  /** The member has opened the archive, or the folder of locked chats. */
  archiv?: boolean
  gesperrte?: boolean
}

interface Gezeigt {
  /** Where the member is: neither is open while it holds nothing. */
  imArchiv: boolean
  imSchloss: boolean
  /** The rows before filter and search. */
  ordner: readonly ChatZeile[]
  anfragen: readonly Direktanfrage[]
  /** New connections without a word yet, which stand in a strip of their own. */
  neue: readonly ChatZeile[]
  /** All other rows, in the order of the back end. */
  zeilen: readonly ChatZeile[]
  /** What lies in the archive and behind the lock, where the way there shows. */
  archivierte: readonly ChatZeile[]
  gesperrte: readonly ChatZeile[]
  pimo?: Posteingang['pimo']
}

/** What the inbox shows of its record. Each step only takes away: nothing is sorted here. */
export function gezeigt(eingang: Posteingang, blick: Blick): Gezeigt {
  const { filter, suche, einfach } = blick
  const gesucht = suche.trim().toLowerCase()
  const gesperrte = eingang.chats.filter((zeile) => zeile.gesperrt)
  const imSchloss = blick.gesperrte === true && gesperrte.length > 0
  const hier = imSchloss ? gesperrte : eingang.chats.filter((zeile) => !zeile.gesperrt)
  const archivierte = hier.filter((zeile) => zeile.im_archiv)
  const imArchiv = blick.archiv === true && archivierte.length > 0
  // A search finds archived chats too.
  const ordner = imArchiv ? archivierte : gesucht ? hier : hier.filter((zeile) => !zeile.im_archiv)
  const passende = ordner
    .filter((zeile) => imArchiv || passt(filter, zeile))
    .filter((zeile) => !gesucht || `${titel(zeile)} ${vorschau(zeile)}`.toLowerCase().includes(gesucht))

  const offen = !imArchiv && !imSchloss
  const ganz = filter === 'alle' && !gesucht && !imArchiv
  const streifen = offen && ['alle', 'direkt'].includes(filter) && !gesucht && !einfach
  const neu = ({ typ, letzte, geleert, beendet }: ChatZeile) =>
    streifen && typ === 'match' && !letzte && !geleert && !beendet
  const { anfragen, pimo } = eingang
  const mitPimo = offen && (ganz || (!gesucht && filter === 'ungelesen' && pimo?.ungelesen))
  return {
    imArchiv,
    imSchloss,
    ordner,
    anfragen: offen && ['alle', 'direkt', 'ungelesen'].includes(filter) ? anfragen : [],
    neue: passende.filter(neu),
    zeilen: passende.filter((zeile) => !neu(zeile)),
    archivierte: ganz ? archivierte : [],
    gesperrte: ganz && !imSchloss ? gesperrte : [],
    pimo: mitPimo ? pimo : undefined,
  }
}
