import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'

/** The member to whom a number in E.164 form belongs. */
export const mitNummer = ({ mitglieder }: Zustand, nummer: string): Mitglied | undefined =>
  Object.values(mitglieder).find((mitglied) => mitglied.nummer === nummer)
