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

/** The same question, where a sign-out needs none unless something would be lost. */
export const verlustFragen = async (): Promise<boolean> => !ungesendet(ausgang.alle()) || abmeldenFragen()

const ungesendet = (wartende: readonly Wartend[]): number =>
  wartende.filter(({ angekommen }) => !angekommen).length

export function abmeldeText(wartende: readonly Wartend[]): string {
  const n = ungesendet(wartende)
  return n
    ? t(
        'app.abmelden_ungesendet',
        'Noch nicht gesendet: {n}. Was du geschrieben oder hochgeladen hast und noch nicht angekommen ist, geht beim Abmelden verloren.',
        { n },
      )
    : t('app.abmelden_t', 'Dein Profil und deine Chats bleiben. Du meldest dich einfach wieder an.')
}
