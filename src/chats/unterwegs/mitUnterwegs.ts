import type { Wartend } from '@/shell/ausgang/auftrag'
import { gleicht } from '@/shell/ausgang/gleiche'
import { stockt } from '@/shell/ausgang/haengt'
import { serverZeit } from '@/shell/schreibweise/serverZeit'
import type { Nachricht, NachrichtId, Unterwegs } from '../typen'
import type { Vorschau } from './vorschau'

type Wartende = readonly Wartend<Vorschau>[]

/** By what names messages have left, where the back end does not tell: each keeps its row as it arrives. */
export type Namen = Map<NachrichtId, string>

/** The messages as the member has left them: with those still on their way at the end, and with their new words. */
export function mitUnterwegs(
  ihre: readonly Nachricht[],
  wartende: Wartende,
  namen: Namen = new Map(),
): readonly Nachricht[] {
  const offene = wartende.filter(zeigtSichNicht(ihre, namen))
  const nachrichten = namen.size ? ihre.map((eine) => benannt(eine, namen.get(eine.id))) : ihre
  if (!offene.length) return nachrichten
  // Where this chat has ticks, there is room for the one to come.
  const status = nachrichten.some((eine) => eine.status) ? 'gesendet' : undefined
  const neue = offene
    .filter(({ bild }) => bild.id === undefined)
    .map((einer) => ({ ...alsNachricht(einer), status }) as const)
  const worte = new Map(offene.map((einer) => [einer.bild.id, einer]))
  return [
    ...nachrichten.map((nachricht) => {
      const neu = worte.get(nachricht.id)
      if (!neu || nachricht.geloescht) return nachricht
      return { ...nachricht, text: neu.bild.text, uebersetzungen: {}, unterwegs: stand(neu) }
    }),
    ...neue,
  ]
}

/** What has arrived and shows by itself: nothing has to stand in for it any more. */
export function abgeloeste(nachrichten: readonly Nachricht[], wartende: Wartende): Wartende {
  const verborgen = new Set(wartende.filter(zeigtSichNicht(nachrichten)))
  return wartende.filter((einer) => einer.angekommen && !verborgen.has(einer))
}

/** Tells it of each in turn, the oldest first: what one shows as is no other's. */
function zeigtSichNicht(
  nachrichten: readonly Nachricht[],
  namen?: Namen,
): (einer: Wartend<Vorschau>) => boolean {
  const vergeben = new Set<Nachricht>()
  return (einer) => {
    const ihre = nachrichten.find((eine) => !vergeben.has(eine) && istDas(eine, einer))
    if (!ihre) return true
    vergeben.add(ihre)
    if (einer.bild.id === undefined && ihre.versand === undefined) namen?.set(ihre.id, einer.id)
    return false
  }
}

const mitNamen = new WeakMap<Nachricht, Nachricht>()

/** The same object each time: another one would draw the row again. */
function benannt(eine: Nachricht, versand?: string): Nachricht {
  if (versand === undefined || eine.versand !== undefined) return eine
  const neu = mitNamen.get(eine) ?? { ...eine, versand }
  mitNamen.set(eine, neu)
  return neu
}

function istDas(
  { id, text, versand, ...rest }: Nachricht,
  { id: name, bild, angekommen, fundort }: Wartend<Vorschau>,
): boolean {
  if (bild.id !== undefined) return angekommen === true && id === bild.id && text === bild.text
  if (versand !== undefined) return versand === name
  // A back end that knows no names is told by what is new, and like it.
  const { wie, frueher } = fundort ?? {}
  return frueher !== undefined && !frueher.includes(id) && gleicht({ text, ...rest }, wie)
}

const alsNachricht = (einer: Wartend<Vorschau>): Nachricht => ({
  ...einer.bild,
  medium: mitDatei(einer),
  id: `neu_${einer.id}`,
  at: serverZeit(einer.am),
  von_mir: true,
  versand: einer.id,
  unterwegs: stand(einer),
})

/** The picture comes from the device, wherever that keeps its file by now. */
const mitDatei = ({ id, bild: { medium }, ruf: { datei } }: Wartend<Vorschau>) =>
  medium && datei ? { ...medium, id, url: datei.uri } : medium

/** None once it has arrived, although its record has not. */
const stand = (einer: Wartend): Unterwegs | undefined =>
  einer.angekommen
    ? undefined
    : { auftraege: [einer.id], fehler: einer.fehler, stockt: stockt(einer), grund: einer.grund }
