import type { Raumchat, Raumnachricht } from '../../src/rooms/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { nachrichtIn } from '../chats/chat'
import { nachrichtFuer } from '../chats/nachricht'
import { stummBis } from '../chats/schreiben/schreibsperre'
import { neues, type Wunsch } from '../chats/seite'
import type { Chat, Gespeichert } from '../chats/typen'
import { lesen } from '../chats/ungelesen'
import { anonym, verborgen, werHier } from '../chats/wer'
import type { NurLesbar } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { inSprache } from '../texte'
import type { Zustand } from '../zustand'

/** The chat of a room as the member sees it, from the page or the news that the call asks for. */
export function raumchat(zustand: Zustand, chat: Chat, ich: Mitglied, wunsch: Wunsch): Raumchat {
  if (!wunsch.ungesehen) lesen(zustand, chat, ich, wunsch.nach > 0)
  const stumm = stummBis(chat, ich.id)
  return {
    ...neues(chat, ich, wunsch, (nachricht) => raumnachricht(zustand, chat, ich, nachricht)),
    ich: { name: werHier(zustand, chat, ich.id).name },
    leute: chat.leute.length,
    ...(chat.art === 'thema' && { sichtbar: anonym(chat, ich.id) ? 'anonym' : 'profil' }),
    timer: chat.timer ?? 0,
    bildschutz: false,
    ...(stumm && { stumm_bis: serverZeit(stumm) }),
  }
}

export function raumnachricht(
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  ich: Mitglied,
  nachricht: NurLesbar<Gespeichert>,
): Raumnachricht {
  const { at, status, gelesen, antwort, ...rest } = nachrichtFuer(zustand, chat, ich, nachricht)
  const { von, antwortAuf, erwaehnt } = nachricht
  const frage = antwortAuf && nachrichtIn(chat, antwortAuf)
  const name = (wer: string) =>
    verborgen(zustand, chat, wer, ich.id) ? '' : werHier(zustand, chat, wer).name
  return {
    ...rest,
    wann: at,
    ...werHier(zustand, chat, von),
    ...(antwort && {
      antwort: { ...antwort, name: frage ? name(frage.von) : '' },
    }),
    ...(erwaehnt && {
      // An alias stands in the text as its author's language has it.
      erwaehnt: inSprache(zustand.mitglieder[von]?.konto.language, () => erwaehnt.map(name)).filter(Boolean),
      erwaehnt_mich: erwaehnt.includes(ich.id),
    }),
  }
}
