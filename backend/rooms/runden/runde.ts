import type { Rolle } from '../../../src/rooms/typen'
import { eigenerRaum } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { blockiert } from '../../chats/chat'
import { codePruefen } from '../../chats/schloss'
import type { Chat } from '../../chats/typen'
import { verbunden } from '../../friends/verbundene'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { raeumeVon } from '../angekreuzt'
import { themaVon } from '../themen'
import type { Runde } from './typen'

type Dort = NurLesbar<Pick<Chat, 'id' | 'art' | 'leute' | 'raum'>>

export const LEERE_RUNDE: Runde = {
  gastgeber: [],
  art: 'privat',
  beschreibung: '',
  eingeladen: {},
  entfernt: {},
}

export const rundeVon = ({ runden }: Zustand, { id }: Pick<Dort, 'id'>): NurLesbar<Runde> =>
  eintrag(nurLesen(runden.runden), id) ?? LEERE_RUNDE

/** The same to be changed; made on first use. */
export function rundeAendern({ runden }: Zustand, { id }: Pick<Dort, 'id'>): Runde {
  runden.runden[id] ??= structuredClone(LEERE_RUNDE)
  return runden.runden[id]
}

/** A room has a topic; a group of friends has none. */
export const istFreundesgruppe = ({ art, raum }: Pick<Dort, 'art' | 'raum'>): boolean =>
  art === 'gruppe' && !raum

const nachArt = verzeichnis<Chat>((chat) =>
  chat.art === 'gruppe' ? String(istFreundesgruppe(chat)) : undefined,
)

/** All rooms that members have opened; groups of friends are none. */
export const alleRunden = ({ chats }: Zustand): NurLesbar<Chat>[] =>
  nachArt(chats.chats, 'false').map(([, chat]) => chat)

/** Who leads it and who helps, in this order. Where all of them are gone it is whoever has been there longest. */
export function gastgeberVon(zustand: Zustand, chat: Dort): string[] {
  const noch = rundeVon(zustand, chat).gastgeber.filter((wer) => chat.leute.includes(wer))
  return noch.length ? noch : chat.leute.slice(0, 1)
}

export function rolleUnter(gastgeber: readonly string[], wer: string): Rolle {
  const stelle = gastgeber.indexOf(wer)
  return stelle === 0 ? 'gastgeber' : stelle > 0 ? 'cogastgeber' : 'mitglied'
}

export const rolleVon = (zustand: Zustand, chat: Dort, wer: string): Rolle =>
  rolleUnter(gastgeberVon(zustand, chat), wer)

/** Whether a host has asked them in who still belongs to it, and is still connected with them. */
export function istGeladen(zustand: Zustand, chat: Dort, wer: string): boolean {
  const von = eintrag(rundeVon(zustand, chat).eingeladen, wer)
  return von !== undefined && chat.leute.includes(von) && verbunden(zustand, von, wer)
}

/** Whoever has opened a room archives it instead of leaving it to others; nobody else is held. */
export const haelt = (zustand: Zustand, chat: Dort, wer: string): boolean => {
  const { geerbt, archiviert } = rundeVon(zustand, chat)
  return !istFreundesgruppe(chat) && !geerbt && !archiviert && rolleVon(zustand, chat, wer) === 'gastgeber'
}

/** Whether the room is there for somebody who doesn't belong to it. To all others a private one doesn't exist. */
export function stehtOffen(zustand: Zustand, chat: Dort, wer: string, token = ''): boolean {
  const { art, freigabe, archiviert, entfernt, token: gilt } = rundeVon(zustand, chat)
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  if (istFreundesgruppe(chat) || freigabe || archiviert || blockiert(zustand, gastgeber, wer)) return false
  if (istGeladen(zustand, chat, wer)) return true
  if (eintrag(entfernt, wer) !== undefined) return false
  return (
    (token !== '' && token === gilt) || (art === 'offen' && raeumeVon(zustand, wer).includes(chat.raum ?? ''))
  )
}

/** Of a protected topic only those speak who have ticked it, with all that it asks for. */
export const themaFehlt = (zustand: Zustand, { raum = '' }: Dort, wer: string): boolean =>
  themaVon(raum)?.schutz !== undefined && !raeumeVon(zustand, wer).includes(raum)

const raumWeg = () => new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))

/** The room or group of a call, where it is there for the member. */
export function diese(c: Ruf, nummer: string, token?: string): Chat {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const chat = eintrag(zustand.chats.chats, eigenerRaum(nummer))
  if (chat?.art !== 'gruppe') throw raumWeg()
  if (!chat.leute.includes(ich) && !stehtOffen(zustand, chat, ich, token)) throw raumWeg()
  codePruefen(c, chat)
  return chat
}

/** The same for whoever belongs to it. */
export function dabei(c: Ruf, nummer: string): Chat {
  const chat = diese(c, nummer)
  if (chat.leute.includes(c.get('ich').id)) return chat
  throw new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
}

/** A room of the member's where one plans together; a group of friends just talks about it. */
export function planraum(c: Ruf, nummer: string): Chat {
  const chat = dabei(c, nummer)
  if (istFreundesgruppe(chat)) throw raumWeg()
  return chat
}

/** The same for whoever hosts it; `nur` for whoever leads it alone. */
export function meine(c: Ruf, nummer: string, nur?: 'gastgeber'): Chat {
  const chat = diese(c, nummer)
  const rolle = rolleVon(c.get('zustand'), chat, c.get('ich').id)
  if (rolle === 'gastgeber' || (rolle === 'cogastgeber' && !nur)) return chat
  throw new Abweisung(403, t('abw.nur_leitung', 'Das können nur die Gastgeber.'))
}
