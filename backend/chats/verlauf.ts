import type { Anwesenheit } from '../../src/chats/typen'
import type { ChatVerlauf, VerlaufNeues } from '../../src/chats/verlauf/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { anrufeMit } from '../calls/verlauf'
import { status } from '../friends/freundschaft'
import { nurLesen } from '../lager/beobachten'
import { serieMit } from '../media/snaps/serien'
import { darfSnap } from '../media/snaps/ziel'
import type { Mitglied } from '../mitglied'
import { zuletztGesehen } from '../mitglieder/gesehen'
import { kamUeberEinander } from '../promoter/kamUeber'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { raumHerkunft } from './anfragen/anfrage'
import { anderer, beideWollen, verlassen } from './chat'
import { fixierte } from './fixierte'
import { nachrichtFuer } from './nachricht'
import { selfieFehlt } from './schreiben/selfieFehlt'
import { neues, type Wunsch } from './seite'
import type { Chat, Zweierart } from './typen'
import { lesen } from './ungelesen'
import { gegenueber } from './wer'

const TIPPT_MS = 6000
const ONLINE_MS = 60_000
const NACHFASSEN_MS = 2 * 24 * 3600_000

/** What every load of the chat brings, from the page or the news that it asks for. */
export function verlaufNeues(
  zustand: Zustand,
  chat: Chat,
  ich: Mitglied,
  wunsch: Wunsch,
): VerlaufNeues & Pick<ChatVerlauf, 'kann_schreiben' | 'beendet' | 'nachfassen'> {
  const wer = anderer(zustand, chat, ich)
  // Neither side of an ended connection learns any more of the other.
  const beendet = chat.ruht === true
  if (!wunsch.ungesehen) lesen(zustand, chat, ich, wunsch.nach > 0)
  const anrufe = anrufeMit(zustand, ich.id, wer.id, chat.je[ich.id]?.geleert)
  return {
    ...neues(chat, ich, wunsch, (nachricht) => nachrichtFuer(zustand, nurLesen(chat), ich, nachricht)),
    ...(!beendet && !verlassen(chat) && regung(zustand, chat, wer)),
    ...(!beendet && { serie: serieMit(zustand, ich.id, wer.id) ?? null }),
    darf_snap: darfSnap(zustand, ich, wer.id),
    anrufe,
    fixiert: fixierte(chat, ich),
    timer: chat.timer ?? 0,
    kann_schreiben: !beendet && !verlassen(chat) && !selfieFehlt(zustand, chat, ich),
    beendet,
    nachfassen: !beendet && !verlassen(chat) && wartetLange(chat, ich, anrufe.at(-1)?.at),
  }
}

/** The chat as it opens. */
export function verlauf(zustand: Zustand, chat: Chat, ich: Mitglied, wunsch: Wunsch): ChatVerlauf {
  const wer = anderer(zustand, chat, ich)
  const neu = verlaufNeues(zustand, chat, ich, wunsch)
  return {
    ...neu,
    anderer: {
      ...gegenueber(zustand, wer.id, chat),
      verifiziert: wer.konto.selfie_verifiziert,
      befinden: (!neu.beendet && zustand.chats.befinden[wer.id]) || null,
      aktiv: !verlassen(chat),
    },
    bildschutz: false,
    herkunft: chat.art as Zweierart,
    herkunft_raum: chat.raum,
    herkunft_info: raumHerkunft(zustand, chat.raum),
    team: wer.teamrolle !== undefined,
    anfrage: null,
    hinweise: verlassen(chat) || kenntSchon(zustand, ich, wer) ? [] : hinweise(),
  }
}

/** Nobody is warned of their friends, of whoever has invited them, or of the team. */
const kenntSchon = (zustand: Zustand, ich: Mitglied, wer: Mitglied): boolean =>
  status(zustand, ich.id, wer.id) === 'freunde' || kamUeberEinander(ich, wer) || wer.teamrolle !== undefined

const hinweise = () => [
  t('sicher.ort', 'Trefft euch zuerst an einem belebten Ort.'),
  t('sicher.sagen', 'Sag jemandem, wo du bist und wann du zurück bist.'),
  t('sicher.geld', 'Schick nie Geld an jemanden, den du noch nicht kennst.'),
]

/** The member's words have stood without an answer or a call for so long that a second line may help. */
function wartetLange(chat: Chat, ich: Mitglied, angerufen = ''): boolean {
  const letzte = nurLesen(chat).nachrichten.at(-1)
  const lange = jetzt() - NACHFASSEN_MS
  return chat.art !== 'freund' && letzte?.von === ich.id && letzte.at < lange && angerufen < serverZeit(lange)
}

/** Whether the other is typing, and there at all. */
const regung = (zustand: Zustand, chat: Chat, wer: Mitglied): Pick<VerlaufNeues, 'tippt' | 'online'> => ({
  ...(beideWollen(zustand, chat, 'tippt_zeigen') && {
    tippt: jetzt() - (zustand.chats.tippt[chat.id]?.[wer.id] ?? 0) < TIPPT_MS,
  }),
  ...(beideWollen(zustand, chat, 'online_zeigen') && {
    online: anwesenheit(zustand, wer),
  }),
})

/** While they are there nothing tells when they last were: each poll would bring another time. */
export function anwesenheit(zustand: Zustand, wer: Mitglied): Anwesenheit {
  const zuletzt = zuletztGesehen(zustand, wer)
  return jetzt() - zuletzt < ONLINE_MS
    ? { online: true, zuletzt: null }
    : { online: false, zuletzt: serverZeit(zuletzt) }
}
