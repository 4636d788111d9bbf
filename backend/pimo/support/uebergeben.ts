import { Abweisung } from '../../Abweisung'
import { annehmen } from '../../chats/anfragen/anfrage'
import { chatZuZweit, getrennt } from '../../chats/chat'
import { senden } from '../../chats/nachricht'
import { teamFuer } from '../../friends/team'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'

/** Puts a question before somebody of the team, in the chat with them, and names that chat. */
export function uebergeben(zustand: Zustand, ich: Mitglied, frage: string): string {
  const moegliche = teamFuer(zustand, ich.id)
    .map(({ id }) => ({ id, chat: chatZuZweit(zustand, ich.id, id) }))
    .filter(({ chat }) => !chat || !getrennt(zustand, chat))
  // Who has helped before knows the story.
  const wer = moegliche.find(({ chat }) => chat) ?? moegliche[0]
  if (!wer) {
    throw new Abweisung(
      409,
      t('abw.niemand_da', 'Gerade ist niemand vom Team im Chat. Schreib uns eine E-Mail, wir antworten dir.'),
    )
  }
  const chat = annehmen(zustand, { von: ich.id, an: wer.id })
  senden(zustand, chat, ich.id, { text: frage })
  return chat.id
}
