import { Abweisung } from '../Abweisung'
import { blockiert } from '../chats/chat'
import { finden } from '../finden'
import { t } from '../texte'
import { angemeldet, modul } from '../umgebung'
import { bildAntwort, kreisAntwort, vorabAntwort } from './bildAntwort'
import { gezeigteFotos } from './hauptfoto'

export const fotosAnderer = modul()

fotosAnderer.get('/profile/:user/fotos/:foto', angemeldet, (c) => {
  const zustand = c.get('zustand')
  const { id } = finden(zustand.mitglieder, c.req.param('user'))
  const foto = c.req.param('foto')
  if (!gezeigteFotos(zustand, id).includes(foto) || blockiert(zustand, c.get('ich').id, id)) {
    throw new Abweisung(404, t('abw.foto_weg', 'Dieses Foto gibt es nicht (mehr).'))
  }
  if (c.req.query('kreis')) return kreisAntwort(c, foto)
  return c.req.query('vorab') ? vorabAntwort(c, foto) : bildAntwort(c, foto)
})
