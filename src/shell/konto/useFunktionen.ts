import { useQuery } from '@tanstack/react-query'
import { useCallback } from 'react'
import { useFokus } from '@/platform/useFokus'
import { leitung } from '../daten/leitung'
import type { Funktion, Funktionen } from '../typen'
import { useHinsehen } from '../useHinsehen'
import { funktionenAbfrage, funktionenLaden } from './funktionen'
import { useKonto } from './KontoProvider'

const KEINE: Funktionen = {}

/** What this account may see. A key that the back end does not name is off. */
export function useFunktionen() {
  const { token } = useKonto()
  const { data = KEINE } = useQuery(funktionenAbfrage(token))

  useHinsehen(funktionenLaden)
  // Opened on a dead line.
  useFokus(useCallback(() => leitung.hoeren(funktionenLaden), []))

  return {
    an: (funktion: Funktion) => data[funktion]?.an === true,
    vorschau: (funktion: Funktion) => data[funktion]?.vorschau === true,
    geladen: Object.keys(data).length > 0,
  }
}
