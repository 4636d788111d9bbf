/*
 * Supplies Russian answers on preferred group size, from two people to a large company, plus
 * indifference.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Лучше вдвоём',
  kleine_gruppe: 'С удовольствием в маленькой группе',
  beides: 'И так, и так',
  egal: 'Мне всё равно',
  grosse_runde: 'С удовольствием в большой компании',
}
