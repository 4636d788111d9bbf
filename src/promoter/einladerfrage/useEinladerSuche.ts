import { useEffect, useEffectEvent, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { EinladerSuche, EinladerTreffer } from '../typen'
import { genauerTreffer, suchbegriff } from './suchbegriff'

const RUHE_MS = 350

interface Ergebnis {
  weg: string
  treffer: EinladerTreffer[]
  fehler?: string
}

/** The people whom the text may mean, asked for once the typing rests; none until the reply to just this text. */
export function useEinladerSuche(
  text: string,
  land: string | undefined,
  onGenau: (treffer: EinladerTreffer) => void,
): Ergebnis | undefined {
  const [ergebnis, setErgebnis] = useState<Ergebnis>()
  const q = suchbegriff(text)
  const weg = q && (land ? pfad`/einladung/suche?q=${q}&land=${land}` : pfad`/einladung/suche?q=${q}`)

  const angekommen = useEffectEvent((treffer: EinladerTreffer[]) => {
    setErgebnis({ weg, treffer })
    const genau = genauerTreffer(treffer, q)
    if (genau) onGenau(genau)
  })

  useEffect(() => {
    if (!weg) return
    let aktuell = true
    const uhr = setTimeout(async () => {
      try {
        const { treffer = [] } = await api<EinladerSuche>(weg)
        if (aktuell) angekommen(treffer)
      } catch (grund) {
        if (aktuell) setErgebnis({ weg, treffer: [], fehler: (grund as Error).message })
      }
    }, RUHE_MS)
    return () => {
      aktuell = false
      clearTimeout(uhr)
    }
  }, [weg])

  return ergebnis?.weg === weg ? ergebnis : undefined
}
