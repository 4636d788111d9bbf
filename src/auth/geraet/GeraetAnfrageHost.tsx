import { useEffect, useRef, useState } from 'react'
import { beiPush } from '@/platform/push/push'
import { sichtbar } from '@/platform/sichtbar'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { immerWieder } from '@/shell/daten/immerWieder'
import { nachgeladen } from '@/shell/nachgeladen'
import type { NeuesGeraet } from '../typen'
import type { GezeigteAnfrage } from './GeraetAnfrage'

const GeraetAnfrage = nachgeladen(async () => (await import('./GeraetAnfrage')).GeraetAnfrage)

const ALLE_MS = 15_000

/** Asks on a device that is signed in whether a new one may join it. */
export function GeraetAnfrageHost({ token }: { token: string }) {
  const [anfrage, setAnfrage] = useState<GezeigteAnfrage>()
  const gezeigt = useRef(new Set<string>())
  const offen = anfrage !== undefined

  useEffect(() => {
    // Once it is answered the next one shows at once: it may be the member's own.
    if (offen) return
    let da = true
    async function nachsehen() {
      if (!sichtbar()) return
      try {
        const { anfragen = [] } = await api<{ anfragen?: NeuesGeraet[] }>(
          '/me/geraet-anfragen',
          'GET',
          undefined,
          { token },
        )
        const neue = anfragen.find(({ id }) => !gezeigt.current.has(id))
        if (!da || !neue) return
        // One code for all is one question.
        for (const { id } of neue.nur_code ? anfragen : [neue]) gezeigt.current.add(id)
        const mehrere = anfragen.length > 1
        setAnfrage({ ...neue, mehrere, nur_code: neue.nur_code || mehrere })
      } catch (grund) {
        const abgemeldet = grund instanceof ApiFehler && grund.status === 403
        if (__DEV__ && !abgemeldet) console.warn('[geraet]', grund)
      }
    }
    nachsehen()
    const ende = immerWieder(nachsehen, ALLE_MS)
    // The notification comes sooner than the next look.
    const ohnePush = beiPush((daten) => {
      if ((daten as { art?: unknown } | null)?.art === 'anmeldung') nachsehen()
    })
    return () => {
      da = false
      ende()
      ohnePush()
    }
  }, [token, offen])

  return anfrage ? (
    <GeraetAnfrage key={anfrage.id} anfrage={anfrage} onZu={() => setAnfrage(undefined)} />
  ) : null
}
