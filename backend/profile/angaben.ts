import { FRAGEBOGEN_FERTIG } from '../../src/profile/fragebogen'
import { geaendert } from '../../src/profile/geaendert'
import { FOTOS_MAX } from '../../src/profile/grenzen'
import type { ProfilDaten } from '../../src/profile/typen'
import type { Mitglied } from '../mitglied'
import { suchtLiebe } from '../rooms/liebe'
import { umgezogen } from '../rooms/verlassen'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { aenderungLesen } from './aenderungLesen'
import { naechsteFrage } from './fragebogen'
import { meinProfil, meins } from './meinProfil'
import type { MeinProfil } from './typen'
import { vollstaendigkeit } from './vollstaendigkeit'

export const angaben = modul()

angaben.get('/me/profil', (c) => c.json(profilDaten(c.get('zustand'), c.get('ich'))))

angaben.put('/me/profil', async (c) => {
  const ich = c.get('ich')
  const profil = meins(c)
  const { einfache_ansicht, ...aenderung } = aenderungLesen(await koerper(c), profil.angaben)
  const { region } = profil.angaben
  const onboarding_step = naechsteFrage(c.get('zustand'), ich.id)
  profil.angaben = geaendert({ ...profil.angaben, onboarding_step }, aenderung)
  if (aenderung.onboarding_step === FRAGEBOGEN_FERTIG && suchtLiebe(c.get('zustand'), ich.id)) {
    profil.nach_liebe_gefragt = true
  }
  if (profil.angaben.region !== region) umgezogen(c.get('zustand'), ich.id)
  if (einfache_ansicht !== undefined) ich.konto.einfache_ansicht = einfache_ansicht
  return c.json(profilDaten(c.get('zustand'), ich))
})

export function profilDaten(zustand: Zustand, { id, konto, geburtsdatum }: Mitglied): ProfilDaten {
  const { praeferenzen, fotos, standort, reise, ...profil } = meinProfil(zustand, id)
  const daten: ProfilDaten = {
    ...profil.angaben,
    onboarding_step: naechsteFrage(zustand, id),
    einfache_ansicht: konto.einfache_ansicht,
    dating_raum: suchtLiebe(zustand, id),
    praeferenzen,
    max_fotos: FOTOS_MAX,
    ...daheim(standort),
    ...unterwegs(reise),
  }
  return {
    ...daten,
    vollstaendigkeit: vollstaendigkeit(daten, {
      foto: fotos.some(({ status }) => status !== 'rejected'),
      alter: Boolean(geburtsdatum),
      selfie: konto.selfie_verifiziert,
      standort: standort?.wo !== undefined,
    }),
  }
}

const daheim = (standort: MeinProfil['standort']) => ({
  location_enabled: standort?.wo !== undefined,
  radius_km: standort?.radius_km,
  lat: standort?.wo?.lat,
  lon: standort?.wo?.lon,
  city: standort?.wo?.stadt,
})

const unterwegs = (reise: MeinProfil['reise']) =>
  reise && {
    travel_city: reise.ort,
    travel_lat: reise.lat,
    travel_lon: reise.lon,
    travel_from: reise.von,
    travel_to: reise.bis,
    travel_radius_km: reise.radius_km,
  }
