import { useEffect, useRef, useState } from 'react'
import { bytes } from './bytes'

export interface Quelle {
  uri: string
  headers?: Record<string, string>
}

interface Wie {
  einmal?: boolean
  onFehler?: () => void
}

interface Geholt {
  /** Where the page finds the bytes, once they are there. */
  adresse?: string
  holen: Promise<string>
  /** So many elements show it. */
  nutzer: number
}

/** So many pictures that nobody shows stay for the way back. */
const BEHALTEN = 60

/** By source object: `bildQuelle` gives the same one for the same picture and account. */
const geholte = new Map<Quelle, Geholt>()

/** A browser's picture can send no headers: the bytes are fetched, and it gets the page's own address of them. */
export function useGeschuetzt(quelle: Quelle | undefined, { einmal, onFehler }: Wie): Quelle | undefined {
  const [da, setDa] = useState<{ von: Quelle; uri: string }>()
  const fehler = useRef(onFehler)
  fehler.current = onFehler

  useEffect(() => {
    if (!quelle?.headers) return
    const geholt = geholte.get(quelle) ?? { holen: bytes(quelle, einmal), nutzer: 0 }
    geholte.set(quelle, geholt)
    geholt.nutzer++
    let gebraucht = true
    geholt.holen.then(
      (uri) => {
        geholt.adresse = uri
        if (gebraucht) setDa({ von: quelle, uri })
      },
      () => {
        geholte.delete(quelle)
        if (gebraucht) fehler.current?.()
      },
    )
    return () => {
      gebraucht = false
      geholt.nutzer--
      if (einmal) wegwerfen(quelle)
      else aufraeumen()
    }
  }, [quelle, einmal])

  if (!quelle?.headers) return quelle
  const uri = geholte.get(quelle)?.adresse ?? (da?.von === quelle ? da.uri : undefined)
  return uri ? { uri } : undefined
}

function aufraeumen(): void {
  const freie = [...geholte].filter(([, { nutzer }]) => nutzer === 0)
  for (const [quelle] of freie.slice(0, -BEHALTEN)) wegwerfen(quelle)
}

function wegwerfen(quelle: Quelle): void {
  geholte.get(quelle)?.holen.then(URL.revokeObjectURL, () => undefined)
  geholte.delete(quelle)
}
