import { t } from '@/shell/texte'

/** As typed, in three fields. */
export interface Geburtstag {
  tag: string
  monat: string
  jahr: string
}

export const KEIN_TAG: Geburtstag = { tag: '', monat: '', jahr: '' }

const JAHR_MS = 365.25 * 24 * 3600_000
const AELTESTE = 110

/** "1996-04-12"; nothing while a field is missing. Whether there was such a day the back end knows. */
export const datumAus = ({ tag, monat, jahr }: Geburtstag): string | undefined =>
  jahr.length === 4 && monat && tag
    ? [jahr, monat.padStart(2, '0'), tag.padStart(2, '0')].join('-')
    : undefined

/** What is wrong with a birthday; empty when nothing is. Whether somebody is of age the back end says. */
export function geburtstagFehler(geburtstag: Geburtstag, jetzt = Date.now()): string {
  const zeit = Date.parse(datumAus(geburtstag) ?? '')
  if (Number.isNaN(zeit)) return t('app.r_datum_f', 'Bitte Tag, Monat und Jahr eingeben.')
  return Math.floor((jetzt - zeit) / JAHR_MS) > AELTESTE ? t('app.r_jahr', 'Das Jahr stimmt wohl nicht.') : ''
}
