import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react'
import { rangJetzt, Vorrang } from '../kit/blatt/Vorrang'
import { useKonto } from '../konto/KontoProvider'
import { nachgeladen } from '../nachgeladen'
import { fragenHoeren, fragenVerwerfen, offeneFragen } from './frage'

const Gefragt = nachgeladen(async () => (await import('./Gefragt')).Gefragt)

/** Shows what `fragen` asks, above every sheet and screen. */
export function FrageHost() {
  const { token } = useKonto()
  // An answer acts for whoever is signed in: it must be the one who was asked.
  useEffect(() => (token ? fragenVerwerfen : undefined), [token])
  const frage = useSyncExternalStore(fragenHoeren, offeneFragen)[0]
  // Mounted with its question only: the layer opened last lies on top.
  return frage ? (
    <Obenauf key={frage.nummer}>
      <Gefragt frage={frage.frage} antworten={frage.antworten} />
    </Obenauf>
  ) : null
}

/** What the member asks for in a call shows there; an older question waits behind it. */
function Obenauf({ children }: { children: ReactNode }) {
  const [rang] = useState(rangJetzt)
  return (
    <Vorrang rang={rang} an={false}>
      {children}
    </Vorrang>
  )
}
