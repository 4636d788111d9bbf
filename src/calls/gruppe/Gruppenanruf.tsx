import { useEffect, useInsertionEffect, useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { benachrichtigungenWeg } from '@/shell/push/aufraeumen'
import { useParameter } from '@/shell/useParameter'
import { Anrufgrund } from '../Anrufgrund'
import { type Beitritt, beitrittVergessen, gewollterBeitritt } from './beitritt'
import { Einladung } from './Einladung'
import { Gruppenbildschirm } from './Gruppenbildschirm'
import { gruppenpostFuer } from './gruppenpost'
import { type Gruppenanruf as Laufender, neuerGruppenanruf } from './neuerGruppenanruf'

/** A call of several. Unless a tap of the member's has led them in, it asks first whether they join. */
export function Gruppenanruf() {
  const { id = '' } = useParameter<{ id?: string }>()
  return <Dieser key={id} id={id} />
}

function Dieser({ id }: { id: string }) {
  const [beitritt, setBeitritt] = useState(() => gewollterBeitritt(id))
  // It rings no longer.
  useEffect(() => void benachrichtigungenWeg({ gruppenanruf_id: id }), [id])
  return beitritt ? <Drin id={id} beitritt={beitritt} /> : <Einladung id={id} onBeitreten={setBeitritt} />
}

function Drin({ id, beitritt }: { id: string; beitritt: Beitritt }) {
  const [anruf, setAnruf] = useState<Laufender>()
  useLaeuft(true)

  // Unlike other effects it stays while the screen is hidden behind others, and so does the call.
  useInsertionEffect(() => {
    const neuer = neuerGruppenanruf(beitritt, gruppenpostFuer(id))
    // React lets nothing be drawn from here.
    queueMicrotask(() => setAnruf(neuer))
    return () => {
      beitrittVergessen(id)
      neuer.verlassen()
    }
  }, [id, beitritt])

  return anruf ? <Gruppenbildschirm id={id} anruf={anruf} /> : <Anrufgrund />
}
