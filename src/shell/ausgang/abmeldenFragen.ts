import { bestaetigen } from '../fragen/bestaetigen'
import { t } from '../texte'
import type { Wartend } from './auftrag'
import { ausgang } from './ausgang'

/** Asks before a sign-out, which takes along what has not been sent. */
export const abmeldenFragen = (): Promise<boolean> =>
  bestaetigen(
    t('app.abmelden_frage', 'Abmelden?'),
    t('konto.logout', 'Abmelden'),
    abmeldeText(ausgang.alle()),
  )

export function abmeldeText(wartende: readonly Wartend[]): string {
  const n = wartende.filter(({ angekommen }) => !angekommen).length
  return n
    ? t(
        'app.abmelden_ungesendet',
        'Noch nicht gesendet: {n}. Was du geschrieben oder hochgeladen hast und noch nicht angekommen ist, geht beim Abmelden verloren.',
        { n },
      )
    : t('app.abmelden_t', 'Dein Profil und deine Chats bleiben. Du meldest dich einfach wieder an.')
}
