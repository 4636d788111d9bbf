import type { Uebersetzung } from '../de'

export const login: Uebersetzung['login'] = {
  knopf: 'Accedi',
}
