import type { StoryGeteilt } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { versandPruefen } from '../chats/textPruefen'
import { type Formular, mitFormular } from '../hochgeladen/formular'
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
export async function storyAnnehmen(c: Anfrage): Promise<StoryGeteilt> {
  const zustand = c.get('zustand')
  const { stories } = zustand.stories
  const von = c.get('ich').id
  bremsen(c, 'story', JE_ZEHN_MINUTEN)
  const { texte, overlay, inhalt } = await mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => {
    const overlay = auflageLesen(texte.overlay)
    publikumPruefen(zustand, von, texte)
    return { texte, overlay, inhalt: await inhaltLesen(c, datei, getrennt(overlay)) }
  })
  const versand = versandPruefen(texte.versand)
  const schon = Object.entries(stories).find(
    ([, eine]) => versand && eine.von === von && eine.versand === versand,
  )
  if (schon) {
    bytesLoeschen(c, inhalt)
    return geteilt(...schon)
  }
  // The member may have left the room meanwhile.
  const fuer = publikumPruefen(zustand, von, texte)
  const { befund, dateien, width, height } = inhalt
  const { weich, ...darueber } = overlay
  const folge = Number(texte.folge)
  const story: GespeicherteStory = {
    ...{ von, at: jetzt(), width, height, overlay: darueber, fuer, dateien },
    ...(inhalt.art === 'video' ? { art: inhalt.art, dauer: inhalt.dauer } : { art: inhalt.art }),
    ...(texte.mit_namen === 'true' && { mitNamen: true }),
    ...(versand && { versand }),
    ...(texte.serie && { serie: texte.serie.slice(0, 40) }),
    ...(Number.isInteger(folge) && folge > 0 && { folge }),
    // What may show naked skin people look at first.
    ...(!befund.nackt && { stand: befund.grund ? 'rejected' : 'approved' }),
    ...{ gesehen: {}, reaktionen: {}, stimmen: {} },
  }
  if (befund.grund) bytesLoeschen(c, story)
  const id = neueId()
  stories[id] = story
  return geteilt(id, story)
}

function publikumPruefen(zustand: Zustand, von: string, { sichtbarkeit, mit_namen }: Formular['texte']) {
  const fuer = publikumLesen(zustand, von, sichtbarkeit)
  const anonym = verdecktIn(zustand, von).some((raum) => fuer === `raum:${raum}`)
  if (!anonym || mit_namen === 'true') return fuer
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
