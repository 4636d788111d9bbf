import { raumnummer } from '../../../src/shell/eigenerRaum'
import type { Link } from '../../../src/shell/wege/zielInApp'
import { ankuendigung } from '../../chats/ankuendigung'
import type { Chat } from '../../chats/typen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'

/**
 * Tells members of a room what is planned there, as far as they want to hear of that room. With `nachricht`, its id, it
 * is taken back when that is off.
 */
export function ansagen(
  zustand: Zustand,
  chat: Chat,
  { von: wer, an, ...rest }: { von?: string; an: readonly string[]; nachricht?: string; beginnt?: number },
  worte: () => string,
): void {
  const ziel: Link = `/raum?k=${raumnummer(chat.id) ?? ''}#planen`
  for (const einer of an) {
    const wie = ankuendigung(chat, einer)
    if (wie === 'still') continue
    const verdeckt = () => t('push.verdeckt', 'Neues in einem Chat')
    mitteilen(
      zustand,
      einer,
      { art: 'kundenraum.anlass', ziel, wer, ...rest },
      wie === 'ganz' ? worte : verdeckt,
    )
  }
}
