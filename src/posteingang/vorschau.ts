import { inhaltVon } from '@/chats/inhalt/inhalte'
import type { Zustellung } from '@/chats/typen'
import type { ChatZeile, LetzteNachricht } from '@/chats/zeile/typen'
import { wieWeit } from '@/chats/zustellung'
import { snapListe } from '@/media/snap/snapWorte'
import { t } from '@/shell/texte'

export const titel = ({ typ, raum, name }: ChatZeile): string =>
  typ === 'raum' && raum ? t(`raum.${raum}`, raum) : name || '?'

/** The last word of a conversation in one line: the first rule that fits. */
export function vorschau(zeile: ChatZeile): string {
  const { art, typ, letzte, beendet } = zeile
  if (typ === 'anfrage') return t('pe.wartet', 'Anfrage gesendet — wartet auf Antwort')
  const { snap_letzte, snaps_neu = 0 } = zeile
  if (snaps_neu) {
    const neuer = { art: snap_letzte?.art ?? 'foto', von_mir: false, zustand: 'neu' } as const
    return snapListe(neuer) + (snaps_neu > 1 ? ` (${snaps_neu})` : '')
  }
  if (snap_letzte) return snapListe(snap_letzte)
  if (!letzte) {
    return art === 'direkt' && !beendet ? t('pe.sag_hallo', 'Sag hallo!') : t('pe.still', 'Noch still hier')
  }
  const inhalt = inhaltText(letzte)
  if (letzte.von_mir) return haken(zeile) ? inhalt : `${t('app.du_dp', 'Du: ')}${inhalt}`
  if (art === 'direkt' || !letzte.wer) return inhalt
  const { wer, wer_anon_key } = letzte
  return `${wer_anon_key ? t(`anon.${wer_anon_key}`, wer) : wer}: ${inhalt}`
}

function inhaltText(letzte: LetzteNachricht): string {
  const { geloescht, text, medium } = letzte
  if (geloescht) return `🚫 ${t('gc.geloescht', 'Nachricht gelöscht')}`
  const inhalt = inhaltVon(letzte)
  const worte = (inhalt?.zeile ?? inhalt?.worte)?.(letzte) ?? ''
  if (!text) return worte
  return worte && medium !== 'sprache' ? `${worte} · ${text}` : text
}

/** How far the member's own last word in a direct chat has come, where receipts tell. */
export function haken({ art, letzte, snap_letzte }: ChatZeile): Zustellung | undefined {
  // A snap says so itself.
  if (art !== 'direkt' || snap_letzte || !letzte?.von_mir || typeof letzte.gelesen !== 'boolean')
    return undefined
  return wieWeit(letzte)
}
