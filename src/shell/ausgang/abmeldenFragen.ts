import { verwahrteTexte } from '@/platform/speicher/verwahrung'
import { bestaetigen } from '../fragen/bestaetigen'
import { andereFaecher } from '../konto/token'
import { t } from '../texte'
import { ausgang } from './ausgang'

/** Asks before a sign-out, which takes along what has not been sent. */
export const abmeldenFragen = async (): Promise<boolean> => fragen(await ungesendet())

/** The same question, where a sign-out needs none unless something would be lost. */
export async function verlustFragen(): Promise<boolean> {
  const n = await ungesendet()
  return !n || fragen(n)
}

const fragen = (n: number): Promise<boolean> =>
  bestaetigen(t('app.abmelden_frage', 'Abmelden?'), t('konto.logout', 'Abmelden'), abmeldeText(n))

/** What waits to be sent in this account, and in the person's others on this device. */
async function ungesendet(): Promise<number> {
  const faecher = Object.values(await andereFaecher())
  const andere = await Promise.all(faecher.map((fach) => verwahrteTexte(`${fach}ausgang/`).catch(() => null)))
  const hier = ausgang.alle().filter(({ angekommen }) => !angekommen).length
  const dort = andere.flatMap((texte) => [...(texte?.values() ?? [])])
  return hier + dort.filter((text) => !JSON.parse(text).angekommen).length
}

const abmeldeText = (n: number): string =>
  n
    ? t(
        'app.abmelden_ungesendet',
        'Noch nicht gesendet: {n}. Was du geschrieben oder hochgeladen hast und noch nicht angekommen ist, geht beim Abmelden verloren.',
        { n },
      )
    : t('app.abmelden_t', 'Dein Profil und deine Chats bleiben. Du meldest dich einfach wieder an.')
