import { useState } from 'react'
import type { Fixiert, Nachricht } from '../typen'
import type { nachrichtTaten } from './nachrichtTaten'

/** What both have pinned, and which of it shows. */
export function useFixierte(
  liste: readonly Fixiert[] = [],
  { fixieren }: Pick<ReturnType<typeof nachrichtTaten>, 'fixieren'>,
) {
  const [nummer, setNummer] = useState(0)
  return {
    liste,
    nummer,
    weiter: () => setNummer((nummer + 1) % liste.length),
    istFixiert: (nachricht?: Nachricht) => liste.some(({ id }) => id === nachricht?.id),
    /** The one just pinned comes first. */
    async fixieren(eintrag: Pick<Nachricht, 'id'>, an: boolean) {
      if (await fixieren(eintrag, an)) setNummer(0)
    },
  }
}
