import { useEffect, useRef, useState } from 'react'
import { beiPush } from '@/platform/push/push'
import { sichtbar } from '@/platform/sichtbar'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { immerWieder } from '@/shell/daten/immerWieder'
import { nachgeladen } from '@/shell/nachgeladen'
import type { NeuesGeraet } from '../typen'

const GeraetAnfrage = nachgeladen(async () => (await import('./GeraetAnfrage')).GeraetAnfrage)

const ALLE_MS = 15_000

/** Asks on a device that is signed in whether a new one may join it. */
export function GeraetAnfrageHost({ token }: { token: string }) {
  const [anfrage, setAnfrage] = useState<NeuesGeraet>()
  const gezeigt = useRef(new Set<string>())
  const offen = useRef(false)

  useEffect(() => {
    let da = true
    async function nachsehen() {
      if (offen.current || !sichtbar()) return
      try {
        const { anfragen = [] } = await api<{ anfragen?: NeuesGeraet[] }>(
          '/me/geraet-anfragen',
          'GET',
          undefined,
          {
            token,
          },
        )
        const neue = anfragen.find(({ id }) => !gezeigt.current.has(id))
        if (!da || !neue || offen.current) return
        gezeigt.current.add(neue.id)
        offen.current = true
        setAnfrage(neue)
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
  }, [token])

  function zu() {
    offen.current = false
    setAnfrage(undefined)
  }
  return anfrage ? <GeraetAnfrage key={anfrage.id} anfrage={anfrage} onZu={zu} /> : null
}
