import { getConnInfo } from '@hono/node-server/conninfo'
import { Abweisung } from '../Abweisung'
import { hash } from '../kennung'
import { jetzt } from '../uhr'
import type { Anfrage } from '../umgebung'

const FRIST_MS = 10 * 60_000

/** Ends the call of a stranger who has asked for the same kind of thing too often. */
export function bremsen(c: Anfrage, was: string, hoechstens: number): void {
  const { suchen } = c.get('zustand').promoter
  const ab = jetzt() - FRIST_MS
  for (const [wer, zeiten] of Object.entries(suchen)) {
    suchen[wer] = zeiten.filter((wann) => wann > ab)
    if (!suchen[wer].length) delete suchen[wer]
  }
  const wer = `${was}:${hash(adresse(c))}`
  const bisher = suchen[wer] ?? []
  if (bisher.length >= hoechstens) {
    throw new Abweisung(429, 'Das waren viele Suchen in kurzer Zeit. Bitte warte ein paar Minuten.')
  }
  suchen[wer] = [...bisher, jetzt()]
}

/** Tests call without a connection. */
const adresse = (c: Anfrage): string => (c.env ? (getConnInfo(c).remote.address ?? '') : '')
