import type { Nachricht } from '../../../src/chats/typen'
import type { ChatVerlauf, HerkunftInfo } from '../../../src/chats/verlauf/typen'
import type { Herkunft } from '../../../src/chats/zeile/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { DISKRET } from '../../../src/texts/kennungen/themen'
import { Abweisung } from '../../Abweisung'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { worteVergessen } from '../../mitteilungen/worteVergessen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { blockiert, chatZuZweit } from '../chat'
import { schreiben } from '../nachricht'
import { selfieFehlt } from '../schreiben/selfieFehlt'
import type { Anfrage, Chat, Zweierart } from '../typen'
import { gegenueber } from '../wer'
import { betrugsmuster } from './betrugsmuster'

/** The id under which a request is a chat of its own until it is accepted. */
export const chatId = ({ id }: Anfrage) => `anf_${id}` as const

/** Whoever asked never learns of a refusal: to them the request goes on waiting. */
const sieht = (zustand: Zustand, ich: Mitglied, { von, an, stand, zurueck }: Anfrage): boolean =>
  !zurueck && (von === ich.id || (an === ich.id && stand !== 'abgelehnt')) && !blockiert(zustand, von, an)

/** Whoever was asked can still say yes. */
export const istOffen = ({ stand, zurueck }: Anfrage): boolean => stand === 'offen' && !zurueck

/** A request that the member sent or got, by its id from outside. */
export function meineAnfrage(zustand: Zustand, ich: Mitglied, id: unknown): Anfrage {
  const anfrage = eintrag(zustand.chats.anfragen, id)
  if (anfrage && sieht(zustand, ich, anfrage)) return anfrage
  throw new Abweisung(404, t('abw.anfrage_fehlt', 'Diese Anfrage gibt es nicht (mehr).'))
}

/** All that still wait, to one side's knowledge. */
export const offeneAnfragen = (zustand: Zustand, ich: Mitglied): Anfrage[] =>
  Object.values(zustand.chats.anfragen).filter((eine) => !eine.chat && sieht(zustand, ich, eine))

/** What waits between the two, in either direction. */
export const anfragenZwischen = ({ chats }: Zustand, a: string, b: string): Anfrage[] =>
  Object.values(chats.anfragen).filter(
    ({ von, an, chat }) => !chat && ((von === a && an === b) || (von === b && an === a)),
  )

/** Sends the one message that travels with a request; again, when its author heard nothing of the first try. */
export function mitgeben(
  zustand: Zustand,
  ich: Mitglied,
  anfrage: Anfrage,
  neu: { text: string; versand?: string },
): void {
  const nochmal = neu.versand && neu.versand === anfrage.versand
  if (anfrage.text && !nochmal)
    throw new Abweisung(403, t('abw.anfrage_warten', 'Mehr geht erst, wenn deine Anfrage angenommen ist.'))
  Object.assign(anfrage, { ...neu, at: jetzt() })
  delete anfrage.zurueck
  delete anfrage.geleertVon
  if (nochmal || anfrage.stand !== 'offen') return
  const daten = { chat_id: chatId(anfrage), wer: ich.id, nachricht: anfrage.id }
  const name = ich.konto.display_name
  mitteilen(zustand, anfrage.an, { art: 'anfrage', ...daten }, () =>
    neu.text
      ? t('push.anfrage', '{name} möchte dir schreiben: {text}', { name, text: neu.text })
      : t('push.anfrage_leer', '{name} möchte dir schreiben.', { name }),
  )
}

/** Takes a request back with its words. Its record stays: who was refused can't ask anew by it. */
export function zurueckziehen(zustand: Zustand, anfrage: Anfrage): void {
  worteVergessen(zustand, anfrage.id, 'weg')
  delete anfrage.text
  delete anfrage.versand
  anfrage.zurueck = true
}

/**
 * Makes the two a chat, which begins with what was written along with the request. Who asked from a room stays known
 * from there, in whatever way the other says yes.
 */
export function annehmen(
  zustand: Zustand,
  { von, an, raum: genannt }: Pick<Anfrage, 'von' | 'an' | 'raum'>,
  als?: Zweierart,
): Chat {
  const { chats } = zustand.chats
  const wartende = anfragenZwischen(zustand, von, an)
  const raum = genannt ?? wartende.find((eine) => eine.raum && istOffen(eine))?.raum
  const art = als ?? (raum ? 'raum' : 'freund')
  const chat: Chat = chatZuZweit(zustand, von, an) ?? {
    id: neueId(),
    leute: [von, an],
    art,
    raum,
    seit: jetzt(),
    nachrichten: [],
    fixiert: [],
    je: {},
  }
  chats[chat.id] = chat
  // Each may have asked the other: one yes answers both.
  for (const anfrage of wartende) {
    Object.assign(anfrage, { stand: 'angenommen', chat: chat.id })
    const at = Math.max(anfrage.at, chat.nachrichten.at(-1)?.at ?? 0)
    if (!anfrage.text) continue
    const { text, versand, geleertVon = [] } = anfrage
    const erste = schreiben(zustand, chat, anfrage.von, { text, versand, at })
    for (const wer of geleertVon) erste.entferntVon[wer] = at
  }
  return chat
}

/** What the request becomes with a yes. */
export const alsChat = ({ von, an, raum }: Anfrage): Pick<Chat, 'art' | 'leute'> => ({
  art: raum ? 'raum' : 'freund',
  leute: [von, an],
})

/** The room where two people saw each other. */
export function raumHerkunft({ chats }: Zustand, raum?: string): (Herkunft & HerkunftInfo) | null {
  if (!raum) return null
  const nummer = raumnummer(raum)
  const eigener = nummer === undefined ? undefined : eintrag(nurLesen(chats.chats), raum)
  const thema = nummer === undefined ? raum : eigener?.raum
  return {
    raum,
    thema,
    geschuetzt: DISKRET.some((eines) => eines === thema),
    ...(nummer !== undefined && {
      art: 'kunde',
      kunden_id: nummer,
      name: eigener?.name ?? t('pe.gruppe', 'Gruppe'),
    }),
  }
}

/** A waiting request as a chat: until it is accepted, the two know no more of each other than name and picture. */
export function anfrageVerlauf(zustand: Zustand, anfrage: Anfrage, ich: Mitglied): ChatVerlauf {
  const { id, von, an, raum, text, geleertVon } = anfrage
  const anMich = an === ich.id
  const frei = !anMich && !text
  return {
    nachrichten: text && !geleertVon?.includes(ich.id) ? [ersteNachricht(anfrage, ich)] : [],
    anderer: { ...gegenueber(zustand, anMich ? von : an), verifiziert: false, aktiv: true },
    bildschutz: false,
    herkunft: raum ? 'raum' : 'freund',
    herkunft_raum: raum,
    herkunft_info: raumHerkunft(zustand, raum),
    team: false,
    anfrage: { id, an_mich: anMich, erste_nachricht_frei: frei },
    hinweise: [],
    kann_schreiben: (anMich || frei) && !selfieFehlt(zustand, alsChat(anfrage), ich),
    nachfassen: false,
    beendet: false,
  }
}

export function ersteNachricht(anfrage: Anfrage, ich: Mitglied): Nachricht {
  const { von, at, text = '', versand } = anfrage
  const vonMir = von === ich.id
  return {
    id: chatId(anfrage),
    at: serverZeit(at),
    von_mir: vonMir,
    text,
    ...(vonMir && { versand }),
    ...(!vonMir &&
      betrugsmuster(text) && {
        hinweis: t('sicher.vorsicht', 'Vorsicht: Schick nie Geld an jemanden, den du nicht kennst.'),
      }),
  }
}
