import { demoProfile } from '../saat/profile'
import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { fotopruefung, fotopruefungTeil } from './fotopruefung'
import { profile as routen } from './profile'
import type { MeinProfil } from './typen'
import { beigetreten } from './zustimmen'

const tabellen = tabelle<MeinProfil>(
  { angaben: {}, praeferenzen: {}, fotos: [], einwilligungen: {} },
  {
    wessen: { $: 'eigen' },
    dateien: ['firmenlogo', 'fotos.*.datei'],
    vereinen: (bleibt, geht) => {
      bleibt.angaben = { ...geht.angaben, ...bleibt.angaben }
      bleibt.fotos = [...bleibt.fotos, ...geht.fotos]
      // What was told under them comes along, and ends with them.
      for (const zweck of ['gesundheit', 'sensibel'] as const) {
        const eine = geht.einwilligungen[zweck]
        if (eine) bleibt.einwilligungen[zweck] ??= eine
      }
      const frueher = beigetreten(geht)
      const agb = bleibt.einwilligungen.agb_datenschutz
      if (agb && frueher !== undefined) agb.erstmals = Math.min(frueher, agb.erstmals ?? agb.seit)
    },
  },
)

/** A member's profile: what it says, its photos, and what the member has agreed to. */
export const profile: Teil<typeof tabellen> = {
  tabellen,
  routen: [routen],
  demo: (zustand) => {
    Object.assign(zustand.profile, demoProfile())
  },
  entwicklung: { routen: fotopruefung, zeigen: (c) => fotopruefungTeil(c.get('zustand')) },
}
