import { createHash } from 'node:crypto'
import type { Nahe, Umkreis } from '../../src/discover/typen'
import { nameVon } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import { aufenthalt, distanz } from '../map/ort'
import { freigegebeneFotos } from '../profile/hauptfoto'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import type { Kandidat } from './kandidaten'

const RINGE = [5, 25, 100]

/** So many have room side by side on each ring, on the smallest phone too. */
const PLAETZE = [6, 10, 14]

export const geschlossen = (grund: string, standort_fehlt = false): Umkreis => ({
  bereit: false,
  grund,
  standort_fehlt,
  personen: [],
  ringe: RINGE,
})

/** Whom nobody sees there sees nobody either. */
export const vomRadar = (): Umkreis => ({
  ...geschlossen(
    t(
      'ew.umkreis_radar_aus',
      'In diesem geschützten Raum bist du nicht im Umkreis — und siehst darum auch niemanden. Einschalten kannst du es im Profil unter «Geschützter Bereich».',
    ),
  ),
  grund_code: 'radar_aus',
})

/** Who has switched their place off is near nobody, though their region is known. */
export function ortAus(zustand: Zustand, wer: string): boolean {
  const standort = nurLesen(zustand.profile)[wer]?.standort
  return standort !== undefined && !standort.wo && !aufenthalt(zustand, wer)?.reise
}

/** Whether somebody lives near enough, and lets that be known. */
export function inDerNaehe(zustand: Zustand, ich: string): (wer: string) => boolean {
  const [hier, weit = 0] = [aufenthalt(zustand, ich), RINGE.at(-1)]
  return (wer) => {
    const km = distanz(hier, aufenthalt(zustand, wer))
    return km !== null && km <= weit && !ortAus(zustand, wer)
  }
}

/** Those near the member, the best fit first where there are too many. */
export function umkreis(zustand: Zustand, ich: string, leute: Kandidat[]): Umkreis {
  if (!aufenthalt(zustand, ich)) {
    return geschlossen(
      t('auf.ort', 'Sag uns, wo du zuhause bist. Dann siehst du, wer in der Nähe ist.'),
      true,
    )
  }
  const personen = RINGE.flatMap((aussen, i) => {
    const innen = RINGE[i - 1] ?? -1
    return leute
      .filter(({ km }) => km !== null && km > innen && km <= aussen)
      .slice(0, PLAETZE[i])
      .map(({ id, km }) => ({
        user_id: id,
        name: nameVon(zustand, id),
        foto: freigegebeneFotos(zustand, id)[0],
        ring: (i + 1) as Nahe['ring'],
        winkel: winkel(ich, id),
        distanz_km: km ?? 0,
      }))
  })
  return { bereit: true, grund: '', personen, ringe: RINGE }
}

/** Nobody's direction, yet the same at each look. */
const winkel = (ich: string, wer: string): number =>
  createHash('sha256')
    .update(JSON.stringify([ich, wer]))
    .digest()
    .readUInt16BE() % 360
