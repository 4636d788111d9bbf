import type { Wartend } from '@/shell/ausgang/auftrag'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import { pfad } from '@/shell/daten/pfad'
import { neuerName } from '@/shell/daten/senden/neuerName'
import type { Medium } from '../typen'

const REIHE = 'gesehen'

const weg = (id: string) => pfad`/me/chatmedien/${id}/gesehen`

/** A report that has arrived stands in only for a record that still offers the look which it was about. */
export const zaehltFuer =
  (md: Medium) =>
  ({ ruf, bild, angekommen }: Pick<Wartend, 'ruf' | 'bild' | 'angekommen'>): boolean =>
    ruf.weg === weg(md.id) && (!angekommen || (bild === 'nochmal' ? md.nochmal : md.sichtbar) === true)

/**
 * Notes on the device that a picture was shown which opens once, and reports it until the back end knows: neither a
 * cut line nor the end of the app opens it twice.
 */
export const gesehenMelden = ({ id, sichtbar }: Medium): Promise<boolean> =>
  ausgang.dazu({
    id: neuerName(),
    reihe: REIHE,
    ruf: { weg: weg(id), felder: {} },
    bild: sichtbar ? 'sichtbar' : 'nochmal',
    beliebigOft: true,
  })

/** Whether this device has shown it, though the back end may not know yet. */
export const useGesehen = (md: Medium): boolean => useWartende(REIHE).some(zaehltFuer(md))

/** The same after what the device keeps has been read. */
export async function schonGesehen(md: Medium): Promise<boolean> {
  await ausgang.geladen()
  return ausgang.alle().some(zaehltFuer(md))
}
