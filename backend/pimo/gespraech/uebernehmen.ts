import type { Verstanden } from '../../../src/pimo/typen'
import { FELDER } from '../../../src/profile/felder/felder'
import { nutzlast } from '../../../src/profile/felder/feldwert'
import { geaendert } from '../../../src/profile/geaendert'
import type { ProfilAenderung, ProfilAngaben } from '../../../src/profile/typen'
import { aenderungLesen } from '../../profile/aenderungLesen'
import { meinProfil } from '../../profile/meinProfil'
import type { Zustand } from '../../zustand'
import { notieren } from '../lernen/gelerntes'

/** Writes what the member has confirmed to where it belongs. */
export function uebernehmen(zustand: Zustand, ich: string, { feld, wert }: Verstanden): void {
  if (feld.startsWith('notes.')) {
    notieren(zustand, ich, String(wert))
    return
  }
  const profil = meinProfil(zustand, ich)
  const neu = aenderungLesen({ ...aenderung(profil.angaben, feld, wert) }, profil.angaben)
  profil.angaben = geaendert(profil.angaben, neu)
}

function aenderung(profil: ProfilAngaben, feld: string, wert: Verstanden['wert']): ProfilAenderung {
  if (feld.startsWith('personality.')) {
    return { personality: { ...profil.personality, [feld.slice('personality.'.length)]: wert } }
  }
  const katalog = FELDER.find(({ key }) => key === feld)
  if (!katalog) return {}
  if (!Array.isArray(wert)) return nutzlast(katalog, wert, profil)
  const bisher = [profil[feld as 'interests'] ?? []].flat()
  return nutzlast(katalog, [...new Set([...bisher, ...wert])].slice(0, katalog.max), profil)
}
