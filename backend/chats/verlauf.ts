import type { ChatVerlauf, VerlaufNeues } from '../../src/chats/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { nurLesen } from '../beobachten'
import type { Mitglied } from '../mitglied'
import { zuletztGesehen } from '../mitglieder/gesehen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { anderer, beideWollen, blockiert, ersteAb, nachrichtIn } from './chat'
import { fixierte } from './fixierte'
import { nachrichtFuer, zustellung } from './nachricht'
import type { Chat, Gespeichert, Zweierart } from './typen'
import { lesen } from './ungelesen'

const TIPPT_MS = 6000
const ONLINE_MS = 60_000

/** What is new since the message `nach` and the time `stand` of the load before. */
export function verlaufNeues(zustand: Zustand, hier: Chat, ich: Mitglied, nach = 0, stand = 0): VerlaufNeues {
  const wer = anderer(zustand, hier, ich)
  // Neither side of an ended connection learns any more of the other.
  const beendet = blockiert(zustand, ich.id, wer.id)
  if (!beendet) lesen(zustand, hier, ich)
  const chat = nurLesen(hier)
  const neu = chat.nachrichten.slice(ersteAb(chat.nachrichten, nach + 1))
  const alte = nach ? chat.nachrichten.slice(0, -neu.length || undefined) : []
  const sichtbar = (nachricht: Gespeichert) => !nachricht.entferntVon[ich.id]
  const neuer = (nachricht?: Gespeichert) =>
    Math.max(nachricht?.geaendert ?? -1, nachricht?.entferntVon[ich.id] ?? -1) >= stand
  return {
    nachrichten: neu.filter(sichtbar).map((nachricht) => nachrichtFuer(chat, ich, nachricht)),
    haken: Object.fromEntries(
      alte
        .filter((n) => n.von === ich.id && Math.max(n.zugestellt ?? 0, n.gelesen ?? 0) >= stand)
        .map((n) => [n.id, zustellung(n)]),
    ),
    bearbeitungen: [],
    // An answer quotes its question, so it changes along.
    geaendert: alte
      .filter((n) => sichtbar(n) && (neuer(n) || (n.antwortAuf && neuer(nachrichtIn(chat, n.antwortAuf)))))
      .map((n) => nachrichtFuer(chat, ich, n)),
    entfernt: alte.filter((n) => (n.entferntVon[ich.id] ?? -1) >= stand).map(({ id }) => id),
    stand: jetzt(),
    ...(!beendet && regung(zustand, chat, wer)),
    anrufe: [],
    fixiert: fixierte(chat, ich),
    timer: 0,
  }
}

/** The whole chat, as it opens. */
export function verlauf(zustand: Zustand, chat: Chat, ich: Mitglied): ChatVerlauf {
  const wer = anderer(zustand, chat, ich)
  const beendet = blockiert(zustand, ich.id, wer.id)
  return {
    ...verlaufNeues(zustand, chat, ich),
    anderer: {
      verifiziert: wer.konto.selfie_verifiziert,
      befinden: (!beendet && zustand.chats.befinden[wer.id]) || null,
      aktiv: true,
    },
    bildschutz: false,
    herkunft: chat.art as Zweierart,
    herkunft_raum: chat.raum,
    herkunft_info: chat.raum ? { thema: chat.raum } : null,
    team: false,
    anfrage: null,
    hinweise: [
      'Trefft euch zuerst an einem belebten Ort.',
      'Sag jemandem, wo du bist und wann du zurück bist.',
      'Schick nie Geld an jemanden, den du noch nicht kennst.',
    ],
    kann_schreiben: !beendet,
    nachfassen: false,
    beendet,
  }
}

/** Whether the other is typing, and there at all. */
const regung = (zustand: Zustand, chat: Chat, wer: Mitglied): Pick<VerlaufNeues, 'tippt' | 'online'> => ({
  ...(beideWollen(zustand, chat, 'tippt_zeigen') && {
    tippt: jetzt() - (zustand.chats.tippt[chat.id]?.[wer.id] ?? 0) < TIPPT_MS,
  }),
  ...(beideWollen(zustand, chat, 'online_zeigen') && {
    online: online(zuletztGesehen(zustand, wer)),
  }),
})

const online = (zuletzt: number) => ({
  online: jetzt() - zuletzt < ONLINE_MS,
  zuletzt: serverZeit(zuletzt),
})
