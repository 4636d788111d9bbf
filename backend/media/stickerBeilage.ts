import type { StickerBeilage } from '../../src/media/typen'
import { Abweisung } from '../Abweisung'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { anonym } from '../chats/wer'
import { finden } from '../finden'
import { text } from '../lesen'
import { t } from '../texte'
import { avatarWeg } from './avatare'
import { STICKER } from './stickerListe'

export const BEWEGUNGEN = ['huepfen', 'winken', 'herz', 'drehen', 'wackeln', 'jubeln']
export const STREIFEN = { bilder: 12, ms: 90 }

export const streifen = (id: string) => `/sticker/${id}.webp`

/** A member's avatar has their face, and its address their id: under an alias another one waves. */
export const ohneAvatar = (beilage: StickerBeilage): StickerBeilage =>
  'avatar' in beilage ? { art: 'sticker', id: 'hallo', bild: streifen('hallo'), ...STREIFEN } : beilage

export const stickerBeilage: Beilagenart<StickerBeilage> = {
  lesen(c, chat, { sticker, bewegung }) {
    const { media } = c.get('zustand')
    const ich = c.get('ich')
    const art = 'sticker'
    if (sticker !== 'avatar') {
      const id = text(sticker)
      finden(STICKER, id, t('abw.sticker', 'Diesen Sticker gibt es nicht.'))
      return { art, id, bild: streifen(id), ...STREIFEN }
    }
    if (anonym(chat, ich.id)) {
      throw new Abweisung(400, t('abw.avatar_alias', 'Dein Avatar würde hier verraten, wer du bist.'))
    }
    const avatar = finden(media.avatare, ich.id, t('abw.avatar_keiner', 'Du hast keinen Avatar.'))
    const eine = BEWEGUNGEN.find((diese) => diese === bewegung)
    if (!eine) throw new Abweisung(400, t('abw.avatar_bewegung', 'So bewegt sich dein Avatar nicht.'))
    return { art, avatar: true, bild: avatarWeg(ich.id, avatar), bewegung: eine }
  },
  worte: () => t('cst.titel', 'Sticker'),
}
