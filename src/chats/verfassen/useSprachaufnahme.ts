import { useEffect, useRef, useState } from 'react'
import { SPRACHE_MAX_S } from '@/media/grenzen'
import type { Mikro } from '@/media/typen'
import type { Gesagtes } from '@/platform/ton/aufnehmen'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { t } from '@/shell/texte'
import { useAufnahme } from '@/shell/ton/useAufnahme'
import { DOPPELT_MS } from './doppelt'

interface Optionen {
  senden: (gesagtes: Required<Gesagtes>) => void
  /** The empty text takes the last failure away. */
  onFehler: (text: string) => void
}

/** Records a voice message; one that has reached its greatest length is sent by itself. */
export function useSprachaufnahme({ senden, onFehler }: Optionen): Mikro {
  const { laeuft, sekunden, starten, beenden } = useAufnahme({ behalten: true })
  const beendet = useRef(0)
  /** It is over, and on its way into the chat. */
  const [endet, setEndet] = useState(false)
  useLaeuft(laeuft || endet, true)
  // Each button stands where the next one follows.
  const doppelt = () => Date.now() - beendet.current < DOPPELT_MS
  const zeigen = (fehler: Error) => onFehler(fehler.message)

  async function abschliessen(soll: boolean) {
    const gesagtes = await beenden()
    if (!soll) return
    // Whoever lets go at once has said nothing yet.
    if (!gesagtes || gesagtes.sekunden < 1) {
      throw new Error(t('gc.sprache_kurz', 'Halte länger — mindestens eine Sekunde.'))
    }
    const { datei } = gesagtes
    if (!datei) throw new Error(t('app.keine_aufnahme', 'Keine Aufnahme.'))
    senden({ ...gesagtes, datei, sekunden: Math.min(gesagtes.sekunden, SPRACHE_MAX_S) })
  }

  function stoppen(soll: boolean) {
    if (doppelt()) return
    beendet.current = Date.now()
    setEndet(true)
    abschliessen(soll)
      .catch(zeigen)
      .finally(() => setEndet(false))
  }

  const voll = sekunden >= SPRACHE_MAX_S
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as it becomes full.
  useEffect(() => {
    if (voll) stoppen(true)
  }, [voll])

  return {
    laeuft,
    sekunden,
    starten() {
      if (doppelt()) return
      onFehler('')
      starten().catch(zeigen)
    },
    stoppen,
  }
}
