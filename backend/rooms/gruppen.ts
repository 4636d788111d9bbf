import type { Community, Communityliste } from '../../src/rooms/typen'
import { eigenerRaum, raumnummer } from '../../src/shell/eigenerRaum'
import { RAUMNAME_MAX } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { bremsen, TAG } from '../bremsen'
import { meineChats } from '../chats/chat'
import { gesperrt } from '../chats/schloss'
import type { Chat } from '../chats/typen'
import { werHier } from '../chats/wer'
import { verbunden } from '../friends/verbundene'
import { neueId } from '../kennung'
import type { Mitglied } from '../mitglied'
import { nameLesen } from '../mitglieder/name'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { istFreundesgruppe, rolleVon } from './runden/runde'

/** With whoever founds it. */
export const MITGLIEDER_MAX = 50
/** Each brings all its members a notification. */
const GRUPPEN_JE_TAG = 20
const GRUPPEN_MAX = 200

/** Groups of friends: rooms that grow by the friends of those who are in them. */
export const gruppen = modul()

gruppen.post('/me/gratis-chat/gruppen', async (c) => {
  const { name, mitglieder } = await koerper<{ name: string; mitglieder: string[] }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const heisst = nameLesen(name, t('abw.gruppe_name', 'Wie soll die Gruppe heissen?'), RAUMNAME_MAX)
  if (heisst.length < 2) throw new Abweisung(400, t('abw.gruppe_name', 'Wie soll die Gruppe heissen?'))
  const dabei = [...new Set(Array.isArray(mitglieder) ? mitglieder : [])].filter((wer) => wer !== ich.id)
  if (!dabei.length) throw new Abweisung(400, t('abw.gruppe_wer', 'Wähle, wer dabei ist.'))
  if (dabei.length >= MITGLIEDER_MAX) {
    throw new Abweisung(
      400,
      t('abw.gruppe_voll', 'Eine Gruppe hat höchstens {max} Personen.', { max: MITGLIEDER_MAX }),
    )
  }
  if (!dabei.every((wer) => verbunden(zustand, ich.id, wer))) {
    throw new Abweisung(403, t('abw.gruppe_fremd', 'In eine Gruppe kommt nur, wer mit dir verbunden ist.'))
  }
  bremsen(c, 'gruppe', GRUPPEN_JE_TAG, TAG)
  if (eigene(zustand, ich) >= GRUPPEN_MAX) {
    throw new Abweisung(
      409,
      t('abw.gruppen_viele', 'Mehr als {max} Gruppen kannst du nicht gründen.', { max: GRUPPEN_MAX }),
    )
  }
  const gruppe: Chat = {
    id: eigenerRaum(neueId()),
    art: 'gruppe',
    name: heisst,
    leute: [ich.id, ...dabei],
    seit: jetzt(),
    nachrichten: [],
    fixiert: [],
    je: {},
  }
  zustand.chats.chats[gruppe.id] = gruppe
  for (const wer of dabei) {
    mitteilen(zustand, wer, { art: 'gruppe', raum: gruppe.id, wer: ich.id }, () =>
      t('push.gruppe_dabei', '{name} hat dich in die Gruppe «{gruppe}» geholt.', {
        name: werHier(zustand, gruppe, ich.id).name,
        gruppe: heisst,
      }),
    )
  }
  return c.json({ id: raumnummer(gruppe.id), name: heisst })
})

/** How many groups the member leads. */
const eigene = (zustand: Zustand, ich: Mitglied): number =>
  meineChats(zustand, ich).filter(
    (chat) => istFreundesgruppe(chat) && rolleVon(zustand, chat, ich.id) === 'gastgeber',
  ).length

/** The member's groups, and the rooms that they or others have opened. */
gruppen.get('/me/communitys', (c) => {
  const alle = meineChats(c.get('zustand'), c.get('ich')).filter(
    (chat) => chat.art === 'gruppe' && !gesperrt(c, chat),
  )
  const zeilen = (art: Community['art']) =>
    alle
      .filter((chat) => istFreundesgruppe(chat) === (art === 'gruppe'))
      .map(({ id, name = '', leute }) => ({ id: raumnummer(id) ?? id, name, art, mitglieder: leute.length }))
  return c.json<Communityliste>({ gruppen: zeilen('gruppe'), raeume: zeilen('raum') })
})
