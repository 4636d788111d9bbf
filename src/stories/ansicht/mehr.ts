import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { Story } from '../typen'

type Wahl = 'zuschauer' | 'album' | 'loeschen' | 'stumm' | 'melden'

/** What the member can do with a story of their own. Nothing is deleted before they were asked. */
export async function mehrZuMeiner({ im_album }: Story): Promise<Wahl | undefined> {
  const antwort = await fragen<Wahl | 'nichts'>({
    titel: t('wa.mein_status', 'Mein Status'),
    knoepfe: [
      { wahl: 'zuschauer', titel: t('ew.gesehen_titel', 'Gesehen von'), art: 'leise' },
      {
        wahl: 'album',
        titel: im_album
          ? t('ui.sa_album_raus', 'Aus dem Album nehmen')
          : t('ui.sa_album_rein', 'Ins Erlebnis-Album (bleibt nach 24 h)'),
        art: 'leise',
      },
      { wahl: 'loeschen', titel: t('app.loeschen', 'Löschen'), art: 'gefahr' },
      abbrechen(),
    ],
  })
  const wahl = gewaehlt(antwort?.wahl)
  if (wahl !== 'loeschen') return wahl
  const sicher = await bestaetigen(
    t('ew.story_loeschen', 'Story löschen'),
    t('ew.loeschen', 'Löschen'),
    t('ew.story_loeschen_t', 'Die Story ist danach für alle weg, auch im Album.'),
  )
  return sicher ? wahl : undefined
}

/** And with somebody else's. `stumm`: whether its author is muted, where that can be changed. */
export async function mehrZuStory(name: string, stumm?: boolean): Promise<Wahl | undefined> {
  const antwort = await fragen<Wahl | 'nichts'>({
    titel: name,
    knoepfe: [
      ...(stumm === undefined
        ? []
        : [
            {
              wahl: 'stumm',
              titel: stumm
                ? t('ew.stumm_aus', 'Stummschaltung aufheben')
                : t('ew.stumm_an', 'Status von {name} stummschalten', { name }),
              art: 'leise',
            } as const,
          ]),
      { wahl: 'melden', titel: t('ent.melden', 'Melden'), art: 'gefahr' },
      abbrechen(),
    ],
  })
  return gewaehlt(antwort?.wahl)
}

const abbrechen = () => ({ wahl: 'nichts', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' }) as const

const gewaehlt = (wahl?: Wahl | 'nichts') => (wahl === 'nichts' ? undefined : wahl)
