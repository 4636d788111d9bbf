import type { Vorschlagspartner } from '@/partner/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { Entwurf } from './entwurf'

const NAHE_KM = 15
const ENTLANG_KM = 5

/** Businesses near the meeting point, or along the tour; those of the topic first. */
export function usePartner({ art, raum, treffpunkt, halte }: Entwurf): Vorschlagspartner[] {
  const { an } = useFunktionen()
  const punkte = [treffpunkt, ...(art === 'tour' ? halte : [])].flatMap((platz) =>
    platz?.lat && platz.lon ? [{ lat: platz.lat, lon: platz.lon }] : [],
  )
  const [erster] = punkte
  const nahe = erster && pfad`/partner/naehe?lat=${erster.lat}&lon=${erster.lon}&km_radius=${NAHE_KM}`
  const entlang = punkte.length > 1
  // The points name the record: each route has a reply of its own.
  const weg = entlang ? pfad`/partner/entlang?${JSON.stringify(punkte)}` : (nahe ?? null)
  const { daten } = useDaten<{ partner?: Vorschlagspartner[] }>(an('partner') ? weg : null, {
    laden: entlang ? () => api('/partner/entlang', 'POST', { punkte, km_radius: ENTLANG_KM }) : undefined,
  })
  const hier = ({ raeume }: Vorschlagspartner) => Number(raeume?.includes(raum) ?? false)
  return [...(daten?.partner ?? [])].sort((a, b) => hier(b) - hier(a))
}
