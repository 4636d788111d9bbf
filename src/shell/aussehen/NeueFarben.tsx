import { useIsFocused } from 'expo-router'
import { createContext, Fragment, type ReactNode, use, useState } from 'react'
import { useKonto } from '../konto/KontoProvider'
import { useSprache } from '../texte'
import { SchirmVorn } from '../wege/SchirmVorn'
import { RollstandCtx, rollstand } from './rollstand'
import { ThemaCtx } from './ThemaCtx'

/** What runs on the screen around, and how to say that it may change now; see `useLaeuft`. */
export const LaufendesCtx = createContext({ laufendes: new Set<string>(), nachholen: () => {} })

/**
 * Around each screen of a navigator: new colours and a new language mount the screen anew, so that no part keeps the
 * old ones, while the navigator stays and with it the way back. What runs on a screen goes on; the screen then takes
 * them as the member leaves it or comes back, or at its end if that leaves nothing to lose. Nothing goes on into another
 * account.
 */
export function NeueFarben({ children }: { children: ReactNode }) {
  const { hell, akzent } = use(ThemaCtx)
  const aussehen = `${hell} ${akzent} ${useSprache()}`
  const [beendet, setBeendet] = useState(0)
  const vorn = useIsFocused()
  const anlass = `${aussehen} ${vorn} ${beendet}`
  const { gewechselt } = useKonto()
  const [hier] = useState(() => ({
    laufendes: new Set<string>(),
    nachholen: () => setBeendet((bisher) => bisher + 1),
  }))
  const [rolle] = useState(rollstand)
  const [stand, setStand] = useState({ anlass, aussehen })

  if (stand.anlass !== anlass) {
    setStand({ anlass, aussehen: hier.laufendes.size ? stand.aussehen : aussehen })
  }
  return (
    <LaufendesCtx value={hier}>
      <RollstandCtx value={{ aussehen: stand.aussehen, rolle }}>
        <SchirmVorn value={vorn}>
          <Fragment key={`${stand.aussehen} ${gewechselt}`}>{children}</Fragment>
        </SchirmVorn>
      </RollstandCtx>
    </LaufendesCtx>
  )
}
