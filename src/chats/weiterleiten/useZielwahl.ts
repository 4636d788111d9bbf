import { useState } from 'react'
import { t } from '@/shell/texte'
import type { Weiterleitungsziel } from './typen'
import { MAX_ZIELE, zielSchluessel } from './zielSchluessel'

/** The targets that the member has chosen, as keys in the order of choosing. */
export function useZielwahl(ziele: readonly Weiterleitungsziel[], max = MAX_ZIELE) {
  const [wahl, setWahl] = useState<readonly string[]>([])
  const [zuViele, setZuViele] = useState('')

  function umschalten(ziel: Weiterleitungsziel) {
    const schluessel = zielSchluessel(ziel)
    const drin = wahl.includes(schluessel)
    setZuViele('')
    if (drin) setWahl(wahl.filter((einer) => einer !== schluessel))
    else if (wahl.length < max) setWahl([...wahl, schluessel])
    else setZuViele(t('gc.weiter_max', 'Höchstens {max} auf einmal.', { max }))
  }

  return {
    wahl,
    gewaehlte: ziele.filter((ziel) => wahl.includes(zielSchluessel(ziel))),
    umschalten,
    leeren: () => setWahl([]),
    /** Says so when one more was tapped than there may be. */
    zuViele,
  }
}
