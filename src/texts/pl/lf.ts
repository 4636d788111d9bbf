import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'Kraj określa cenę, walutę i podatek — dlatego pytamy o to raz.',
}
