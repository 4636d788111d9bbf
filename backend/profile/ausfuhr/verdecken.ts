import type { Chat } from '../../chats/typen'
import { anonym, werHier } from '../../chats/wer'
import type { Mitteilung } from '../../mitteilungen/mitteilen'
import { inSprache } from '../../texte'
import type { Zustand } from '../../zustand'

/** What members leave with others' stories and videos. */
const MEINES = ['reaktionen', 'stimmen', 'herzen', 'kommentare']

type Tabellen = Record<string, Record<string, unknown>>

/** Takes out of what a member gets who those are that write under an alias, and what came after the member had left. */
export function verdecken(zustand: Zustand, wer: string, alles: Tabellen): void {
  const ohneIds = (chat: Chat, was: unknown) =>
    JSON.parse(JSON.stringify(was), (_, wert) =>
      typeof wert === 'string' && wert !== wer && anonym(chat, wert)
        ? werHier(zustand, chat, wert).name
        : wert,
    )
  inSprache(zustand.mitglieder[wer]?.konto.language, () => {
    for (const tabelle of ['chats.chats', 'chats.umfragen']) {
      for (const [id, satz] of Object.entries(alles[tabelle] ?? {}) as [
        string,
        Partial<Chat & { chat: string }>,
      ][]) {
        const chat = zustand.chats.chats[satz.chat ?? id]
        if (!chat?.decknamen || !alles[tabelle]) continue
        const eigene = !chat.leute.includes(wer) && satz.nachrichten?.filter(({ von }) => von === wer)
        alles[tabelle][id] = ohneIds(chat, { ...satz, ...(eigene && { nachrichten: eigene }) })
      }
    }
  })
  for (const mitteilung of Object.values(alles.mitteilungen ?? {}) as Partial<Mitteilung>[]) {
    if (mitteilung.daten?.art === 'raum_chat') delete mitteilung.wer
  }
  // Somebody else's story or video is theirs, and tells more than it showed, as where it was taken.
  for (const tabelle of ['stories.stories', 'kurzvideos.videos']) {
    for (const [id, satz] of Object.entries(alles[tabelle] ?? {}) as [string, Record<string, unknown>][]) {
      const gesagtes = Object.entries(satz).filter(([feld]) => MEINES.includes(feld))
      if (satz.von !== wer && alles[tabelle]) alles[tabelle][id] = Object.fromEntries(gesagtes)
    }
  }
  // Whoever reports a message would read here who has written it.
  for (const meldung of Object.values(alles['chats.meldungen'] ?? {}))
    delete (meldung as { ueber?: string }).ueber
}
