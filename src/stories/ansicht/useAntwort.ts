import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { neuerName } from '@/shell/daten/neuerName'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'
import type { Story } from '../typen'
import type { Meldung } from './useTaten'

const LEER = { fuer: '', text: '', frage: false, fokus: false, versand: '' }

const mitNamenAntworten = () =>
  bestaetigen(
    t('story.antwort_frage', 'Mit deinem Namen antworten?'),
    t('ent.senden', 'Senden'),
    t('story.antwort_text', 'Hier bist du anonym. Deine Antwort zeigt deinen Namen und dein Profil.'),
  )

/** What the member types. It belongs to the story for which they began: with another one the field is empty. */
export function useAntwort(story: Story | undefined, melden: (meldung?: Meldung) => void) {
  const [stand, setStand] = useState(LEER)
  const { tu } = useTun((text) => text && melden({ art: 'warn', text }))
  const fuer = story?.id ?? ''
  const dieser = stand.fuer === fuer ? stand : { ...LEER, fuer, fokus: stand.fokus }
  const { text, frage, fokus } = dieser

  const senden = () =>
    tu(async () => {
      if (!story || !text.trim()) return
      if (story.anonym && !(await mitNamenAntworten())) return
      const versand = dieser.versand || neuerName()
      // The question may have taken the focus from the field.
      setStand((bisher) => ({ ...bisher, versand }))
      const neu = { text: text.trim(), art: frage ? 'frage' : 'antwort', versand }
      const { weg } = await api<{ weg: string }>(pfad`/stories/${story.id}/antwort`, 'POST', neu)
      setStand((bisher) => (bisher.fuer === fuer ? { ...LEER, fuer, fokus: bisher.fokus } : bisher))
      const name = story.von?.name ?? ''
      const wo =
        weg === 'chat'
          ? t('ui.sa_chat', 'Gesendet — im Chat mit {name}.', { name })
          : t('ui.sa_raum', 'Gesendet — {name} sieht deine Antwort.', { name })
      melden({ art: 'ok', text: wo })
    })

  return {
    text,
    frage,
    /** The member is at it: the story waits. */
    dabei: text !== '' || frage || fokus,
    schreiben: (neu: string) => setStand({ ...dieser, text: neu, versand: '' }),
    /** Leaving the field without a word lets a tapped question be. */
    fokussieren: (da: boolean) => setStand({ ...dieser, fokus: da, frage: frage && (da || text !== '') }),
    fragen: () => setStand({ ...dieser, frage: true }),
    senden,
  }
}
