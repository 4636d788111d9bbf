import { hash } from '../../kennung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { vollesKonto } from './vollesKonto'

/** The forms that wait for a proof of this address: anybody can fill in one for it. */
const formulare = ({ beitritt }: Zustand, adresse: string) =>
  Object.entries(beitritt.offene)
    .filter(([, offen]) => offen.adresse === adresse && jetzt() < offen.bis)
    .sort(([, a], [, b]) => b.bis - a.bis)

export const beitrittOffen = (zustand: Zustand, adresse: string): boolean =>
  formulare(zustand, adresse).length > 0

/**
 * The account of the person who has just proved this address, if one was to be made for it. `token` tells their own
 * form from those of strangers; who comes back on another device gets the newest.
 */
export function perEmail(zustand: Zustand, adresse: string, token: unknown): Mitglied | undefined {
  const alle = formulare(zustand, adresse)
  const [, offen] = alle.find(([id]) => id === hash(text(token))) ?? alle[0] ?? []
  if (!offen) return undefined
  for (const [id] of alle) delete zustand.beitritt.offene[id]
  return vollesKonto(zustand, offen.person, adresse, offen.nummer)
}
