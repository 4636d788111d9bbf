import { offeneAnfragen } from '../../chats/anfragen/anfrage'
import { beilageVor } from '../../chats/beilagen/beilageGeaendert'
import { findetChat } from '../../chats/chat'
import type { Chat, Gespeichert } from '../../chats/typen'
import { verborgen } from '../../chats/wer'
import { darfSehen } from '../../experiences/sichtbar'
import { finden } from '../../finden'
import { nurLesen } from '../../lager/beobachten'
import { raeumeVon } from '../../rooms/angekreuzt'
import { kennt } from '../../rooms/planen/alsAnlass'
import { stehtOffen } from '../../rooms/runden/runde'
import type { Zustand } from '../../zustand'

export type Tabellen = Record<string, Record<string, unknown>>

/** What others have made, and the member has a part in. */
interface Geteiltes {
  /** The fields that hold their part. */
  meines: readonly string[]
  /** Whether the app still shows them the rest. Without it the record tells more than was ever shown. */
  sieht?: (zustand: Zustand, wer: string, id: string) => boolean
}

const GETEILT: Readonly<Record<string, Geteiltes>> = {
  'chats.chats': { meines: ['nachrichten'], sieht: liest },
  'chats.umfragen': {
    meines: ['stimmen'],
    sieht: (zustand, wer, id) =>
      beilageVor(zustand, wer, zustand.chats.umfragen[id]?.chat ?? '', id) !== undefined,
  },
  'chats.anfragen': {
    meines: ['at', 'raum', 'stand'],
    sieht: (zustand, wer, id) =>
      offeneAnfragen(zustand, finden(zustand.mitglieder, wer)).some(
        (eine) => eine.id === id && !eine.geleertVon?.includes(wer),
      ),
  },
  'planen.umfragen': {
    meines: ['stimmen'],
    sieht(zustand, wer, id) {
      const { chat = '', von = '' } = zustand.planen.umfragen[id] ?? {}
      const raum = zustand.chats.chats[chat]
      return raum?.leute.includes(wer) === true && !verborgen(zustand, raum, von, wer)
    },
  },
  'planen.anlaesse': {
    meines: ['stimmen'],
    sieht(zustand, wer, id) {
      const anlass = zustand.planen.anlaesse[id]
      const raum = zustand.chats.chats[anlass?.chat ?? '']
      return anlass !== undefined && raum !== undefined && kennt(zustand, raum, anlass, wer)
    },
  },
  'runden.runden': {
    meines: ['eingeladen'],
    sieht(zustand, wer, id) {
      const raum = zustand.chats.chats[id]
      return raum !== undefined && (raum.leute.includes(wer) || stehtOffen(zustand, raum, wer))
    },
  },
  'experiences.erlebnisse': {
    meines: ['leute', 'eingeladen', 'links', 'sicher', 'mitfahrten', 'bewertet', 'gemerkt'],
    sieht(zustand, wer, id) {
      const eines = nurLesen(zustand.experiences.erlebnisse)[id]
      return eines !== undefined && darfSehen(zustand, wer, eines)
    },
  },
  'stories.stories': { meines: ['reaktionen', 'stimmen'] },
  'kurzvideos.videos': { meines: ['herzen', 'kommentare'] },
}

/** Whether a chat still opens for the member: that of a topic closes until it is certain who they are. */
function liest(zustand: Zustand, wer: string, id: string): boolean {
  const chat = nurLesen(zustand.chats.chats)[id]
  if (!chat || !findetChat(zustand, wer, chat)) return false
  return chat.art !== 'thema' || raeumeVon(zustand, wer).includes(chat.raum ?? '')
}

/** Leaves of what is others' no more than the app shows the member: who is out of it keeps their own part alone. */
export function fremdesKuerzen(zustand: Zustand, wer: string, alles: Tabellen): void {
  for (const [id, satz] of Object.entries(alles['chats.chats'] ?? {}) as [string, Chat][]) {
    const chat = nurLesen(zustand.chats.chats)[id] ?? satz
    const offen = liest(zustand, wer, id)
    const sieht = ({ von, entferntVon }: Gespeichert) => von === wer || (offen && !entferntVon[wer])
    satz.nachrichten = satz.nachrichten.filter(sieht)
    // Who only reads along in a topic is named to nobody.
    const gezeigte = new Set(
      chat.art === 'thema' ? [wer, ...satz.nachrichten.map(({ von }) => von)] : satz.leute,
    )
    satz.leute = satz.leute.filter((einer) => gezeigte.has(einer) && !verborgen(zustand, chat, einer, wer))
  }
  for (const [tabelle, { meines, sieht }] of Object.entries(GETEILT)) {
    const saetze = alles[tabelle] ?? {}
    for (const [id, satz] of Object.entries(saetze) as [string, Record<string, unknown>][]) {
      if ([satz.von, satz.gastgeber].includes(wer) || sieht?.(zustand, wer, id)) continue
      saetze[id] = Object.fromEntries(Object.entries(satz).filter(([feld]) => meines.includes(feld)))
    }
  }
}
