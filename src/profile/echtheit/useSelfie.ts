import { useCallback, useEffect, useState } from 'react'
import type { Datei } from '@/platform/datei/dateiTeil'
import { useFokus } from '@/platform/useFokus'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { abfragen } from '@/shell/daten/abfragen'
import { api, apiForm } from '@/shell/daten/api'
import { dateiForm } from '@/shell/daten/senden/dateiForm'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useKonto } from '@/shell/konto/KontoProvider'
import { einwilligen } from '../einwilligen'
import type { GesteStand, SelfieErgebnis, VerifikationStand } from '../typen'

const PRUEFUNG_MS = 10_000

/** The selfie by which a member proves to be who the profile picture shows, and why the last one has not. */
export function useSelfie() {
  const { me, laden } = useKonto()
  const {
    daten: stand,
    fehler: nichtGeladen,
    neuLaden,
  } = useDaten<VerifikationStand>('/me/verifikation', {
    alle: (bisher) => (bisher?.in_pruefung ? PRUEFUNG_MS : undefined),
  })
  const verifiziert = stand?.verifiziert === true
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [geste, setGeste] = useState<GesteStand>()
  const [ergebnis, setErgebnis] = useState<SelfieErgebnis>()

  useFokus(
    useCallback(
      () => () => {
        setGeste(undefined)
        setErgebnis(undefined)
      },
      [],
    ),
  )

  const auffrischen = () => Promise.all([neuLaden(), laden()])

  // A person has said yes meanwhile, or the reply that did got lost. What else is on the screen asked for a selfie too.
  const neuVerifiziert = verifiziert && me?.selfie_verifiziert === false
  useEffect(() => {
    if (!neuVerifiziert) return
    laden()
    abfragen.refetchQueries({ type: 'active' })
  }, [neuVerifiziert, laden])

  const starten = () =>
    tu(async () => {
      await einwilligen('biometrie')
      setGeste(await api<GesteStand>('/me/verifikation/geste', 'POST'))
    })

  // Not by the outbox: it would keep a face on the device, for a gesture that soon no longer counts.
  const senden = (selfie: Datei) =>
    tu(async () => {
      const antwort = await apiForm<SelfieErgebnis>('/me/verifikation/selfie', await dateiForm(selfie)).catch(
        async (grund) => {
          if (grund instanceof ApiFehler && grund.status === 409) setGeste(undefined)
          // It may have arrived all the same.
          await neuLaden()
          throw grund
        },
      )
      setGeste(undefined)
      setErgebnis(antwort.ergebnis === 'verifiziert' ? undefined : antwort)
      await auffrischen()
      return antwort
    })

  return {
    stand,
    // Whoever has got through needs no other try, however the last one ended.
    geste: verifiziert ? undefined : geste,
    ergebnis: verifiziert ? undefined : ergebnis,
    laeuft,
    fehler: (verifiziert ? '' : fehler) || nichtGeladen,
    setFehler,
    starten,
    senden,
    auffrischen,
  }
}

export type Selfie = ReturnType<typeof useSelfie>
