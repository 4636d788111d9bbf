import type { StoryGeteilt } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { versandPruefen } from '../chats/textPruefen'
import { mitFormular } from '../hochgeladen/formular'
import { neueId } from '../kennung'
import { inhaltLesen } from '../media/chatmedien/annehmen'
import { bytesLoeschen } from '../media/chatmedien/chatmedien'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Anfrage } from '../umgebung'
import type { Zustand } from '../zustand'
import { auflageLesen, getrennt } from './auflageLesen'
import { publikumLesen, verdecktIn } from './publikum'
import { verstoss } from './storyFuer'
import type { GespeicherteStory } from './typen'

const MEGABYTE_MAX = 100
/** Three series of the longest. */
const JE_ZEHN_MINUTEN = 90

/** Takes a photo or a film as it comes from a member, and shows it to those whom it is for. */
export function storyAnnehmen(c: Anfrage): Promise<StoryGeteilt> {
  const zustand = c.get('zustand')
  const { stories } = zustand.stories
  const von = c.get('ich').id
  bremsen(c, 'story', JE_ZEHN_MINUTEN)
  return mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => {
    const overlay = auflageLesen(texte.overlay)
    const mitNamen = texte.mit_namen === 'true'
    const fuer = () => publikumPruefen(zustand, von, texte.sichtbarkeit, mitNamen)
    fuer()
    const { befund, dateien, width, height, ...film } = await inhaltLesen(c, datei, getrennt(overlay))
    const versand = versandPruefen(texte.versand)
    const schon = Object.entries(stories).find(
      ([, eine]) => versand && eine.von === von && eine.versand === versand,
    )
    if (schon) {
      bytesLoeschen(c, { dateien })
      return geteilt(...schon)
    }
    const id = neueId()
    const { weich, ...darueber } = overlay
    const folge = Number(texte.folge)
    const story: GespeicherteStory = {
      ...{ von, at: jetzt(), width, height, overlay: darueber, fuer: fuer(), dateien },
      ...(film.art === 'video' ? { art: film.art, dauer: film.dauer } : { art: film.art }),
      ...(mitNamen && { mitNamen }),
      ...(versand && { versand }),
      ...(texte.serie && { serie: texte.serie.slice(0, 40) }),
      ...(Number.isInteger(folge) && folge > 0 && { folge }),
      // What may show naked skin people look at first.
      ...(!befund.nackt && { stand: befund.grund ? 'rejected' : 'approved' }),
      ...{ gesehen: {}, reaktionen: {}, stimmen: {} },
    }
    if (befund.grund) bytesLoeschen(c, story)
    stories[id] = story
    return geteilt(id, story)
  })
}

function publikumPruefen(zustand: Zustand, von: string, wert: unknown, mitNamen: boolean) {
  const fuer = publikumLesen(zustand, von, wert)
  const anonym = verdecktIn(zustand, von).some((raum) => fuer === `raum:${raum}`)
  if (!anonym || mitNamen) return fuer
  throw new Abweisung(
    409,
    t('abw.story_anonym', 'In diesem Raum bist du anonym. Eine Story zeigt dort deinen Namen.'),
    { anonym },
  )
}

const geteilt = (id: string, { stand }: Pick<GespeicherteStory, 'stand'>): StoryGeteilt => ({
  id,
  status: stand ?? 'review',
  ...(stand === 'rejected' && { reason: verstoss() }),
})
