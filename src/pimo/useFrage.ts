import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { dazu } from './gespraech/antwort'

/**
 * What the member writes to Pimo: on its way it shows as theirs, and what did not arrive stands in the field again.
 * `stellen` gets the same name for the same words after a lost reply. `stand` tells how long the talk is.
 */
export function useFrage(stand: number, stellen: (text: string, name: string) => Promise<unknown>) {
  const { tu, laeuft, fehler } = useTun()
  const versuch = useVersuch()
  const [frage, setFrage] = useState('')
  const [unterwegs, setUnterwegs] = useState('')

  function senden() {
    const text = frage.trim()
    if (!text || laeuft) return
    setFrage('')
    setUnterwegs(text)
    tu(async () => {
      try {
        await stellen(text, versuch(`${stand} ${text}`))
      } catch (grund) {
        setFrage((getippt) => dazu(text, getippt))
        throw grund
      } finally {
        setUnterwegs('')
      }
    })
  }

  return { frage, setFrage, unterwegs, senden, laeuft, fehler }
}
