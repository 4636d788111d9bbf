import { lesen, schreiben } from '@/platform/speicher'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'

const SCHLUESSEL = 'velun_pimo_figur_aus'

/** Whether the member has switched Pimo's guide off on this phone, perhaps in another window. */
export const pimoFigurAus = async (): Promise<boolean> => (await lesen(SCHLUESSEL).catch(() => null)) === '1'

/** Switches it for every screen at once, and for the account first where that keeps it too. */
export async function pimoFigurSetzen(neu: boolean, amKonto: boolean): Promise<void> {
  if (amKonto) await api('/wibo/mini', 'PUT', { aus: neu })
  await schreiben(SCHLUESSEL, neu ? '1' : '0').catch(() => undefined)
  await abfragen.resetQueries({ predicate: ({ queryKey }) => queryKey[1] === 'wibo' })
}
