import type { Auflage, Publikum, StoryGeteilt } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { versandPruefen } from '../chats/schreiben/textPruefen'
import { type Formular, mitFormular } from '../hochgeladen/formular'
import { inhaltLesen } from '../media/chatmedien/annehmen'
import { t } from '../texte'
import type { Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { storyAnlegen, storyBremsen } from './anlegen'
import { auflageLesen, getrennt } from './auflageLesen'
import { ohneNamenVor, publikumLesen, verraten } from './publikum'

const MEGABYTE_MAX = 100

/** Takes a photo or a film as it comes from a member, and shows it to those whom it is for. */
export async function storyAnnehmen(c: Ruf): Promise<StoryGeteilt> {
  const zustand = c.get('zustand')
  const von = c.get('ich').id
  storyBremsen(c)
  const { texte, overlay, inhalt } = await mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => {
    const overlay = auflageLesen(texte.overlay)
    publikumPruefen(zustand, von, texte, overlay)
    return { texte, overlay, inhalt: await inhaltLesen(c, datei, getrennt(overlay)) }
  })
  const { weich, ...darueber } = overlay
  const folge = Number(texte.folge)
  return storyAnlegen(c, inhalt, versandPruefen(texte.versand), () => ({
    overlay: darueber,
    // The member may have left the room meanwhile.
    fuer: publikumPruefen(zustand, von, texte, overlay),
    ...(texte.mit_namen === 'true' && { mitNamen: true }),
    ...(texte.serie && { serie: texte.serie.slice(0, 40) }),
    ...(Number.isInteger(folge) && folge > 0 && { folge }),
  }))
}

/** Whom it is for; where it would show the name of somebody anonymous, they must have said so. */
export function publikumPruefen(
  zustand: Zustand,
  von: string,
  { sichtbarkeit, mit_namen }: Formular['texte'],
  overlay: Auflage = {},
): Publikum {
  const fuer = publikumLesen(zustand, von, sichtbarkeit)
  const anonym = ohneNamenVor(zustand, von).includes(fuer) ? fuer : verraten(zustand, von, overlay)[0]
  if (!anonym || mit_namen === 'true') return fuer
  throw new Abweisung(
    409,
    anonym.startsWith('erlebnis:')
      ? t('abw.story_anonym_event', 'Bei diesem Event zeigst du deinen Namen nicht. Eine Story verrät ihn.')
      : t('abw.story_anonym', 'In diesem Raum bist du anonym. Eine Story zeigt dort deinen Namen.'),
    { anonym },
  )
}
