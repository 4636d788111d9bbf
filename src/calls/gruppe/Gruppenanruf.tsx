import { useEffect, useInsertionEffect, useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { pfad } from '@/shell/daten/pfad'
import { benachrichtigungenWeg } from '@/shell/push/aufraeumen'
import { useParameter } from '@/shell/useParameter'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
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
  const [imBrowser, setImBrowser] = useState(false)
  // It rings no longer.
  useEffect(() => void benachrichtigungenWeg({ gruppenanruf_id: id }), [id])

  /** The website's page of the call, above the app. */
  async function aufWebsite(kamera?: boolean) {
    setBeitritt(undefined)
    setImBrowser(true)
    const wie = kamera === undefined ? '' : `&kamera=${kamera ? 1 : 0}`
    await portalOeffnen(pfad`/gruppenanruf?id=${id}` + wie, true)
  }

  return beitritt ? (
    <Drin id={id} beitritt={beitritt} onWebsite={aufWebsite} />
  ) : (
    <Einladung id={id} imBrowser={imBrowser} onBeitreten={setBeitritt} onWebsite={aufWebsite} />
  )
}

interface DrinProps {
  id: string
  beitritt: Beitritt
  onWebsite: (kamera: boolean) => void
}

function Drin({ id, beitritt, onWebsite }: DrinProps) {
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

  return anruf ? <Gruppenbildschirm id={id} anruf={anruf} onWebsite={onWebsite} /> : <Anrufgrund />
}
