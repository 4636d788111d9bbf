import { alsPlan, type Entwurf, fertig, mitAlter, mitTreffpunkt, neuerEntwurf } from './entwurf'

const TAG = new Date(2027, 5, 5)
const JETZT = new Date(2027, 5, 5, 12).getTime()

const voll: Entwurf = {
  ...neuerEntwurf('velo', 'tour'),
  titel: ' Um den See ',
  tag: TAG,
  treffpunkt: { name: 'Bahnhof' },
  oeffentlich: true,
  halte: [{ name: 'Café', lat: 47, lon: 8, partner_id: 'cafe' }],
}

test.each<[number, Partial<Entwurf>, boolean]>([
  [1, {}, true],
  [1, { raum: '' }, false],
  [2, {}, true],
  [2, { titel: ' ab ' }, false],
  [2, { tag: undefined }, false],
  [2, { zeit: '24:00' }, false],
  [2, { zeit: '11:30' }, false],
  [3, {}, true],
  [3, { oeffentlich: false }, false],
  [3, { oeffentlich: false, treffpunkt: { name: 'Café', partner_id: 'cafe' } }, true],
  [3, { treffpunkt: undefined }, false],
  [4, {}, false],
  [4, { verstanden: true }, true],
])('step %i with %j can be left: %s', (schritt, anders, ja) => {
  expect(fertig(schritt, { ...voll, ...anders }, JETZT)).toBe(ja)
})

const HIER = { an: () => false, land: 'CH', geschuetzt: false }

test('what a protected topic hides is not sent, though it was set for another one', () => {
  const werkzeuge = { ...voll.werkzeuge, mehrtaegig: true, kosten: '12', kinder: true, warteliste: true }
  const plan = alsPlan({ ...voll, werkzeuge }, { an: () => true, land: 'CH', geschuetzt: true })
  expect(Object.keys(plan ?? {}).slice(-2)).toEqual(['warteliste', 'reichweite'])
  expect(Date.parse(plan?.ende ?? '') - Date.parse(plan?.start ?? '')).toBe(3 * 3600_000)
})

test('a new meeting point is asked anew whether it is public', () => {
  expect(mitTreffpunkt(voll, { name: 'Bei mir' }).oeffentlich).toBe(false)
})

test('the ages never pass each other', () => {
  const dreissig: Entwurf = { ...voll, alter: [30, 30] }
  expect([mitAlter(dreissig, 0, 31).alter, mitAlter(dreissig, 1, 29).alter]).toEqual([
    [31, 31],
    [29, 29],
  ])
})

test('a tour of several days ends that much later; a meeting has no stops, whatever was entered before', () => {
  const werkzeuge = { ...voll.werkzeuge, mehrtaegig: true, tage: 3 }
  const dauer = (an: boolean) => {
    const plan = alsPlan({ ...voll, werkzeuge }, { ...HIER, an: () => an })
    return (Date.parse(plan?.ende ?? '') - Date.parse(plan?.start ?? '')) / 3600_000
  }
  expect([dauer(true), dauer(false)]).toEqual([72, 3])
  expect(alsPlan(voll, HIER)).toMatchObject({
    titel: 'Um den See',
    treffpunkt_lat: null,
    zwischenhalte: [{ partner_id: 'cafe' }],
  })
  expect(alsPlan({ ...voll, art: 'treffen' }, HIER)?.zwischenhalte).toEqual([])
})
