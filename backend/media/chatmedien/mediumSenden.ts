import type { Medium } from '../../../src/media/typen'
import { sichtbare } from '../../chats/chat'
import { schonGesendet, senden } from '../../chats/nachricht'
import type { Chat } from '../../chats/typen'
import { neueId } from '../../kennung'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { snapZaehlen } from '../snaps/serien'
import type { Angenommen } from './annehmen'
import { bytesLoeschen } from './chatmedien'
import { mediumFuer } from './mediumFuer'
import { PRUEFUNG_MS } from './pruefung'

/** Puts what has been taken in into the chat, unless a second try brings what is there already. */
export function mediumSenden(c: Ruf, chat: Chat, angenommen: Angenommen): Medium {
  const { medium, text, versand, antwortAuf, weitergeleitet } = angenommen
  const zustand = c.get('zustand')
  const von = c.get('ich').id
  const schon = schonGesendet(chat, von, versand)?.medium
  if (schon) {
    bytesLoeschen(c, medium)
    return mediumFuer(zustand, von, schon.id)
  }
  const id = neueId()
  const at = jetzt()
  const nachricht = senden(zustand, chat, von, {
    text,
    versand,
    antwortAuf: sichtbare(chat, von, antwortAuf)?.id,
    weitergeleitet,
    at,
    medium: {
      id,
      art: medium.art,
      geprueftAm: medium.art === 'sprache' ? at : at + PRUEFUNG_MS,
      ...(medium.snap && { snap: true }),
    },
  })
  const wo = { chat: chat.id, nachricht: nachricht.id }
  zustand.media.medien[id] = { ...medium, ...wo, id, von, at, gesehen: {}, aufgedeckt: {} }
  // What nobody gets to see keeps no run of days alive.
  if (medium.snap && !medium.befund.grund) snapZaehlen(zustand, chat, von)
  return mediumFuer(zustand, von, id)
}
