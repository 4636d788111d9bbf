import { useEffect, useState } from 'react'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { Ort } from '../typen'

const RUHE_MS = 300
const MIN_ZEICHEN = 2
const GEZEIGT = 6

/** The places of this name, once the member rests from typing. Each text has its own reply: a late one never shows. */
export function useOrte(text: string): Ort[] {
  const gesucht = text.trim()
  const [frage, setFrage] = useState('')
  useEffect(() => {
    const uhr = setTimeout(() => setFrage(gesucht), RUHE_MS)
    return () => clearTimeout(uhr)
  }, [gesucht])

  const sucht = gesucht.length >= MIN_ZEICHEN && frage.length >= MIN_ZEICHEN
  const { daten } = useDaten<Ort[]>(sucht ? ortsuche(frage) : null)
  return sucht ? (daten ?? []).slice(0, GEZEIGT) : []
}

export const ortsuche = (text: string): string => pfad`/orte?q=${text.trim()}`
