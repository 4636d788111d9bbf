import { eintrag } from '../../../src/shell/eintrag'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { OffenerBeitritt } from './typen'
import { vollesKonto } from './vollesKonto'

/** What somebody has told of themselves who has yet to prove this address. */
export function beitrittOffen({ beitritt }: Zustand, adresse: string): OffenerBeitritt | undefined {
  const offen = eintrag(beitritt.offene, adresse)
  return offen && jetzt() < offen.bis ? offen : undefined
}

/** The account of the person who has just proved this address, if one was to be made for it. */
export function perEmail(zustand: Zustand, adresse: string): Mitglied | undefined {
  const offen = beitrittOffen(zustand, adresse)
  if (!offen) return undefined
  delete zustand.beitritt.offene[adresse]
  return vollesKonto(zustand, offen.person, adresse, offen.nummer)
}
