/** As typed, in three fields. */
export interface Geburtstag {
  tag: string
  monat: string
  jahr: string
}

export const KEIN_TAG: Geburtstag = { tag: '', monat: '', jahr: '' }

/** "1996-04-12"; nothing while a field is missing. Whether there was such a day the back end knows. */
export const datumAus = ({ tag, monat, jahr }: Geburtstag): string | undefined =>
  jahr.length === 4 && monat && tag
    ? [jahr, monat.padStart(2, '0'), tag.padStart(2, '0')].join('-')
    : undefined
