import { TIMER_SEKUNDEN } from '../../src/chats/grenzen'
import { Abweisung } from '../Abweisung'
import { nurLesen } from '../lager/beobachten'
import { fristen } from '../lager/fristen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { leeren, schreiben } from './nachricht'
import type { Chat } from './typen'

/** No open chat sleeps longer between two polls. */
const GEDAECHTNIS_MS = 30 * 24 * 3600_000
/** An open chat holds hardly more of one member's, who may have written thousands. */
const GEZEIGT = 500

/** From now on new messages vanish after so long; the chat says who wanted it. */
export function timerSetzen(zustand: Zustand, chat: Chat, ich: Mitglied, sekunden: unknown): void {
  const wert = TIMER_SEKUNDEN.find((einer) => einer === sekunden)
  if (wert === undefined || chat.art === 'thema') {
    throw new Abweisung(400, t('abw.hier_nicht', 'Das geht hier nicht.'))
  }
  if (wert === (chat.timer ?? 0)) return
  chat.timer = wert
  schreiben(zustand, chat, ich.id, { beilage: { art: 'timer', sekunden: wert } })
}

const mitAbgelaufenem = fristen<Chat>(({ verschwindet }) => verschwindet)

/** Takes away what has had its time, on all sides: not even who wrote when stays. */
export function verschwinden(zustand: Zustand): void {
  const { chats } = zustand.chats
  for (const [id] of mitAbgelaufenem(chats)) {
    const chat = chats[id]
    if (chat) faelligeEntfernen(zustand, chat)
  }
}

function faelligeEntfernen(zustand: Zustand, chat: Chat): void {
  const weg = new Set<number>()
  for (const nachricht of chat.nachrichten) {
    if (!nachricht.verschwindet || nachricht.verschwindet > jetzt()) continue
    // What it carries goes first.
    leeren(zustand, chat, nachricht)
    weg.add(nachricht.id)
  }
  herausnehmen(chat, weg)
}

/** No trace of these messages stays; chats that are open hear which they were. */
export function herausnehmen(chat: Chat, weg: ReadonlySet<number>): void {
  chat.nachrichten = chat.nachrichten.filter(({ id }) => !weg.has(id))
  // An answer quotes its question.
  for (const antwort of chat.nachrichten) {
    if (antwort.antwortAuf && weg.has(antwort.antwortAuf)) antwort.geaendert = jetzt()
  }
  const fruehere = Object.entries(chat.verschwunden ?? {}).filter(([, um]) => um > jetzt() - GEDAECHTNIS_MS)
  chat.verschwunden = Object.fromEntries([
    ...fruehere,
    ...[...weg].slice(-GEZEIGT).map((id) => [id, jetzt()]),
  ])
  naechsteSuchen(chat)
}

/** Notes when the next message of the chat vanishes. */
export function naechsteSuchen(chat: Chat): void {
  const zeiten = nurLesen(chat).nachrichten.flatMap(({ verschwindet }) => verschwindet ?? [])
  if (zeiten.length) chat.verschwindet = zeiten.reduce((a, b) => Math.min(a, b))
  else delete chat.verschwindet
}
