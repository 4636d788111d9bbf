import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { adresse } from '../daten/adresse'
import type { WiboSchritt } from './typen'

const TON = 'velun_wibo_ton'

/** The step whose film has begun by itself: another screen doesn't say it again. */
let gesagt = ''

export interface Sprecher {
  /** The film that plays, and which time that is. */
  film?: string
  lauf: number
  tonAn: boolean
  tonWechseln: () => void
  spielen: () => void
  enden: () => void
}

/** What Pimo says in films: each step once by itself, while the member sees it, and again on request. */
export function useSprecher(schritt: WiboSchritt | undefined, zuSehen: boolean): Sprecher {
  const { id = '', clip } = schritt ?? {}
  const [lauf, setLauf] = useState(0)
  const [tonAn, setTonAn] = useState<boolean>()
  useEffect(() => {
    lesen(TON).then(
      (wert) => setTonAn((bisher) => bisher ?? wert !== '0'),
      () => setTonAn(true),
    )
  }, [])

  const spielen = () => setLauf((bisher) => bisher + 1)
  const enden = () => setLauf(0)
  const bereit = zuSehen && tonAn !== undefined
  useEffect(() => {
    if (!bereit || !clip) return
    if (gesagt !== id) {
      gesagt = id
      setLauf((bisher) => bisher + 1)
    }
    return () => setLauf(0)
  }, [bereit, clip, id])

  return {
    film: lauf && clip ? adresse(mp4(clip)) : undefined,
    lauf,
    tonAn: tonAn === true,
    tonWechseln: () => {
      setTonAn(!tonAn)
      schreiben(TON, tonAn ? '0' : '1').catch(() => undefined)
      if (!tonAn && !lauf) spielen()
    },
    spielen,
    enden,
  }
}

/** Phones don't play the other kind. */
const mp4 = (clip: string): string => clip.replace(/\.webm(?=$|\?)/, '.mp4')
