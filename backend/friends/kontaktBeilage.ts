import type { KontaktBeilage, TeilbareKontakte } from '../../src/chats/beilage/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import type { Beilagenart } from '../chats/beilagen/beilagen'
import { blockiert } from '../chats/chat'
import { t } from '../texte'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { freundeVon, status } from './freundschaft'
import { personFuer } from './person'
import { geht } from './zeigen'

/** Friends who let themselves be found by their name; nobody else is passed on. */
function teilbare(zustand: Zustand, ich: string): NonNullable<TeilbareKontakte['kontakte']> {
  return freundeVon(zustand, ich).flatMap((user_id) => gezeigt(zustand, user_id) ?? [])
}

function gezeigt(zustand: Zustand, user_id: string) {
  const wer = eintrag(zustand.mitglieder, user_id)
  if (!wer?.benutzername || wer.findbar_benutzername === false || geht(zustand, user_id)) return undefined
  return { user_id, name: wer.konto.display_name, benutzername: wer.benutzername }
}

export const teilbareKontakte = modul()

teilbareKontakte.get('/me/chat-kontakte', (c) =>
  c.json<TeilbareKontakte>({ kontakte: teilbare(c.get('zustand'), c.get('ich').id) }),
)

export const kontaktBeilage: Beilagenart<KontaktBeilage> = {
  lesen(c, chat, { user_id }) {
    const wer = teilbare(c.get('zustand'), c.get('ich').id).find((einer) => einer.user_id === user_id)
    if (!wer || chat.leute.includes(wer.user_id)) {
      throw new Abweisung(400, t('abw.kontakt_teilen', 'Diesen Kontakt kannst du hier nicht teilen.'))
    }
    return { art: 'kontakt', user_id: wer.user_id }
  },
  fuer(zustand, ich, { art, user_id }) {
    const wer = gezeigt(zustand, user_id)
    if (!wer || blockiert(zustand, ich.id, user_id)) return { art, user_id, weg: true }
    const { name } = personFuer(zustand, ich.id, user_id)
    // Nobody is asked to become their own friend.
    return { art, ...wer, name, status: user_id === ich.id ? 'freunde' : status(zustand, ich.id, user_id) }
  },
  worte: () => `👤 ${t('cb.kontakt', 'Kontakt')}`,
}
