import type { BioAktuell } from '../../src/rooms/typen'
import type { Lager } from '../lager/lager'
import { meinProfil } from '../profile/meinProfil'
import { angekreuzte } from './angekreuzt'
import { antwortenVon } from './antworten'
import { istOffen, themaVon } from './themen'
import { wahlVon } from './wahl'

/** So many rooms are named to a member at once. */
const RAEUME = 2

/** What the member's rooms would still like to know, and other rooms about what they like. */
export function bioAktuell(lager: Lager, ich: string): BioAktuell {
  const { zustand } = lager
  const { gesehen } = wahlVon(zustand, ich)
  const meine = angekreuzte(zustand, ich)
  const raeume = meine.flatMap((raum) => {
    const schon = gesehen[raum] ?? Object.keys(antwortenVon(lager, ich, raum))
    const fragen = (themaVon(raum)?.fragen ?? []).filter((frage) => !schon.includes(frage))
    return fragen.length ? [[raum, { fragen, tags: [], themen: [] }] satisfies [string, object]] : []
  })
  const nie = zustand.pimo.karten[ich]?.nie ?? []
  const { interests } = meinProfil(zustand, ich).angaben
  return {
    anzahl: raeume.reduce((summe, [, { fragen }]) => summe + fragen.length, 0),
    raeume: Object.fromEntries(raeume),
    neue_raeume: (interests ?? [])
      .filter((raum) => themaVon(raum) && istOffen(raum) && !gesehen[raum])
      .filter((raum) => !meine.includes(raum) && !nie.includes(raum))
      .slice(0, RAEUME),
  }
}
