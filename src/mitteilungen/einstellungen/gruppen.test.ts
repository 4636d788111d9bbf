import type { PushStand } from '../typen'
import { gruppen } from './gruppen'

const stand = (kategorien: string[], reihenfolge = kategorien): PushStand => ({
  kategorien: Object.fromEntries(kategorien.map((eine) => [eine, true])),
  reihenfolge,
  ruhezeit: '',
  geraete: 1,
})
const weitere = (...was: Parameters<typeof gruppen>) => gruppen(...was).at(-1)?.kategorien

test('each switch that the back end knows stands on one card, new ones on the last', () => {
  const alle = stand(['nachricht', 'ton', 'promoter', 'neues'])
  expect(gruppen(alle, true).map(({ kategorien }) => kategorien)).toEqual([
    ['nachricht'],
    [],
    ['ton'],
    [],
    ['promoter', 'neues'],
  ])
  expect(weitere(alle, false)).toEqual(['neues'])
  expect(weitere(stand(['nachricht'], ['nachricht', 'story']), true)).toEqual([])
})
