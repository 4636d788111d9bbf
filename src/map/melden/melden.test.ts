import { darfOrten, type Stelle, stelle } from '@/platform/standort/stelle'
import { api } from '@/shell/daten/api'
import type { Freigabemodus } from '../typen'
import { gleichMelden, standortMelden } from './standortMelden'
import { kmh, messpunkt } from './tempo'

jest.mock('@/platform/standort/stelle', () => ({ darfOrten: jest.fn(async () => true), stelle: jest.fn() }))
jest.mock('@/shell/daten/api', () => ({ api: jest.fn(async () => ({})) }))

const HIER: Stelle = { lat: 46.94812, lng: 7.44744, genauigkeit: 1000, tempo: 10 }
const freigabe = (modus: Freigabemodus, bewegung = false) => ({ modus, bewegung })
let token = 0

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(stelle).mockResolvedValue(HIER)
  jest.mocked(darfOrten).mockResolvedValue(true)
  token++
})

test.each([
  ['shares with nobody', 'aus', HIER, true, 'aus', 0],
  ['is a ghost', 'geist', HIER, true, 'aus', 0],
  ['gives no leave', 'alle', HIER, false, 'keine_erlaubnis', 0],
  ['is anywhere within a kilometre and more', 'alle', { ...HIER, genauigkeit: 1001 }, true, 'ungenau', 1],
  ['shares', 'auswahl', HIER, true, 'gesendet', 1],
] as const)('whoever %s', async (_, modus, da, darf, antwort, gesucht) => {
  jest.mocked(stelle).mockResolvedValue(da)
  jest.mocked(darfOrten).mockResolvedValue(darf)
  expect(await standortMelden(`${token}`, freigabe(modus), true)).toBe(antwort)
  expect(stelle).toHaveBeenCalledTimes(gesucht)
  expect(api).toHaveBeenCalledTimes(antwort === 'gesendet' ? 1 : 0)
})

test('how one moves goes along only when friends may see it; a second report waits, unless a share has just begun', async () => {
  await standortMelden(`${token}`, freigabe('alle'), false)
  expect(jest.mocked(api).mock.calls[0]?.[2]).not.toHaveProperty('kmh')
  expect(await standortMelden(`${token}`, freigabe('alle', true), false)).toBe('zu_frueh')
  gleichMelden()
  await standortMelden(`${token}`, freigabe('alle', true), false)
  expect(jest.mocked(api).mock.calls[1]?.[2]).toMatchObject({ kmh: 36 })
})

const halt = (s: number, mehr = 0, mit: Partial<Stelle> = {}) => ({
  lat: 47 + mehr,
  lng: 8,
  genauigkeit: 10,
  um: s * 1000,
  ...mit,
})

test.each([
  ['as the device measures it', halt(30, 0.0027, { tempo: 10 }), 36],
  ['by the way', halt(30, 0.0027, { tempo: -1 }), 35.8],
  ['within what is unsure', halt(30, 0.00005), 0],
  ['too soon after', halt(10, 0.0027), undefined],
  ['much later', halt(1000, 0.0027), undefined],
])('a speed %s', (_, hier, erwartet) => {
  expect(kmh(hier, halt(0))).toBe(erwartet)
  expect(messpunkt(hier, halt(0)).um).toBe(hier.um < 20_000 ? 0 : hier.um)
})
