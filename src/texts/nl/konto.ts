import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'Voorwaarden & privacy',
  z_sensibel: 'Gevoelige profielvelden',
  z_biometrie: 'Selfieverificatie (biometrie)',
  z_standort: 'Locatie',
  z_marketing: 'Reclamemails',
  z_kontakte: 'Contacten vergelijken (app)',
  z_gesundheit: 'Gezondheidsgegevens (ruimte Gezondheid)',
  z_geschuetzt_bilder: 'AI-beeldcontrole in het beschermde gedeelte',
  logout: 'Uitloggen',
  titel: 'Mijn account',
}
