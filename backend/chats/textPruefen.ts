import { CHAT_MAX_ZEICHEN } from '../../src/chats/grenzen'
import { Abweisung } from '../Abweisung'

/** The text of a message from outside, as it will be kept. */
export function textPruefen(text: unknown): string {
  const inhalt = typeof text === 'string' ? text.trim() : ''
  if (!inhalt) throw new Abweisung(400, 'Die Nachricht ist leer.')
  if (inhalt.length > CHAT_MAX_ZEICHEN) throw new Abweisung(400, 'Die Nachricht ist zu lang.')
  return inhalt
}
