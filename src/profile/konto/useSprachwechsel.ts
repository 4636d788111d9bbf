import { useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { nacheinander } from '@/shell/daten/nacheinander'
import { useKonto } from '@/shell/konto/KontoProvider'
import { sprache, spracheSetzen } from '@/shell/texte'
import type { Sprache } from '@/texts/sprachen'

/** The language of the account: shown as chosen at once, in force once it is saved and its texts are there. */
export function useSprachwechsel() {
  const { laden } = useKonto()
  const [wunsch, setWunsch] = useState<Sprache>()
  const [fehler, setFehler] = useState('')
  const zuletzt = useRef<Sprache>(undefined)

  async function waehlen(language: Sprache) {
    const ueberholt = () => zuletzt.current !== language
    zuletzt.current = language
    setWunsch(language)
    setFehler('')
    try {
      await nacheinander('/me/sprache', async () => {
        if (!ueberholt()) await api('/me/sprache', 'PUT', { language })
      })
      if (ueberholt()) return
      await spracheSetzen(language)
      await laden()
    } catch (grund) {
      if (!ueberholt()) setFehler((grund as Error).message)
    } finally {
      if (!ueberholt()) setWunsch(undefined)
    }
  }

  return { gewaehlt: wunsch ?? sprache, waehlen, fehler }
}
