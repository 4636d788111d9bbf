import type { Abschrift } from '@/media/typen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { sprache, t } from '@/shell/texte'
import type { Chatart, Griffe } from '../chatart'
import { istAnfrage } from '../istAnfrage'
import type { Fixiert, Nachricht, NachrichtId } from '../typen'
import { loeschenFragen } from './loeschenFragen'

interface Chat {
  id: string
  name: string
  laden: () => Promise<unknown>
  auffrischen: () => Promise<unknown>
  fixiertSetzen: (neu: (fixiert?: Fixiert[]) => Fixiert[] | undefined) => Promise<void>
  /** Without an answer the message goes. */
  nachrichtAendern: (
    welche: NachrichtId,
    neu: (nachricht: Nachricht) => Nachricht | undefined,
  ) => Promise<void>
  /** The free chat is switched on: with selections, and signs of typing. */
  gratis: boolean
  einfach: boolean
}

/** The talk between two members. */
export function direktart(chat: Chat): Chatart {
  const { id, name, laden, auffrischen, fixiertSetzen, nachrichtAendern, gratis, einfach } = chat

  function halten(nachricht: Nachricht, { auswaehlen, reaktionWaehlen }: Griffe) {
    if (gratis) auswaehlen(nachricht)
    else if (!istAnfrage(nachricht.id) && !nachricht.geloescht) reaktionWaehlen(nachricht)
  }

  const weg = pfad`/me/chats/${id}`
  return {
    weg,
    benannt: false,
    anderer: name,

    senden: ({ text, antwort_auf, versand }) => ({
      weg,
      felder: { text, antwort_auf, versand },
    }),
    bearbeiten: (nachricht, text) => ({
      weg: pfad`/me/nachrichten/${nachricht.id}`,
      method: 'PATCH',
      felder: { text },
    }),

    async reagieren({ id }, emoji) {
      const wegDazu = pfad`/me/nachrichten/${id}/reaktion`
      const { reaktionen_n } = await api<Pick<Nachricht, 'reaktionen_n'>>(wegDazu, 'POST', { emoji })
      await nachrichtAendern(id, (nachricht) => ({ ...nachricht, reaktionen_n }))
    },
    async markieren({ id }, an) {
      await api(pfad`/me/nachrichten/${id}/markieren`, 'POST', { an })
      await nachrichtAendern(id, (nachricht) => ({ ...nachricht, markiert: an }))
    },

    loeschen: {
      fragen: loeschenFragen,
      async tun({ id }, fuer) {
        await api(pfad`/me/nachrichten/${id}?fuer=${fuer}`, 'DELETE')
        await nachrichtAendern(id, (eine) => (fuer === 'alle' ? geloescht(eine) : undefined))
        await fixiertSetzen((fixiert) => fixiert?.filter((einer) => einer.id !== id))
      },
    },

    async fixieren({ id }, an) {
      const weg = pfad`/me/nachrichten/${id}/fixieren`
      const { fixiert_liste: fixiert = [] } = await api<{ fixiert_liste?: Fixiert[] }>(weg, 'POST', { an })
      await fixiertSetzen(() => fixiert)
    },

    async uebersetzen({ id, text: worte }) {
      const ziel = sprache
      const weg = pfad`/me/nachrichten/${id}/uebersetzen`
      const { text } = await api<{ text: string }>(weg, 'POST', { ziel }).catch(ohneEinwilligung)
      await nachrichtAendern(id, (jetzt) =>
        // Its author may have changed the words meanwhile.
        jetzt.text === worte
          ? { ...jetzt, uebersetzungen: { ...jetzt.uebersetzungen, [ziel]: text } }
          : jetzt,
      )
    },

    async abschreiben({ id }) {
      const abschrift = await api<Abschrift>(pfad`/me/nachrichten/${id}/abschrift`, 'POST').catch(
        ohneEinwilligung,
      )
      await nachrichtAendern(id, (jetzt) => ({
        ...jetzt,
        medium: jetzt.medium && { ...jetzt.medium, abschrift },
      }))
    },

    info: ({ id }) => api(pfad`/me/nachrichten/${id}/info`),

    weiterleiten: true,

    tippt:
      gratis && !istAnfrage(id)
        ? () => void api(pfad`/me/chats/${id}/tippt`, 'POST').catch(() => undefined)
        : undefined,

    mediumPfad: istAnfrage(id) ? undefined : pfad`/me/chats/${id}/medium`,
    beilagen: istAnfrage(id) ? undefined : { chat: pfad`/me/chats/${id}` },
    sprachPfad: gratis && !istAnfrage(id) ? pfad`/me/chats/${id}/sprache` : undefined,
    angekommen: laden,
    auffrischen,

    // A medium has a tap of its own.
    antippen: einfach ? (nachricht, griffe) => nachricht.medium || halten(nachricht, griffe) : undefined,
    halten: { name: () => t('cw.auswaehlen', 'Nachricht auswählen'), tun: halten },
  }
}

/** What stays of a message that is deleted for both. */
const geloescht = ({ id, at, von_mir, antwort, medium }: Nachricht): Nachricht => ({
  id,
  at,
  von_mir,
  antwort,
  text: '',
  geloescht: true,
  aus_album: medium?.album,
})

function ohneEinwilligung(fehler: Error): never {
  if (!(fehler instanceof ApiFehler) || fehler.status !== 403) throw fehler
  throw new Error(
    t('js.uebersetzen_ki', 'Übersetzen braucht die KI-Einwilligung — unter Konto → Einwilligungen.'),
  )
}
