import type { Supportantwort, Supportverlauf } from './typen'
import { mitAntwort, nachAktion } from './verlauf'

const leer: Supportverlauf = { verlauf: [], einwilligung_ki: true }

test.each<[string, Partial<Supportantwort>, object]>([
  ['with a person', { mensch: true }, { aktion: 'mensch', frage: 'Wie?' }],
  ['with something to do', { mensch: true, aktion: 'export' }, { aktion: 'export', frage: 'Wie?' }],
  ['with a plan', { plan: { plan_id: 'p' } }, { aktion: '', plan: 'p' }],
])('an answer %s offers it', (_, mehr, erwartet) => {
  const { verlauf } = mitAntwort(leer, 'Wie?', { antwort: 'So.', mensch: false, ...mehr })
  expect(verlauf[0]).toEqual({ rolle: 'du', text: 'Wie?' })
  expect(verlauf[1]).toMatchObject({ rolle: 'pimo', text: 'So.', ...erwartet })
  expect('frage' in (verlauf[1] ?? {})).toBe(!mehr.plan)
})

test('after one action none is offered any more, not by older answers either', () => {
  const zwei = ['a', 'b'].reduce(
    (bisher, frage) => mitAntwort(bisher, frage, { antwort: '', mensch: true }),
    leer,
  )
  const { verlauf } = nachAktion(zwei, 'Ist beim Team.')
  expect(verlauf.filter(({ aktion }) => aktion)).toEqual([])
  expect(verlauf.at(-1)?.text).toBe('Ist beim Team.')
})
