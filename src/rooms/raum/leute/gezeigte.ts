import type { Raumnachricht } from '../../typen'

type Worte = Pick<Raumnachricht, 'von_mir' | 'wer' | 'name'>

/** Who writes with their profile, in the order of their first words and under their latest name. */
export function gezeigte(nachrichten: readonly Worte[]): { wer: string; name: string }[] {
  const namen = new Map<string, string>()
  for (const { von_mir, wer, name } of nachrichten) if (!von_mir && wer) namen.set(wer, name)
  return [...namen].map(([wer, name]) => ({ wer, name }))
}
