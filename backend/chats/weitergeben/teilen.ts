import type { Geteilt, TeilenEntwurf } from '../../../src/chats/teilen/typen'
import { MAX_ZIELE } from '../../../src/chats/weiterleiten/zielSchluessel'
import { ALBUM_MAX } from '../../../src/media/grenzen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { finden } from '../../finden'
import { mitDateien } from '../../hochgeladen/formular'
import { neueId } from '../../kennung'
import * as lesen from '../../lesen'
import { type Angenommen, inhaltLesen } from '../../media/chatmedien/annehmen'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { mediumSenden } from '../../media/chatmedien/mediumSenden'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import { zweitmedium } from '../../media/chatmedien/zweitmedium'
import { darfSnap } from '../../media/snaps/ziel'
import { geteiltesZeigen, storyPruefen } from '../../stories/ausGeteiltem'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { zuZweit } from '../chat'
import { schonGesendet, senden } from '../nachricht'
import { textPruefen } from '../schreiben/textPruefen'
import type { Chat } from '../typen'
import { ohneChat, type Sendung, verteilen, zieleVon } from './verteilen'

/** What a member has shared into the app and not sent yet. */
export interface Entwurf {
  von: string
  at: number
  text: string
  dateien: Angenommen['medium'][]
}

const MEGABYTE_MAX = 300

/** As the camera begins with. */
const SNAP_SEKUNDEN = 5

export const teilen = modul()

teilen.post('/me/teilen', async (c) => {
  bremsen(c, 'teilen', 30)
  const art = { name: 'dateien', anzahl: ALBUM_MAX }
  const neu = await mitDateien(c, MEGABYTE_MAX, art, async ({ texte, dateien }) => {
    const medien: Entwurf['dateien'] = []
    try {
      for (const datei of dateien) medien.push(await inhaltLesen(c, datei))
    } catch (fehler) {
      for (const medium of medien) bytesLoeschen(c, medium)
      throw fehler
    }
    return { text: vorschlag(texte), dateien: medien }
  })
  if (!neu.text && !neu.dateien.length) {
    throw new Abweisung(400, t('abw.teilen_leer', 'Darin ist nichts, was man senden kann.'))
  }
  const id = neueId()
  c.get('zustand').weitergeben.entwuerfe[id] = { ...neu, von: c.get('ich').id, at: jetzt() }
  return c.json({ id })
})

teilen.get('/me/teilen/:id', (c) => {
  const { id, entwurf } = meiner(c)
  return c.json<TeilenEntwurf>({
    id,
    text: entwurf.text,
    dateien: entwurf.dateien.map(({ art }, nr) => ({ nr, art, url: `/me/teilen/${id}/datei/${nr}` })),
    ziele: zieleVon(c.get('zustand'), c.get('ich')).map((ziel) => ({
      ...ohneChat(ziel),
      ...(!keinSnapIn(c, ziel.chat) && { snap: true }),
    })),
    max: MAX_ZIELE,
  })
})

teilen.get('/me/teilen/:id/datei/:nr', (c) => {
  const { still, ganz } = meiner(c).entwurf.dateien[lesen.zahl(c.req.param('nr'))]?.dateien ?? {}
  return teilAntwort(c, still ?? ganz, {
    'Content-Type': 'image/jpeg',
    'Cache-Control': 'private, max-age=300',
  })
})

/** It stays until it has reached all: a second try brings it only where it is missing. */
teilen.post('/me/teilen/:id/senden', async (c) => {
  const gesagt = await koerper<{ ziele: object[]; text: string; story: boolean; snap: boolean }>(c)
  const { id, entwurf } = meiner(c)
  const { dateien } = entwurf
  const text = lesen.text(gesagt.text).trim() || !dateien.length ? textPruefen(gesagt.text) : ''
  const ich = c.get('ich').id
  const alsSnap = lesen.wahr(gesagt.snap) && dateien.length > 0
  const alsStory = lesen.wahr(gesagt.story) && !alsSnap
  if (alsStory) storyPruefen(c, { text, dateien })
  const album = dateien.length > 1 ? { album: id } : {}
  const wie = alsSnap ? { einmal: true, snap: { sekunden: SNAP_SEKUNDEN } } : album
  const versand = (teil: number) => `${id} ${teil}`
  // What is said to a snap goes with it.
  const daneben = alsSnap ? '' : text
  const letzter = daneben ? dateien.length : dateien.length - 1
  // In the member's own story it may stand alone.
  const nirgends = alsStory && Array.isArray(gesagt.ziele) && !gesagt.ziele.length
  const sendung: Sendung = {
    ...(alsSnap && { grund: (chat) => keinSnapIn(c, chat) }),
    schon: (chat) => schonGesendet(chat, ich, versand(letzter)) !== undefined,
    senden: (chat) => {
      dateien.forEach((datei, i) => {
        const worte = alsSnap && i === letzter && text
        const medium = { ...zweitmedium(c, datei), ...wie, ...(worte && { worte }) }
        mediumSenden(c, chat, { medium, text: '', versand: versand(i) })
      })
      if (daneben) senden(c.get('zustand'), chat, ich, { text: daneben, versand: versand(dateien.length) })
    },
  }
  const verteilt = nirgends ? { ok: 0, fehler: 0, ergebnisse: [] } : verteilen(c, gesagt.ziele, sendung)
  const story = alsStory && geteiltesZeigen(c, { id, text, dateien })
  const abgelegt = (verteilt.fehler ?? 0) > 0
  if (!abgelegt) wegwerfen(c, id)
  return c.json<Geteilt>({ ...verteilt, ...(story && { story }), abgelegt })
})

teilen.delete('/me/teilen/:id', (c) => {
  wegwerfen(c, meiner(c).id)
  return c.json({ ok: true })
})

function keinSnapIn(c: Ruf, chat: Chat) {
  const ich = c.get('ich')
  const wer = zuZweit(chat) && chat.leute.find((einer) => einer !== ich.id)
  return wer && darfSnap(c.get('zustand'), ich, wer)
    ? undefined
    : t('abw.snap_freunde', 'Snaps gehen nur an einzelne Freunde mit bestätigter Nummer.')
}

function wegwerfen(c: Ruf, id: string): void {
  const { entwuerfe } = c.get('zustand').weitergeben
  for (const medium of entwuerfe[id]?.dateien ?? []) bytesLoeschen(c, medium)
  delete entwuerfe[id]
}

function meiner(c: Ruf<'/:id'>) {
  const id = c.req.param('id')
  const weg = t('abw.teilen_weg', 'Das ist schon gesendet oder gelöscht.')
  const entwurf = finden(c.get('zustand').weitergeben.entwuerfe, id, weg)
  if (entwurf.von !== c.get('ich').id) throw new Abweisung(404, weg)
  return { id, entwurf }
}

/** The words that came along; a bare link gets the title of its page. */
function vorschlag({ text = '', url = '', titel = '' }: Partial<Record<string, string>>): string {
  const worte = text.trim() || titel.trim()
  return (worte.includes(url.trim()) ? [worte] : [worte, url.trim()]).filter(Boolean).join('\n')
}
