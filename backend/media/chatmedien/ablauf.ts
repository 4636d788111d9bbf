import type { Posteingang } from '../../../src/chats/zeile/typen'
import { TAG } from '../../bremsen'
import { nachrichtIn } from '../../chats/chat'
import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { dokumenteAblaufen } from '../dokumente/ablauf'
import { serienErinnern } from '../snaps/serien'
import { baldWeg, endet, istAbgelaufen } from './frist'
import { ausgesehen } from './mediumFuer'
import { stand } from './pruefung'
import type { GespeichertesMedium } from './typen'

const MINUTE_MS = 60_000

/** Deletes what has been kept for its time, and what no message shows any more. */
export function ablaufen(zustand: Zustand, dateien: Dateien): void {
  const { media, chats } = zustand
  // There are too many to look through them before each call.
  if (Math.abs(jetzt() - media.durchgesehen) < MINUTE_MS) return
  media.durchgesehen = jetzt()
  dokumenteAblaufen(zustand, dateien)
  serienErinnern(zustand)
  for (const medium of Object.values(nurLesen(media.medien))) {
    const chat = chats.chats[medium.chat]
    const nachricht = chat && nachrichtIn(chat, medium.nachricht)
    const verwaist = nachricht?.medium?.id !== medium.id
    const abgelaufen =
      (istAbgelaufen(medium) || ausgesehen(zustand, medium)) && Object.keys(medium.dateien).length > 0
    if (!verwaist && !abgelaufen) continue
    const eines = media.medien[medium.id]
    if (eines) inhaltLoeschen(dateien, eines)
    if (verwaist) delete media.medien[medium.id]
    else nachricht.geaendert = jetzt()
  }
}

/** With a picture goes what was drawn on it and written to it. */
export function inhaltLoeschen(dateien: Dateien, medium: GespeichertesMedium): void {
  for (const name of Object.values(medium.dateien)) dateien.loeschen(name)
  medium.dateien = {}
  delete medium.overlay
  delete medium.worte
}

/** How many media in the member's chats are about to go, and in how many days the first, for the notice in the inbox. */
export function medienAblauf({ media, chats }: Zustand, ich: Mitglied): Posteingang['medien_ablauf'] {
  const gehen = Object.values(nurLesen(media.medien)).filter((medium) => {
    if (!baldWeg(medium) || medium.einmal || stand(medium) !== 'approved') return false
    const chat = nurLesen(chats.chats)[medium.chat]
    const nachricht = chat?.leute.includes(ich.id) && nachrichtIn(chat, medium.nachricht)
    return nachricht && !nachricht.entferntVon[ich.id]
  })
  if (!gehen.length) return undefined
  const tage = Math.ceil((Math.min(...gehen.map(endet)) - jetzt()) / TAG)
  return { anzahl: gehen.length, hinweis_tage: tage }
}
