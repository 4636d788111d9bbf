import { MINUTE } from '../bremsen'
import { schreiben } from '../chats/nachricht'
import { tagNummer } from '../tage'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const HIER = { chat: 'luca-lea', von: 'luca', an: 'lea', ganz: 'demo-3-1' }

/** Luca has sent Lea a snap today, as they both did on the days before. */
export function demoSnaps(zustand: Zustand): void {
  const { media, chats } = zustand
  const { chat, von, an, ganz } = HIER
  const hier = chats.chats[chat]
  if (!hier) return
  const at = jetzt() - 45 * MINUTE
  const id = 'snap-luca'
  const nachricht = schreiben(zustand, hier, von, {
    at,
    medium: { id, art: 'foto', geprueftAm: at, snap: true },
  }).id
  media.medien[id] = {
    ...{ id, von, chat, nachricht, at, art: 'foto', width: 900, height: 1200 },
    ...{ einmal: true, snap: { sekunden: 10 }, befund: {}, dateien: { ganz }, gesehen: {}, aufgedeckt: {} },
    overlay: { texte: [{ text: 'Ciao vom Gipfel!', x: 0.5, y: 0.82, farbe: '#ffffff' }] },
  }
  const heute = tagNummer()
  media.serien['luca-lea'] = { von, an, tage: 4, letzter: heute - 1, tag: heute, je: { [von]: 1 } }
}
