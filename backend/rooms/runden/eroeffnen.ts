/*
 * Lets members open rooms of their own, from the choice of a topic to the stored room. The preview
 * of similar rooms and the opening itself both go through `aehnliche`, so the limits and
 * duplicates shown beforehand are judged by the same rules on creating. Opening checks everything
 * first and writes last: a chat and its round, kept in two maps under the same id. An open room
 * starts out waiting for release, a private one is usable at once.
 */
import { BESCHREIBUNG_MAX } from '../../../src/rooms/grenzen'
import type { AehnlicherRaum, Aehnlichkeit, Raumthemen } from '../../../src/rooms/typen'
import { eigenerRaum, raumnummer } from '../../../src/shell/eigenerRaum'
import { RAUMNAME_MAX } from '../../../src/shell/grenzen'
import { RAUMKATEGORIEN } from '../../../src/texts/kennungen/raumkategorien'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import type { Chat } from '../../chats/typen'
import { neueId } from '../../kennung'
import type { NurLesbar } from '../../lager/beobachten'
import { text, wahr } from '../../lesen'
import { nameLesen } from '../../mitglieder/name'
import { regionsname } from '../../profile/regionen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { raeumeVon } from '../angekreuzt'
import { themaVon } from '../themen'
import { regionVon } from '../themenraum'
import { istPartnerraum } from './kundenraum'
import { alleRunden, istGeladen, LEERE_RUNDE, rolleVon, rundeVon, stehtOffen } from './runde'
import { unterthemaName, unterthemaPflicht, unterthemenVon } from './unterthemen'

/**
 * How many rooms one member may lead at a time, by kind; archived and rejected ones don't count.
 */
const MAX_PRIVAT = 10
const MAX_OFFEN = 3
/** Who keeps so many together may open a room for all. */
const GROSS = 10

/** The way to a room of one's own. */
export const eroeffnen = modul()

eroeffnen.get('/me/raum-themen', (c) => {
  const meine = raeumeVon(c.get('zustand'), c.get('ich').id)
  // Each category is built in the fixed order of the list, and those without a topic of the
  // member's drop out only in the answer.
  const kategorien = RAUMKATEGORIEN.map((id) => ({
    id,
    name: t(`kat.${id}`, id),
    themen: meine
      .filter((raum) => themaVon(raum)?.kategorie === id)
      .map((raum) => ({
        id: raum,
        name: t(`raum.${raum}`, raum),
        geschuetzt: themaVon(raum)?.schutz !== undefined,
        unterthema_pflicht: unterthemaPflicht(raum),
        unterthemen: unterthemenVon(raum),
      })),
  }))
  return c.json<Raumthemen>({ kategorien: kategorien.filter(({ themen }) => themen.length) })
})

eroeffnen.post('/me/raum-themen/vorschlag', async (c) => {
  const { raum, text: worte } = await koerper<{ raum: string; text: string }>(c)
  // Trimmed before it is cut, so that blanks at the start don't use up the length. Two letters
  // between blanks are still too short.
  const vorschlag = text(worte).trim().slice(0, RAUMNAME_MAX)
  if (vorschlag.length < 3 || !themaVon(text(raum))) {
    throw new Abweisung(400, t('abw.vorschlag', 'Schreib dein Thema in ein paar Worten.'))
  }
  // Counted after the checks, so a suggestion that is turned down uses up nothing of the day's
  // allowance.
  bremsen(c, 'themenvorschlag', 10, TAG)
  c.get('zustand').runden.vorschlaege[neueId()] = { von: c.get('ich').id, raum: text(raum), text: vorschlag }
  return c.json({ ok: true })
})

eroeffnen.get('/me/kunden-raeume/aehnlich', (c) => {
  const { thema = '', unterthema = '', name = '' } = c.req.query()
  return c.json<Aehnlichkeit>(aehnliche(c, { thema, unterthema, name }))
})

eroeffnen.post('/me/kunden-raeume', async (c) => {
  const felder = await koerper<Record<string, unknown>>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const ohne = t('abw.raum_name', 'Wie soll der Raum heissen?')
  const name = nameLesen(felder.name, ohne, RAUMNAME_MAX)
  const [thema, unterthema] = [text(felder.thema), text(felder.unterthema)]
  // Anything but 'offen' becomes private, so a missing or misspelt value never puts a room before
  // the public.
  const art = text(felder.art) === 'offen' ? 'offen' : 'privat'
  if (name.length < 2) throw new Abweisung(400, ohne)
  if (!raeumeVon(zustand, ich).includes(thema)) {
    throw new Abweisung(403, t('abw.raum_thema', 'Eröffnen geht nur in einem Thema, in dem du selbst bist.'))
  }
  // A subtopic that is given must belong to the topic; one left out passes only where the topic
  // doesn't insist. For 'gesundheit' an empty one is refused and 'chronisch' goes through.
  if (unterthema ? !unterthemaName(thema, unterthema) : unterthemaPflicht(thema)) {
    throw new Abweisung(400, t('abw.unterthema', 'Wähle ein Unterthema.'))
  }
  if (!wahr(felder.regeln_ok)) {
    throw new Abweisung(400, t('abw.runde_regeln', 'Bitte lies zuerst die Regeln und sag Ja dazu.'))
  }
  const { kontingent, doppelt, raeume = [] } = aehnliche(c, { thema, unterthema, name })
  // Whoever may open no public rooms has a maximum of 0, so 0 >= 0 already stops them here, and
  // `voll(0)` picks the other message.
  if (kontingent[art] >= kontingent[`max_${art}`]) throw voll(kontingent[`max_${art}`])
  // A duplicate bars an open room for good. For a private one similar rooms are just a hint, which
  // `trotzdem` overrides.
  if (art === 'offen' ? doppelt : raeume.length && !wahr(felder.trotzdem)) {
    throw new Abweisung(409, t('abw.raum_gibt_es', 'So einen Raum gibt es schon. Tritt ihm bei.'))
  }
  bremsen(c, 'raum', 20, TAG)
  const chat: Chat = {
    id: eigenerRaum(neueId()),
    art: 'gruppe',
    name,
    raum: thema,
    leute: [ich],
    seit: jetzt(),
    nachrichten: [],
    fixiert: [],
    je: {},
  }
  // Private rooms get no `freigabe` at all, because `stehtOffen` takes any value of it as a reason
  // to keep the room shut.
  const freigabe = art === 'offen' ? 'wartet' : undefined
  zustand.chats.chats[chat.id] = chat
  // The empty round is one shared object. Without a deep copy all new rooms would write their
  // invitations and removals into the same two records.
  zustand.runden.runden[chat.id] = {
    ...structuredClone(LEERE_RUNDE),
    gastgeber: [ich],
    art,
    beschreibung: text(felder.beschreibung).trim().slice(0, BESCHREIBUNG_MAX),
    region: regionVon(zustand, ich),
    ...(unterthema && { unterthema }),
    ...(freigabe && { freigabe }),
  }
  return c.json({ id: raumnummer(chat.id), name, freigabe })
})

/**
 * Zero means that the member has no right to this kind of room, not that theirs are used up, hence
 * the two texts.
 */
const voll = (max: number) =>
  max
    ? new Abweisung(
        403,
        t('abw.raeume_voll', 'Du hast schon {max} solche Räume. Archiviere zuerst einen.', { max }),
      )
    : new Abweisung(
        403,
        t(
          'abw.raum_offen',
          'Öffentliche Räume eröffnen VELUN-Partner und Gastgeber eines grossen Raums. Eröffne zuerst einen privaten.',
        ),
      )

/** What the member has already, and what others have opened that would do as well. */
function aehnliche(c: Ruf, wie: Record<'thema' | 'unterthema' | 'name', string>): Aehnlichkeit {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const alle = alleRunden(zustand)
  const region = regionVon(zustand, ich)
  const zeile = (chat: NurLesbar<Chat>): AehnlicherRaum => {
    const runde = rundeVon(zustand, chat)
    return {
      id: raumnummer(chat.id) ?? chat.id,
      name: chat.name ?? '',
      art: runde.art,
      unterthema_name: unterthemaName(chat.raum, runde.unterthema),
      mitglieder: chat.leute.length,
      gleiche_region: runde.region === region,
      region: regionsname(runde.region),
      eingeladen: istGeladen(zustand, chat, ich),
    }
  }
  // Alike means same topic, same subtopic and the member's own region; a round without a subtopic
  // matches an empty one.
  const gleiche = alle.filter((chat) => {
    const { unterthema = '', region: dort } = rundeVon(zustand, chat)
    return chat.raum === wie.thema && unterthema === wie.unterthema && dort === region
  })
  const offene = gleiche.filter((chat) => stehtOffen(zustand, chat, ich))
  // Only a released, unarchived open room counts as a duplicate, be it the member's own or one
  // they could enter. A private room they are invited to is in `offene` too, but can't be one.
  const doppelt = gleiche.find((chat) => {
    const { art, freigabe, archiviert } = rundeVon(zustand, chat)
    return art === 'offen' && !freigabe && !archiviert && (chat.leute.includes(ich) || offene.includes(chat))
  })
  return {
    kontingent: kontingent(zustand, alle, ich),
    ...(doppelt && { doppelt: zeile(doppelt) }),
    raeume: offene.filter((chat) => !chat.leute.includes(ich)).map(zeile),
  }
}

function kontingent(zustand: Zustand, alle: readonly NurLesbar<Chat>[], ich: string) {
  // Co-hosting doesn't count. A room whose stored hosts are all gone counts for whoever has been
  // there longest, as `rolleVon` sees them as leading.
  const meine = alle.filter(
    (chat) => chat.leute.includes(ich) && rolleVon(zustand, chat, ich) === 'gastgeber',
  )
  const zahl = (art: 'privat' | 'offen') =>
    meine.filter((chat) => {
      const runde = rundeVon(zustand, chat)
      return runde.art === art && !runde.archiviert && runde.freigabe !== 'abgelehnt'
    }).length
  // One led room of ten people or one partner room is enough: the maximum for open rooms then
  // rises from 0 to 3.
  const darf = meine.some((chat) => chat.leute.length >= GROSS || istPartnerraum(zustand, chat))
  return {
    offen: zahl('offen'),
    max_offen: darf ? MAX_OFFEN : 0,
    privat: zahl('privat'),
    max_privat: MAX_PRIVAT,
  }
}
