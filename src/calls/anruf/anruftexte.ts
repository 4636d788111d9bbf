import { t } from '@/shell/texte'
import type { Anrufende, Anrufstand } from './neuerAnruf'

/** Where the call stands; empty while the two talk. */
export function statusText({ phase, ende = 'beendet', gruppe }: Anrufstand): string {
  if (gruppe) return t('ga.wird_gruppe', 'Wird zum Gruppenanruf …')
  switch (phase) {
    case 'klingelt':
      return t('gc.es_klingelt', 'Es klingelt …')
    case 'verbindet':
      return t('gc.verbinde', 'Verbinde …')
    case 'vorbei':
      return endeText(ende)
    case 'laeuft':
      return ''
  }
}

function endeText(ende: Anrufende): string {
  switch (ende) {
    case 'abgelehnt':
      return t('gc.anruf_abgelehnt', 'Nicht angenommen.')
    case 'verpasst':
      return t('gc.anruf_verpasst', 'Niemand hat abgenommen.')
    case 'besetzt':
      return t('wa.besetzt', 'Besetzt')
    case 'beendet':
      return t('gc.anruf_beendet', 'Anruf beendet.')
  }
}

/** What the member should know of the line. */
export function hinweisText({ phase, leitung, netz }: Anrufstand): string {
  if (phase === 'vorbei') return ''
  if (leitung?.unterbrochen) {
    return t('meet.verbindung_weg', 'Verbindung unterbrochen — wird wiederhergestellt …')
  }
  if (netz.an) {
    return t('aq.nur_ton', 'Schwaches Netz — nur Ton. Das Bild kommt zurück, sobald es besser ist.')
  }
  if (netz.spar || (leitung?.gemessen && leitung.gemessen.stufe < 2)) {
    return t('wa.schwach', 'Schwache Verbindung — das Bild kann ruckeln.')
  }
  return ''
}

export const eingehendText = (video: boolean): string =>
  video ? t('wa.video_eingehend', 'VELUN Videoanruf') : t('wa.sprache_eingehend', 'VELUN Sprachanruf')
