import { useCallback, useEffect, useState } from 'react'
import { useColorScheme } from 'react-native'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { type Thema, themaAnwenden } from '../thema'
import type { Wirksam } from '../typen'
import { darstellungHoeren, darstellungLokal, modusMelden } from './darstellung'

const SCHLUESSEL = 'velun_thema'

const speichern = (thema: Thema) => schreiben(SCHLUESSEL, thema).catch(() => undefined)

/** The account's mode, else the one stored on this device, else dark. */
export function themaWahl(gespeichert: string | null, wirksam: Wirksam | null): Thema {
  if (wirksam?.modus) return wirksam.modus
  return gespeichert === 'hell' || gespeichert === 'system' ? gespeichert : 'dunkel'
}

/** The theme in force, applied to the palette at every draw; `gelesen` once the stored one is known. */
export function useThema() {
  const systemHell = useColorScheme() === 'light'
  const [gelesen, setGelesen] = useState(false)
  const [thema, setThema] = useState<Thema>('dunkel')
  const [akzent, setAkzent] = useState('')

  useEffect(() => {
    const ende = darstellungHoeren((wirksam) => {
      setAkzent(wirksam?.akzent_wert ?? '')
      if (!wirksam?.modus) return
      setThema(wirksam.modus)
      speichern(wirksam.modus)
    })
    Promise.all([lesen(SCHLUESSEL), darstellungLokal()])
      .then(([gespeichert, wirksam]) => {
        setThema(themaWahl(gespeichert, wirksam))
        setAkzent(wirksam?.akzent_wert ?? '')
      })
      .catch(() => undefined)
      .finally(() => setGelesen(true))
    return ende
  }, [])

  const setzen = useCallback((neu: Thema) => {
    setThema(neu)
    speichern(neu)
    modusMelden(neu)
  }, [])

  const hell = themaAnwenden(thema, systemHell, akzent)
  return { gelesen, thema, setzen, hell, akzent }
}
