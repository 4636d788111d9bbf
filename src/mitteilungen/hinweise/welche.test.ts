import type { ServerHinweis } from '../typen'
import { hauptknopf } from './knopftexte'
import { neuheitGezeigt, welche } from './welche'

const hinweis = (id: string, mehr: Partial<ServerHinweis> = {}): ServerHinweis => ({
  id,
  art: 'info',
  titel: id,
  text: '',
  ...mehr,
})
const ids = (alle: ServerHinweis[]) => alle.map(({ id }) => id)

test('two news a run, whatever popup shows them; the rest always', () => {
  const alle = [
    hinweis('n1', { neuheit: true }),
    hinweis('n2', { neuheit: true, anstoss: true }),
    hinweis('n3', { neuheit: true }),
    hinweis('einfach'),
    hinweis('pflicht', { pflicht: true, anstoss: true }),
  ]
  expect(ids(welche(alle))).toEqual(['n1', 'n2', 'einfach'])
  expect(ids(welche(alle, true))).toEqual(['n2'])
  for (const id of ['n1', 'n1', 'n2']) neuheitGezeigt(hinweis(id, { neuheit: true }))
  expect(ids(welche(alle))).toEqual(['einfach'])
})

test.each([
  [{ annahme: 'agb:v2' }, 'Akzeptieren'],
  [{ neuheit: true, knopf: 'Los', ziel: '/konto' }, 'Verstanden'],
  [{ neuheit: true, knopf: 'Los', zeige: { app: { ziel: '/konto' } } }, 'Los'],
  [{ ziel: '/konto' }, 'Ausprobieren'],
  [{}, 'Verstanden'],
])('the button of %j says %s', (mehr, knopf) => {
  expect(hauptknopf(hinweis('a', mehr))).toBe(knopf)
})
