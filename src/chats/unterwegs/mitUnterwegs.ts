import type { Wartend } from '@/shell/ausgang/auftrag'
import { stockt } from '@/shell/ausgang/haengt'
import { serverZeit } from '@/shell/schreibweise/serverZeit'
import type { Nachricht, Unterwegs } from '../typen'
import type { Vorschau } from './vorschau'

type Wartende = readonly Wartend<Vorschau>[]

/** The messages as the member has left them: with those still on their way at the end, and with their new words. */
export function mitUnterwegs(nachrichten: readonly Nachricht[], wartende: Wartende): readonly Nachricht[] {
  const offene = wartende.filter((einer) => !zeigtSich(nachrichten, einer))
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
export const abgeloeste = (nachrichten: readonly Nachricht[], wartende: Wartende): Wartende =>
  wartende.filter((einer) => einer.angekommen && zeigtSich(nachrichten, einer))

const zeigtSich = (
  nachrichten: readonly Nachricht[],
  { id, bild, angekommen }: Wartend<Vorschau>,
): boolean =>
  bild.id === undefined
    ? nachrichten.some(({ versand }) => versand === id)
    : angekommen === true && nachrichten.some((eine) => eine.id === bild.id && eine.text === bild.text)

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
