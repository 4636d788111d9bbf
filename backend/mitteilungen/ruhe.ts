import { stundeUm } from '../tage'

const [VON, BIS] = [22, 7]

export const RUHEZEIT = `${VON}:00–${BIS}:00`

/** It is night: notifications wait for the morning. */
export function ruht(): boolean {
  const stunde = stundeUm()
  return stunde >= VON || stunde < BIS
}
