import type { Mitglied } from '../mitglied'
import { vomSchirm } from '../mitteilungen/vomSchirm'
import { vorAugenHalten } from '../mitteilungen/vorAugen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { beideWollen, eigenes, zuZweit } from './chat'
import { raumId } from './themenchat'
import type { Chat, Gespeichert } from './typen'

/** What others wrote and has not come so far yet, newest first: all before a message that has came as far. */
function* ausstehend(
  { nachrichten, je }: Chat,
  { id }: Mitglied,
  bis: 'zugestellt' | 'gelesen',
): Generator<Gespeichert> {
  const gesehen = je[id]?.gelesen ?? 0
  for (let i = nachrichten.length - 1; i >= 0; i--) {
    const nachricht = nachrichten[i]
    if (!nachricht || nachricht.von === id) continue
    if (nachricht[bis] || nachricht.id <= gesehen) return
    yield nachricht
  }
}

/** The messages have reached one of the member's devices, which is not to say that they were read. */
export function zustellen(chat: Chat, ich: Mitglied, bis = Number.POSITIVE_INFINITY): void {
  for (const nachricht of ausstehend(chat, ich, 'zugestellt')) {
    if (nachricht.id <= bis) nachricht.zugestellt = jetzt()
  }
}

/** The messages that the member has still to read in this chat. */
export const ungelesene = (chat: Chat, ich: Mitglied): Gespeichert[] =>
  [...ausstehend(chat, ich, 'gelesen')].filter((eine) => !eine.geloescht && !eine.entferntVon[ich.id])

/** Whoever loads the chat has got its messages, and read them. It stays `offen` while it asks for news. */
export function lesen(zustand: Zustand, chat: Chat, ich: Mitglied, offen: boolean): void {
  if (offen) vorAugenHalten(zustand, ich.id, raumId(chat))
  vomSchirm(zustand, ich.id, raumId(chat))
  const eigene = eigenes(chat, ich)
  delete eigene.markiert
  if (!zuZweit(chat)) {
    eigene.gelesen = chat.nachrichten.at(-1)?.id ?? 0
    return
  }
  const nun = jetzt()
  const lesenGezeigt = beideWollen(zustand, chat, 'read_receipts')
  for (const nachricht of ausstehend(chat, ich, 'gelesen')) {
    nachricht.zugestellt ??= nun
    Object.assign(nachricht, { gelesen: nun, lesenGezeigt })
  }
}
