import type { Href } from 'expo-router'
import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { useGehen } from '@/shell/useGehen'
import { dazu } from '../gespraech/antwort'
import type { Supportaktion, Supportantwort, Supporteintrag, Supportverlauf } from './typen'
import { alsGemeldet, mitAntwort, nachAktion } from './verlauf'

/** The talk with the support, and what the member does in it. */
export function useSupport() {
  const gehen = useGehen()
  const verlauf = useDaten<Supportverlauf>('/me/support')
  const fragen = useTun()
  const handeln = useTun()
  const versuch = useVersuch()
  const [frage, setFrage] = useState('')
  const [unterwegs, setUnterwegs] = useState('')

  function senden() {
    const text = frage.trim()
    if (!text || fragen.laeuft) return
    setFrage('')
    setUnterwegs(text)
    fragen.tu(async () => {
      try {
        // The same words after a lost reply are the same question.
        const name = versuch(`${verlauf.daten?.verlauf.length} ${text}`)
        const antwort = await api<Supportantwort>('/me/support', 'POST', { text, plattform: 'app' }, { name })
        await verlauf.ersetzen((bisher) => bisher && mitAntwort(bisher, text, antwort))
      } catch (grund) {
        setFrage((getippt) => dazu(text, getippt))
        throw grund
      } finally {
        setUnterwegs('')
      }
    })
  }

  const ausfuehren = (typ: string) =>
    handeln.tu(async () => {
      const { text, app_weiter } = await api<Supportaktion>('/me/support/aktion', 'POST', { typ })
      await verlauf.ersetzen((bisher) => bisher && nachAktion(bisher, text))
      if (typ === 'export' || typ === 'loeschung') gehen({ pathname: '/konto', params: { zu: 'daten' } })
      else if (app_weiter) gehen(app_weiter as Href)
    })

  const nichtGeholfen = (eintrag: Supporteintrag) =>
    handeln.tu(async () => {
      const { frage: worauf, thema = '' } = eintrag
      await api('/me/support/nicht-geholfen', 'POST', { frage: worauf, thema })
      await verlauf.ersetzen((bisher) => bisher && alsGemeldet(bisher, eintrag))
    })

  return {
    ...{ verlauf, frage, setFrage, unterwegs, senden, ausfuehren, nichtGeholfen },
    laeuft: fragen.laeuft,
    fehler: fragen.fehler || handeln.fehler,
  }
}
