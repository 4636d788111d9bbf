import { ANSCHREIBEN_MAX } from '../../../src/chats/grenzen'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { status } from '../../friends/freundschaft'
import { personWeg } from '../../friends/person'
import { geht } from '../../friends/zeigen'
import { neueId } from '../../kennung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { chatZuZweit, schreibenPruefen } from '../chat'
import { senden } from '../nachricht'
import type { Anfrage } from '../typen'
import { anfragenZwischen, annehmen, istOffen, mitgeben } from './anfrage'

const JE_TAG = 20

/**
 * Writes to somebody from outside their chat: whoever has one with them, is a friend or was asked by them is found
 * there, and its id answered. A stranger gets one message, along with a request.
 */
export function anschreiben(
  c: Ruf,
  wer: string,
  text: string,
  { versand, raum }: Pick<Anfrage, 'versand' | 'raum'> = {},
): string | undefined {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const offene = anfragenZwischen(zustand, ich.id, wer)
  const gefragt = offene.some((eine) => eine.von === wer && istOffen(eine))
  if (chatZuZweit(zustand, ich.id, wer) || gefragt || status(zustand, ich.id, wer) === 'freunde') {
    const chat = annehmen(zustand, { von: ich.id, an: wer })
    schreibenPruefen(zustand, chat, ich)
    if (text) senden(zustand, chat, ich.id, { text, versand })
    return chat.id
  }
  if (geht(zustand, wer)) throw personWeg()
  if (!raum && text.length > ANSCHREIBEN_MAX) {
    throw new Abweisung(400, t('abw.nachricht_lang', 'Die erste Nachricht darf höchstens 500 Zeichen haben.'))
  }
  const meine = offene.find(({ von }) => von === ich.id)
  // The reply to the first try may have got lost.
  if (meine?.text && !(versand && versand === meine.versand)) {
    throw new Abweisung(409, t('abw.nachricht_da', 'Deine Nachricht ist schon unterwegs.'))
  }
  bremsen(c, 'erste nachricht', JE_TAG, TAG)
  const id = meine?.id ?? neueId()
  zustand.chats.anfragen[id] ??= {
    ...{ id, von: ich.id, an: wer, at: jetzt(), stand: 'offen' },
    ...(raum && { raum }),
  }
  mitgeben(zustand, ich, zustand.chats.anfragen[id], { text, versand })
  return undefined
}
