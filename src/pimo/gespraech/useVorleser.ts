import { useCallback, useRef } from 'react'
import { useFokus } from '@/platform/useFokus'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { useKonto } from '@/shell/konto/KontoProvider'
import { anhalten, useKlang, vorlesen } from '@/shell/ton/spieler'

const PIMO = 'pimo'

/** Pimo's voice: one text after the other, until the member has something to say or leaves. It is heard while `an`. */
export function useVorleser(an: boolean) {
  const { token } = useKonto()
  const spricht = useKlang(PIMO)?.spielt ?? false
  const wartende = useRef<string[]>([])
  const liest = useRef(false)
  // A reply may come once the voice is off, the member speaks, or has left.
  const darf = useRef(false)

  async function sagen(...texte: string[]): Promise<void> {
    if (!darf.current) return
    wartende.current.push(...texte.filter(Boolean))
    if (liest.current) return
    liest.current = true
    for (let text = wartende.current.shift(); text; text = wartende.current.shift()) {
      // What can't be played is not worth a word: it stands on the screen.
      await vorlesen(PIMO, bildQuelle(pfad`/me/pimo/sprechen?text=${text}`, token)).catch(() => undefined)
    }
    liest.current = false
  }

  const still = useCallback(() => {
    wartende.current = []
    anhalten(PIMO)
  }, [])

  useFokus(
    useCallback(() => {
      darf.current = an
      return () => {
        darf.current = false
        still()
      }
    }, [an, still]),
  )

  return { spricht, sagen, still }
}
