import type { ChatZeile, LetzteNachricht } from '../../../src/chats/zeile/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { serieMit } from '../../media/snaps/serien'
import { snapsIn } from '../../media/snaps/snapsIn'
import { darfSnap } from '../../media/snaps/ziel'
import type { Mitglied } from '../../mitglied'
import { regionsname } from '../../profile/regionen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { chatId, offeneAnfragen, raumHerkunft } from '../anfragen/anfrage'
import { offeneChats, zuZweit } from '../chat'
import { zustellung } from '../nachricht'
import { selfieFehlt } from '../schreiben/selfieFehlt'
import { erlebnisVon, raumId } from '../themenchat'
import type { Anfrage, Chat, Eigenes, Gespeichert } from '../typen'
import { ungelesene } from '../ungelesen'
import { gegenueber, werHier } from '../wer'

/** After so long without a word a chat sinks below the others. */
const VERSUNKEN_MS = 30 * 24 * 3600_000

/** More than a row shows, and one letter may bear thousands of signs. */
const WORTE = 300

/** Nobody mutes a chat until so late a day: they mean for good. */
const IMMER = Date.UTC(3000, 0)

/** Every conversation of the member: those pinned, then the newest first, those long silent last. */
export function chatZeilen(zustand: Zustand, ich: Mitglied): ChatZeile[] {
  const zeilen = [
    ...offeneChats(zustand, ich).map((chat) =>
      zuZweit(chat) ? direkt(zustand, ich, chat) : mehrere(zustand, ich, chat),
    ),
    ...offeneAnfragen(zustand, ich)
      .filter(({ von }) => von === ich.id)
      .map((anfrage) => gefragt(zustand, anfrage)),
  ]
  const grenze = serverZeit(jetzt() - VERSUNKEN_MS)
  const istVersunken = (zeile: ChatZeile) =>
    !zeile.ungelesen && !zeile.angepinnt && !zeile.im_archiv && wann(zeile) < grenze
  const neueste = zeilen.sort((a, b) => wann(b).localeCompare(wann(a)))
  const rang = (zeile: ChatZeile) => (zeile.angepinnt ? 0 : istVersunken(zeile) ? 2 : 1)
  const je = Map.groupBy(neueste, rang)
  return [
    ...(je.get(0) ?? []),
    ...(je.get(1) ?? []),
    ...(je.get(2) ?? []).map((zeile) => ({ ...zeile, versunken: true })),
  ]
}

const wann = ({ letzte, at = '' }: ChatZeile): string => letzte?.at ?? at

/** Whether something in it is still to be read; a muted one waits in silence. */
export const wartet = ({ stumm, ungelesen, markiert }: ChatZeile): boolean =>
  !stumm && (ungelesen > 0 || markiert === true)

/** Whether the row counts as unread where all see it: not while it lies in the archive or behind the lock. */
export const zaehlt = (zeile: ChatZeile): boolean => wartet(zeile) && !zeile.im_archiv && !zeile.gesperrt

export const ungeleseneChats = (zustand: Zustand, ich: Mitglied): number =>
  chatZeilen(zustand, ich).filter(zaehlt).length

function direkt(zustand: Zustand, ich: Mitglied, chat: Chat): ChatZeile {
  const wer = chat.leute.find((einer) => einer !== ich.id) ?? ''
  const mitglied = zustand.mitglieder[wer]
  const letzte = chat.nachrichten.findLast((eine) => !eine.entferntVon[ich.id])
  return {
    ...mitSchluessel(`d:${chat.id}`, chat.je[ich.id]),
    ...person(zustand, wer, chat),
    chat_id: chat.id,
    typ: chat.art === 'freund' ? 'freund' : 'match',
    at: serverZeit(chat.seit),
    herkunft: raumHerkunft(zustand, chat.raum),
    befinden: chat.ruht ? undefined : zustand.chats.befinden[wer],
    verifiziert: mitglied?.konto.selfie_verifiziert,
    aktiv: mitglied !== undefined,
    ...(chat.ruht && { beendet: true }),
    erst_selfie: selfieFehlt(zustand, chat, ich),
    team: mitglied?.teamrolle !== undefined,
    geleert: !letzte && chat.nachrichten.length > 0,
    letzte: letzte && letzteVon(zustand, letzte, ich),
    ...snapsIn(zustand, chat, ich.id, letzte),
    ...(!chat.ruht && { serie: serieMit(zustand, ich.id, wer), darf_snap: darfSnap(zustand, ich, wer) }),
    ungelesen: ungelesene(chat, ich).length,
  }
}

function letzteVon({ media }: Zustand, nachricht: Gespeichert, ich: Mitglied): LetzteNachricht {
  const { medium, empfohlen } = nachricht
  const letzte = {
    at: serverZeit(nachricht.at),
    von_mir: nachricht.von === ich.id,
    text: nachricht.text.slice(0, WORTE),
    beilage: nachricht.beilage,
    medium: medium?.art,
    ...(medium?.art === 'sprache' && { dauer: media.medien[medium.id]?.dauer }),
    ...(empfohlen && { empfehlung: true }),
  }
  if (nachricht.geloescht) return { ...letzte, geloescht: true }
  const status = zustellung(nachricht)
  return letzte.von_mir ? { ...letzte, status, gelesen: status === 'gelesen' } : letzte
}

function mehrere(zustand: Zustand, ich: Mitglied, chat: Chat): ChatZeile {
  const letzte = chat.nachrichten.findLast((eine) => !eine.entferntVon[ich.id])
  const neue = ungelesene(chat, ich)
  return {
    ...mitSchluessel(`r:${raumId(chat)}`, chat.je[ich.id]),
    ...gesellschaft(chat),
    at: serverZeit(chat.seit),
    letzte: letzte && { ...letzteVon(zustand, letzte, ich), wer: werHier(zustand, chat, letzte.von).name },
    ...snapsIn(zustand, chat, ich.id, letzte),
    ungelesen: neue.length,
    erwaehnt: neue.filter(({ erwaehnt }) => erwaehnt?.includes(ich.id)).length,
  }
}

/** What brings them together. */
function gesellschaft({ id, art, raum, region, name = '', start }: Chat) {
  if (art === 'thema')
    return {
      art: 'raum',
      typ: 'raum',
      name: t(`raum.${raum}`, name),
      raum,
      region: regionsname(region),
    } as const
  const kunden_id = raumnummer(id)
  if (art === 'gruppe' && raum)
    return { art, typ: 'kunde', name, kunden_id, herkunft: { thema: raum } } as const
  if (art === 'gruppe') return { art, typ: art, name, kunden_id } as const
  return { art: 'event', typ: 'event', name, erlebnis_id: erlebnisVon({ id }), start } as const
}

/** A request that the member sent. It has no key: there is nothing to set for it yet. */
const gefragt = (zustand: Zustand, anfrage: Anfrage): ChatZeile => ({
  id: chatId(anfrage),
  ...person(zustand, anfrage.an),
  chat_id: chatId(anfrage),
  typ: 'anfrage',
  kontakt: !anfrage.raum,
  herkunft: raumHerkunft(zustand, anfrage.raum),
  at: serverZeit(anfrage.at),
  ungelesen: 0,
})

function person(zustand: Zustand, id: string, chat?: Chat) {
  const { user, ...wie } = gegenueber(zustand, id, chat)
  return { art: 'direkt' as const, user_id: user, ...wie }
}

const mitSchluessel = (schluessel: string, eigenes: Eigenes = {}) => ({
  id: schluessel,
  stumm_schluessel: schluessel,
  ...stumm(eigenes),
  angepinnt: eigenes.angepinnt,
  favorit: eigenes.favorit,
  markiert: eigenes.markiert,
  im_archiv: eigenes.archiviert,
  gesperrt: eigenes.gesperrt,
  listen: eigenes.listen,
})

const stumm = ({ stummBis = 0 }: Eigenes) => {
  const ist = stummBis > jetzt()
  return { stumm: ist, ...(ist && stummBis < IMMER && { stumm_bis: serverZeit(stummBis) }) }
}
