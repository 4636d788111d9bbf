import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { OHNE_TIPP } from '@/platform/teilen/ohneTipp'
import type { Handykontakt } from '../kontakteLesen'

export type Kanal = 'whatsapp' | 'sms'

/** The phone shows the app again before it takes the next link. */
const PAUSE_MS = 700

/**
 * Invites one after the other. Back from the app that sent the invitation, the next one opens by itself; in a browser
 * by a tap.
 */
export function useReihe(einladen: (wer: Handykontakt, kanal: Kanal) => void) {
  const [reihe, setReihe] = useState<{ rest: readonly Handykontakt[]; kanal: Kanal }>()
  const unterwegs = useRef(false)
  const uhr = useRef<ReturnType<typeof setTimeout>>(undefined)

  function oeffnen(leute: readonly Handykontakt[], kanal: Kanal) {
    clearTimeout(uhr.current)
    const [wer, ...rest] = leute
    if (!wer) return
    unterwegs.current = true
    setReihe(rest.length ? { rest, kanal } : undefined)
    einladen(wer, kanal)
  }
  const naechster = () => reihe && oeffnen(reihe.rest, reihe.kanal)
  const vonSelbst = useEffectEvent(naechster)

  useEffect(() => {
    const ende = beiSicht((da) => {
      if (!da || !unterwegs.current) return
      unterwegs.current = false
      if (OHNE_TIPP) uhr.current = setTimeout(() => vonSelbst(), PAUSE_MS)
    })
    return () => {
      ende()
      clearTimeout(uhr.current)
    }
  }, [])

  function stoppen() {
    clearTimeout(uhr.current)
    unterwegs.current = false
    setReihe(undefined)
  }

  return { rest: reihe?.rest, starten: oeffnen, naechster, stoppen }
}
