import { useState } from 'react'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { ganz } from '../ganz'
import type { Story } from '../typen'
import { anfangIn, eigeneLaufende, type Mensch, personenschritt, schritt, type Ziel } from './ablauf'

/** Which story shows. Until its person's stories are there it has no id. */
interface Wo {
  person: number
  id?: string
  stelle: number
  /** It is still fetched. */
  kommt?: boolean
}

const wegZu = ({ user_id }: Mensch, album: boolean): string => {
  if (user_id === 'ich') return '/me/stories'
  return album ? pfad`/stories/album/${user_id}` : pfad`/stories/von/${user_id}`
}

function useStories(wer: Mensch | undefined, album: boolean) {
  const ich = wer?.user_id === 'ich'
  const satz = useDaten<Story[]>(wer ? wegZu(wer, album) : null)
  // Whose stories can't be loaded doesn't keep the member from the next ones.
  const alle = satz.daten?.map(ganz) ?? (satz.fehler ? [] : undefined)
  return { ...satz, stories: ich && alle ? eigeneLaufende(alle) : alle }
}

interface Wie {
  /** The story of an album with which it begins: then that plays, and not what runs. */
  album?: string
  onZu: () => void
  /** The same story plays once more. */
  onAnfang: () => void
}

/** Leads through people and their stories; those of the next one are fetched ahead. */
export function useAblauf(leute: readonly Mensch[], ab: number, { album, onZu, onAnfang }: Wie) {
  const [wo, setWo] = useState<Wo>({ person: ab, id: album, stelle: 0 })
  const person = leute[wo.person] ?? { user_id: '' }
  const satz = useStories(person, album !== undefined)
  const danach = useStories(leute[wo.person + 1], false).stories
  const stories = wo.kommt ? undefined : satz.stories

  const stelle = stories?.findIndex(({ id }) => id === wo.id) ?? -1
  if (stories?.length && stelle < 0) {
    // They have just come, or what showed is gone: then the next has taken its place.
    const neue = wo.id === undefined ? anfangIn(stories) : Math.min(wo.stelle, stories.length - 1)
    setWo({ ...wo, id: stories[neue]?.id, stelle: neue })
  }

  function gehen(ziel: Ziel | undefined) {
    if (ziel === 'zu') return onZu()
    if (ziel === 'anfang') return onAnfang()
    if (!ziel) return
    if ('person' in ziel) return setWo({ person: ziel.person, stelle: 0 })
    setWo({ ...wo, id: stories?.[ziel.story]?.id, stelle: ziel.story })
  }

  const lage = { person: wo.person, leute: leute.length }
  return {
    ...satz,
    stories,
    person,
    stelle: Math.max(0, stelle),
    story: stories?.[stelle],
    /** What a step may bring to light: it lies ready. */
    bereit: [stories?.[stelle - 1], stories?.[stelle + 1] ?? danach?.[anfangIn(danach)]].flatMap(
      (eine) => eine ?? [],
    ),
    weiter(d: 1 | -1) {
      if (stories) gehen(schritt(d, { ...lage, story: Math.max(0, stelle), stories: stories.length }))
    },
    /** Fetches them once more, and shows this one. */
    async zeigen(id: string) {
      setWo((bisher) => ({ ...bisher, id, kommt: true }))
      await satz.neuLaden()
      setWo((bisher) => ({ ...bisher, kommt: false }))
    },
    zurPerson: (d: 1 | -1) => gehen(personenschritt(d, lage)),
  }
}
