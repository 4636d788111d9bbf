import type { Mensch } from './mensch'

const GRUPPE: Record<string, string> = { frau: 'frauen', mann: 'maenner', andere: 'divers' }
const ALLE = Object.keys(GRUPPE).length

/** Whether somebody is among those whom a member has named: for love (`seeking`), or for everything else. */
export function trifft(ich: Mensch, wer: Mensch, wo: 'seeking' | 'nur_mit'): boolean {
  const gruppen = ich[wo]
  const seine = GRUPPE[wer.geschlecht]
  return seine ? gruppen.includes(seine) : gruppen.length === ALLE
}
