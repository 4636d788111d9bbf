/*
 * Turns a stored chat and its round into what the client gets: the full view of a room, a short
 * row for lists, and the names of its hosts. Nothing is written here; role and state are worked
 * out anew on each call. How much comes out depends on who looks, by membership, invitation, role
 * and the rules on hiding.
 */
import type { Kundenraum, Raummitglied, Rundenzeile } from '../../../src/rooms/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { krisennummern } from '../../../src/shell/notruf'
import { TAG } from '../../bremsen'
import { schreibsperre } from '../../chats/schreiben/schreibsperre'
import type { Chat } from '../../chats/typen'
import { nameVon, verborgen } from '../../chats/wer'
import { status } from '../../friends/freundschaft'
import { zeigtSichNicht } from '../../friends/person'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { hauptfoto } from '../../profile/hauptfoto'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { themaVon } from '../themen'
import { gastgeberVon, haelt, istFreundesgruppe, istGeladen, rolleUnter, rolleVon, rundeVon } from './runde'
import { unterthemaName } from './unterthemen'

/** The room as the member may see it: who is in it only those learn who belong to it. */
export function kundenraum(zustand: Zustand, chat: Chat, ich: Mitglied): Kundenraum {
  const { art, beschreibung, unterthema, freigabe, grund, eingefroren, archiviert, kanal } = rundeVon(
    zustand,
    chat,
  )
  const drin = chat.leute.includes(ich.id)
  const rolle = rolleVon(zustand, chat, ich.id)
  const gesundheit = chat.raum === 'gesundheit'
  // A condition that fails spreads nothing, so the field is absent rather than false. Outsiders
  // get an empty list of people and no role or release state, yet do see the number of members.
  // `verlassbar` marks a leader whom `haelt` doesn't hold, such as one who inherited the room.
  // `darf_schreiben` turns false for the channel lock alone; freezing and archiving have fields of
  // their own.
  return {
    name: chat.name ?? '',
    thema: chat.raum,
    unterthema_name: unterthemaName(chat.raum, unterthema),
    art,
    ...(istPartnerraum(zustand, chat) && { partner: true }),
    beschreibung,
    gastgeber: gastgebernamen(zustand, chat, ich.id, drin || istGeladen(zustand, chat, ich.id)),
    mitglieder: chat.leute.length,
    drin,
    gruppe: istFreundesgruppe(chat),
    leute: drin ? leute(zustand, chat, ich.id) : [],
    eingefroren,
    archiviert,
    ...(gesundheit && { gesundheit_hinweis: true, krisen: krisennummern(ich.konto.country) }),
    ...(drin && {
      eigene_events: !istFreundesgruppe(chat),
      rolle,
      kanal: kanal === true,
      ...(rolle === 'gastgeber' && !haelt(zustand, chat, ich.id) && { verlassbar: true }),
      darf_schreiben: schreibsperre(zustand, chat, ich.id) !== 'kanal',
      freigabe,
      freigabe_grund: grund,
      darf_entfernen: ich.teamrolle !== undefined,
      ...(rolle !== 'mitglied' && { meldungen_24h: meldungenHeute(zustand, chat) }),
    }),
  }
}

export function rundenzeile(zustand: Zustand, chat: NurLesbar<Chat>, wer: string): Rundenzeile {
  const { art, archiviert = false } = rundeVon(zustand, chat)
  return {
    id: raumnummer(chat.id) ?? chat.id,
    name: chat.name ?? '',
    thema: chat.raum ?? '',
    art,
    mitglieder: chat.leute.length,
    rolle: rolleVon(zustand, chat, wer),
    archiviert,
    ...(themaVon(chat.raum)?.schutz && { geschuetzt: true }),
  }
}

/** The names of its hosts, as far as the member may know of them: who hides from strangers shows to whom they ask in. */
export const gastgebernamen = (
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  vor: string,
  gebeten = true,
): string[] =>
  gastgeberVon(zustand, chat)
    .filter((wer) => !verborgen(zustand, chat, wer, vor) && (gebeten || !zeigtSichNicht(zustand, vor, wer)))
    .map((wer) => nameVon(zustand, wer))

/**
 * The chat itself carries no mark of this: a room is a partner's when one of the businesses names
 * its id.
 */
export const istPartnerraum = ({ partner }: Zustand, { id }: Pick<Chat, 'id'>): boolean =>
  Object.values(nurLesen(partner.betriebe)).some(({ raum }) => raum === id)

/**
 * The hosts are looked up once and handed to `rolleUnter`, which spares a new look-up per person.
 * The viewer's own row has no `freund`.
 */
const leute = (zustand: Zustand, chat: Chat, ich: string): Raummitglied[] => {
  const dort = nurLesen(chat)
  const gastgeber = gastgeberVon(zustand, dort)
  return dort.leute
    .filter((wer) => !verborgen(zustand, dort, wer, ich))
    .map((wer) => ({
      user_id: wer,
      name: nameVon(zustand, wer),
      foto: hauptfoto(zustand, wer),
      ich: wer === ich,
      rolle: rolleUnter(gastgeber, wer),
      ...(wer !== ich && { freund: status(zustand, ich, wer) }),
    }))
}

/**
 * Counts back from this moment, not from midnight; a report exactly a day old is out.
 */
const meldungenHeute = ({ chats }: Zustand, { id }: Chat): number =>
  Object.values(nurLesen(chats.meldungen)).filter(({ chat, wann }) => chat === id && wann > jetzt() - TAG)
    .length
