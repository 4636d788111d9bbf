import { demoVerifiziert } from '../../saat/verifiziert'
import type { Teil } from '../../Teil'
import { tabelle, wert } from '../../tabelle'
import { nach } from './nachTrennung'
import { selfiepruefung, selfiepruefungTeil } from './selfiepruefung'
import type { Befund, Selfiestand } from './typen'
import { verifikation as routen } from './verifikation'

const tabellen = {
  /** By member. */
  selfies: tabelle<Selfiestand>({ verfehlt: 0 }, { wessen: { $: 'eigen' }, dateien: ['selfie'] }),
  /** What the development page lets the next comparison find. */
  naechster: wert<Befund>('gut', { wessen: {} }),
}

/** The selfies by which members prove who they are. */
export const verifikation: Teil<typeof tabellen> = {
  tabellen,
  nach,
  routen: [routen],
  demo: demoVerifiziert,
  entwicklung: { routen: selfiepruefung, zeigen: (c) => selfiepruefungTeil(c.get('zustand')) },
}
