import { useDaten } from '@/shell/daten/useDaten'
import { angabe, t } from '@/shell/texte'
import { RING } from '@/stories/aktuelles/gesehen'
import { useErgebnis } from '@/stories/neu/ergebnis'
import type { RingEintrag, Story } from '@/stories/typen'

const NIEMAND: RingEintrag[] = []

/** The stories of people whom the member knows, and how many run of their own. */
export function useStories(an: boolean) {
  const { daten: ring = NIEMAND } = useDaten<RingEintrag[]>(an ? RING : null)
  const { daten: meine } = useDaten<Story[]>(an ? '/me/stories' : null)
  return { ring, eigene: meine?.length ?? 0 }
}

/** What the rings have to say while they are folded. */
export function useLeuchten(ring: readonly RingEintrag[]): string | undefined {
  const ergebnis = useErgebnis()
  if (ergebnis) return angabe(t('ui.deine_story', 'Deine Story'), ergebnis)
  const n = ring.filter(({ ungesehen }) => ungesehen > 0).length
  return n ? t('story.neue', 'Neue Stories von {n}', { n }) : undefined
}
