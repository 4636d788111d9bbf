import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { blockiert } from '../chats/chat'
import { bildAntwort } from '../profile/bildAntwort'
import { t } from '../texte'
import { angemeldet, modul } from '../umgebung'

export const avatare = modul()

export const avatarWeg = (mitglied: string, avatar: string) => `/profile/${mitglied}/avatar/${avatar}`

avatare.get('/profile/:user/avatar/:avatar', angemeldet, (c) => {
  const { user, avatar } = c.req.param()
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  // Members also see those that they have not taken over.
  const eigener = user === ich && eintrag(zustand.map.figuren[ich]?.alle ?? {}, avatar) !== undefined
  const gezeigt = eintrag(zustand.media.avatare, user) === avatar && !blockiert(zustand, ich, user)
  if (!eigener && !gezeigt) {
    throw new Abweisung(404, t('abw.avatar_weg', 'Diesen Avatar gibt es nicht (mehr).'))
  }
  return bildAntwort(c, avatar, 'image/webp')
})
