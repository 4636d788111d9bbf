import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { alterVon } from '../../mitglieder/alter'
import type { MeinProfil } from '../../profile/typen'
import { suchtLiebe } from '../../rooms/liebe'
import type { Zustand } from '../../zustand'

/** What is compared of two members. */
export interface Mensch extends NurLesbar<Pick<MeinProfil, 'angaben' | 'praeferenzen'>> {
  id: string
  /** Looks for love. */
  daten: boolean
  geschlecht: string
  alter: number
}

const LEER = { angaben: {}, praeferenzen: {} }

export function mensch(zustand: Zustand, id: string): Mensch {
  const { mitglieder, profile } = zustand
  const { geschlecht = '', geburtsdatum = '' } = nurLesen(mitglieder)[id] ?? {}
  const { angaben, praeferenzen } = nurLesen(profile)[id] ?? LEER
  return {
    id,
    geschlecht,
    alter: alterVon(geburtsdatum),
    angaben,
    praeferenzen,
    daten: suchtLiebe(zustand, id),
  }
}

/** Both look for love: then their wishes for a partner count. */
export const beideDaten = (a: Mensch, b: Mensch): boolean => a.daten && b.daten
