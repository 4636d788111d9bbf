import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { useKonto } from '@/shell/konto/KontoProvider'
import { START_KAMERA, startMitKamera } from '@/shell/leiste/startKamera'

/** Whether the app opens on the camera, on this device. */
export function useStartKamera(): [an: boolean, setzen: (an: boolean) => void] {
  const nurChat = useKonto().me?.nur_chat ?? false
  const [gespeichert, setGespeichert] = useState<string | null>(null)
  useEffect(() => {
    lesen(START_KAMERA).then(setGespeichert, () => undefined)
  }, [])
  return [
    startMitKamera(gespeichert, nurChat),
    (an) => {
      const wert = an ? '1' : '0'
      setGespeichert(wert)
      schreiben(START_KAMERA, wert).catch(() => undefined)
    },
  ]
}
