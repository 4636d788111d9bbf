import { CHAT_MAX_ZEICHEN } from '../../../src/chats/grenzen'
import { Abweisung } from '../../Abweisung'
import * as lesen from '../../lesen'
import { t } from '../../texte'

const VERSAND_MAX = 60

/** The text of a message from outside, as it will be kept. */
export function textPruefen(text: unknown, max = CHAT_MAX_ZEICHEN): string {
  const inhalt = lesen.text(text).trim()
  if (!inhalt) throw new Abweisung(400, t('abw.nachricht_leer', 'Die Nachricht ist leer.'))
  if (inhalt.length > max) throw new Abweisung(400, t('abw.nachricht_zu_lang', 'Die Nachricht ist zu lang.'))
  return inhalt
}

/** A new message from outside, with the name that its author's app gave it. */
export const sendungPruefen = ({ text, versand }: { text?: unknown; versand?: unknown }) => ({
  text: textPruefen(text),
  versand: versandPruefen(versand),
})

export const versandPruefen = (versand: unknown): string | undefined =>
  lesen.text(versand).slice(0, VERSAND_MAX) || undefined
