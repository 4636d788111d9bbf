import type { ChatLive } from '../../src/map/typen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import { gilt as angemeldet } from '../auth/sitzungen'
import { beilageGeaendert, nachrichtMit } from '../chats/beilagen/beilageGeaendert'
import { chatMit, getrennt } from '../chats/chat'
import { nurLesen } from '../lager/beobachten'
import { zahl } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { anmeldungZu, koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { punktLesen } from './punkt'

/** Where members are, for those to whom they show it. */
export const live = modul()

/** What the asking device has to report for: the member's other devices lie elsewhere. */
live.get('/me/chat-live', (c) => {
  const anmeldung = anmeldungZu(c)
  const meine = Object.entries(nurLesen(c.get('zustand').map.live)).filter(
    ([, eine]) => eine.von === c.get('ich').id && eine.anmeldung === anmeldung,
  )
  return c.json<{ live: ChatLive[] }>({ live: meine.map(([id, { bis }]) => ({ id, bis: serverZeit(bis) })) })
})

live.post('/me/chat-live/:id/standort', async (c) => {
  const gemeldet = await koerper<{ lat: number; lng: number; genauigkeit_m: number }>(c)
  const eine = meine(c)
  Object.assign(eine, punktLesen(gemeldet), { genauigkeit_m: zahl(gemeldet.genauigkeit_m), um: jetzt() })
  return c.json({ ok: true })
})

/** One that is over has ended as its member wishes: a first reply may have been lost. */
live.post('/me/chat-live/:id/beenden', (c) => {
  const id = c.req.param('id')
  if (eintrag(c.get('zustand').map.live, id)) {
    meine(c)
    beenden(c.get('zustand'), id)
  }
  return c.json({ ok: true })
})

/** A share of the member's own; one that is over is gone for good, with all that was known of it. */
function meine(c: Ruf<'/me/chat-live/:id'>) {
  const eine = eintrag(c.get('zustand').map.live, c.req.param('id'))
  if (!eine) throw new Abweisung(410, t('abw.live_vorbei', 'Dieser Live-Standort ist beendet.'))
  if (eine.von === c.get('ich').id) return eine
  throw new Abweisung(403, t('abw.live_fremd', 'Das kann nur, wer seinen Ort teilt.'))
}

/** Whoever shares anew in a chat means the new one: one tap on its end must end it. */
export function fruehereBeenden(zustand: Zustand, chat: string, von: string): void {
  for (const [id, eine] of Object.entries(nurLesen(zustand.map.live))) {
    if (eine.chat === chat && eine.von === von) beenden(zustand, id)
  }
}

function beenden(zustand: Zustand, id: string): void {
  const { chat = '' } = zustand.map.live[id] ?? {}
  delete zustand.map.live[id]
  beilageGeaendert(zustand, chat, id)
}

/** Ends what has had its time, and what nobody may follow any more. */
export function liveBeenden(zustand: Zustand): void {
  for (const [id, { bis, chat, von, anmeldung }] of Object.entries(nurLesen(zustand.map.live))) {
    const hier = chatMit(zustand, chat)
    const nachricht = nachrichtMit(zustand, chat, id)
    const dabei = hier?.leute.includes(von) && !getrennt(zustand, hier)
    // Whoever no longer has the message could not end it, and without its sign-in no device reports.
    const gilt = dabei && nachricht && !nachricht.entferntVon[von] && angemeldet(zustand, anmeldung)
    if (bis <= jetzt() || !gilt) beenden(zustand, id)
  }
}
