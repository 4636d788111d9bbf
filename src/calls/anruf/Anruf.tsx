import { Redirect } from 'expo-router'
import { useInsertionEffect, useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useParameter } from '@/shell/useParameter'
import { Anrufgrund } from '../Anrufgrund'
import { type Anrufdaten, anrufdaten, anrufVergessen } from '../anrufdaten'
import { Anrufbildschirm } from './Anrufbildschirm'
import { type Anruf as Laufender, neuerAnruf } from './neuerAnruf'
import { postFuer } from './post'

/** A call of two. It begins with a tap of the member's: a link or a reload leads to the list of calls. */
export function Anruf() {
  const { id = '' } = useParameter<{ id?: string }>()
  const [daten] = useState(() => anrufdaten(id))
  return daten ? <Laufend id={id} daten={daten} /> : <Redirect href="/anrufe" />
}

function Laufend({ id, daten }: { id: string; daten: Anrufdaten }) {
  const [anruf, setAnruf] = useState<Laufender>()
  useLaeuft(true)

  // Unlike other effects it stays while the screen is hidden behind others, and so does the call.
  useInsertionEffect(() => {
    const neuer = neuerAnruf(daten, postFuer(id))
    // React lets nothing be drawn from here.
    queueMicrotask(() => setAnruf(neuer))
    return () => {
      anrufVergessen(id)
      neuer.auflegen()
    }
  }, [id, daten])

  return anruf ? <Anrufbildschirm id={id} anruf={anruf} daten={daten} /> : <Anrufgrund />
}
