import { useCallback } from 'react'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { geaendert } from '../geaendert'
import type { ProfilAenderung, ProfilDaten } from '../typen'

type Neu = (stand: ProfilDaten) => ProfilAenderung

/** The own profile. `speichern` saves what `neu` makes of the profile as it stands when its turn comes. */
export function useProfil(melden?: (fehler: string) => void) {
  const datensatz = useDaten<ProfilDaten>('/me/profil')
  const { stand, aendern, gespeichert, fehler } = useAendern(datensatz, melden)

  const speichern = useCallback(
    (neu: Neu) =>
      aendern(
        (profil) => api<ProfilDaten>('/me/profil', 'PUT', neu(profil)),
        (profil) => geaendert(profil, neu(profil)),
      ),
    [aendern],
  )

  return {
    profil: stand,
    speichern,
    gespeichert,
    fehler: fehler || datensatz.fehler,
    neuLaden: datensatz.neuLaden,
  }
}
