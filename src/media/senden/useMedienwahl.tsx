import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { AlbumVorschau } from '../album/AlbumVorschau'
import { type Auswahl, medienWaehlen } from './medienWaehlen'
import type { Sendung } from './sendung'

interface Optionen {
  /** Resolves when all of it is safe on the device. */
  senden: (sendungen: Sendung[]) => Promise<unknown>
  onFehler: (text: string) => void
}

/** The way from the composer's buttons to what is sent: the choice, and the screen on which it is looked over. */
export function useMedienwahl({ senden, onFehler }: Optionen) {
  const [auswahl, setAuswahl] = useState<Auswahl>()
  const { tu } = useTun()
  const zu = () => setAuswahl(undefined)
  return {
    waehlen: (kamera: boolean) =>
      tu(async () => {
        onFehler('')
        await medienWaehlen(kamera).then(
          (gewaehlt) => setAuswahl(gewaehlt ?? undefined),
          (fehler: Error) => onFehler(fehler.message),
        )
      }),
    blatt: auswahl ? <AlbumVorschau {...auswahl} onSenden={senden} onZu={zu} /> : null,
  }
}
