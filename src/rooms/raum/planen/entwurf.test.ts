import { alsVorschlag, type Entwurf, fertig, neuerEntwurf, partnerUmschalten, terminDazu } from './entwurf'

const TAG = new Date(2030, 4, 3)
const voll: Entwurf = {
  ...neuerEntwurf({}),
  titel: ' Jassabend ',
  termine: [
    { tag: TAG, zeit: '9:30' },
    { tag: TAG, zeit: '19:00' },
  ],
  orte: [{ name: ' ' }, { name: 'Rössli' }],
}

test.each<[string, Partial<Entwurf>, boolean]>([
  ['nothing missing', {}, true],
  ['a title of two letters', { titel: ' Ja ' }, false],
  ['a date without a day', { termine: [{ tag: TAG, zeit: '19:00' }, { zeit: '19:00' }] }, false],
  ['a time that is none', { termine: [{ tag: TAG, zeit: '25:70' }, ...voll.termine.slice(1)] }, false],
  ['no place', { orte: [{ name: ' ' }] }, false],
  ['nobody chosen', { alle: false }, false],
  ['somebody chosen', { alle: false, gewaehlte: ['tim'] }, true],
])('a plan with %s', (_, mit, geht) => {
  expect(fertig({ ...voll, ...mit })).toBe(geht)
})

test('what is sent: complete dates, named places, and 0 where no number stands', () => {
  const plan = alsVorschlag({ ...voll, mindestens: '', termine: [...voll.termine, { zeit: '20:00' }] })
  expect(plan).toMatchObject({ titel: 'Jassabend', mindestens: 0, orte: [{ name: 'Rössli' }], plaetze: 10 })
  expect(plan.termine).toEqual(
    [9.5, 19].map((h) => ({ start: new Date(2030, 4, 3, 0, h * 60).toISOString() })),
  )
})

test('to meet again begins with its places and those who were there', () => {
  const e = neuerEntwurf({ titel: 'Grillen', orte: [{ name: 'See' }], einladen: [{ user_id: 'tim' }] })
  expect(e).toMatchObject({ titel: 'Grillen', orte: [{ name: 'See' }], alle: false, gewaehlte: ['tim'] })
})

test('a business takes the place of empty rows, and five are enough of either', () => {
  const bar = { id: 'bar', name: 'Bar', ort: 'Bern' }
  const dabei = partnerUmschalten([{ name: '' }, { name: ' ' }], bar)
  expect(dabei).toEqual([{ name: 'Bar, Bern', partner_id: 'bar' }])
  expect(partnerUmschalten(dabei, bar)).toEqual([{ name: '' }])
  const fuenf = Array.from('abcde', (name) => ({ name }))
  expect(partnerUmschalten(fuenf, bar)).toEqual(fuenf)
  expect(terminDazu(Array(5).fill({ zeit: '19:00' }))).toHaveLength(5)
})
