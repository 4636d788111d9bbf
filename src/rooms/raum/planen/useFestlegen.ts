import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { fragen } from '@/shell/fragen/frage'
import { alsDatum, wann } from '@/shell/schreibweise/zeit'
import { angabe, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Anlass, Festgelegt } from './typen'

interface Wahl {
  termin_id: string
  /** Without one it is the place that most would like. */
  ort_id?: string
}

const abbrechen = () => ({ wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' }) as const

/** Makes an experience of what a room has voted about, and leads there. */
export function useFestlegen(
  { id, mindestens }: Pick<Anlass, 'id' | 'mindestens'>,
  onNeu: () => Promise<unknown>,
  onFehler: (fehler: string) => void,
) {
  const gehen = useGehen()
  const { tu, laeuft } = useTun(onFehler)

  const senden = ({ termin_id, ort_id = '' }: Wahl, trotzdem = false) =>
    api<Festgelegt>(pfad`/me/anlaesse/${id}/festlegen`, 'POST', { termin_id, ort_id, trotzdem })

  const festlegen = (wahl: Wahl) =>
    void tu(async () => {
      const fest = await senden(wahl).catch(async (grund) => {
        // Fewer than agreed: whoever plans it may want it all the same.
        if (!(grund instanceof ApiFehler && grund.status === 409 && mindestens)) throw grund
        const trotzdem = t('anl.trotzdem', 'Trotzdem festlegen')
        const antwort = await fragen({
          titel: grund.message,
          knoepfe: [{ wahl: 'trotzdem', titel: trotzdem }, abbrechen()],
        })
        return antwort?.wahl === 'trotzdem' ? senden(wahl, true) : undefined
      })
      if (!fest) return
      gehen({ pathname: '/erlebnis/[id]', params: { id: fest.erlebnis_id } })
      void onNeu()
      void fragen({
        titel: t('anl.steht', 'Steht! {n} sind dabei — Event-Chat, Erinnerung und Kalender laufen.', {
          n: fest.dabei + 1,
        }),
        text: (fest.nicht_dabei ?? []).map(({ name, grund }) => angabe(name, grund)).join('\n'),
        knoepfe: [{ wahl: 'ok', titel: t('g.ok', 'OK') }],
      })
    })

  return { festlegen, laeuft }
}

/** The dates that can still be fixed. */
export const kommende = (termine: Anlass['termine']): Anlass['termine'] =>
  termine.filter(({ start }) => (alsDatum(start)?.getTime() ?? 0) > Date.now())

/** Another date than the one that suits most, and where there are several places one of them. */
export async function andersWaehlen({ termine, orte = [] }: Anlass): Promise<Wahl | undefined> {
  const termin = await fragen({
    titel: t('anl.welcher_termin', 'Welcher Termin?'),
    knoepfe: [
      ...kommende(termine).map(
        ({ id, start, ja }) => ({ wahl: id, titel: `${wann(start)} (✓ ${ja})`, art: 'leise' }) as const,
      ),
      abbrechen(),
    ],
  })
  if (!termin || termin.wahl === 'zu') return undefined
  const [erster] = orte
  if (orte.length < 2) return { termin_id: termin.wahl, ort_id: erster?.id ?? '' }
  const ort = await fragen({
    titel: t('anl.welcher_ort', 'Welcher Ort?'),
    knoepfe: [...orte.map(({ id, name }) => ({ wahl: id, titel: name, art: 'leise' }) as const), abbrechen()],
  })
  return ort && ort.wahl !== 'zu' ? { termin_id: termin.wahl, ort_id: ort.wahl } : undefined
}
