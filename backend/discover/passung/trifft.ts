import { gruppenListe } from '../../../src/profile/felder/feldwert'
import type { Mensch } from './mensch'

const GRUPPE: Record<string, string> = { frau: 'frauen', mann: 'maenner', andere: 'divers' }

/** Whether somebody is among those whom a member has named: for love (`seeking`), or for everything else. */
export function trifft({ angaben }: Mensch, wer: Mensch, wo: 'seeking' | 'nur_mit'): boolean {
  const gruppen = gruppenListe(angaben[wo])
  const seine = GRUPPE[wer.geschlecht]
  return seine ? gruppen.includes(seine) : gruppen.length === Object.keys(GRUPPE).length
}
