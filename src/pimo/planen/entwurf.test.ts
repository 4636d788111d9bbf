import {
  amTag,
  angeglichen,
  beiPartner,
  entwurfVon,
  freundUmschalten,
  kannBestaetigen,
  ohnePartner,
  type Planentwurf,
  startVon,
} from './entwurf'
import type { Freundekarte, Planvorschlag, Zeitenkarte } from './typen'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 5, 1, 15) })
})
afterEach(() => jest.useRealTimers())

const um = (tag: number, stunde: number) => new Date(2027, 5, tag, stunde).toISOString()

const zeiten: Zeitenkarte = {
  ...{ art: 'zeiten', partner_id: 'p', partner: 'Pizzeria' },
  zeiten: [
    { id: 's1', text: '', frei: 4, start: um(4, 12) },
    { id: 's2', text: '', frei: 4, start: um(4, 13) },
  ],
}

const plan: Planvorschlag = {
  plan_id: 'x',
  karten: [
    zeiten,
    {
      ...{ art: 'entwurf', partner_id: 'p', slot_id: 's1', weg: 'kalender', titel: 'Essen' },
      ...{ start: um(4, 12), personen: 2, freunde: ['lea'], raum_text: '' },
    },
  ],
}

const entwurf = entwurfVon(plan) as Planentwurf
const heute = new Date(2027, 5, 1)

test('a business with free times comes with its first one; elsewhere the time stays', () => {
  expect(beiPartner(entwurf, { partner_id: 'q', weg: 'anfrage' })).toMatchObject({
    slot_id: null,
    zeit: '12:00',
  })
  expect(
    beiPartner({ ...entwurf, slot_id: 's2' }, { partner_id: 'p', weg: 'kalender' }, zeiten).slot_id,
  ).toBe('s1')
  expect(startVon(ohnePartner(entwurf))).toBe(um(4, 12))
  expect(entwurfVon({ plan_id: 'x', karten: [zeiten] })).toBeUndefined()
})

test.each<[string, Partial<Planentwurf>, boolean]>([
  ['as it was proposed', {}, true],
  ['with an hour of one digit', { zeit: '9:30' }, true],
  ['with half a time', { zeit: '19' }, false],
  ['with a time that no clock shows', { zeit: '24:00' }, false],
  ['with an empty time', { zeit: '' }, false],
  ['without a day', { tag: undefined }, false],
  ['for a time that has passed', { tag: heute, zeit: '12:00' }, false],
  ['nowhere', { weg: 'ohne', treffpunkt: 'Ab', oeffentlich: true }, false],
  ['where nobody else is', { weg: 'ohne', treffpunkt: 'Bei mir' }, false],
  ['at a public place', { weg: 'ohne', treffpunkt: 'Zoo', oeffentlich: true }, true],
])('a plan %s', (_, mehr, erwartet) => {
  expect(kannBestaetigen({ ...entwurf, ...mehr })).toBe(erwartet)
})

test('a day without a time means noon, and stays while another time is typed', () => {
  const am = amTag({ ...entwurf, zeit: '' }, new Date(2027, 5, 5))
  expect(startVon(am)).toBe(um(5, 12))
  expect({ ...am, zeit: '1' }.tag).toEqual(new Date(2027, 5, 5))
})

test('each friend has a place', () => {
  const mehr = freundUmschalten(entwurf, 'mia')
  expect(mehr).toMatchObject({ freunde: ['lea', 'mia'], personen: 3 })
  expect(freundUmschalten(mehr, 'lea')).toMatchObject({ freunde: ['mia'], personen: 2 })
})

test('what is free anew leaves the member’s changes, but for a time and a friend that are gone', () => {
  const freunde = (...leute: string[]): Freundekarte => ({
    ...{ art: 'freunde', gefunden: [], mehrdeutig: [] },
    ...{ gefunden: leute.map((wer) => ({ user_id: wer, name: wer })) },
  })
  const geaendert = { ...entwurf, titel: 'Pizza', slot_id: 's2', freunde: ['lea', 'mia'] }
  expect(angeglichen(geaendert, { ...plan, karten: [zeiten, freunde('lea', 'mia')] })).toEqual(geaendert)
  const ohne = { ...zeiten, zeiten: zeiten.zeiten.slice(0, 1) }
  expect(angeglichen(geaendert, { ...plan, karten: [ohne, freunde('mia')] })).toEqual({
    ...{ ...geaendert, slot_id: null, freunde: ['mia'] },
  })
})
