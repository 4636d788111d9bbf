import type { PushNeues } from '../../src/mitteilungen/typen'
import { eintrag } from '../../src/shell/eintrag'
import { nurLesen } from '../beobachten'
import { ungelesene } from '../chats/ungelesen'
import { zahl } from '../lesen'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { hinaus, type Mitteilung } from './mitteilen'
import { nachAussen } from './nachAussen'
import { ruht } from './ruhe'

/** Lets out in the morning what came at night: of each chat the latest, unless it has been read since. */
export function morgens(zustand: Zustand): void {
  const { mitteilungen } = zustand
  const wartende = Object.entries(nurLesen(mitteilungen)).filter(([, { raus }]) => raus === undefined)
  if (!wartende.length || ruht('')) return
  const letzte = new Map(wartende.map(([nummer, eine]) => [thema(nummer, eine), nummer]))
  for (const [nummer, eine] of wartende) {
    const bleibt = letzte.get(thema(nummer, eine)) === nummer && !gelesen(zustand, eine)
    if (bleibt) hinaus(zustand, nummer)
    else delete mitteilungen[nummer]
  }
}

function thema(nummer: string, { an, daten: { art, match_id, raum } }: Mitteilung): string {
  const chat = match_id ?? raum
  return chat ? `${an} ${art} ${chat}` : nummer
}

function gelesen(zustand: Zustand, { an, daten: { art, match_id, raum } }: Mitteilung): boolean {
  const chat = art === 'nachricht' || raum ? eintrag(zustand.chats.chats, match_id ?? raum) : undefined
  const wer = zustand.mitglieder[an]
  return chat !== undefined && wer !== undefined && !ungelesene(chat, wer).length
}

export const neue = modul()

/** What a browser has to show since it last asked. Its first call learns only where to go on. */
neue.get('/me/push/neue', (c) => {
  const zustand = c.get('zustand')
  const { id } = c.get('ich')
  const seit = zahl(c.req.query('seit'))
  const bis = jetzt()
  const passt = ({ an, raus = 0 }: Mitteilung) => an === id && raus >= seit && raus < bis
  return c.json<PushNeues>({
    neue: seit
      ? Object.entries(nurLesen(zustand.mitteilungen))
          .filter(([, eine]) => passt(eine))
          .map(([nummer, eine]) => nachAussen(zustand, nummer, eine))
      : [],
    bis,
  })
})
