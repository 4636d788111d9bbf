import type { Chatart } from '@/chats/chatart'
import type { Nachricht, NachrichtId } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { raumnummer } from '@/shell/eigenerRaum'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { meldedank } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'
import { direktSchreiben } from './direkt/direktSchreiben'
import { nachrichtMenue } from './nachrichtMenue'

interface Chat {
  raum: string
  laden: () => Promise<unknown>
  darfSchreiben: boolean
  /** The member goes by an alias here. */
  anonym: boolean
  nachrichtAendern: (welche: NachrichtId, neu: (nachricht: Nachricht) => Nachricht) => Promise<void>
}

/** The talk of all who are in a room. */
export function raumart({ raum, laden, darfSchreiben, anonym, nachrichtAendern }: Chat): Chatart {
  const weg = pfad`/me/raumchats/${raum}`
  return {
    weg,
    benannt: true,
    // The reply holds the chat: its last message is enough, as the load after it brings all that is new.
    senden: (neu) => ({ weg: `${weg}/senden?seite=1`, felder: { raum, ...neu } }),
    bearbeiten: ({ id }, text) => ({
      weg: pfad`/me/raumchats/${raum}/nachrichten/${id}`,
      method: 'PATCH',
      felder: { text },
    }),

    async reagieren({ id }, emoji) {
      const neu = { nachricht_id: id, emoji }
      const { reaktionen_n } = await api<Nachricht>(pfad`/me/raumchats/${raum}/reaktion`, 'POST', neu)
      await nachrichtAendern(id, (nachricht) => ({ ...nachricht, reaktionen_n }))
    },

    loeschen: {
      async fragen() {
        const ja = await bestaetigen(
          t('gc.loeschen_alle_frage', 'Für alle löschen?'),
          t('gc.loeschen_alle', 'Für alle löschen'),
          t(
            'gr.loeschen_alle_text',
            'Die Nachricht verschwindet bei allen in der Gruppe. Es bleibt «Nachricht gelöscht» stehen.',
          ),
        )
        return ja ? 'alle' : undefined
      },
      async tun({ id }) {
        await api(pfad`/me/raumchats/${raum}/nachrichten/${id}`, 'DELETE')
        await laden()
      },
    },

    async melden({ id }, grund) {
      await api(pfad`/me/raumchats/${raum}/melden`, 'POST', { nachricht_id: id, grund, text: '' })
      return meldedank()
    },

    mediumPfad: `${weg}/medium`,
    // The room of a topic holds strangers.
    beilagen: { chat: weg, nur: raumnummer(raum) !== undefined ? undefined : ['ort', 'umfrage'] },
    angekommen: laden,
    erwaehnenIn: weg,

    antippen: async (nachricht, { tun }) => {
      const { wer: userId = '', name = '' } = nachricht
      const wahl = await nachrichtMenue(nachricht, darfSchreiben)
      if (wahl === 'direkt') direktSchreiben({ raum, userId, name, anonym })
      else if (wahl) tun(wahl, nachricht)
    },
    halten: {
      name: () => t('emoji.waehlen', 'Emoji auswählen'),
      tun: (nachricht, { reaktionWaehlen }) => nachricht.geloescht || reaktionWaehlen(nachricht),
    },
  }
}
