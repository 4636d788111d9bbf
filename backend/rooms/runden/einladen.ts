import type { Einladbar, Einladungslink, Raumeinladung } from '../../../src/rooms/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { blockiert } from '../../chats/chat'
import { hineinlassen } from '../../chats/dabei'
import type { Chat } from '../../chats/typen'
import { nameVon, werHier } from '../../chats/wer'
import { freundeVon } from '../../friends/freundschaft'
import { verbunden, verbundene } from '../../friends/verbundene'
import { neueId } from '../../kennung'
import { text } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { qrAdresse } from '../../qrBild'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { websiteAdresse } from '../../website/website'
import type { Zustand } from '../../zustand'
import { MITGLIEDER_MAX } from '../gruppen'
import { themaVon } from '../themen'
import { gastgebernamen } from './kundenraum'
import {
  alleRunden,
  gastgeberVon,
  istFreundesgruppe,
  istGeladen,
  meine,
  rundeAendern,
  rundeVon,
  stehtOffen,
} from './runde'

const EINLADUNGEN_JE_TAG = 100

/** Brings others into rooms, and friends into groups. */
export const einladen = modul()

type MitGruppe = Ruf<`${string}/:nummer/${string}`>

/** A room into which the member may ask others: a group of friends knows no strangers, and so no link. */
function offener(c: MitGruppe): Chat {
  const chat = meine(c, c.req.param('nummer'))
  if (istFreundesgruppe(chat)) {
    throw new Abweisung(
      403,
      t('abw.nur_freunde', 'In eine Gruppe holst du Freunde dazu. Einen Link gibt es nicht.'),
    )
  }
  if (rundeVon(c.get('zustand'), chat).freigabe) {
    throw new Abweisung(
      403,
      t('abw.raum_wartet', 'Einladen geht, sobald dein Raum geprüft und freigegeben ist.'),
    )
  }
  return nichtArchiviert(c, chat)
}

function nichtArchiviert(c: Ruf, chat: Chat): Chat {
  if (!rundeVon(c.get('zustand'), chat).archiviert) return chat
  throw new Abweisung(403, t('abw.raum_archiviert', 'Dieser Raum ist archiviert.'))
}

function linkAntwort(c: MitGruppe, chat: Chat, neu = false) {
  const runde = rundeAendern(c.get('zustand'), chat)
  if (neu || !runde.token) runde.token = neueId() + neueId()
  const link = `${websiteAdresse(c)}/raum/einladung/${runde.token}`
  return c.json<Einladungslink>({ link, qr: qrAdresse(link) })
}

einladen.get('/me/kunden-raeume/:nummer/einladung', (c) => linkAntwort(c, offener(c)))

einladen.post('/me/kunden-raeume/:nummer/einladung/neu', (c) => {
  bremsen(c, 'raumlink', 30)
  return linkAntwort(c, offener(c), true)
})

einladen.get('/me/kunden-raeume/einladung/:token', (c) => {
  // Else a link could be guessed.
  bremsen(c, 'raumeinladung', 60)
  const [zustand, ich, token] = [c.get('zustand'), c.get('ich').id, c.req.param('token')]
  const chat = alleRunden(zustand).find((einer) => rundeVon(zustand, einer).token === token)
  const drin = chat?.leute.includes(ich) === true
  if (!chat || (!drin && !stehtOffen(zustand, chat, ich, token))) {
    throw new Abweisung(404, t('abw.einladung_weg', 'Diese Einladung gilt nicht mehr.'))
  }
  return c.json<Raumeinladung>({
    id: raumnummer(chat.id) ?? chat.id,
    name: chat.name ?? '',
    thema: chat.raum ?? '',
    mitglieder: chat.leute.length,
    gastgeber: gastgebernamen(zustand, chat, ich),
    beschreibung: rundeVon(zustand, chat).beschreibung,
    geschuetzt: themaVon(chat.raum)?.schutz !== undefined,
    drin,
  })
})

einladen.get('/me/kunden-raeume/:nummer/einladbar', (c) => {
  const zustand = c.get('zustand')
  const chat = offener(c)
  return c.json<Einladbar>({
    leute: personen(zustand, chat, verbundene(zustand, c.get('ich')), (wer) =>
      istGeladen(zustand, chat, wer),
    ),
  })
})

einladen.post('/me/kunden-raeume/:nummer/einladen', async (c) => {
  const { user_id } = await koerper<{ user_id: string }>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = offener(c)
  if (!verbunden(zustand, ich.id, user_id)) throw fremd()
  if (chat.leute.includes(user_id) || istGeladen(zustand, chat, user_id)) return c.json({ ok: true })
  bremsen(c, 'raum einladen', EINLADUNGEN_JE_TAG, TAG)
  rundeAendern(zustand, chat).eingeladen[user_id] = ich.id
  // Whoever leads it and they may have blocked each other.
  if (!stehtOffen(zustand, chat, user_id)) return c.json({ ok: true })
  mitteilen(zustand, user_id, { art: 'raum_chat', raum: chat.id, wer: ich.id }, () => {
    const name = werHier(zustand, chat, ich.id).name
    // Its name may tell what the topic protects, and others see the phone.
    return themaVon(chat.raum)?.schutz
      ? t('push.einladung_still', '{name} lädt dich in einen Raum ein.', { name })
      : t('push.einladung', '{name} lädt dich in den Raum «{raum}» ein.', { name, raum: chat.name ?? '' })
  })
  return c.json({ ok: true })
})

/** Friends whom the member may bring into the group: nobody whom a block keeps from whoever leads it. */
function holbare(c: MitGruppe, chat: Chat): string[] {
  const zustand = c.get('zustand')
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  return freundeVon(zustand, c.get('ich').id).filter((wer) => !blockiert(zustand, gastgeber, wer))
}

/** A group of friends, to which its hosts add theirs. */
function gruppe(c: MitGruppe): Chat {
  const chat = meine(c, c.req.param('nummer'))
  if (istFreundesgruppe(chat)) return nichtArchiviert(c, chat)
  throw new Abweisung(403, t('abw.nur_einladen', 'In diesen Raum lädst du andere ein.'))
}

einladen.get('/me/gratis-chat/gruppen/:nummer/dazuholbar', (c) => {
  const zustand = c.get('zustand')
  const chat = gruppe(c)
  return c.json<Einladbar>({
    leute: personen(zustand, chat, holbare(c, chat), () => false),
    mitglieder: chat.leute.length,
    max_mitglieder: MITGLIEDER_MAX,
  })
})

einladen.post('/me/gratis-chat/gruppen/:nummer/mitglieder', async (c) => {
  const { user_ids } = await koerper<{ user_ids: string[] }>(c)
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const chat = gruppe(c)
  const neue = [...new Set(Array.isArray(user_ids) ? user_ids.map(text) : [])].filter(
    (wer) => !chat.leute.includes(wer),
  )
  const holbar = holbare(c, chat)
  if (!neue.every((wer) => holbar.includes(wer))) throw fremd()
  if (chat.leute.length + neue.length > MITGLIEDER_MAX) {
    throw new Abweisung(
      400,
      t('abw.gruppe_voll', 'Eine Gruppe hat höchstens {max} Personen.', { max: MITGLIEDER_MAX }),
    )
  }
  for (const wer of neue) {
    bremsen(c, 'raum einladen', EINLADUNGEN_JE_TAG, TAG)
    hineinlassen(zustand, chat, wer)
    mitteilen(zustand, wer, { art: 'gruppe', raum: chat.id, wer: ich.id }, () =>
      t('push.gruppe_dabei', '{name} hat dich in die Gruppe «{gruppe}» geholt.', {
        name: werHier(zustand, chat, ich.id).name,
        gruppe: chat.name ?? '',
      }),
    )
  }
  return c.json({ ok: true })
})

const fremd = () =>
  new Abweisung(403, t('abw.gruppe_fremd', 'In eine Gruppe kommt nur, wer mit dir verbunden ist.'))

const personen = (
  zustand: Zustand,
  { leute }: Chat,
  alle: readonly string[],
  eingeladen: (wer: string) => boolean,
): Einladbar['leute'] =>
  alle
    .filter((wer) => !leute.includes(wer))
    .map((wer) => ({ user_id: wer, name: nameVon(zustand, wer), eingeladen: eingeladen(wer) }))
    .sort((a, b) => a.name.localeCompare(b.name))
