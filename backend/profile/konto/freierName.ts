import { falten } from '../../../src/shell/schreibweise/falten'
import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'

export const vergeben = ({ mitglieder }: Zustand, gesucht: string): boolean =>
  Object.values(nurLesen(mitglieder)).some(({ benutzername }) => benutzername === gesucht)

/** An @name that nobody has, after what the member is called. */
export function freierName(zustand: Zustand, name: string): string {
  const stamm = falten(name)
    .replace(/[^a-z0-9]/g, '')
    .slice(0, 18)
  // Some scripts leave nothing, and some names are too short.
  const anfang = stamm.length < 3 ? `mitglied${stamm}` : stamm
  let frei = anfang
  for (let n = 2; vergeben(zustand, frei); n++) frei = `${anfang}${n}`
  return frei
}
