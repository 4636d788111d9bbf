import { eintrag } from '../../../src/shell/eintrag'
import { falten } from '../../../src/shell/schreibweise/falten'
import { TAG } from '../../bremsen'
import { hash } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { mitgliederNach } from '../../mitglieder/nach'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

/** So long friends who were told it may still look for its former owner. */
const BEHALTEN_MS = 180 * TAG

export const nachBenutzername = mitgliederNach(({ benutzername }) => benutzername)

/** Whether somebody has this @name, or had it until lately; `wer` may take back their own. */
export function vergeben(zustand: Zustand, gesucht: string, wer?: string): boolean {
  const frueher = eintrag(nurLesen(zustand.benutzernamen.fruehere), hash(gesucht))
  return (
    nachBenutzername(zustand, gesucht).length > 0 ||
    (frueher !== undefined && frueher.wer !== wer && jetzt() < frueher.bis)
  )
}

/** The member gives their @name up: nobody else is found by it for a while. */
export function nameBehalten({ mitglieder, benutzernamen }: Zustand, wer: string): void {
  const { benutzername } = nurLesen(mitglieder)[wer] ?? {}
  if (benutzername) benutzernamen.fruehere[hash(benutzername)] = { wer, bis: jetzt() + BEHALTEN_MS }
}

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
