import type { Funktion } from '../../src/shell/typen'
import type { Mitglied } from '../mitglied'

/** The features that every member has; the others join as their screens are built. */
const FUNKTIONEN_AN: readonly Funktion[] = [
  'absicht',
  'anlass_planen',
  'anruf_link',
  'chat_live_standort',
  'chat_aussehen',
  'chat_listen',
  'chat_sperre',
  'darstellung_waehlen',
  'drimo_reagieren',
  'erlebnis_album',
  'erlebnis_sicherheit',
  'erlebnis_umkreis',
  'erlebnis_werkzeuge',
  'erlebnisse',
  'erwaehnungen_filter',
  'freunde_karte',
  'gratis_chat',
  'kanaele',
  'kunden_raeume',
  'kurzvideos',
  'linsen_nativ',
  'live_hintergrund',
  'lust',
  'partner',
  'pimo_emojis',
  'stories',
  'telefon_findbar_vorgabe',
  'web_app_neu',
]

export const funktionAn = (funktion: Funktion, mitglied?: Mitglied): boolean =>
  mitglied?.funktionen[funktion] ?? FUNKTIONEN_AN.includes(funktion)
