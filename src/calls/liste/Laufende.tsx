import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { LaufenderAnruf } from '../gruppe/LaufenderAnruf'
import type { LaufenderGruppenanruf } from '../typen'

const ALLE_MS = 8000

/** The calls of several that go on without the member: whoever left one, or missed it, finds the way in here. */
export function Laufende() {
  const { daten } = useDaten<{ anrufe?: LaufenderGruppenanruf[] }>('/me/gruppenanrufe', {
    // A back end that can't tell is not asked again and again.
    alle: (bisher) => bisher && ALLE_MS,
  })
  const ohneMich = daten?.anrufe?.filter(({ mein_status }) => mein_status !== 'drin') ?? []
  return (
    <Platz>
      {ohneMich.length
        ? ohneMich.map((anruf) => (
            <LaufenderAnruf key={anruf.id} anruf={anruf} wessen={anruf.gruppe ?? anruf.von_name} />
          ))
        : null}
    </Platz>
  )
}
