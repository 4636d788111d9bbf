import type { Mitglied } from '../../mitglied'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { meineAnfrage } from '../anfragen/anfrage'
import { anderer, meinChat } from '../chat'
import { codePruefen } from '../schloss'
import type { Chat } from '../typen'
import { werHier } from '../wer'

export interface Gespraech {
  zustand: Zustand
  ich: Mitglied
  /** A request has none yet. */
  chat?: Chat
  /** The other's first name, as the member knows them. */
  name: string
  /** What was said last and the member still sees, oldest first. */
  zuletzt: { vonMir: boolean; text: string }[]
}

/** So much of the talk Pimo reads. */
const ZULETZT = 10

/** With whom the member talks here. A request that still waits is a talk too. */
export function gespraechHier(c: Ruf<'/:id'>): Gespraech {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const id = c.req.param('id')
  const anfrage = id.startsWith('anf_') ? meineAnfrage(zustand, ich, id.slice(4)) : undefined
  if (anfrage && !anfrage.chat) {
    const { von, text } = anfrage
    return {
      zustand,
      ich,
      name: vorname(anderer(zustand, { leute: [von, anfrage.an] }, ich).konto.display_name),
      zuletzt: text ? [{ vonMir: von === ich.id, text }] : [],
    }
  }
  const chat = meinChat(zustand, ich, anfrage?.chat ?? id)
  codePruefen(c, chat)
  return {
    zustand,
    ich,
    chat,
    name: vorname(werHier(zustand, chat, anderer(zustand, chat, ich).id).name),
    zuletzt: chat.nachrichten
      .slice(-ZULETZT)
      .filter(({ entferntVon, text }) => text && !entferntVon[ich.id])
      .map(({ von, text }) => ({ vonMir: von === ich.id, text })),
  }
}

export const vorname = (name: string): string => name.trim().split(/\s+/)[0] ?? ''
