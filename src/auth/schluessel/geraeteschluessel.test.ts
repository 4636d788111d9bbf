import * as finger from '@/platform/geraet/fingerabdruck'
import { geraetename } from '@/platform/geraet/geraetename'
import * as speicher from '@/platform/speicher/speicher'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { anmelden, ausschalten, eingeschaltet, einschalten, tatBestaetigen } from './geraeteschluessel'

jest.mock('@/platform/speicher/speicher')
jest.mock('@/platform/geraet/fingerabdruck')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

/** A phone that knows a finger, or does not, and what its prompt answers. */
function handy({ da = true, gut = true, sperre = false } = {}) {
  jest.mocked(finger.fingerabdruckDa).mockResolvedValue(da)
  jest.mocked(finger.fingerabdruckPruefen).mockResolvedValue(gut)
  jest.mocked(finger.sperrePruefen).mockResolvedValue(sperre)
}

beforeEach(async () => {
  jest.clearAllMocks()
  handy()
  jest.mocked(api).mockReset().mockResolvedValue({ schluessel: 'geheim', id: 'k1' })
  for (const name of ['schluessel', 'id']) await speicher.loeschen(`velun_geraet_${name}`)
})

test.each([
  [{ da: false }, 'keinen Fingerabdruck'],
  [{ gut: false }, 'Abgebrochen'],
])('without a finger or with a refused one (%p) no key is made', async (wie, fehler) => {
  handy(wie)
  await expect(einschalten()).rejects.toThrow(fehler)
  expect([await eingeschaltet(), jest.mocked(api).mock.calls]).toEqual([false, []])
})

test.each([
  [403, false],
  [503, true],
  [0, true],
])('after a sign-in that failed with %i the phone keeps its key: %p', async (status, bleibt) => {
  await einschalten()
  jest.mocked(api).mockRejectedValue(new ApiFehler(status, 'Nein'))
  await expect(anmelden()).rejects.toThrow('Nein')
  expect(await eingeschaltet()).toBe(bleibt)
})

test('the key leaves only to sign in, after the finger; without one nobody is asked for it', async () => {
  expect(await anmelden()).toBeUndefined()
  expect(finger.fingerabdruckPruefen).not.toHaveBeenCalled()
  await einschalten()
  handy({ gut: false })
  expect(await anmelden()).toBeUndefined()
  handy()
  jest.mocked(api).mockResolvedValue({ token: 't' })
  expect(await anmelden()).toBe('t')
  await ausschalten()
  const mitSchluessel = jest.mocked(api).mock.calls.filter((ruf) => JSON.stringify(ruf).includes('geheim'))
  expect(mitSchluessel).toEqual([
    ['/auth/geraet-login', 'POST', { schluessel: 'geheim', geraet: geraetename() }],
  ])
  expect(await eingeschaltet()).toBe(false)
})

test.each([
  [{ da: true, gut: true }, true],
  [{ da: true, gut: false, sperre: true }, false],
  [{ da: false, gut: true, sperre: false }, false],
  [{ da: false, sperre: true }, true],
])('on a phone like %p the owner is proved: %p', async (wie, bewiesen) => {
  handy(wie)
  expect(await tatBestaetigen('Gesperrte Chats')).toBe(bewiesen)
})
