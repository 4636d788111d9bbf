import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { sprache, texteSetzen } from '@/shell/texte'
import type { Wunschauswahl } from '../typen'

/** The choice catalogue in the interface language. */
export function useKatalog() {
  const fuer = sprache
  const weg = pfad`/profil/auswahl?lang=${fuer}`
  return useDaten<Wunschauswahl>(weg, {
    laden: async () => {
      const auswahl = await api<Wunschauswahl>(weg)
      texteSetzen(auswahl.texte, fuer)
      return auswahl
    },
  })
}
