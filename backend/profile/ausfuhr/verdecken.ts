import type { Chat, Meldung } from '../../chats/typen'
import { anonym, werHier } from '../../chats/wer'
import { nenntGastgeber } from '../../experiences/alsErlebnis'
import { nurLesen } from '../../lager/beobachten'
import type { Mitteilung } from '../../mitteilungen/mitteilen'
import type { Runde } from '../../rooms/runden/typen'
import { inSprache } from '../../texte'
import type { Zustand } from '../../zustand'
import type { Tabellen } from './fremdes'

/** Takes out of what a member gets who those are that write under an alias, and what is kept for the team alone. */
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
        alles[tabelle][id] = ohneIds(chat, satz)
      }
    }
  })
  const gemeldet = [alles.mitteilungen, alles['push.glocke']].flatMap((eine) => Object.values(eine ?? {}))
  // Their words name whom they may name.
  for (const eine of gemeldet as Partial<Mitteilung>[]) delete eine.wer
  for (const [id, satz] of Object.entries(alles['experiences.erlebnisse'] ?? {}) as [
    string,
    { gastgeber?: string },
  ][]) {
    const eines = nurLesen(zustand.experiences.erlebnisse)[id]
    if (eines && satz.gastgeber !== wer && !nenntGastgeber(zustand, wer, eines)) delete satz.gastgeber
  }
  for (const mitteilung of Object.values(alles.mitteilungen ?? {}) as Partial<Mitteilung>[]) {
    // A message's words stand in its chat, for as long as the member may read them there.
    if (mitteilung.nachricht !== undefined) delete mitteilung.text
  }
  // By its link others come in: only who leads the room gives it out.
  for (const runde of Object.values(alles['runden.runden'] ?? {}) as Partial<Runde>[]) delete runde.token
  // Whoever reports a message would read here who has written it, and what its author has deleted since.
  for (const meldung of Object.values(alles['chats.meldungen'] ?? {}) as Partial<Meldung>[]) {
    delete meldung.ueber
    delete meldung.belege
  }
}
