import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useGehen } from '@/shell/useGehen'
import { useFrage } from '../useFrage'
import type { Supportaktion, Supportantwort, Supporteintrag, Supportverlauf } from './typen'
import { alsGemeldet, mitAntwort, nachAktion } from './verlauf'

/** The talk with the support, and what the member does in it. */
export function useSupport() {
  const gehen = useGehen()
  const verlauf = useDaten<Supportverlauf>('/me/support')
  const handeln = useTun()
  const fragen = useFrage(verlauf.daten?.verlauf.length ?? 0, async (text, name) => {
    const antwort = await api<Supportantwort>('/me/support', 'POST', { text, plattform: 'app' }, { name })
    await verlauf.ersetzen((bisher) => bisher && mitAntwort(bisher, text, antwort))
  })

  const ausfuehren = (typ: string) =>
    handeln.tu(async () => {
      const { text, app_weiter } = await api<Supportaktion>('/me/support/aktion', 'POST', { typ })
      await verlauf.ersetzen((bisher) => bisher && nachAktion(bisher, text))
      if (typ === 'export' || typ === 'loeschung') gehen({ pathname: '/konto', params: { zu: 'daten' } })
      else if (app_weiter) gehen(app_weiter)
    })

  const nichtGeholfen = (eintrag: Supporteintrag) =>
    handeln.tu(async () => {
      const { frage: worauf, thema = '' } = eintrag
      await api('/me/support/nicht-geholfen', 'POST', { frage: worauf, thema })
      await verlauf.ersetzen((bisher) => bisher && alsGemeldet(bisher, eintrag))
    })

  return { ...fragen, verlauf, ausfuehren, nichtGeholfen, fehler: fragen.fehler || handeln.fehler }
}
