import { falten } from '../../src/shell/schreibweise/falten'
import { Abweisung } from '../Abweisung'
import { zaehlen } from '../bremsen'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { LANGE_WEG_MS, langeWeg } from './nummer/mitNummer'

const VERSUCHE = 3

/** Whoever has a number that was given up doesn't know whose it was. Its owner does, without any other proof. */
export const nurPerName = (mitglied: Mitglied): boolean => langeWeg(mitglied) && !mitglied.konto.email

/** Ends the call unless this is the first name of the account. More than a few guesses nobody has, in however many days. */
export function vornameVerlangen(zustand: Zustand, { id, konto }: Mitglied, genannt: unknown): void {
  if (!zaehlen(zustand, `vorname ${id}`, VERSUCHE, LANGE_WEG_MS)) {
    throw new Abweisung(
      429,
      t(
        'abw.vorname_zu_oft',
        'Das waren zu viele Versuche. Mit dieser Nummer geht es nur als neue Person weiter.',
      ),
      'versuche',
    )
  }
  if (schlicht(text(genannt)) !== schlicht(konto.display_name)) {
    throw new Abweisung(400, t('abw.vorname_falsch', 'So heisst dieses Konto nicht.'))
  }
}

const schlicht = (name: string): string => falten(name).replace(/[^\p{L}]/gu, '')
