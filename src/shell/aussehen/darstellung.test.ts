import { api } from '../daten/api'
import type { Darstellung } from '../typen'
import {
  darstellungAbmelden,
  darstellungHoeren,
  darstellungLaden,
  darstellungSetzen,
  modusMelden,
} from './darstellung'

jest.mock('@/platform/speicher/speicher')
jest.mock('../daten/api', () => ({ api: jest.fn() }))

/** The back end: answers in the order in which `weiter` lets it, out of one record. */
const konto: Record<string, string> = {}
const wartend: (() => void)[] = []
let weg = false

jest.mocked(api).mockImplementation(async (_weg, _method, felder) => {
  if (weg) throw new Error('Keine Verbindung')
  Object.assign(konto, felder)
  const antwort = { wirksam: { modus: konto.modus, akzent_wert: konto.akzent } } as Darstellung
  await new Promise<void>((fertig) => wartend.push(fertig))
  return antwort
})

/** Lets the calls answer that have come in by now; the last one first, as happens on a bad line. */
async function weiter() {
  for (let i = 0; i < 20; i++) await null
  for (const fertig of wartend.splice(0).reverse()) fertig()
  for (let i = 0; i < 20; i++) await null
}

const gesehen = jest.fn()
darstellungHoeren(gesehen)
const zuletzt = () => gesehen.mock.lastCall?.[0]

beforeEach(async () => {
  Object.assign(konto, { modus: 'dunkel', akzent: '' })
  weg = false
  const geladen = darstellungLaden(true)
  await weiter()
  await geladen
})

test('a load that began before a save ended does not undo it', async () => {
  const vorher = darstellungLaden(true)
  for (let i = 0; i < 20; i++) await null
  const gesichert = darstellungSetzen({ akzent: '#8b3dff' })
  await weiter()
  await Promise.all([vorher, gesichert])
  expect(zuletzt()).toMatchObject({ akzent_wert: '#8b3dff' })
})

test('two quick choices both stay', async () => {
  const beide = [darstellungSetzen({ akzent: '#0b8085' }), darstellungSetzen({ modus: 'hell' })]
  await weiter()
  await weiter()
  await Promise.all(beide)
  expect(zuletzt()).toEqual({ akzent_wert: '#0b8085', modus: 'hell' })
})

test('a mode that could not be saved holds, and is sent again before the next load', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  weg = true
  modusMelden('hell')
  await weiter()
  expect(konto.modus).toBe('dunkel')
  expect(zuletzt()).toMatchObject({ modus: 'hell' })

  weg = false
  const geladen = darstellungLaden(true)
  await weiter()
  await weiter()
  await geladen
  expect(konto.modus).toBe('hell')
  expect(zuletzt()).toEqual({ akzent_wert: '', modus: 'hell' })
})

test('what one account was still saving leaves the next one as it is', async () => {
  const alte = Promise.allSettled([
    darstellungSetzen({ akzent: '#0b8085' }),
    darstellungSetzen({ akzent: '#8b3dff' }),
  ])
  for (let i = 0; i < 20; i++) await null
  darstellungAbmelden()
  Object.assign(konto, { modus: 'hell', akzent: '' })
  const geladen = darstellungLaden(true)
  await weiter()
  await weiter()
  await Promise.all([alte, geladen])
  expect(konto.akzent).toBe('')
  expect(zuletzt()).toEqual({ akzent_wert: '', modus: 'hell' })
})
