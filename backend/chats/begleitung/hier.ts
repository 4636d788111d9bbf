import type { Mitglied } from '../../mitglied'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { meineAnfrage } from '../anfragen/anfrage'
import { anderer, meinChat } from '../chat'
import { codePruefen } from '../schloss'

export interface Gespraech {
  zustand: Zustand
  ich: Mitglied
  wer: Mitglied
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
      wer: anderer(zustand, { leute: [von, anfrage.an] }, ich),
      zuletzt: text ? [{ vonMir: von === ich.id, text }] : [],
    }
  }
  const chat = meinChat(zustand, ich, anfrage?.chat ?? id)
  codePruefen(c, chat)
  return {
    zustand,
    ich,
    wer: anderer(zustand, chat, ich),
    zuletzt: chat.nachrichten
      .slice(-ZULETZT)
      .filter(({ entferntVon, text }) => text && !entferntVon[ich.id])
      .map(({ von, text }) => ({ vonMir: von === ich.id, text })),
  }
}

export const vorname = ({ konto }: Mitglied): string => konto.display_name.trim().split(/\s+/)[0] ?? ''
