import type { Nachricht } from '../typen'
import { type Geladen, gezeigt, mitFrueherem, mitNeuem, mitSpaeterem } from './geladen'
import type { Seite } from './typen'

const nachricht = (id: number, mehr: Partial<Nachricht> = {}): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: true,
  text: `Nummer ${id}`,
  status: 'gesendet',
  ...mehr,
})
const ids = ({ nachrichten }: Seite) => nachrichten.map(({ id }) => id)

const eins = nachricht(1, { uebersetzungen: { fr: 'Numéro 1' } })
const zwei = nachricht(2)
const gemischt = (neues: Partial<Geladen>) =>
  mitNeuem({ nachrichten: [eins, zwei] }, { nachrichten: [], ...neues }).nachrichten

test('new messages join the end, and one already there does not come twice', () => {
  const drei = nachricht(3)
  expect(gemischt({ nachrichten: [nachricht(2), drei] })).toEqual([eins, zwei, drei])
})

test('only the message that changed becomes a new object', () => {
  const nachrichten = gemischt({ haken: { 1: 'gesendet', 2: 'gelesen' } })
  expect(nachrichten[0]).toBe(eins)
  expect(nachrichten[1]).toEqual({ ...zwei, status: 'gelesen', gelesen: true })
})

test('an edit drops the translations; the same words again change nothing', () => {
  const nachrichten = gemischt({
    bearbeitungen: [
      { id: 1, text: 'Neu' },
      { id: 2, text: zwei.text },
    ],
  })
  expect(nachrichten[0]).toEqual({ ...eins, text: 'Neu', bearbeitet: true, uebersetzungen: {} })
  expect(nachrichten[1]).toBe(zwei)
})

test('changed records replace their message, and those gone leave the list', () => {
  const geloescht = nachricht(2, { text: '', geloescht: true })
  expect(gemischt({ geaendert: [geloescht], entfernt: [1] })).toEqual([geloescht])
})

test('a part far back grows at either end, hears of changes, and becomes one with the end that it meets', () => {
  const seite = (von: number, bis: number, rand: Partial<Seite> = {}): Seite => ({
    nachrichten: Array.from({ length: bis - von }, (_, i) => nachricht(von + i)),
    ...rand,
  })
  const ende: Geladen = { ...seite(90, 100, { frueher: true }), stelle: { nachrichten: [], frueher: true } }

  const dort = mitSpaeterem(ende, seite(40, 60, { spaeter: true }))
  const davor = mitFrueherem(dort, seite(30, 42, { frueher: false }))
  expect(ids(gezeigt(davor))).toEqual(ids(seite(30, 60)))
  expect(gezeigt(davor)).toMatchObject({ frueher: false, spaeter: true })
  expect(ids(davor)).toEqual(ids(seite(90, 100)))
  expect(mitNeuem(davor, { nachrichten: [], entfernt: [30] }).stelle?.nachrichten[0]?.id).toBe(31)

  const ganz = mitSpaeterem(davor, seite(60, 95, { spaeter: true }))
  expect(ids(gezeigt(ganz))).toEqual(ids(seite(30, 100)))
  expect(ganz).toMatchObject({ frueher: false, stelle: undefined })
})
