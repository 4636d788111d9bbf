import { useEffect } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { aktivitaetStoppen } from '@/platform/standort/aktivitaet'
import { api } from '@/shell/daten/api'
import { apiOder } from '@/shell/daten/apiOder'
import { immerWieder } from '@/shell/daten/immerWieder'
import { teilt } from '../freigabe/teilt'
import type { Freigabe, KartenDaten } from '../typen'
import { ruhen, ruht } from './ruhe'

const VORDERGRUND_MS = 300_000

/** While the app is open, friends with whom the member shares their place see it move on. */
export function KartenStandort({ token }: { token: string }) {
  useEffect(() => {
    // Each time the record says whether they share: no place is looked for before, and another device may have ended it.
    const melden = async () => {
      if (ruht(token)) return
      const freigabe = await apiOder<Freigabe>(
        '/me/karte/freigabe',
        async () => (await api<KartenDaten>('/me/karte')).freigabe,
      )
      if (!teilt(freigabe)) {
        ruhen(token)
        return aktivitaetStoppen()
      }
      const { standortMelden } = await import('./standortMelden')
      await standortMelden(token, freigabe, false)
    }
    const runde = () => melden().catch(() => undefined)
    runde()
    const enden = [
      immerWieder(runde, VORDERGRUND_MS),
      beiSicht((da) => {
        if (!da) aktivitaetStoppen()
      }),
      aktivitaetStoppen,
    ]
    return () => {
      for (const ende of enden) ende()
    }
  }, [token])
  return null
}
