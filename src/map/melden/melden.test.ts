import { darfOrten, nurUngefaehr, type Stelle, stelle } from '@/platform/standort/stelle'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import type { Freigabemodus } from '@/texts/kennungen/freigabe'
import { ruht } from './ruhe'
import { gleichMelden, standortMelden } from './standortMelden'
import { messpunkt, tempo } from './tempo'

jest.mock('@/platform/standort/stelle', () => ({
  darfOrten: jest.fn(async () => true),
  nurUngefaehr: jest.fn(),
  stelle: jest.fn(),
}))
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
  ['lets their phone tell no more', 'alle', { ...HIER, genauigkeit: 2000 }, true, 'nur_ungefaehr', 1],
  ['shares', 'auswahl', HIER, true, 'gesendet', 1],
] as const)('whoever %s', async (_, modus, da, darf, antwort, gesucht) => {
  jest.mocked(stelle).mockResolvedValue(da)
  jest.mocked(darfOrten).mockResolvedValue(darf)
  jest.mocked(nurUngefaehr).mockResolvedValue(antwort === 'nur_ungefaehr')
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

test('a share that ended elsewhere gives half an hour of silence; one that begins here ends it', async () => {
  jest.mocked(api).mockRejectedValueOnce(new ApiFehler(409, 'Du teilst deinen Standort gerade nicht.'))
  expect(await standortMelden(`${token}`, freigabe('alle'), false)).toBe('aus')
  expect([ruht(`${token}`), ruht('another account')]).toEqual([true, false])
  gleichMelden()
  expect(ruht(`${token}`)).toBe(false)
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
  expect(tempo(hier, halt(0)).kmh).toBe(erwartet)
  expect(messpunkt(hier, halt(0)).um).toBe(hier.um < 20_000 ? 0 : hier.um)
})

test.each([
  ['a climb', 500, 600, 30, { steigen_m_min: 200, hoehe_m: 600 }],
  ['what no plane does', 0, 12_000, 30, { steigen_m_min: undefined, hoehe_m: 12_000 }],
  ['what lies below every valley', 500, -600, 10, { steigen_m_min: undefined, hoehe_m: undefined }],
  ['nothing without a height', 500, undefined, 30, { steigen_m_min: undefined, hoehe_m: undefined }],
])('the height tells %s', (_, vorher, jetzt, s, erwartet) => {
  expect(tempo(halt(s, 0, { hoehe: jetzt }), halt(0, 0, { hoehe: vorher }))).toMatchObject(erwartet)
})
