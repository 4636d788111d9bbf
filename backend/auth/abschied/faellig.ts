import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { chatsMit } from '../../chats/chat'
import { herausnehmen } from '../../chats/timer'
import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import { entfernen } from '../../lager/wessen'
import type { Mitglied } from '../../mitglied'
import { getrennteHinaus } from '../../rooms/runden/verlassen'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

export function faelligeLoeschen(zustand: Zustand, dateien: Dateien): void {
  const nun = serverZeit(jetzt())
  for (const { id, konto } of Object.values(nurLesen(zustand.mitglieder))) {
    if (konto.deletion_at && konto.deletion_at <= nun) loeschen(zustand, dateien, id)
  }
}

/** The account is gone, and all that is left of it: others keep what they have said themselves. */
function loeschen(zustand: Zustand, dateien: Dateien, wer: string): void {
  const mitglied = zustand.mitglieder[wer]
  if (!mitglied) return
  for (const [id, { von }] of Object.entries(nurLesen(zustand.konten.firmen))) {
    // Nobody could get into it any more.
    if (von === wer && !erreichbar(zustand.mitglieder[id])) loeschen(zustand, dateien, id)
  }
  const { nummer, konto } = mitglied
  zustand.auth.ausgang = zustand.auth.ausgang.filter(({ an }) => an !== konto.email && an !== nummer)
  const { chats } = zustand.chats
  for (const [id, { nachrichten }] of Object.entries(nurLesen(chats))) {
    const seine = new Set(nachrichten.filter(({ von }) => von === wer).map((eine) => eine.id))
    const chat = seine.size ? chats[id] : undefined
    // Else they would stay in sight where the chat is open.
    if (chat) herausnehmen(chat, seine)
  }
  const seine = chatsMit(zustand, wer)
  entfernen({ zustand, dateien }, wer)
  for (const [id, { leute }] of Object.entries(nurLesen(chats))) {
    if (leute.length) continue
    delete chats[id]
    delete zustand.runden.runden[id]
  }
  for (const [id, { art }] of seine) {
    const gruppe = art === 'gruppe' && chats[id]
    // Another may lead it now.
    if (gruppe) getrennteHinaus(zustand, gruppe)
  }
}

const erreichbar = (konto?: Mitglied): boolean => Boolean(konto?.konto.email || konto?.nummer)
