import { hoererVon, nurLesen } from '../lager/beobachten'
import { teile } from '../lager/lager'
import { besitzer } from '../lager/wessen'
import { blaetter } from '../tabelle'
import type { Zustand } from '../zustand'

type Saetze = Record<string, unknown>

/**
 * Notes what changes from now on. Each look at it takes it all back, and tells what has changed of these people's: a record
 * is theirs whom it names first.
 */
export function spuren(zustand: Zustand, leute: readonly string[]): () => string[] {
  const gruppen = Object.fromEntries(teile.map(([name, { tabellen = {} }]) => [name, tabellen]))
  const ruecknahmen = new Map<string, () => string | undefined>()
  for (const { weg, blatt } of blaetter(gruppen)) {
    if (blatt.art === 'wert') continue
    const tabelle = weg.join('.')
    const saetze = weg.reduce<unknown>((hier, name) => (hier as Saetze)[name], zustand) as Saetze
    const roh = nurLesen(saetze) as Saetze
    const vorher = new Map(Object.entries(roh).map(([id, satz]) => [id, JSON.stringify(satz)]))
    const wessen = (id: string) => besitzer(blatt, roh, id).find((wer) => leute.includes(wer))
    hoererVon(roh).add((id) =>
      ruecknahmen.set(`${tabelle} ${id}`, () => {
        const war = vorher.get(id)
        if (JSON.stringify(roh[id]) === war) return undefined
        const nun = wessen(id)
        if (war === undefined) delete saetze[id]
        else saetze[id] = JSON.parse(war)
        const wer = nun ?? wessen(id)
        return wer && `${wer}s_${tabelle}`
      }),
    )
  }
  return () => {
    const geaendert = [...ruecknahmen.values()].flatMap((zuruecknehmen) => zuruecknehmen() ?? [])
    // Taking it back was a change too.
    ruecknahmen.clear()
    return [...new Set(geaendert)]
  }
}
