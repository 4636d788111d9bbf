import { router } from 'expo-router'
import { useEffect } from 'react'
import { NEU_GEOEFFNET } from '@/platform/anfang'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { useEinfach } from '../einfach/einfach'
import { useKonto } from '../konto/KontoProvider'
import { useFunktionen } from '../konto/useFunktionen'
import { START_KAMERA, startMitKamera } from './startKamera'

const beginn = Date.now()
/** A camera that comes later would interrupt what the member has begun, such as the chat of a notification. */
const ANFANG_MS = 10_000

/** Set once the app has opened on its tabs. */
const BEGRUESST = 'velun_begruesst'

/** Once a run, and not again after another sign-in: whoever came back from the camera has seen it. */
let gefragt = false

/** Opens the camera at the start for members who want to begin there. */
export function useKameraZuerst(): void {
  const { me } = useKonto()
  const { an } = useFunktionen()
  const einfach = useEinfach()
  const moeglich = me !== null && an('gratis_chat') && !einfach
  const chatKonto = me?.nur_chat === true

  useEffect(() => {
    if (!moeglich || gefragt) return
    gefragt = true
    const amAnfang = NEU_GEOEFFNET && Date.now() - beginn < ANFANG_MS
    Promise.all([lesen(START_KAMERA), lesen(BEGRUESST)])
      .then(([gespeichert, begruesst]) => {
        if (amAnfang && startMitKamera(gespeichert, chatKonto, begruesst !== null)) router.push('/kamera')
        return schreiben(BEGRUESST, '1')
      })
      .catch(() => undefined)
  }, [moeglich, chatKonto])
}
