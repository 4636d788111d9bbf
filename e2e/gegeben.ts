/** What a road counts on: members, chats and requests of its own, beside those of the demo. */
import { mitgliedAnlegen } from '../backend/auth/mitgliedAnlegen'
import { annehmen } from '../backend/chats/anfrage'
import { schreiben } from '../backend/chats/nachricht'
import type { Anfrage, Chat } from '../backend/chats/typen'
import type { Mitglied } from '../backend/mitglied'
import { jetzt } from '../backend/uhr'
import type { Me } from '../src/shell/typen'
import type { Velun } from './starten'

/** A new member with a complete account, which `konto` sets apart from others. */
export function mitglied({ lager }: Velun, vorname: string, konto: Partial<Me> = {}): Mitglied {
  const nummer = `+4179222${String(Object.keys(lager.zustand.mitglieder).length).padStart(4, '0')}`
  const neu = mitgliedAnlegen(lager.zustand, nummer, { vorname, volljaehrig: true, agb_version: 'v1' })
  Object.assign(neu.konto, { nur_chat: false, geburt_offen: false, einfache_ansicht: false, ...konto })
  return neu
}

/** The chat of two friends, in which `worte` were said in turn, first by the first. */
export function gespraech({ lager }: Velun, a: Mitglied, b: Mitglied, ...worte: string[]): Chat {
  const chat = annehmen(lager.zustand, { von: a.id, an: b.id })
  worte.forEach((text, i) => {
    schreiben(lager.zustand, chat, (i % 2 ? b : a).id, { text })
  })
  return chat
}

/** A waiting request; its chat lies under "/chat/anf_" and its id. */
export function anfrage({ lager }: Velun, von: Mitglied, an: Mitglied, text?: string): Anfrage {
  const id = `${von.id}-${an.id}`
  const neu: Anfrage = { id, von: von.id, an: an.id, at: jetzt(), text, stand: 'offen' }
  lager.zustand.chats.anfragen[id] = neu
  return neu
}
