import type { Me } from '../src/shell/typen'
import { app } from './app'
import { anmelden } from './auth/sitzungen'
import type { Anfrage, Chat } from './chats/typen'
import { finden } from './finden'
import { lagerImSpeicher } from './lager'
import { type Mitglied, NEUES_KONTO } from './mitglied'
import { jetzt } from './uhr'

type Angaben = Partial<Omit<Mitglied, 'konto'>> & { konto?: Partial<Me> }

/**
 * For tests: a back end in memory that is empty, or holds the demo data, and what fills it. A member comes into
 * being when first named: "lea" as Lea, with the friend code "LEA24".
 */
export function probe({ demo = false } = {}) {
  const lager = lagerImSpeicher(demo)
  const { zustand } = lager
  const alles = app(lager)

  /** A member who lets others see when they read, and has agreed to all that asks for it. */
  function mitglied(id: string, { konto, ...rest }: Angaben = {}): Mitglied {
    if (!zustand.mitglieder[id]) {
      const display_name = id.charAt(0).toUpperCase() + id.slice(1)
      const leer = { nummer: '', geschlecht: '', geburtsdatum: '', zuletzt: jetzt(), funktionen: {} }
      zustand.mitglieder[id] = { id, konto: { ...NEUES_KONTO, display_name, ...konto }, ...leer, ...rest }
      zustand.promoter.codes.f[`${id.toUpperCase()}24`] = id
      const seit = jetzt()
      zustand.profile[id] = {
        angaben: { read_receipts: true },
        dating_raum: false,
        praeferenzen: {},
        fotos: [],
        einwilligungen: { agb_datenschutz: { version: 'v1', seit }, ki: { version: 'v1', seit } },
      }
    }
    return finden(zustand.mitglieder, id)
  }

  /** A chat of these members, called after them: "lea-noah". */
  function chat(leute: string[], mit: Partial<Chat> = {}): Chat {
    for (const wer of leute) mitglied(wer)
    const { id = leute.join('-') } = mit
    const leer = { art: 'freund', seit: jetzt(), nachrichten: [], fixiert: [], je: {} } as const
    zustand.chats.chats[id] = { id, leute, ...structuredClone(leer), ...mit } as Chat
    return finden(zustand.chats.chats, id)
  }

  /** A request to write, called after who asks whom: "samuel-lea". */
  function anfrage(von: string, an: string, mit: Partial<Anfrage> = {}): Anfrage {
    for (const wer of [von, an]) mitglied(wer)
    const { id = `${von}-${an}` } = mit
    zustand.chats.anfragen[id] = { id, von, an, at: jetzt() - 60_000, stand: 'offen', ...mit }
    return finden(zustand.chats.anfragen, id)
  }

  /**
   * Calls as this member, or signed out without one; answers with status, headers and body. A call's `name` makes it the
   * same one again.
   */
  function als(wer?: string, von = '127.0.0.1') {
    const token = wer && anmelden(zustand, mitglied(wer), 'Test').token
    return async (method: string, weg: string, body?: unknown, name?: string) => {
      const headers = {
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(name && { 'X-Velun-Vorgang': name }),
      }
      const inhalt =
        body instanceof FormData || body === undefined ? (body as FormData) : JSON.stringify(body)
      const verbindung = { incoming: { socket: { remoteAddress: von } } }
      const antwort = await alles.request(weg, { method, headers, body: inhalt }, verbindung)
      const text = await antwort.text()
      return {
        status: antwort.status,
        koepfe: antwort.headers,
        daten: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text,
      }
    }
  }
  return { als, mitglied, chat, anfrage, zustand, lager }
}
