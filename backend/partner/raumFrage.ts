import type { Raumfrage } from '../../src/partner/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { blockiert } from '../chats/chat'
import { hineinlassen } from '../chats/dabei'
import type { Chat } from '../chats/typen'
import { wahr } from '../lesen'
import { gastgeberVon, rundeVon } from '../rooms/runden/runde'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { warBei } from './besuche'
import { betriebVon } from './buchen'

/** A business asks who has been there into its room, once. */
export const raumFragen = modul()

raumFragen.post('/me/partner-raum-frage/:id', async (c) => {
  const { ja } = await koerper<{ ja: boolean }>(c)
  const [zustand, ich, id] = [c.get('zustand'), c.get('ich').id, c.req.param('id')]
  const betrieb = betriebVon(zustand, id)
  const raum = raumFuer(zustand, id, ich)
  if (!raum || !warBei(zustand, ich, id)) {
    throw new Abweisung(403, t('abw.raum_gast', 'In diesen Raum kommst du nach einem Check-in.'))
  }
  if (wahr(ja)) hineinlassen(zustand, raum, ich)
  else betrieb.ohneRaum[ich] = true
  return c.json({ ok: true })
})

/** The business's room, where it is open to the member: nobody comes back in by this way who was sent out. */
function raumFuer(zustand: Zustand, betrieb: string, ich: string): Chat | undefined {
  const raum = eintrag(zustand.chats.chats, betriebVon(zustand, betrieb).raum)
  if (!raum) return undefined
  const { archiviert, freigabe, entfernt } = rundeVon(zustand, raum)
  const [gastgeber = ''] = gastgeberVon(zustand, raum)
  const zu = archiviert || freigabe || entfernt[ich] !== undefined || blockiert(zustand, gastgeber, ich)
  return zu ? undefined : raum
}

export function raumFrage(zustand: Zustand, partner_id: string, ich: string): Raumfrage | undefined {
  const { name, ohneRaum } = betriebVon(zustand, partner_id)
  const raum = raumFuer(zustand, partner_id, ich)
  if (!raum || raum.leute.includes(ich) || ohneRaum[ich]) return undefined
  return { partner_id, betrieb: name, raum: raum.name ?? name, chat: raum.id }
}
