import { useEffect, useState } from 'react'
import { vektorMoeglich } from '@/platform/landkarte/Vektorflaeche'
import { leitung } from '@/shell/daten/leitung'
import type { LandkarteProps } from './typen'
import { VektorKarte } from './VektorKarte'
import { ZoomKarte } from './ZoomKarte'

/** Every map of the app: from shapes where the device can draw them, else from pictures. */
export function Landkarte(props: LandkarteProps) {
  const [fehlt, setFehlt] = useState(false)
  // Opened on a dead line.
  useEffect(() => leitung.hoeren(() => setFehlt(false)), [])
  if (!vektorMoeglich() || fehlt) return <ZoomKarte {...props} />
  return <VektorKarte {...props} onFehlt={() => setFehlt(true)} />
}
