import { useState } from 'react'
import { apiForm } from '../daten/api'
import { dateiForm } from '../daten/senden/dateiForm'
import { t } from '../texte'
import { hoerbar, lautstaerke } from './lautstaerke'
import { useAufnahme } from './useAufnahme'

/** Turns a short spoken answer into text. */
export function useMikrofon() {
  const { laeuft, starten, beenden } = useAufnahme()
  const [versteht, setVersteht] = useState(false)

  /** What was said; nothing when the recording never began. Rejects with what the member is told. */
  async function stoppen(): Promise<string> {
    const gesagt = await beenden()
    if (!gesagt) return ''
    const { datei, sekunden, spitze } = gesagt
    if (!hoerbar(gesagt)) {
      throw new Error(t('js.zu_kurz', 'Zu kurz oder zu leise — sprich mindestens eine Sekunde.'))
    }
    if (!datei) throw new Error(t('app.keine_aufnahme', 'Keine Aufnahme.'))
    setVersteht(true)
    try {
      const form = await dateiForm(datei, { dauer_s: String(sekunden), pegel: String(lautstaerke(spitze)) })
      return (await apiForm<{ text?: string }>('/me/pimo/transkript', form)).text ?? ''
    } finally {
      setVersteht(false)
    }
  }

  return {
    laeuft,
    /** The words are still on their way. */
    versteht,
    starten,
    stoppen,
  }
}
