import { nurLesen } from '../../lager/beobachten'
import { getrennt, type Nach, nichts } from '../../trennung'
import type { Zustand } from '../../zustand'
import { chatsMit, chatZuZweit, zuZweit } from '../chat'
import { aufloesen } from '../dabei'
import { doppelteVereinen } from '../posteingang/doppelte'
import { herausnehmen } from '../timer'
import type { Chat } from '../typen'
import { verbergen, verborgen } from '../wer'
import { endetMitFreundschaft, ruhenLassen } from './ruhen'

export const nach: Nach = {
  ...nichts('hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende'),

  /** In larger company what each has written is gone for the other, also where its author has left since. */
  block(zustand, { wer, mit }) {
    for (const [von, vor] of [
      [wer, mit],
      [mit, wer],
    ] as const) {
      for (const chat of gesellschaften(zustand, vor)) {
        if (verborgen(zustand, chat, von, vor)) verbergen(chat, von, vor)
      }
    }
  },

  ende(zustand, { wer, mit }) {
    const chat = endetMitFreundschaft(zustand, wer, mit) && chatZuZweit(zustand, wer, mit)
    if (chat) ruhenLassen(zustand, chat)
  },

  geloescht(zustand, { wer }) {
    const { chats } = zustand.chats
    for (const [id, { nachrichten }] of Object.entries(nurLesen(chats))) {
      const seine = new Set(nachrichten.filter(({ von }) => von === wer).map((eine) => eine.id))
      const chat = seine.size ? chats[id] : undefined
      // Else they would stay in sight where the chat is open.
      if (chat) herausnehmen(chat, seine)
    }
    const seine = chatsMit(zustand, wer)
    return () => {
      for (const [id] of seine) if (!chats[id]?.leute.length) aufloesen(zustand, id)
    }
  },

  /** Whom either account had blocked, the other may have been close to. */
  vereint:
    (zustand, { mit: ich }) =>
    () => {
      const mitglied = zustand.mitglieder[ich]
      if (mitglied) doppelteVereinen(zustand, mitglied)
      for (const [wer, welche] of Object.entries(nurLesen(zustand.chats.blockiert))) {
        for (const mit of Object.keys(welche)) {
          if (wer === ich || mit === ich) getrennt(zustand, 'block', { wer, mit })
        }
      }
    },
}

const gesellschaften = (zustand: Zustand, wer: string): Chat[] =>
  chatsMit(zustand, wer).flatMap(([id, chat]) => (zuZweit(chat) ? [] : (zustand.chats.chats[id] ?? [])))
