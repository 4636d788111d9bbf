import type { Wartend } from '@/shell/ausgang/auftrag'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import { neuerName } from '@/shell/daten/neuerName'
import { pfad } from '@/shell/daten/pfad'

const REIHE = 'gesehen'

const weg = (id: string) => pfad`/me/chatmedien/${id}/gesehen`

const darin = (id: string) => (einer: Pick<Wartend, 'ruf'>) => einer.ruf.weg === weg(id)

/**
 * Notes on the device that a picture was shown which opens once, and reports it until the back end knows: neither a
 * cut line nor the end of the app opens it twice.
 */
export const gesehenMelden = (id: string): Promise<boolean> =>
  ausgang.dazu({ id: neuerName(), reihe: REIHE, ruf: { weg: weg(id), felder: {} }, bild: null })

/** Whether this device has shown it, though the back end may not know yet. */
export const useGesehen = (id: string): boolean => useWartende(REIHE).some(darin(id))

/** The same after what the device keeps has been read. */
export async function schonGesehen(id: string): Promise<boolean> {
  await ausgang.geladen()
  return ausgang.alle().some(darin(id))
}
