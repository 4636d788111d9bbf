import { stundeUm, tagBeginn, tagNach, tagUm } from '../tage'

const [VON, BIS] = [22, 7]

export const RUHEZEIT = `${VON}:00–${BIS}:00`

/** It is night: notifications wait for the morning. */
export function ruht(): boolean {
  const stunde = stundeUm()
  return stunde >= VON || stunde < BIS
}

/** What begins then can't wait for the morning. */
export function vorMorgen(beginnt: number): boolean {
  const heute = tagUm()
  const morgen = tagBeginn(stundeUm() < BIS ? heute : tagNach(heute))
  return beginnt < morgen + BIS * 3600_000
}
