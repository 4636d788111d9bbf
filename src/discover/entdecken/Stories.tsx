import { useDaten } from '@/shell/daten/useDaten'
import { StoryRing } from '@/stories/ring/StoryRing'
import type { RingEintrag, Story } from '@/stories/typen'

/** The stories of people whom the member knows, above those whom they may meet. */
export function Stories() {
  const ring = useDaten<RingEintrag[]>('/stories/ring').daten ?? []
  const eigene = useDaten<Story[]>('/me/stories').daten?.length ?? 0
  return <StoryRing ring={ring} eigene={eigene} />
}
