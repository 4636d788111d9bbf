import { befindenText } from '@/shell/schreibweise/befinden'
import { t } from '@/shell/texte'
import { raumName } from '../zeile/herkunft'
import { onlineText } from './onlineText'
import type { Stand } from './useVerlauf'

/** The line under the other person's name, and whether they are there right now. */
export function lage(verlauf: Stand): { text: string; da: boolean } {
  const { beendet, tippt, online, herkunft, anderer, team, anfrage } = verlauf
  if (beendet) return { text: t('chat.beendet', 'Diese Verbindung ist beendet.'), da: false }
  if (tippt) return { text: t('gc.tippt_kurz', 'tippt …'), da: true }
  if (online) return { text: onlineText(online), da: online.online }
  if (anfrage) return { text: t('na.label', 'Nachrichtenanfrage'), da: false }
  if (herkunft !== 'freund') return { text: t('pe.match', 'Verbindung'), da: false }
  const kontakt = team ? 'VELUN Team' : t('pe.kontakt', 'Kontakt')
  return { text: befindenText(anderer?.befinden) || kontakt, da: false }
}

/** Whether the member can send them snaps; without a word of it, friends can. */
export const darfSnap = ({ darf_snap, herkunft, kann_schreiben }: Stand): boolean =>
  darf_snap ?? (herkunft === 'freund' && kann_schreiben === true)

/** Why the member can't write here; empty when they can, and until the back end has said so. */
export function schreibsperre(verlauf: Stand | undefined, name: string): string {
  if (!verlauf || verlauf.kann_schreiben) return ''
  if (verlauf.beendet) return t('chat.beendet', 'Diese Verbindung ist beendet.')
  if (wartet(verlauf)) return t('pe.chat_warten', 'Wartet, bis {name} annimmt.', { name })
  return brauchtSelfie(verlauf)
    ? t('chat.erst_verif', 'Schreiben geht erst nach deiner Foto-Verifikation.')
    : t('chat.inaktiv', 'Dieses Konto ist nicht mehr aktiv.')
}

const wartet = ({ anfrage }: Stand): boolean =>
  Boolean(anfrage && !anfrage.an_mich && !anfrage.erste_nachricht_frei)

/** Nothing else keeps the member from writing. */
export const brauchtSelfie = (verlauf: Stand): boolean =>
  !verlauf.kann_schreiben && !verlauf.beendet && !wartet(verlauf) && verlauf.anderer?.aktiv === true

/** What an open request asks of the member. */
export function anfrageText(verlauf: Stand, name: string): string {
  if (verlauf.anfrage?.an_mich) {
    const raum = raumName({ ...verlauf.herkunft_info, raum: verlauf.herkunft_raum })
    return raum
      ? t('pe.chat_an_mich', '{name} aus {raum} möchte dir schreiben. Antwortest du, nimmst du an.', {
          name,
          raum,
        })
      : t('pe.chat_an_mich_direkt', '{name} möchte dir schreiben. Antwortest du, nimmst du an.', { name })
  }
  if (verlauf.anfrage?.erste_nachricht_frei) {
    return t(
      'pe.chat_frei',
      'Schreib {name} eine erste Nachricht — sie geht mit deiner Anfrage mit. Mehr geht erst, wenn {name} annimmt.',
      { name },
    )
  }
  return t('pe.chat_von_mir', 'Anfrage gesendet. Sobald {name} annimmt, könnt ihr schreiben.', { name })
}
