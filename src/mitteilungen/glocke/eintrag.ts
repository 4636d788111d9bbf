import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { Benachrichtigung } from '../typen'

const ICONS: Record<string, IconName> = {
  'erlebnis.anfrage': 'hand-left',
  'erlebnis.neu_dabei': 'person-add',
  'erlebnis.angenommen': 'checkmark-circle',
  'erlebnis.abgelehnt': 'close-circle',
  'erlebnis.verlassen': 'exit',
  'erlebnis.abgesagt': 'calendar-clear',
  'erlebnis.erinnerung': 'alarm',
  'erlebnis.eingeladen': 'mail-open',
  'erlebnis.festgelegt': 'checkmark-circle',
  'erlebnis.nachgerueckt': 'checkmark-circle',
  'erlebnis.neu': 'calendar',
  'erlebnis.angebot': 'storefront',
  'erlebnis.angekommen': 'shield-checkmark',
  'erlebnis.wie_wars': 'star',
  'kundenraum.schlaf_bald': 'moon',
  'kundenraum.anlass': 'calendar',
  'kundenraum.archiviert': 'archive',
  'freund.anfrage': 'person-add',
  'freund.angenommen': 'people',
  'anrufplan.erinnerung': 'alarm',
  'anrufplan.abgesagt': 'calendar-clear',
  'buchung.antwort': 'calendar',
  'promoter.betrieb': 'storefront',
  'promoter.auszahlungsdaten': 'card',
  'promoter.auszahlungsdaten_erinnerung': 'alarm',
  platin_termin: 'diamond',
}

export const eintragIcon = (art: string): IconName =>
  ICONS[art] ?? (art.startsWith('meeting_') ? 'videocam' : 'notifications')

/** In the member's language where the app knows the kind; else in the back end's words. */
export const eintragText = ({ art, text }: Pick<Benachrichtigung, 'art' | 'text'>): string =>
  t(`ui.b_${art.replace('.', '_')}`, text)
