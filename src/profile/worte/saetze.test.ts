import { anfaenge, fertige, ohneAnfang, plaetze } from './saetze'

test('three places hold what is there; only whole sentences are kept, as typed', () => {
  const satz = { k: 'lache', t: ' schlechte Wortspiele' }
  expect(plaetze([satz])).toEqual([satz, { k: '', t: '' }, { k: '', t: '' }])
  expect(fertige([{ k: 'essen', t: '  ' }, satz, { k: '', t: 'Rösti' }])).toEqual([satz])
  expect([satz, { k: '', t: 'Rösti' }, { k: '', t: ' ' }].map(ohneAnfang)).toEqual([false, true, false])
})

test('a beginning of earlier days can still be chosen where it stands', () => {
  expect(anfaenge('samstag')).toEqual(['samstag', ...anfaenge()])
  expect(anfaenge('date')[0]).toBe('date')
  expect(anfaenge('date')).toHaveLength(12)
})
