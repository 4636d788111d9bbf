import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { demoavatarMalen } from '../saat/demofotos'
import { angemeldet, modul } from '../umgebung'

export const avatare = modul()

export const avatarWeg = (mitglied: string, avatar: string) => `/profile/${mitglied}/avatar/${avatar}`

avatare.get('/profile/:user/avatar/:avatar', angemeldet, async (c) => {
  const avatar = c.req.param('avatar')
  if (eintrag(c.get('zustand').media.avatare, c.req.param('user')) !== avatar) {
    throw new Abweisung(404, 'Diesen Avatar gibt es nicht (mehr).')
  }
  const { dateien } = c.get('lager')
  let bild = dateien.lesen(avatar)
  if (!bild) {
    bild = await demoavatarMalen(avatar)
    dateien.schreiben(avatar, bild)
  }
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/webp',
    'Cache-Control': 'private, max-age=86400',
  })
})
