import { useAudioRecorder } from 'expo-audio'
import { useCallback, useRef, useState } from 'react'
import { AUFNAHMEART, type Aufnahme, aufnehmen, type Gesagtes } from '@/platform/ton/aufnehmen'
import { useFokus } from '@/platform/useFokus'
import { useLaeuft } from '../aussehen/useLaeuft'
import { t } from '../texte'
import { anhalten } from './spieler'
import { tonPruefen } from './tonFrei'

/**
 * What the member says to this screen. When they leave it, the recording ends unheard; with `behalten` it only stops, and
 * waits for them as if it still ran.
 */
export function useAufnahme({ behalten = false } = {}) {
  const rekorder = useAudioRecorder(AUFNAHMEART)
  const aufnahme = useRef<Aufnahme>(undefined)
  const begonnen = useRef(false)
  const [sekunden, setSekunden] = useState<number>()
  useLaeuft(sekunden !== undefined)

  /** Rejects with what the member is told when the microphone is out of reach. */
  async function starten(): Promise<void> {
    if (aufnahme.current) return
    tonPruefen()
    anhalten()
    const diese = aufnehmen(rekorder, (jetzt) => aufnahme.current === diese && setSekunden(Math.floor(jetzt)))
    aufnahme.current = diese
    try {
      const laeuft = await diese.beginn
      // It was ended while it began.
      if (aufnahme.current !== diese) return
      if (!laeuft) throw new Error(t('app.kein_mikro', 'Kein Zugriff aufs Mikrofon.'))
      begonnen.current = true
      setSekunden(0)
    } catch (fehler) {
      if (aufnahme.current === diese) aufnahme.current = undefined
      throw fehler
    }
  }

  /** What was said; undefined when nothing is being recorded. */
  const beenden = useCallback(async (): Promise<Gesagtes | undefined> => {
    const diese = aufnahme.current
    aufnahme.current = undefined
    begonnen.current = false
    setSekunden(undefined)
    return diese?.beenden()
  }, [])

  useFokus(
    useCallback(
      () => () => {
        const wartet = behalten && begonnen.current
        void (wartet ? aufnahme.current?.beenden() : beenden())?.catch(() => undefined)
      },
      [beenden, behalten],
    ),
  )

  return { laeuft: sekunden !== undefined, sekunden: sekunden ?? 0, starten, beenden }
}
