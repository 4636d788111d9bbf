import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { Art } from '../arten'
import type { Benachrichtigung } from '../typen'

/** All under the bell have one; those from `schlaf_bald` on are sent by other back ends alone. */
const ICONS: Record<Extract<Art, `${string}.${string}`>, IconName> & Record<string, IconName> = {
  'erlebnis.anfrage': 'hand-left',
  'erlebnis.mitfahrt': 'car',
  'erlebnis.neu_dabei': 'person-add',
  'erlebnis.angenommen': 'checkmark-circle',
  'erlebnis.abgelehnt': 'close-circle',
  'erlebnis.ohne_antwort': 'hourglass',
  'erlebnis.verlassen': 'exit',
  'erlebnis.abgesagt': 'calendar-clear',
  'erlebnis.draussen': 'exit',
  'erlebnis.erinnerung': 'alarm',
  'erlebnis.eingeladen': 'mail-open',
  'erlebnis.festgelegt': 'checkmark-circle',
  'erlebnis.nachgerueckt': 'checkmark-circle',
  'erlebnis.neu': 'calendar',
  'erlebnis.angebot': 'storefront',
  'erlebnis.angekommen': 'shield-checkmark',
  'erlebnis.wie_wars': 'star',
  'erlebnis.album': 'images',
  'kundenraum.freigegeben': 'checkmark-circle',
  'kundenraum.abgelehnt': 'close-circle',
  'kundenraum.eingefroren': 'snow',
  'kundenraum.anlass': 'calendar',
  'kundenraum.leitung': 'key',
  'kundenraum.getrennt': 'exit',
  'freund.anfrage': 'person-add',
  'freund.angenommen': 'people',
  'anrufplan.erinnerung': 'alarm',
  'anrufplan.abgesagt': 'calendar-clear',
  'buchung.antwort': 'calendar',
  'konto.vereinen': 'git-merge',
  'promoter.betrieb': 'storefront',
  'promoter.incentive': 'trophy',
  'promoter.problem': 'help-buoy',
  'promoter.rolle': 'megaphone',
  'paar.frage': 'heart',
  'paar.checkin': 'heart',
  'paar.geschenk': 'gift',
  'story.geprueft': 'albums',
  'kurzvideo.geprueft': 'videocam',
  'kundenraum.schlaf_bald': 'moon',
  'kundenraum.archiviert': 'archive',
  'promoter.auszahlungsdaten': 'card',
  'promoter.auszahlungsdaten_erinnerung': 'alarm',
  platin_termin: 'diamond',
}

export const eintragIcon = (art: string): IconName =>
  ICONS[art] ?? (art.startsWith('meeting_') ? 'videocam' : 'notifications')

/** In the member's language where the app knows the kind; else in the back end's words. */
export const eintragText = ({ art, text }: Pick<Benachrichtigung, 'art' | 'text'>): string =>
  t(`ui.b_${art.replace('.', '_')}`, text)
