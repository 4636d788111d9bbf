import { schreiben } from './chats/nachricht'
import type { Anfrage, Chat } from './chats/typen'
import { finden } from './finden'
import { type Mitglied, NEUES_KONTO } from './mitglied'
import { ankreuzen } from './rooms/angekreuzt'
import { jetzt } from './uhr'
import type { Zustand } from './zustand'

type Angaben = Partial<Omit<Mitglied, 'konto'>> & { konto?: Partial<Mitglied['konto']> }

/** For tests: what they count on. A member comes into being when first named: "lea" as Lea, with the friend code "LEA24". */
export function gegeben(zustand: Zustand) {
  /** A member with a complete account, who lets others see when they read and has agreed to all that asks for it. */
  function mitglied(id: string, { konto, ...rest }: Angaben = {}): Mitglied {
    if (!zustand.mitglieder[id]) {
      const fertig = {
        ...NEUES_KONTO,
        telefon_bestaetigt: true,
        geburt_offen: false,
        einfache_ansicht: false,
        selfie_verifiziert: true,
      }
      const display_name = id.charAt(0).toUpperCase() + id.slice(1)
      const leer = { nummer: '', geschlecht: '', geburtsdatum: '', zuletzt: jetzt(), funktionen: {} }
      zustand.mitglieder[id] = { id, konto: { ...fertig, display_name, ...konto }, ...leer, ...rest }
      zustand.promoter.codes.f[`${id.toUpperCase()}24`] = id
      const seit = jetzt()
      zustand.profile[id] = {
        angaben: { read_receipts: true },
        praeferenzen: {},
        fotos: [],
        einwilligungen: Object.fromEntries(
          ['agb_datenschutz', 'ki', 'biometrie', 'standort'].map((zweck) => [zweck, { version: 'v1', seit }]),
        ),
      }
    }
    return finden(zustand.mitglieder, id)
  }

  /** A promoter under contract: "lea" with the code "LEAPRO". */
  function promoter(id: string, mit?: Angaben): Mitglied {
    zustand.promoterrollen[id] = { stand: 'aktiv', seit: jetzt(), vertrag: jetzt() }
    zustand.promoter.codes.p[`${id.toUpperCase()}PRO`] = id
    return mitglied(id, mit)
  }

  /** A chat of these members, called after them: "lea-noah". */
  function chat(leute: string[], mit: Partial<Chat> = {}): Chat {
    for (const wer of leute) mitglied(wer)
    const { id = leute.join('-') } = mit
    const leer = { art: 'freund', seit: jetzt(), nachrichten: [], fixiert: [], je: {} } as const
    zustand.chats.chats[id] = { id, leute, ...structuredClone(leer), ...mit } as Chat
    // Nobody is in the chat of a topic that they have not ticked.
    if (mit.art === 'thema' && mit.raum) for (const wer of leute) ankreuzen(zustand, wer, mit.raum)
    return finden(zustand.chats.chats, id)
  }

  /** A chat in which its members have said this in turn. */
  function gespraech(leute: string[], ...worte: string[]): Chat {
    const neu = chat(leute)
    worte.forEach((text, i) => {
      schreiben(zustand, neu, leute[i % leute.length] ?? '', { text })
    })
    return neu
  }

  /** A request to write, called after who asks whom: "samuel-lea". */
  function anfrage(von: string, an: string, mit: Partial<Anfrage> = {}): Anfrage {
    for (const wer of [von, an]) mitglied(wer)
    const { id = `${von}-${an}` } = mit
    zustand.chats.anfragen[id] = { id, von, an, at: jetzt() - 60_000, stand: 'offen', ...mit }
    return finden(zustand.chats.anfragen, id)
  }

  return { mitglied, promoter, chat, gespraech, anfrage }
}
