import type { CodeArt } from '../../src/promoter/typen'
import { eintrag } from '../../src/shell/eintrag'
import { lesbarerCode } from '../kennung'
import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'

/** The member whose friend code ("f") or promoter code ("p") it is. */
export function codeInhaber(
  { promoter, mitglieder }: Zustand,
  art: unknown,
  code: unknown,
): Mitglied | undefined {
  return eintrag(mitglieder, eintrag(eintrag(promoter.codes, art) ?? {}, String(code).toUpperCase()))
}

/** The member's code of this kind, if they have one. */
export const codeVon = ({ promoter }: Zustand, art: CodeArt, id: string): string | undefined =>
  Object.entries(promoter.codes[art]).find(([, mitglied]) => mitglied === id)?.[0]

/** Gives the member a code of their own; every account has a friend code. */
export function codeVergeben({ promoter }: Zustand, art: CodeArt, id: string): string {
  const code = lesbarerCode(7)
  promoter.codes[art][code] = id
  return code
}
