import { STERNZEICHEN, type Sternzeichen } from '../../src/texts/kennungen/sternzeichen'

/** The last day of each in its month, from January on. */
const BIS = [19, 18, 20, 19, 20, 20, 22, 22, 22, 22, 21, 21]

/** Of a birth date: "1996-04-12" is an Aries. */
export function sternzeichen(geburtsdatum: string): Sternzeichen | undefined {
  const [, monat = 0, tag = 0] = geburtsdatum.split('-').map(Number)
  const bis = BIS[monat - 1]
  return bis === undefined ? undefined : STERNZEICHEN[(monat - 1 + Number(tag > bis)) % 12]
}
