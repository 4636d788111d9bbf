import { type ComponentType, lazy, Suspense, useState } from 'react'
import { imVoraus, langeRuhe } from '@/platform/app/nachladen'

const ausstehend = new Set<() => Promise<unknown>>()

/**
 * A component whose code comes only once it is `gebraucht`, for what shows when something arrives or is tapped. It
 * then stays mounted, so that it can fade out.
 */
export function nachgeladen<P extends object>(
  holen: () => Promise<ComponentType<P>>,
  gebraucht: (props: P) => boolean = () => true,
): ComponentType<P> {
  ausstehend.add(holen)
  const Teil = lazy(async () => ({ default: await holen() })) as unknown as ComponentType<P>
  return function Nachgeladen(props: P) {
    const [war, setWar] = useState(false)
    const jetzt = gebraucht(props)
    if (jetzt && !war) setWar(true)
    return jetzt || war ? (
      <Suspense>
        <Teil {...props} />
      </Suspense>
    ) : null
  }
}

/**
 * Fetches what may be needed next, for a tap without a wait or a connection. Not before the first screen rests, and one
 * after the other, so that what the member does meanwhile stays smooth.
 */
export async function vorausladen(): Promise<void> {
  for (const holen of ausstehend) {
    await langeRuhe()
    ausstehend.delete(holen)
    // What fails is fetched again with its first use.
    await imVoraus(holen).catch(() => undefined)
  }
}
