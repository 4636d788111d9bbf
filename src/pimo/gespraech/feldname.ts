import { skalen, stile } from '@/profile/profil/persoenlichkeit'
import { eintrag } from '@/shell/eintrag'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import type { Verstanden } from '../typen'

const FELDNAMEN = (): Record<string, string> => ({
  goal: t('profil.ich_suche', 'Ich suche'),
  children: t('profil.kinder', 'Kinder'),
  wants_children: t('profil.kinderwunsch', 'Kinderwunsch'),
  smoking: t('profil.rauchen', 'Rauchen'),
  alcohol: t('profil.alkohol', 'Alkohol'),
  interests: t('k.interessen', 'Interessen'),
  top_interests: t('js.f_top3', 'Top 3'),
  wishes: t('s.wuensche', 'Wünsche'),
  'notes.wichtig': t('ml.notiz', 'Merke ich mir'),
  // By the words of their own sheet: the key alone says little, and in German only.
  ...Object.fromEntries([
    ...skalen(true).map(({ key, links, rechts }) => [`personality.${key}`, `${links} – ${rechts}`]),
    ...stile().map(({ key, titel }) => [`personality.${key}`, titel]),
  ]),
})

const WERT = (): Record<string, string> => ({
  keine: t('profil.k_keine', 'keine'),
  bei_mir: t('profil.k_bei_mir', 'ja, leben bei mir'),
  nicht_bei_mir: t('profil.k_nicht', 'ja, leben nicht bei mir'),
  ja: t('profil.o_ja', 'ja'),
  nein: t('profil.o_nein', 'nein'),
  habe_schon: t('js.w_habe_schon', 'habe schon'),
  gelegentlich: t('profil.gelegentlich', 'gelegentlich'),
  regelmaessig: t('profil.regelmaessig', 'regelmässig'),
  persoenlich: t('profil.c_persoenlich', 'persönlich'),
  telefon: t('profil.c_telefon', 'telefonieren'),
  nachrichten: t('profil.c_schreiben', 'schreiben'),
  ansprechen: t('profil.k_ansprechen', 'ansprechen'),
  abwarten: t('js.w_abwarten', 'abwarten'),
  abstand: t('profil.k_abstand', 'Abstand nehmen'),
})

export const feldName = (feld: string): string =>
  eintrag(FELDNAMEN(), feld) ?? feld.replace('personality.', '').replace('notes.', '').replaceAll('_', ' ')

export function gespraechWertText({ feld, wert }: Verstanden): string {
  if (Array.isArray(wert)) return wert.map(name).join(', ')
  if (feld.startsWith('personality.') && typeof wert === 'number')
    return t('js.von_5', '{w} von 5', { w: wert })
  // A note is the member's own sentence, whatever word it may be.
  if (feld.startsWith('notes.')) return String(wert)
  return eintrag(WERT(), String(wert)) ?? name(String(wert))
}
