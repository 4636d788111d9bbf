import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { useVorrang } from '@/shell/kit/blatt/Vorrang'
import { type Ereignis, type Phase, RUHT, schritt, type Tat, type Umstaende } from './ausloeser'

/** What the clock brings about, and when. */
const VON_SELBST: Partial<Record<Phase, [ms: number, ereignis: Ereignis]>> = {
  gedrueckt: [280, 'gehalten'],
  wartet: [1500, 'bereit'],
  zaehlt: [1000, 'sekunde'],
}

const NOCHMAL_MS = 300

/** The shutter on this screen: `tun` does what comes of a press. */
export function useAusloeser(umstaende: Umstaende, tun: (tat: Tat) => void) {
  const [stand, setStand] = useState(RUHT)
  const jetzt = useRef(RUHT)
  const { phase } = stand
  const { verdeckt } = useVorrang()

  function geschieht(ereignis: Ereignis) {
    const [neu, tat] = schritt(jetzt.current, ereignis, umstaende)
    jetzt.current = neu
    setStand(neu)
    if (tat) tun(tat)
  }
  const vonSelbst = useEffectEvent(geschieht)
  const stoppen = useEffectEvent(() => tun('stoppen'))

  useEffect(() => {
    const [ms, ereignis] = VON_SELBST[stand.phase] ?? []
    if (!ereignis) return
    const uhr = setTimeout(() => vonSelbst(ereignis), ms)
    return () => clearTimeout(uhr)
  }, [stand])

  // A film that had not begun when it was stopped would go on.
  useEffect(() => {
    if (phase !== 'stoppt') return
    const uhr = setInterval(() => stoppen(), NOCHMAL_MS)
    return () => clearInterval(uhr)
  }, [phase])

  useEffect(() => {
    if (verdeckt) vonSelbst('unterbrochen')
    return beiSicht((da) => {
      if (!da) vonSelbst('unterbrochen')
    })
  }, [verdeckt])

  return { phase, noch: stand.noch, geschieht }
}
