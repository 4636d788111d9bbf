import { geaendert } from '../lager/nachsehen'
import type { Zustand } from '../zustand'

/** Names the members who may have left us, parted from or met each other, or are elsewhere than before. */
export function veraenderte(): (zustand: Zustand) => readonly string[] {
  const gruende = [
    geaendert(({ mitglieder }: Zustand) => mitglieder),
    geaendert(({ profile }: Zustand) => profile),
    geaendert(({ rooms }: Zustand) => rooms.themen),
    geaendert(
      ({ auth }: Zustand) => auth.sitzungen,
      ({ mitglied }) => [mitglied],
    ),
    geaendert(
      ({ friends }: Zustand) => friends.freundschaften,
      ({ von, an }) => [von, an],
    ),
    geaendert(
      ({ chats }: Zustand) => chats.blockiert,
      (wen, wer) => [wer, ...Object.keys(wen)],
    ),
    geaendert(
      ({ chats }: Zustand) => chats.chats,
      // In larger company others make no difference.
      ({ leute }) => (leute.length > 2 ? [] : leute),
    ),
  ]
  return (zustand) => gruende.flatMap((grund) => grund(zustand))
}
