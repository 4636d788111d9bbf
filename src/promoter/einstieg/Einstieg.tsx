import { useState } from 'react'
import { useEinfachUnbekannt } from '@/shell/einfach/einfach'
import { useGehen } from '@/shell/useGehen'
import type { EinstiegStand, Einstiegsschritt } from '../typen'
import { PromoterBlatt } from './PromoterBlatt'
import { SchritteKarte } from './SchritteKarte'
import { useEinstieg } from './useEinstieg'
import { Willkommen } from './Willkommen'
import { esNaechstesZiel } from './ziele'

/** Leads a new member in: first the question what they want here, then the steps to it. */
export function Einstieg({ rand }: { rand?: boolean }) {
  const { stand, waehlen, melden, ersetzen, laeuft, fehler } = useEinstieg()
  /** The step for which the promoters' sheet is open. */
  const [blatt, setBlatt] = useState<string>()
  const gehen = useGehen()
  // One question after the other: that for the simple view comes with the same first inbox.
  const ersteFrage = useEinfachUnbekannt()

  function gehe(schritt: Einstiegsschritt | undefined, neu: EinstiegStand) {
    const ziel = esNaechstesZiel(schritt, neu)
    if (ziel === 'blatt') return setBlatt(schritt?.schritt)
    setBlatt(undefined)
    if (ziel) gehen(ziel)
  }

  async function gemeldet(neu: EinstiegStand) {
    await ersetzen(neu)
    if (esNaechstesZiel(neu.naechster, neu) !== 'blatt') gehe(neu.naechster, neu)
  }

  async function wahl(was: string) {
    const neu = await waehlen(was)
    if (neu && was !== 'spaeter') gehe(neu.naechster, neu)
  }

  if (!stand?.aktiv) return null
  if (stand.popup) {
    return ersteFrage ? null : <Willkommen stand={stand} onWahl={wahl} laeuft={laeuft} fehler={fehler} />
  }
  if (blatt && stand.promoter_blatt) {
    const zu = () => setBlatt(undefined)
    return <PromoterBlatt st={stand} schritt={blatt} onZu={zu} onNeu={gemeldet} onStand={ersetzen} />
  }
  return (
    <SchritteKarte
      stand={stand}
      rand={rand}
      fehler={fehler}
      onLos={(schritt) => {
        if (schritt.spaeter) void melden(schritt.schritt, 'wieder')
        gehe(schritt, stand)
      }}
      onSpaeter={({ schritt }) => void melden(schritt, 'spaeter')}
    />
  )
}
