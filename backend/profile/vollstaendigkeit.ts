import { sichtbareFelder, wertVon } from '../../src/profile/felder/feldwert'
import type { ProfilDaten, Vollstaendigkeit } from '../../src/profile/typen'

/** All that the set-up asks, as far as the profile has a row for it; the further fields are nobody's duty. */
export function vollstaendigkeit(
  profil: ProfilDaten,
  schritte: Record<'foto' | 'alter' | 'selfie' | 'standort', boolean>,
): Vollstaendigkeit {
  const punkte: Record<string, boolean> = { ...schritte, bio: Boolean(profil.bio) }
  for (const feld of sichtbareFelder(profil)) {
    const wert = wertVon(feld, profil)
    if (feld.einrichtung) punkte[feld.key] = Array.isArray(wert) ? wert.length > 0 : Boolean(wert)
  }

  const fehlt = Object.keys(punkte).filter((punkt) => !punkte[punkt])
  return { prozent: Math.round(100 * (1 - fehlt.length / Object.keys(punkte).length)), fehlt }
}
