import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { meinProfil } from './meinProfil'

/** What stands as `foto` beside a member's name: the company logo or the first approved photo, else null. */
export const hauptfoto = (zustand: Zustand, mitglied: string): string | null =>
  gezeigteFotos(zustand, mitglied)[0] ?? null

/** The pictures that other members may see, the profile picture first. */
export function gezeigteFotos(zustand: Zustand, mitglied: string): string[] {
  const { firmenlogo, firmenlogo_neu } = meinProfil(zustand, mitglied)
  const fotos = freigegebeneFotos(zustand, mitglied)
  return firmenlogo && !firmenlogo_neu ? [firmenlogo, ...fotos] : fotos
}

/** The same without a company logo: photos of the person. */
export const freigegebeneFotos = ({ profile }: Pick<Zustand, 'profile'>, mitglied: string): string[] =>
  (nurLesen(profile)[mitglied]?.fotos ?? [])
    .filter(({ status }) => status === 'approved')
    .map(({ datei }) => datei)
