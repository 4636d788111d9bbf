/*
 * Italian answers on preferred company, from just two people to a large group.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Meglio in due',
  kleine_gruppe: 'Volentieri in un piccolo gruppo',
  beides: 'Entrambi, dipende',
  egal: 'Per me è uguale',
  grosse_runde: 'Volentieri in tanti',
}
