import type { Art } from '../../src/mitteilungen/arten'
import type { Push } from '../../src/mitteilungen/typen'
import { verdeckt } from '../chats/ankuendigung'
import { inSprache, t } from '../texte'
import type { Zustand } from '../zustand'
import { chatVon } from './chatVon'
import { kategorien } from './einstellungen'
import type { Mitteilung } from './mitteilen'

/** They speak of nobody else, and can't be passed over as any news. */
const IMMER_OFFEN: readonly Art[] = ['anmeldung', 'erlebnis.angekommen', 'foto', 'verifikation']

/**
 * The notification as it leaves the back end: without the preview it names nobody, and says nothing of what they wrote.
 * That is for the phone's lock screen: `inApp` is what the open app names all the same. Nobody can answer whom it doesn't
 * name.
 */
export function nachAussen(zustand: Zustand, kennung: string, eine: Mitteilung, inApp = false): Push {
  const { an, daten, text } = eine
  const offen = inApp || kategorien(zustand, an).vorschau || IMMER_OFFEN.includes(daten.art)
  // A text may have been forgotten since.
  const worte = () => (offen && text) || ohneNamen(daten.art)
  return {
    kennung,
    titel: 'VELUN',
    text: inSprache(zustand.mitglieder[an]?.konto.language, worte),
    daten,
    ...((daten.art === 'anruf' || (offen && text && beantwortbar(zustand, eine))) && { knoepfe: daten.art }),
  }
}

/** Of a locked chat, or one of a protected topic, even its words say nothing. */
function beantwortbar(zustand: Zustand, eine: Mitteilung): boolean {
  const chat = ['nachricht', 'gruppe'].includes(eine.daten.art) ? chatVon(zustand, eine) : undefined
  return chat !== undefined && !verdeckt(chat, eine.an)
}

function ohneNamen(art: Art): string {
  switch (art) {
    case 'nachricht':
    case 'gruppe':
    case 'raum_chat':
      return t('push.neutral_nachricht', 'Du hast eine neue Nachricht.')
    case 'anruf':
      return t('push.neutral_anruf', 'Jemand ruft dich an.')
    case 'anrufplan.abgesagt':
      return t('push.neutral_abgesagt', 'Ein geplanter Anruf ist abgesagt.')
    case 'anrufplan.erinnerung':
      return t('push.neutral_geplant', 'Gleich beginnt ein geplanter Anruf.')
    case 'anfrage':
      return t('push.neutral_anfrage', 'Jemand möchte dir schreiben.')
    case 'match':
      return t('push.neutral_match', 'Du hast eine neue Verbindung.')
    case 'tagesauswahl':
      return t('push.neutral_auswahl', 'Bei deinen Vorschlägen gibt es Neues.')
    default:
      return t('push.neutral', 'Es gibt Neues für dich.')
  }
}
