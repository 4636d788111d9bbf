import { useEffect, useSyncExternalStore } from 'react'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { useKonto } from '@/shell/konto/KontoProvider'

/** Each account has its own: whoever signs in next on this device has put nothing away. */
const ort = (konto: string) => `velun_vk_aus.${konto}`

const kreis = hoererkreis()
/** By account, for the whole app; not known before the first card has asked the store. */
const aus = new Map<string, boolean>()

/** Whether the member has put the share card away, undefined until that is known; and how to do so, or show it again. */
export function useAus(): [aus: boolean | undefined, setzen: (neu: boolean) => void] {
  const konto = useKonto().me?.id ?? ''
  useEffect(() => {
    if (aus.has(konto)) return
    lesen(ort(konto))
      .catch(() => null)
      .then((wert) => {
        // A tap may have decided meanwhile.
        if (!aus.has(konto)) aus.set(konto, wert === '1')
        kreis.melden()
      })
  }, [konto])
  return [
    useSyncExternalStore(kreis.hoeren, () => aus.get(konto)),
    (neu) => {
      aus.set(konto, neu)
      kreis.melden()
      ;(neu ? schreiben(ort(konto), '1') : loeschen(ort(konto))).catch(() => undefined)
    },
  ]
}
