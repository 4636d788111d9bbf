/*
 * Gives the headings under which the profile's fields are grouped, in display order, with the
 * dating section last and only on request. The list is a function, so its titles are looked up at
 * each call and not once on loading.
 */
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { Abschnitt } from './felder'

interface Abschnittskopf {
  /**
   * Has to equal the abschnitt of the fields that belong under it.
   */
  key: Abschnitt
  titel: string
  icon: IconName
}

/** The sections in which the profile's fields stand. */
export const abschnitte = (datingRaum = false): Abschnittskopf[] => [
  { key: 'basis', titel: t('profil.ueber_dich', 'Über dich'), icon: 'person-circle' },
  { key: 'erleben', titel: t('app.erleben_abschnitt', 'Erleben'), icon: 'compass' },
  { key: 'leben', titel: t('app.lebensstil', 'Lebensstil'), icon: 'leaf' },
  { key: 'interessen', titel: t('app.interessen_wuensche', 'Interessen & Wünsche'), icon: 'sparkles' },
  ...(datingRaum
    ? [{ key: 'dating', titel: t('app.dating_abschnitt', 'Liebe & Partnerschaft'), icon: 'heart' } as const]
    : []),
]
