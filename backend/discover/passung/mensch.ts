import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { alterVon } from '../../mitglieder/alter'
import type { MeinProfil } from '../../profile/typen'
import type { Zustand } from '../../zustand'

/** What is compared of two members. */
export interface Mensch extends NurLesbar<Pick<MeinProfil, 'angaben' | 'dating_raum' | 'praeferenzen'>> {
  id: string
  geschlecht: string
  alter: number
}

const LEER = { angaben: {}, dating_raum: false, praeferenzen: {} }

export function mensch({ mitglieder, profile }: Zustand, id: string): Mensch {
  const { geschlecht = '', geburtsdatum = '' } = nurLesen(mitglieder)[id] ?? {}
  const { angaben, dating_raum, praeferenzen } = nurLesen(profile)[id] ?? LEER
  return { id, geschlecht, alter: alterVon(geburtsdatum), angaben, dating_raum, praeferenzen }
}

/** Both look for love: then their wishes for a partner count. */
export const beideDaten = (a: Mensch, b: Mensch): boolean => a.dating_raum && b.dating_raum
