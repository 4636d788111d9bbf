import { raumnummer } from '../../../src/shell/eigenerRaum'
import { Abweisung } from '../../Abweisung'
import { anschreiben } from '../../chats/anfragen/anschreiben'
import { chatFuer } from '../../chats/chat'
import { selfiePruefen } from '../../chats/schreiben/selfieFehlt'
import { sendenPruefen } from '../../chats/schreiben/sendenPruefen'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { anonym, verborgen } from '../../chats/wer'
import { text } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { schreibende } from '../themenraum'

/** Writes to somebody whom the member has met in a room. */
export const direkt = modul()

direkt.post('/me/direkt-anfrage', async (c) => {
  const { raum: welcher, user_id, text: worte } = await koerper<Record<string, unknown>>(c)
  const [zustand, ich, raum, wer] = [c.get('zustand'), c.get('ich'), text(welcher), text(user_id)]
  if (!siehtDort(zustand, ich.id, raum, wer)) {
    throw new Abweisung(404, t('abw.person_weg', 'Diese Person gibt es hier nicht (mehr).'))
  }
  const inhalt = text(worte).trim() && textPruefen(worte)
  selfiePruefen(zustand, { art: 'raum', leute: [ich.id, wer] }, ich)
  sendenPruefen(c)
  const match_id = anschreiben(c, wer, inhalt, { raum })
  return c.json(match_id ? { status: 'chat', match_id } : { status: 'gesendet' })
})

/** Of a topic's chat one sees only who writes there with their profile: else an answer would tell who is in it. */
function siehtDort(zustand: Zustand, ich: string, raum: string, wer: string): boolean {
  const chat = chatFuer(zustand, ich, raum)
  if (!chat || wer === ich || !chat.leute.includes(wer) || verborgen(zustand, chat, wer, ich)) return false
  if (chat.art === 'gruppe') return raumnummer(raum) !== undefined
  return chat.art === 'thema' && !anonym(chat, wer) && schreibende(chat, ich).has(wer)
}
