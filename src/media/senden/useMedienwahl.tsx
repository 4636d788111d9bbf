import { lazy, Suspense, useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useTun } from '@/shell/daten/useTun'
import { AlbumVorschau } from '../album/AlbumVorschau'
import { EditorLaedt } from './EditorLaedt'
import { type Auswahl, medienWaehlen } from './medienWaehlen'
import type { Sendung } from './sendung'

/** It brings much along that nobody needs who only reads. */
const MedienEditor = lazy(async () => ({
  default: (await import('../editor/MedienEditor')).MedienEditor,
}))

interface Optionen {
  /** Resolves when all of it is safe on the device. */
  senden: (sendungen: Sendung[]) => Promise<unknown>
  onFehler: (text: string) => void
}

/** The way from the composer's buttons to what is sent: the choice, and the screen on which it is looked over. */
export function useMedienwahl({ senden, onFehler }: Optionen) {
  const [auswahl, setAuswahl] = useState<Auswahl>()
  const { tu } = useTun()
  // What is being done to them must not be lost.
  useLaeuft(auswahl !== undefined)
  const zu = () => setAuswahl(undefined)
  const [eines, ...weitere] = auswahl?.teile ?? []
  // A choice of which only one could be taken is still an album, and tells what stayed behind.
  const einzeln = !weitere.length && !auswahl?.hinweis
  return {
    waehlen: (kamera: boolean) =>
      tu(async () => {
        onFehler('')
        await medienWaehlen(kamera).then(
          (gewaehlt) => setAuswahl(gewaehlt ?? undefined),
          (fehler: Error) => onFehler(fehler.message),
        )
      }),
    blatt:
      auswahl && eines ? (
        einzeln ? (
          <Suspense fallback={<EditorLaedt onZu={zu} />}>
            <MedienEditor a={eines} onSenden={(sendung) => senden([sendung])} onZu={zu} />
          </Suspense>
        ) : (
          <AlbumVorschau {...auswahl} onSenden={senden} onZu={zu} />
        )
      ) : null,
  }
}
