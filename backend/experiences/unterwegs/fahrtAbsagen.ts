import { nachrichtIn } from '../../chats/chat'
import { leeren } from '../../chats/nachricht'
import { herausnehmen } from '../../chats/timer'
import { verborgen } from '../../chats/wer'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { alleDabei, eventchatId } from '../eventchat'
import { laeuft } from '../sichtbar'
import { titelAussen } from '../titelAussen'
import type { Ereignis } from '../typen'

/** Somebody takes nobody along any more, or looks for no seat: what the chat says of it would mislead. */
export function fahrtAbsagen(zustand: Zustand, wer: string, id: string, eines: Ereignis): void {
  const chat = zustand.chats.chats[eventchatId(id)]
  const zeilen = eines.mitfahrten[wer]?.zeilen ?? []
  for (const zeile of chat ? zeilen : []) {
    const nachricht = chat && nachrichtIn(chat, zeile)
    if (nachricht) leeren(zustand, chat, nachricht)
  }
  if (chat) herausnehmen(chat, new Set(zeilen))
  const sehen = (einer: string) => !verborgen(zustand, chat ?? {}, wer, einer)
  fahrtEntfaellt(zustand, wer, id, eines, alleDabei(zustand, eines).filter(sehen))
  delete eines.mitfahrten[wer]
}

/** These may have counted on a seat with somebody, and find it no longer. */
export function fahrtEntfaellt(
  zustand: Zustand,
  bei: string,
  erlebnis_id: string,
  eines: Ereignis,
  leute: readonly string[],
): void {
  const faehrt = (wer: string) => eines.mitfahrten[wer]?.art === 'biete'
  if (!faehrt(bei) || !laeuft(eines)) return
  for (const wer of leute.filter((einer) => !faehrt(einer))) {
    mitteilen(zustand, wer, { art: 'erlebnis.mitfahrt', erlebnis_id }, () =>
      t('push.mitfahrt_weg', 'Eine Mitfahrt fällt weg: {titel}', { titel: titelAussen(eines) }),
    )
  }
}
