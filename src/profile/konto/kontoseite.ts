import { createContext, use } from 'react'
import { useTun } from '@/shell/daten/useTun'

interface Kontoseite {
  /** The page has one line for what went wrong on it; the empty text clears it. */
  melden: (fehler: string) => void
  /** Loads the account and all that the page shows. */
  kontoNeuLaden: () => Promise<void>
}

/** What the account screen offers its cards. */
export const KontoseiteCtx = createContext<Kontoseite>({
  melden: () => undefined,
  kontoNeuLaden: async () => undefined,
})

export const useKontoseite = () => use(KontoseiteCtx)

/** What a tap on a card changes about the account, which is then loaded anew; not after `false`, as nothing has changed. */
export function useKontoTun() {
  const { melden, kontoNeuLaden } = useKontoseite()
  const { tu, laeuft } = useTun(melden)
  return {
    laeuft,
    tu: (aktion: () => Promise<unknown>) =>
      tu(async () => {
        if ((await aktion()) !== false) await kontoNeuLaden()
      }),
  }
}
