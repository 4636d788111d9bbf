import { useEffect, useRef, useState } from 'react'
import { useKonto } from '../konto/KontoProvider'
import { nachgeladen } from '../nachgeladen'
import { type Meldung, meldenHost } from './melden'

const MeldenBlatt = nachgeladen(async () => (await import('./MeldenBlatt')).MeldenBlatt)

/** Asks what `meldenWaehlen` and `fotoWaehlen` want to know, above every screen. */
export function MeldenHost() {
  'use no memo' // It outlives a change of language, which the compiler doesn't see in t.
  const [meldung, setMeldung] = useState<Meldung>()
  const offene = useRef<Meldung>(undefined)
  const { token } = useKonto()

  // A report is in the name of whoever is signed in: it must be the one who was asked.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another sign-in begins anew.
  useEffect(() => {
    const zurueck = meldenHost((neue) => {
      offene.current?.antworten(null)
      offene.current = neue
      setMeldung(neue)
    })
    return () => {
      zurueck()
      offene.current?.antworten(null)
      offene.current = undefined
      setMeldung(undefined)
    }
  }, [token])

  function antworten(wert: string | null) {
    offene.current = undefined
    setMeldung(undefined)
    meldung?.antworten(wert)
  }

  // Mounted with its question only: the layer opened last lies on top.
  if (!meldung) return null
  return <MeldenBlatt offen {...meldung} onWahl={antworten} onClose={() => antworten(null)} />
}
