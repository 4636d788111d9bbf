import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import type { Einmal } from '@/shell/daten/useEinmal'
import type { AehnlicherRaum } from '../typen'
import { type Entwurf, eroeffnen, istFertig } from './eroeffnen'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

const raum: AehnlicherRaum = {
  id: '7',
  name: 'Schieber',
  art: 'offen',
  mitglieder: 4,
  gleiche_region: true,
  eingeladen: false,
}
const entwurf: Entwurf = {
  name: ' Jass ',
  thema: 'jassen',
  unterthema: '',
  art: 'privat',
  beschreibung: '',
  regeln_ok: true,
}
const leer = { raeume: [] }
const neu = { id: '8', name: 'Jass' }
const schon = new ApiFehler(409, 'Gibt es schon.')

/** What the back end answers in turn; a failure is thrown. */
function antwortet(...antworten: unknown[]) {
  jest.mocked(api).mockReset()
  for (const eine of antworten) {
    if (eine instanceof Error) jest.mocked(api).mockRejectedValueOnce(eine)
    else jest.mocked(api).mockResolvedValueOnce(eine)
  }
}

const einmal: Einmal = (_, senden) => senden('1')

test.each([
  ['a private room with others like it', 'privat', false, [{ raeume: [raum] }], { aehnliche: [raum] }],
  ['the same in spite of them', 'privat', true, [neu], neu],
  ['an open room that exists', 'offen', false, [{ doppelt: raum, raeume: [raum] }], { doppelt: raum }],
  ['an open room that is merely like others', 'offen', false, [{ raeume: [raum] }, neu], neu],
  ['a private room that is open elsewhere', 'privat', false, [{ doppelt: raum, raeume: [] }, neu], neu],
  [
    'one that somebody opened just then',
    'offen',
    false,
    [leer, schon, { raeume: [raum] }],
    { aehnliche: [raum] },
  ],
] as const)('%s', async (_, art, trotzdem, antworten, ergebnis) => {
  antwortet(...antworten)
  expect(await eroeffnen({ ...entwurf, art }, trotzdem, einmal)).toEqual(ergebnis)
})

test('a refusal that nothing explains is told as it is', async () => {
  antwortet(leer, schon, leer)
  await expect(eroeffnen(entwurf, false, einmal)).rejects.toBe(schon)
  antwortet(schon)
  await expect(eroeffnen(entwurf, true, einmal)).rejects.toBe(schon)
})

test('a topic that asks for a subtopic keeps the room closed without one', () => {
  const thema = { id: 'gesundheit', name: '', geschuetzt: true, unterthema_pflicht: true, unterthemen: [] }
  expect(istFertig(entwurf, thema)).toBe(false)
  expect(istFertig({ ...entwurf, unterthema: 'chronisch' }, thema)).toBe(true)
  expect(istFertig({ ...entwurf, name: 'a ' }, { ...thema, unterthema_pflicht: false })).toBe(false)
})
