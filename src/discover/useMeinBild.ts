import type { FirmenlogoStand, ProfilFoto } from '@/profile/typen'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'

/** The path of the member's own picture: a company shows its logo, everybody else their first approved photo. */
export function useMeinBild(): string | undefined {
  const fotos = useDaten<ProfilFoto[]>('/me/fotos').daten
  const logo = useDaten<FirmenlogoStand>('/me/firmenlogo').daten
  if (logo?.darf && logo.logo) return pfad`/me/firmenlogo/bild?v=${logo.id ?? ''}`
  const foto = fotos?.find(({ status }) => status === 'approved')
  return foto && pfad`/me/fotos/${foto.id}/bild`
}
