import { lesen, schreiben } from '@/platform/speicher/speicher'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'

/** Each account has its own: whoever signs in next on this phone still has their guide. */
const ort = (konto: string) => `velun_pimo_figur_aus.${konto}`

/** Whether the member has switched Pimo's guide off on this phone, perhaps in another window. */
export const pimoFigurAus = async (konto: string): Promise<boolean> =>
  (await lesen(ort(konto)).catch(() => null)) === '1'

/** Switches it for every screen at once, and for the account first where that keeps it too. */
export async function pimoFigurSetzen(konto: string, neu: boolean, amKonto: boolean): Promise<void> {
  if (amKonto) await api('/wibo/mini', 'PUT', { aus: neu })
  await schreiben(ort(konto), neu ? '1' : '0').catch(() => undefined)
  await abfragen.resetQueries({ predicate: ({ queryKey }) => queryKey[1] === 'wibo' })
}
