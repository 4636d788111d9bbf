import type { CodeArt } from '../../src/promoter/typen'
import { eintrag } from '../../src/shell/eintrag'
import { geht } from '../friends/zeigen'
import { lesbarerCode } from '../kennung'
import { verzeichnis } from '../lager/verzeichnis'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'
import { codeGilt } from './rolle/stand'

/** The member whose friend code ("f") or promoter code ("p") it is; nobody is invited by whoever is leaving. */
export function codeInhaber(zustand: Zustand, art: unknown, code: unknown): Mitglied | undefined {
  const { promoter, mitglieder } = zustand
  const gross = text(code).toUpperCase()
  const inhaber = eintrag(eintrag(promoter.codes, art) ?? {}, gross)
  if (art === 'p' && !codeGilt(zustand, inhaber ?? '')) return undefined
  const wer = eintrag(mitglieder, inhaber ?? (art === 'f' ? eintrag(promoter.suchcodes, gross) : undefined))
  return wer && !geht(zustand, wer.id) ? wer : undefined
}

/** Whether the code was found by a search, which the member behind it knows nothing of. */
export const ausSuche = ({ promoter }: Zustand, code: unknown): boolean =>
  eintrag(promoter.suchcodes, text(code).toUpperCase()) !== undefined

const nachInhaber = verzeichnis<string>((mitglied) => mitglied)

/** What a search gives out in place of the member's friend code, which is theirs to hand on. */
export function suchcode({ promoter }: Zustand, id: string): string {
  const bisher = nachInhaber(promoter.suchcodes, id)[0]?.[0]
  const code = bisher ?? lesbarerCode(9)
  promoter.suchcodes[code] = id
  return code
}

/** The member's code of this kind, if they have one. */
export const codeVon = ({ promoter }: Zustand, art: CodeArt, id: string): string | undefined =>
  nachInhaber(promoter.codes[art], id)[0]?.[0]

/** Gives the member a code of their own; every account has a friend code. */
export function codeVergeben({ promoter }: Zustand, art: CodeArt, id: string): string {
  const code = lesbarerCode(7)
  promoter.codes[art][code] = id
  return code
}
