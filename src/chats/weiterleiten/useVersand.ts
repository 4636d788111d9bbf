import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { t } from '@/shell/texte'
import type { Verteilt, Weiterleitungsziel } from './typen'
import { bericht } from './ziele'
import { zielSchluessel } from './zielSchluessel'

export interface Meldung {
  text: string
  fehler?: boolean
  /** Whom it didn't reach, and why. */
  zeilen?: readonly string[]
}

export type Ziel = Pick<Weiterleitungsziel, 'art' | 'id'>

/** Chooses targets and sends to all of them at once, with the one thing that there is to say of it. */
export function useVersand(ziele: readonly Weiterleitungsziel[], max: number) {
  /** Keys, as a chat and a group may have the same id. */
  const [gewaehlt, setWahl] = useState<readonly string[]>([])
  // What is no target any more doesn't count.
  const wahl = gewaehlt.filter((einer) => ziele.some((ziel) => zielSchluessel(ziel) === einer))
  const [meldung, setMeldung] = useState<Meldung>({ text: '' })
  const { tu, laeuft } = useTun((text) => setMeldung({ text, fehler: true }))

  function umschalten(ziel: Ziel) {
    const schluessel = zielSchluessel(ziel)
    if (wahl.includes(schluessel)) setWahl(wahl.filter((einer) => einer !== schluessel))
    else if (wahl.length < max) setWahl([...wahl, schluessel])
    else setMeldung({ text: t('gc.weiter_max', 'Höchstens {max} auf einmal.', { max }) })
  }

  /** Answers with the targets once it has reached them all; `dank` says so, of so many deliveries. */
  const senden = (
    verteilen: (an: readonly Ziel[]) => Promise<readonly Verteilt[]>,
    dank: (ok: number) => string,
  ) =>
    tu(async () => {
      const an = ziele
        .filter((ziel) => wahl.includes(zielSchluessel(ziel)))
        .map(({ art, id }) => ({ art, id }))
      const { ok, status, zeilen } = bericht(await verteilen(an), ziele)
      setMeldung({ text: status || `✓ ${dank(ok)}`, zeilen })
      if (!status) return an
      setWahl([])
      return undefined
    })

  return { wahl, umschalten, senden, laeuft, meldung }
}
