import { useEffect, useSyncExternalStore } from 'react'
import { lesen, loeschen, schreiben } from '@/platform/speicher'
import { hoererkreis } from '@/shell/daten/hoererkreis'

const SCHLUESSEL = 'velun_vk_aus'

const kreis = hoererkreis()
/** For the whole app; not known before the first card has asked the store. */
let aus: boolean | undefined

/** Hides the share card everywhere, or shows it again. */
export function ausSetzen(neu: boolean): void {
  aus = neu
  kreis.melden()
  ;(neu ? schreiben(SCHLUESSEL, '1') : loeschen(SCHLUESSEL)).catch(() => undefined)
}

/** Whether the member has put the share card away; undefined until that is known. */
export function useAus(): boolean | undefined {
  useEffect(() => {
    if (aus !== undefined) return
    lesen(SCHLUESSEL)
      .catch(() => null)
      .then((wert) => {
        // A tap may have decided meanwhile.
        aus ??= wert === '1'
        kreis.melden()
      })
  }, [])
  return useSyncExternalStore(kreis.hoeren, () => aus)
}
