import { spracheSetzen } from '@/shell/texte'
import type { Freundesvorschlag } from '../typen'
import { woher } from './woher'

beforeAll(() => spracheSetzen('de'))

const raum = (id: string) => ({ art: 'thema', id, name: '' }) as const

test.each<[Partial<Freundesvorschlag>, string]>([
  [{ gemeinsame_freunde: 1, gemeinsame_raeume_n: 3 }, '1 gemeinsamer Freund'],
  [{ gemeinsame_freunde: 2 }, '2 gemeinsame Freunde'],
  [{ gemeinsame_raeume_n: 2, aus_raum: 'thema:wandern' }, '2 gemeinsame Räume'],
  [{ gemeinsame_raeume_n: 1, aus_raum: 'thema:wandern' }, 'aus «Wandern»'],
  [{ aus_raum: 'Jassrunde', aus_event: true }, 'aus «Jassrunde»'],
  [{ aus_event: true }, 'Im gleichen Event'],
  [
    { gemeinsame_raeume: ['wandern', 'hunde', 'katzen', 'pferde'].map(raum) },
    'Gemeinsam: Wandern, Hunde, Katzen …',
  ],
  [{}, ''],
])('%j is suggested as "%s"', (teil, text) => {
  const leer = { user_id: 'noah', name: 'Noah', gemeinsame_freunde: 0, gemeinsame_raeume_n: 0 }
  expect(woher({ ...leer, ...teil })).toBe(text)
})
