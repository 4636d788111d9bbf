import type { Chatart } from '@/chats/chatart'
import type { Nachricht, NachrichtId } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'
import { nachrichtMenue } from './nachrichtMenue'

interface Chat {
  raum: string
  angekommen: (antwort?: unknown) => Promise<void>
  nachrichtAendern: (welche: NachrichtId, neu: Partial<Nachricht>) => Promise<void>
}

/** The talk of all who are in a room. */
export function raumart({ raum, angekommen, nachrichtAendern }: Chat): Chatart {
  const weg = pfad`/me/raumchats/${raum}`
  return {
    benannt: true,
    senden: (neu) => ({ weg: `${weg}/senden`, felder: { raum, ...neu } }),
    bearbeiten: ({ id }, text) => ({
      weg: pfad`/me/raumchats/${raum}/nachrichten/${id}`,
      method: 'PATCH',
      felder: { text },
    }),

    async reagieren({ id }, emoji) {
      const neu = { nachricht_id: id, emoji }
      const { reaktionen_n } = await api<Nachricht>(pfad`/me/raumchats/${raum}/reaktion`, 'POST', neu)
      await nachrichtAendern(id, { reaktionen_n })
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
        await angekommen()
      },
    },

    async melden({ id }, grund) {
      await api(pfad`/me/raumchats/${raum}/melden`, 'POST', { nachricht_id: id, grund, text: '' })
      return t('app.gemeldet', 'Danke — ein Mensch schaut es innerhalb von 24 Stunden an.')
    },

    mediumPfad: `${weg}/medium`,
    angekommen,
    erwaehnenIn: weg,

    antippen: async (nachricht, { tun }) => {
      const tat = await nachrichtMenue(nachricht)
      if (tat) tun(tat, nachricht)
    },
    halten: {
      name: () => t('emoji.waehlen', 'Emoji auswählen'),
      tun: (nachricht, { reaktionWaehlen }) => nachricht.geloescht || reaktionWaehlen(nachricht),
    },
  }
}
