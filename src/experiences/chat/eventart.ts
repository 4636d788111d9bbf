import type { Chatart } from '@/chats/chatart'
import type { Nachricht, NachrichtId } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { meldedank } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'

interface Chat {
  id: string
  laden: () => Promise<unknown>
  nachrichtAendern: (welche: NachrichtId, neu: (nachricht: Nachricht) => Nachricht) => Promise<void>
}

/** The talk of all who take part in an experience. */
export function eventart({ id: erlebnis, laden, nachrichtAendern }: Chat): Chatart {
  const weg = pfad`/me/erlebnisse/${erlebnis}/chat`
  return {
    weg,
    benannt: true,
    // The reply holds the chat: its last message is enough, as the load after it brings all that is new.
    senden: ({ text, versand }) => ({ weg: `${weg}?seite=1`, felder: { text, versand } }),

    async reagieren({ id }, emoji) {
      const neu = { nachricht_id: id, emoji }
      const { reaktionen_n } = await api<Nachricht>(
        pfad`/me/erlebnisse/${erlebnis}/chat/reaktion`,
        'POST',
        neu,
      )
      await nachrichtAendern(id, (nachricht) => ({ ...nachricht, reaktionen_n }))
    },

    async melden({ id }, grund) {
      const neu = { nachricht_id: id, grund, text: '' }
      await api(pfad`/me/erlebnisse/${erlebnis}/chat/melden`, 'POST', neu)
      return meldedank()
    },

    mediumPfad: `${weg}/medium`,
    angekommen: laden,

    antippen: (nachricht, { tun }) => nachricht.von_mir || tun('melden', nachricht),
    halten: {
      name: () => t('emoji.waehlen', 'Emoji auswählen'),
      tun: (nachricht, { reaktionWaehlen }) => reaktionWaehlen(nachricht),
    },
  }
}
