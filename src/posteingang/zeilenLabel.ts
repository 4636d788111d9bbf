import { herkunft } from '@/chats/zeile/herkunft'
import type { ChatZeile } from '@/chats/zeile/typen'
import { t } from '@/shell/texte'
import { haken, titel, vorschau } from './vorschau'
import { zustand } from './zustand'

/** A row as a screen reader says it, the most telling first. */
export function zeilenLabel(zeile: ChatZeile, zeit: string): string {
  const { ungelesen, markiert, stumm, verifiziert, angepinnt, favorit } = zeile
  return [
    titel(zeile),
    ungelesen
      ? t('pe.ungelesen_n', '{n} ungelesen', { n: ungelesen })
      : markiert && t('ar.markiert', 'Als ungelesen markiert'),
    vorschau(zeile),
    haken(zeile) && zustand(zeile)?.text,
    zeit,
    herkunft(zeile),
    verifiziert && t('gc.echt', 'Echtheit bestätigt'),
    angepinnt && t('sg.angepinnt', 'Angepinnt'),
    favorit && t('pe.favorit', 'Favorit'),
    stumm && t('pe.ist_stumm', 'Stumm geschaltet'),
  ]
    .filter(Boolean)
    .join(', ')
}
