import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from '../aufraeumen'
import { anfragen } from './anfragen'
import { angemeldete } from './angemeldete'
import { schluessel } from './schluessel'
import type { Geraetanfrage, Schluessel } from './typen'

const tabellen = {
  /** By the hash of the id that the new device holds. Not saved: they hold codes in clear. */
  anfragen: tabelle<Geraetanfrage>(
    { ids: [], mitglied: '', ziel: '', geraet: '', code: '', versuche: 0, stand: 'offen', bis: 0 },
    { wessen: { mitglied: 'zugang' }, fluechtig: true },
  ),
  schluessel: tabelle<Schluessel>(
    { mitglied: '', hash: '', anmeldung: '', geraet: '', seit: 0 },
    { wessen: { mitglied: 'zugang' } },
  ),
}

/** New devices: let in by another one, or by a key of their own. */
export const geraete: Teil<typeof tabellen> = {
  tabellen,
  routen: [anfragen, angemeldete, schluessel],
  faellig: ({ geraete: { anfragen } }) => aufraeumen(anfragen),
}
