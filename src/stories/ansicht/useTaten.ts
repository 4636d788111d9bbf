import { useState } from 'react'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Datensatz } from '@/shell/daten/useDaten'
import { meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { useKonto } from '@/shell/konto/KontoProvider'
import { chatsZahlLaden } from '@/shell/leiste/chatsZahl'
import { t } from '@/shell/texte'
import { gesehenMelden } from '../aktuelles/gesehen'
import type { Story } from '../typen'
import type { Mensch } from './ablauf'
import { mehrZuMeiner, mehrZuStory } from './mehr'

export interface Meldung {
  art: 'ok' | 'warn'
  text: string
}

/** One sheet must have gone before the next can come. */
const wechsel = () => new Promise((weiter) => setTimeout(weiter, 350))

/**
 * What the member does with a story. Each keeps the story and person for which it was begun: the reply may come when
 * another shows.
 */
export function useTaten(
  { ersetzen, neuLaden, jetzt }: Datensatz<Story[]>,
  melden: (meldung?: Meldung) => void,
) {
  const { token } = useKonto()
  /** Whom the member has muted here, or no longer. */
  const [stumm, setStumm] = useState<Record<string, boolean>>({})

  const versuchen = (tun: () => Promise<void>) =>
    tun().catch((fehler: ApiFehler) => {
      melden({ art: 'warn', text: fehler.message })
      // It is over, or its author has taken it back.
      if (fehler.status === 404) neuLaden()
    })

  const aendern = (id: string, neu: Partial<Story>) =>
    ersetzen((alle) => alle?.map((eine) => (eine.id === id ? { ...eine, ...neu } : eine)))

  return {
    /** Once its picture was there; a failure is made up for by the next look. */
    async gesehen({ id }: Story, { user_id }: Mensch) {
      await aendern(id, { gesehen: true })
      const neue = (jetzt() ?? []).filter(({ gesehen }) => gesehen === false).length
      const gezaehlt = gesehenMelden(token, user_id, neue)
      await api(pfad`/stories/${id}/gesehen`, 'POST').then(
        () => (gezaehlt || neue ? undefined : chatsZahlLaden()),
        () => undefined,
      )
    },

    reagieren: (story: Story, gewaehlt: string) =>
      versuchen(async () => {
        const emoji = story.meine_reaktion === gewaehlt ? '' : gewaehlt
        await api(pfad`/stories/${story.id}/reaktion`, 'POST', { emoji })
        await aendern(story.id, { meine_reaktion: emoji })
        if (emoji) melden({ art: 'ok', text: t('ui.sa_reagiert', 'Reaktion gesendet {e}', { e: emoji }) })
      }),

    stimmen: (story: Story, option: number) =>
      versuchen(async () => {
        await api(pfad`/stories/${story.id}/umfrage`, 'POST', { option })
        await aendern(story.id, { meine_stimme: option })
      }),

    async mehrZuMeiner(story: Story, zuschauer: () => void) {
      const wahl = await mehrZuMeiner(story)
      if (wahl === 'zuschauer') zuschauer()
      if (wahl !== 'album' && wahl !== 'loeschen') return
      await versuchen(async () => {
        if (wahl === 'loeschen') await api(pfad`/me/stories/${story.id}`, 'DELETE')
        else await api(pfad`/me/stories/${story.id}/album`, 'PUT', { im_album: !story.im_album })
        await neuLaden()
      })
    },

    /** Of an album without whose it is: muting is for what is new. */
    async mehrZuStory(story: Story, name: string, wer?: Mensch) {
      const bisher = wer && (stumm[wer.user_id] ?? wer.stumm ?? false)
      const wahl = await mehrZuStory(name, bisher)
      if (!wahl) return
      await versuchen(async () => {
        if (wahl === 'stumm' && wer) {
          const { user_id } = wer
          const weg = pfad`/me/status/stumm/${user_id}`
          const antwort = await api<{ stumm: boolean }>(weg, 'PUT', { stumm: !bisher })
          setStumm((alle) => ({ ...alle, [user_id]: antwort.stumm }))
          return
        }
        await wechsel()
        const grund = await meldenWaehlen(t('ent.melden', 'Melden'), true)
        if (!grund) return
        const weg = pfad`/stories/${story.id}/melden`
        const { text } = await api<{ text?: string }>(weg, 'POST', { grund, text: '' })
        const danke = meldedank()
        melden({ art: 'ok', text: (grund === 'intimbild' && text) || danke })
      })
    },
  }
}
