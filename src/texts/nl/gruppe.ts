import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: "Liever met z'n tweeën",
  kleine_gruppe: 'Graag in een kleine groep',
  beides: 'Allebei, het hangt ervan af',
  egal: 'Maakt mij niet uit',
  grosse_runde: 'Graag in een grote groep',
}
