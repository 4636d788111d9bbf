import type { Tonweg } from '@/platform/anruf/typen'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { Anrufende, Anrufstand } from './neuerAnruf'

/** Where the call stands; empty while the two talk. */
export function statusText({ phase, ende = 'beendet' }: Pick<Anrufstand, 'phase' | 'ende'>): string {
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
export function hinweisText({ phase, leitung, netz, gemessen }: Anrufstand): string {
  if (phase === 'vorbei') return ''
  if (leitung?.unterbrochen) {
    return t('meet.verbindung_weg', 'Verbindung unterbrochen — wird wiederhergestellt …')
  }
  if (netz.an) {
    return t('aq.nur_ton', 'Schwaches Netz — nur Ton. Das Bild kommt zurück, sobald es besser ist.')
  }
  if (netz.spar || (gemessen && gemessen.stufe < 2)) {
    return t('wa.schwach', 'Schwache Verbindung — das Bild kann ruckeln.')
  }
  return ''
}

export const eingehendText = (video: boolean): string =>
  video ? t('wa.video_eingehend', 'VELUN Videoanruf') : t('wa.sprache_eingehend', 'VELUN Sprachanruf')

export function wegName(weg: Tonweg): string {
  switch (weg) {
    case 'lautsprecher':
      return t('wa.lautsprecher', 'Lautsprecher')
    case 'bluetooth':
      return t('aq.bluetooth', 'Bluetooth')
    case 'kopfhoerer':
      return t('aq.kopfhoerer', 'Kopfhörer')
    case 'hoerer':
      return t('aq.hoerer', 'Hörer')
  }
}

export const WEG_ICON: Record<Tonweg, IconName> = {
  lautsprecher: 'volume-high',
  bluetooth: 'bluetooth',
  kopfhoerer: 'headset',
  hoerer: 'ear-outline',
}
