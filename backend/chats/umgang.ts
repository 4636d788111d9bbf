import { BEARBEITEN_MS } from '../../src/chats/grenzen'
import type { Reaktion } from '../../src/media/typen'
import { Abweisung } from '../Abweisung'
import type { Mitglied } from '../mitglied'
import { worteVergessen } from '../mitteilungen/worteVergessen'
import { t, type Uebersetzt } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { bescheidGeben } from './bescheid'
import { reaktionen } from './nachricht'
import { textPruefen } from './schreiben/textPruefen'
import type { Chat, Gespeichert } from './typen'
import { verborgen, werHier } from './wer'

/** For what needs the message still to be there. */
export function vorhanden(nachricht?: Gespeichert): Gespeichert {
  if (!nachricht || nachricht.geloescht)
    throw new Abweisung(404, t('abw.nachricht_weg', 'Diese Nachricht gibt es nicht mehr.'))
  return nachricht
}

/** What a message's author alone may do. */
export function eigenePruefen({ von }: Gespeichert, ich: Mitglied, sonst: Uebersetzt): void {
  if (von !== ich.id) throw new Abweisung(403, sonst)
}

/** Gives a message new words, within the time for it. */
export function umschreiben(zustand: Zustand, nachricht: Gespeichert, ich: Mitglied, text: unknown): void {
  eigenePruefen(
    nachricht,
    ich,
    t('abw.bearbeiten_fremd', 'Du kannst nur deine eigenen Nachrichten bearbeiten.'),
  )
  if (jetzt() - nachricht.at > BEARBEITEN_MS) {
    throw new Abweisung(403, t('abw.bearbeiten_spaet', 'Bearbeiten geht nur in den ersten 15 Minuten.'))
  }
  Object.assign(nachricht, { text: textPruefen(text), bearbeitet: true, geaendert: jetzt() })
  delete nachricht.uebersetztFuer
  worteVergessen(zustand, nachricht.id, 'neu')
}

/** One emoji, whole or as some keyboards shorten it, or the name of one of Pimo's pictures. */
const REAKTION = /^(?:\p{RGI_Emoji}|\p{Emoji_Presentation}|\p{Extended_Pictographic}|pimo_[a-z]{1,20})$/v

/** The same emoji again takes the reaction back. */
export function reagieren(
  zustand: Zustand,
  chat: Chat,
  nachricht: Gespeichert,
  ich: Mitglied,
  emoji: unknown,
): { reaktionen_n: Reaktion[] } {
  if (typeof emoji !== 'string' || !REAKTION.test(emoji)) {
    throw new Abweisung(400, t('abw.reaktion', 'Diese Reaktion gibt es nicht.'))
  }
  if (nachricht.reaktionen[ich.id] === emoji) delete nachricht.reaktionen[ich.id]
  else {
    nachricht.reaktionen[ich.id] = emoji
    const worte = () =>
      t('push.reaktion', '{name} hat auf deine Nachricht reagiert.', {
        name: werHier(zustand, chat, ich.id).name,
      })
    if (nachricht.von !== ich.id && !verborgen(zustand, chat, ich.id, nachricht.von))
      bescheidGeben(zustand, chat, { von: ich.id, an: nachricht.von }, 'reaktion', worte)
  }
  nachricht.geaendert = jetzt()
  return { reaktionen_n: reaktionen(zustand, chat, nachricht, ich) }
}
