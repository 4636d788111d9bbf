import { useEffect, useRef, useState } from 'react'
import type { GewaehltesMedium } from '@/media/senden/gewaehlt'
import { spueren } from '@/platform/haptik'
import { mikrofonErlauben, mikrofonErlaubt } from '@/platform/kamera/erlaubnis'
import type { Sucherkamera } from '@/platform/kamera/Sucherbild'
import { t } from '@/shell/texte'
import { useTonFrei } from '@/shell/ton/tonFrei'
import { aufnahme } from '../aufnahme'
import type { Tat } from './ausloeser'
import { useAusloeser } from './useAusloeser'
import type { Einstellungen } from './Werkzeugspalte'

/** A shorter film is a photo that took too long. */
const KUERZESTE_S = 0.6
const WEISS_MS = 220

interface Wohin {
  onFertig: (aufnahme: GewaehltesMedium) => void
  onFehler: (text: string) => void
}

/** The camera with its shutter; a film has at most so many seconds. */
export function useSucher(
  { vorn, blitz, timer }: Einstellungen,
  hoechstens: number,
  { onFertig, onFehler }: Wohin,
) {
  const kamera = useRef<Sucherkamera>(null)
  const [erlaubt, setErlaubt] = useState(false)
  const tonFrei = useTonFrei()
  /** Lights the face before the front camera, which has no flash. */
  const [weiss, setWeiss] = useState(false)
  const { phase, noch, geschieht } = useAusloeser({ timer, mikrofon: erlaubt }, tun)

  useEffect(() => {
    mikrofonErlaubt().then(setErlaubt)
  }, [])

  function tun(tat: Tat) {
    if (tat === 'knipsen') knipsen()
    else if (tat === 'filmen') filmen()
    else if (tat === 'stoppen') kamera.current?.stoppen()
    else fragen()
  }

  async function fragen() {
    const ja = await mikrofonErlauben()
    setErlaubt(ja)
    geschieht(ja ? 'erlaubt' : 'verweigert')
  }

  async function knipsen() {
    try {
      if (blitz && vorn) {
        setWeiss(true)
        await new Promise((weiter) => setTimeout(weiter, WEISS_MS))
      }
      const bild = await kamera.current?.foto()
      if (bild) onFertig(aufnahme(bild))
    } catch {
      onFehler(t('snap.foto_fehler', 'Das Foto ging nicht — versuch es nochmal.'))
    }
    setWeiss(false)
    geschieht('fertig')
  }

  async function filmen() {
    const beginn = Date.now()
    spueren('wurf')
    try {
      const datei = await kamera.current?.filmen(Math.max(1, Math.floor(hoechstens)))
      const dauer = Math.min((Date.now() - beginn) / 1000, hoechstens)
      if (dauer < KUERZESTE_S) onFehler(t('snap.zu_kurz', 'Zu kurz — halte länger für ein Video.'))
      else if (datei) onFertig(aufnahme(datei, dauer))
    } catch {
      onFehler(t('snap.video_fehler', 'Das Video ging nicht — halte den Auslöser nochmal.'))
    }
    geschieht('fertig')
  }

  return {
    kamera,
    noch,
    geschieht,
    weiss,
    stumm: !erlaubt || !tonFrei,
    zaehlt: phase === 'zaehlt',
    filmt: phase === 'filmt',
    /** It films, or gets ready to, or ends: nothing else can be done. */
    film: phase === 'wartet' || phase === 'filmt' || phase === 'stoppt',
  }
}
