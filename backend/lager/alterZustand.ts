import { neueId } from '../kennung'
import type { Teil } from '../Teil'
import { blaetter } from '../tabelle'
import * as TEILE from '../teile'
import type { Zustand } from '../zustand'

type Daten = Record<string, unknown>

interface Frueher extends Daten {
  chats?: Daten & { blockiert?: { wer: string; wen: string }[]; meldungen?: object[] }
}

/** Takes over the one JSON file in which the whole state stood at first. */
export function alterZustand(zustand: Zustand, { chats, ...frueher }: Frueher): void {
  const blockiert: Record<string, Record<string, number>> = {}
  for (const { wer, wen } of chats?.blockiert ?? []) blockiert[wer] = { ...blockiert[wer], [wen]: 0 }
  const meldungen = Object.fromEntries((chats?.meldungen ?? []).map((meldung) => [neueId(), meldung]))
  const alles: Daten = { ...frueher, ...(chats && { chats: { ...chats, blockiert, meldungen } }) }

  for (const [name, { tabellen = {} }] of Object.entries<Teil>(TEILE)) {
    if (!(name in alles)) continue
    zustand.betrieb.begonnen.push(name)
    for (const { weg } of blaetter({ [name]: tabellen as object })) {
      const letzter = weg.at(-1) ?? ''
      const unter = (daten: Daten | undefined, schritt: string) => daten?.[schritt] as Daten | undefined
      const inhalt = weg.reduce(unter, alles)
      const halter = weg.slice(0, -1).reduce(unter, zustand as Daten)
      if (inhalt !== undefined && halter) halter[letzter] = inhalt
    }
  }
}
