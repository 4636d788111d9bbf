import type { Erlebnis } from '@/experiences/typen'
import type { Vorschlag } from '../typen'
import { eventReihe, type Filter, type Lage, stapel } from './stapel'

const person = (id: string, mehr: Partial<Vorschlag> = {}) =>
  ({ user_id: id, neu: false, distanz_km: null, ...mehr }) as Vorschlag
const event = (id: string, mehr: Partial<Erlebnis> = {}) =>
  ({ id, neu: false, distanz_km: null, kindertauglich: false, lust_passt: false, ...mehr }) as Erlebnis
const namen = (anfang: string, n: number) => Array.from({ length: n }, (_, i) => `${anfang}${i + 1}`)

const lage = (personen: number, events: number, betriebe = 0, mehr: Partial<Lage> = {}): Lage => ({
  modus: 'vorschlaege',
  raum: '',
  filter: 'alle',
  seite: {
    picks_gesamt: 15,
    betriebe: namen('b', betriebe).map((id) => ({ id, name: id, distanz_km: null })),
  },
  personen: namen('p', personen).map((id) => person(id)),
  events: namen('e', events).map((id) => event(id)),
  eventsWeg: new Set(),
  betriebeWeg: new Set(),
  lust: '',
  ...mehr,
})

const gelegt = (was: Lage) =>
  stapel(was)
    .map((einer) =>
      einer.typ === 'person' ? einer.k.user_id : einer.typ === 'event' ? einer.e.id : einer.b.id,
    )
    .join(' ')

test.each([
  ['an event after every second person', lage(6, 2), 'p1 p2 e1 p3 p4 e2 p5 p6'],
  ['events alone when nobody is left', lage(0, 2), 'e1 e2'],
  ['a business after every fifth person', lage(12, 0, 3), 'p1 p2 p3 p4 p5 b1 p6 p7 p8 p9 p10 b2 p11 p12'],
  ['one business at the end of few persons', lage(3, 0, 3), 'p1 p2 p3 b1'],
  ['no business in a room', lage(3, 0, 3, { raum: 'velo' }), 'p1 p2 p3'],
  ['no business among all', lage(3, 0, 3, { modus: 'alle' }), 'p1 p2 p3'],
  [
    'others mixed in turn after every second person',
    lage(5, 2, 1, {
      seite: {
        mischung: { nach: 2, angebote_im_stapel: true },
        betriebe: [{ id: 'b1', name: '', distanz_km: null }],
      },
    }),
    'p1 p2 e1 p3 p4 b1 p5 e2',
  ],
])('%s', (_, was, reihe) => expect(gelegt(was)).toBe(reihe))

test.each([
  [0, 0, 1],
  [9, 0, 1],
  [10, 0, 2],
  [15, 0, 3],
  [60, 1, 2],
  [60, 3, 0],
])('of %i picks, with %i businesses put aside, come %i businesses', (picks_gesamt, weg, kommen) => {
  const was = lage(40, 0, 9)
  const betriebeWeg = new Set(namen('b', weg))
  const reihe = gelegt({ ...was, seite: { ...was.seite, picks_gesamt }, betriebeWeg })
  expect(reihe.match(/b\d/g) ?? []).toHaveLength(kommen)
})

test.each<[Filter, string, string]>([
  ['neu', '', 'p1 e1'],
  ['nah', '', 'p2 e2'],
  ['lust', '', 'e3'],
  ['lust', 'kaffee', 'p3 e3'],
  ['kinder', '', 'e4'],
])('the filter "%s" with the mood "%s" leaves %s', (filter, lust, reihe) => {
  const personen = [
    person('p1', { neu: true }),
    person('p2', { distanz_km: 10 }),
    person('p3', { distanz_km: 11, lust: { art: 'kaffee', emoji: '' } }),
  ]
  const events = [
    event('e1', { neu: true }),
    event('e2', { distanz_km: 2 }),
    event('e3', { lust_passt: true }),
    event('e4', { kindertauglich: true }),
  ]
  expect(gelegt({ ...lage(0, 0), personen, events, filter, lust })).toBe(reihe)
})

test.each([
  ['e e', 'p p p p p', 'e1 p1 e2 p2'],
  ['', 'p p p', 'p1'],
  ['e e e', 'p', 'e1 p1 e2 e3'],
])('of the events "%s" and those of partners "%s" come %s', (eigene, partner, reihe) => {
  const alle = [
    ...eigene
      .split(' ')
      .filter(Boolean)
      .map((_, i) => event(`e${i + 1}`)),
    ...partner.split(' ').map((_, i) => event(`p${i + 1}`, { partner_event: { name: 'Café' } })),
  ]
  expect(
    eventReihe(alle)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(reihe)
})
