import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { anfragenZwischen, annehmen, istOffen } from '../anfragen/anfrage'
import { blockiert, meineChats, verlassen, zuZweit } from '../chat'
import { naechsteSuchen } from '../timer'
import { aufleben } from '../trennung/ruhen'
import type { Chat } from '../typen'
import { ungelesene } from '../ungelesen'

/** Whoever had two accounts may have two chats with the same person: they become one. */
export function doppelteVereinen(zustand: Zustand, ich: Mitglied): void {
  // Of those that others have left with their accounts, no two were with the same.
  const beide = meineChats(zustand, ich).filter((chat) => zuZweit(chat) && !verlassen(chat))
  const je = Map.groupBy(beide, ({ leute }) => leute.find((wer) => wer !== ich.id))
  for (const [wer = '', [bleibt, ...andere]] of je) {
    if (!bleibt) continue
    for (const geht of andere) aufgehen(zustand, bleibt, geht)
    // What one account had asked, the other was already free to write.
    const gefragt = anfragenZwischen(zustand, ich.id, wer).some(istOffen)
    if (gefragt && !bleibt.ruht && !blockiert(zustand, ich.id, wer)) {
      annehmen(zustand, { von: ich.id, an: wer })
    }
  }
}

/** One chat goes into another, in the order of time. Its address still leads there. */
function aufgehen(zustand: Zustand, bleibt: Chat, geht: Chat): void {
  const { chats, nachfolger, anfragen } = zustand.chats
  const alle = [...bleibt.nachrichten, ...geht.nachrichten]
  alle.sort((a, b) => a.at - b.at || a.id - b.id)
  // Messages are found by the order of their ids, which must be that of time.
  const ids = alle.map(({ id }) => id).sort((a, b) => a - b)
  const neueIds = new Map(alle.map(({ id }, i) => [id, ids[i] ?? id]))
  const neu = (id: number) => neueIds.get(id) ?? id

  for (const wer of bleibt.leute) {
    const mitglied = zustand.mitglieder[wer]
    const wartet = mitglied && [bleibt, geht].some((chat) => ungelesene(chat, mitglied).length > 0)
    const eigenes = { ...geht.je[wer], ...bleibt.je[wer] }
    // An unread message may now stand before one that was read, and would no longer count.
    if (wartet) eigenes.markiert = true
    if (Object.keys(eigenes).length) bleibt.je[wer] = eigenes
  }
  const fixiert = [...bleibt.fixiert, ...geht.fixiert].map(neu)
  bleibt.nachrichten = alle.map((eine) => ({
    ...eine,
    id: neu(eine.id),
    ...(eine.antwortAuf && { antwortAuf: neu(eine.antwortAuf) }),
    geaendert: jetzt(),
  }))
  bleibt.fixiert = fixiert
  bleibt.timer ||= geht.timer
  naechsteSuchen(bleibt)
  bleibt.seit = Math.min(bleibt.seit, geht.seit)
  if (!geht.ruht) aufleben(bleibt)
  // A chat that came of a friendship ends with it, others don't.
  if (bleibt.art === 'freund') Object.assign(bleibt, { art: geht.art, raum: geht.raum })

  for (const medium of Object.values(zustand.media.medien)) {
    if (medium.chat !== geht.id && medium.chat !== bleibt.id) continue
    Object.assign(medium, { chat: bleibt.id, nachricht: neu(medium.nachricht) })
  }
  for (const anfrage of Object.values(anfragen)) if (anfrage.chat === geht.id) anfrage.chat = bleibt.id
  for (const [alt, chat] of Object.entries(nachfolger)) if (chat === geht.id) nachfolger[alt] = bleibt.id
  nachfolger[geht.id] = bleibt.id
  delete chats[geht.id]
}
