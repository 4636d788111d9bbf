import { Abweisung } from '../Abweisung'
import { hineinlassen } from '../chats/dabei'
import { themenchat, themenchats } from '../chats/themenchat'
import type { Chat } from '../chats/typen'
import { nurLesen } from '../lager/beobachten'
import { naechsteRegion } from '../map/ort'
import type { Mitglied } from '../mitglied'
import { meinProfil } from '../profile/meinProfil'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { angekreuzte, raeumeVon } from './angekreuzt'
import { themaVon } from './themen'

/** Where the member talks with others about a topic; undefined while nobody knows where they live. */
export function regionVon(zustand: Zustand, wer: string): string | undefined {
  const { angaben, standort } = meinProfil(zustand, wer)
  return angaben.region ?? (standort?.wo && naechsteRegion(standort.wo))
}

/** The chat of a topic that the member is in, or may join. One that nobody has joined yet is not kept. */
export function themenraum(zustand: Zustand, wer: string, raum: string): Chat | undefined {
  const meiner = themenchat(zustand, wer, raum)
  if (meiner || !raeumeVon(zustand, wer).includes(raum)) return meiner
  const region = regionVon(zustand, wer)
  if (!region) return undefined
  return (
    themenchats(zustand, raum).find((chat) => chat.region === region) ?? {
      id: `thema:${raum}:${region}`,
      art: 'thema',
      raum,
      region,
      leute: [],
      seit: jetzt(),
      nachrichten: [],
      fixiert: [],
      je: {},
    }
  )
}

/** Why the member can't be in the chat of this topic. */
export function draussen(zustand: Zustand, ich: Mitglied, raum: string): Abweisung {
  if (!themaVon(raum)) return new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))
  if (!angekreuzte(zustand, ich.id).includes(raum)) {
    return new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
  }
  if (!ich.konto.selfie_verifiziert) {
    return new Abweisung(403, t('abw.raum_selfie', 'Der Raum öffnet sich, sobald dein Selfie bestätigt ist.'))
  }
  if (!regionVon(zustand, ich.id)) {
    // Apart from the others, as the way in is another.
    return new Abweisung(
      409,
      t('abw.raum_region', 'Sag uns im Profil, wo du wohnst. Dann öffnet sich der Chat deiner Region.'),
    )
  }
  return new Abweisung(403, t('abw.raum_beitreten', 'Tritt diesem Chat zuerst bei.'))
}

/** Lets the member into the chat of their region. */
export function chatBeitreten(zustand: Zustand, ich: Mitglied, raum: string): Chat {
  const chat = themenraum(zustand, ich.id, raum)
  if (!chat) throw draussen(zustand, ich, raum)
  zustand.chats.chats[chat.id] ??= chat
  const hier = zustand.chats.chats[chat.id] ?? chat
  hineinlassen(zustand, hier, ich.id)
  return hier
}

/** Who shows themselves in a topic's chat, by words that the member still reads. That others read along, nobody learns. */
export const schreibende = (chat: Chat, vor: string): Set<string> =>
  new Set(nurLesen(chat).nachrichten.flatMap(({ von, entferntVon }) => (entferntVon[vor] ? [] : von)))
