import { falten } from './falten'

/** Those whose name holds what a member has typed: all of them while that is nothing. */
export function mitNamen<T extends { name: string }>(alle: readonly T[], suche: string): T[] {
  const worte = falten(suche.trim())
  return alle.filter(({ name }) => falten(name).includes(worte))
}
