import { useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { Gespraechsantwort, Gespraechsstand, PimoStatus, Verstanden } from '../typen'
import { angekommen, dazu, laeuftNoch } from './antwort'

const antwortSenden = (antwort: Gespraechsantwort) =>
  api<Gespraechsstand>('/me/pimo/gespraech/antwort', 'POST', antwort)

const bestaetigen = (eines: Verstanden, ok: boolean) =>
  api<{ offen?: Verstanden[] }>('/me/pimo/gespraech/bestaetigen', 'POST', [{ ...eines, ok }])

/** How it stands between Pimo and the member, with the talk that is going on. */
interface Lage extends PimoStatus {
  stand?: Gespraechsstand
}

async function lageLaden(): Promise<Lage> {
  const status = await api<PimoStatus>('/me/pimo/status')
  if (!laeuftNoch(status)) return status
  return { ...status, stand: await api<Gespraechsstand>('/me/pimo/gespraech', 'POST') }
}

/** What was understood is part of the talk, until the member has said yes or no to it. */
const mitStand = (stand: Gespraechsstand): Lage => ({
  einwilligung: true,
  gespraech: { fertig: stand.fertig && !stand.pending?.length },
  stand,
})

/** Any number of places may have it: it is one record. */
export const useLage = () => useDaten<Lage>('/me/pimo/status', { laden: lageLaden })

interface Hoerer {
  /** The member answers. */
  onSenden?: () => void
  /** Pimo goes on. */
  onAntwort?: (stand: Gespraechsstand) => void
}

/** The talk with Pimo, which goes on wherever the member meets it. */
export function useGespraech({ onSenden, onAntwort }: Hoerer = {}) {
  const lage = useLage()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [eingabe, setEingabe] = useState('')
  const [unterwegs, setUnterwegs] = useState('')
  const [entschieden, setEntschieden] = useState<readonly string[]>([])
  const stand = lage.daten?.stand
  useLaeuft(laeuft)

  const setzen = (neu: Gespraechsstand) => lage.ersetzen(() => mitStand(neu))

  /** `eigene` words that don't arrive go back into the field; a suggested answer stands there again by itself. */
  function antworten(text: string, eigene = true) {
    const antwort = text.trim()
    if (!stand || stand.fertig || !antwort) return
    const zurueck = () => eigene && setEingabe((getippt) => dazu(antwort, getippt))
    let dran = false
    tu(async () => {
      dran = true
      onSenden?.()
      setUnterwegs(antwort)
      try {
        const neu = await antwortSenden({ text: antwort, frage: stand.frage })
        await setzen(neu)
        if (!angekommen(neu, antwort)) zurueck()
        onAntwort?.(neu)
      } catch (grund) {
        zurueck()
        throw grund
      } finally {
        setUnterwegs('')
      }
    })
    // Another one is still on its way.
    if (!dran) zurueck()
  }

  function absenden() {
    if (laeuft) return
    setEingabe('')
    antworten(eingabe)
  }

  /** What was said may be corrected before it is sent. */
  const diktieren = (worte: string) => setEingabe((getippt) => dazu(getippt, worte))

  /** Gone from sight at once, and back if it fails. One after the other: each reply lists what is still open. */
  async function entscheiden(eines: Verstanden, ok: boolean) {
    setEntschieden((andere) => [...andere, eines.feld])
    try {
      await nacheinander('pimo bestaetigen', async () => {
        const { offen } = await bestaetigen(eines, ok)
        await lage.ersetzen((bisher) =>
          bisher?.stand ? mitStand({ ...bisher.stand, pending: offen }) : bisher,
        )
      })
    } catch (grund) {
      setFehler((grund as Error).message)
    } finally {
      setEntschieden((andere) => andere.filter((feld) => feld !== eines.feld))
    }
  }

  return {
    lage,
    stand,
    /** An answer that is on its way; the question has no others meanwhile. */
    unterwegs,
    /** What was understood and waits for a yes or no. */
    offen: stand?.pending?.filter(({ feld }) => !entschieden.includes(feld)) ?? [],
    laeuft,
    fehler,
    setFehler,
    eingabe,
    setEingabe,
    setzen,
    antworten,
    absenden,
    diktieren,
    entscheiden,
  }
}
