import { useState, useSyncExternalStore } from 'react'
import { api } from '@/shell/daten/api'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { pfad } from '@/shell/daten/pfad'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { useKonto } from '@/shell/konto/KontoProvider'
import { kontofach } from '@/shell/konto/kontofach'
import { t } from '@/shell/texte'
import type { Story } from '../typen'
import type { Meldung } from './useTaten'

/** What a member has begun to say to a story. */
interface Begonnen {
  text: string
  /** It answers the question that stands on the story. */
  frage: boolean
  versand: string
  /** It is on its way. */
  geht: boolean
}

const LEER: Begonnen = { text: '', frage: false, versand: '', geht: false }

/** By account and story: whoever steps on, or leaves, finds their words there again. */
let alle: Readonly<Record<string, Begonnen>> = {}
const { hoeren, melden: neuZeichnen } = hoererkreis()

function setzen(wo: string, neu: Partial<Begonnen>): void {
  alle = { ...alle, [wo]: { ...LEER, ...alle[wo], ...neu } }
  neuZeichnen()
}

const mitNamenAntworten = () =>
  bestaetigen(
    t('story.antwort_frage', 'Mit deinem Namen antworten?'),
    t('ent.senden', 'Senden'),
    t('story.antwort_text', 'Hier bist du anonym. Deine Antwort zeigt deinen Namen und dein Profil.'),
  )

/** What the member says to the story that shows. */
export function useAntwort(story: Story | undefined, name: string, melden: (meldung?: Meldung) => void) {
  const wo = `${kontofach(useKonto().token)}${story?.id}`
  const { text, frage, geht } = useSyncExternalStore(hoeren, () => alle[wo]) ?? LEER
  const [fokus, setFokus] = useState(false)

  async function senden() {
    if (!story || geht || !text.trim()) return
    if (story.anonym && !(await mitNamenAntworten())) return
    const versand = alle[wo]?.versand || neuerName()
    // The question may have taken the focus from the field.
    setzen(wo, { versand, geht: true })
    melden()
    try {
      const neu = { text: text.trim(), art: frage ? 'frage' : 'antwort', versand }
      const { weg } = await api<{ weg: string }>(pfad`/stories/${story.id}/antwort`, 'POST', neu)
      // What they have written since stays.
      if (alle[wo]?.versand === versand) setzen(wo, LEER)
      const wohin =
        weg === 'chat'
          ? t('ui.sa_chat', 'Gesendet — im Chat mit {name}.', { name })
          : t('ui.sa_raum', 'Gesendet — {name} sieht deine Antwort.', { name })
      melden({ art: 'ok', text: wohin })
    } catch (fehler) {
      melden({ art: 'warn', text: (fehler as Error).message })
    } finally {
      setzen(wo, { geht: false })
    }
  }

  return {
    text,
    frage,
    geht,
    fokus,
    /** The member is at it: the story waits. */
    dabei: text !== '' || frage || fokus,
    schreiben: (neu: string) => setzen(wo, { text: neu, versand: '' }),
    fokussieren(da: boolean) {
      setFokus(da)
      // Leaving the field without a word lets a tapped question be.
      if (!da && frage && !text) setzen(wo, { frage: false })
    },
    fragen: () => setzen(wo, { frage: true }),
    senden,
  }
}
