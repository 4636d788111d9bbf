import { gerettet, gezaehlt, serieAm } from './serie'

const LEER = { tage: 0, letzter: 0, tag: 0, je: {} }

/** What came of these days: each letter is somebody who sent a snap on that day, "-" takes the last one back. */
function nach(tage: string[], heute = tage.length) {
  let stand: Parameters<typeof serieAm>[0] = LEER
  tage.forEach((tag, i) => {
    for (const wer of tag.replace('-', '')) stand = gezaehlt(stand, wer, i + 1, 1)
    if (tag.endsWith('-')) stand = gezaehlt(stand, tag.at(-2) ?? '', i + 1, -1)
  })
  return { stand, heute, serie: serieAm(stand, heute) }
}

test.each<[string, string[], number, object]>([
  ['one day of both is no run', ['ab'], 1, { n: 0 }],
  ['from the second day on it runs', ['ab', 'aab'], 2, { n: 2 }],
  ['one alone keeps nothing alive', ['a', 'aa', 'a'], 3, { n: 0 }],
  ['until both have sent one today it is about to end', ['ab', 'ab', 'a'], 3, { n: 2, sanduhr: true }],
  ['a snap taken back does not count', ['ab', 'ab', 'ab-'], 3, { n: 2, sanduhr: true }],
  ['after a missed day a short one is over', ['ab', 'ab', ''], 4, { n: 0 }],
  ['a longer one can be saved', ['ab', 'ab', 'ab', 'a'], 5, { n: 0, rettbar: true, rettbar_n: 3 }],
  ['also once today has begun anew', ['ab', 'ab', 'ab', '', 'ab'], 5, { n: 0, rettbar: true, rettbar_n: 3 }],
  ['but not two days later', ['ab', 'ab', 'ab', '', ''], 6, { n: 0 }],
])('%s', (_, tage, heute, serie) => {
  expect(nach(tage, heute).serie).toEqual(serie)
})

test('a saved run goes on without the missed day, and is not saved again soon', () => {
  const { stand } = nach(['ab', 'ab', 'ab', '', 'ab'])
  const neu = gerettet(stand, 5)
  expect(serieAm(neu, 5)).toEqual({ n: 4 })
  expect(serieAm(neu, 6)).toEqual({ n: 4, sanduhr: true })
  expect(serieAm(neu, 7)).toEqual({ n: 0 })
})
