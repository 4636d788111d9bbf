import { PermissionsAndroid } from 'react-native'
import { aktivitaet, aktivitaetStarten, aktivitaetStoppen } from './aktivitaet'

const mockErkennung = {
  letzte: jest.fn(),
  starten: jest.fn(async () => undefined),
  stoppen: jest.fn(async () => undefined),
}
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    letzte: () => mockErkennung.letzte(),
    starten: () => mockErkennung.starten(),
    stoppen: () => mockErkennung.stoppen(),
  }),
}))

test.each([
  ['sure and new', { sicherheit: 50, zeit: 179_000 }, 'zug'],
  ['unsure', { sicherheit: 49, zeit: 0 }, undefined],
  ['old', { sicherheit: 90, zeit: 180_000 }, undefined],
])('what was recognised counts while it is %s', (_, { sicherheit, zeit }, art) => {
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000)
  mockErkennung.letzte.mockReturnValue({ art: 'zug', sicherheit, zeit: 1_000_000 - zeit })
  expect(aktivitaet()).toBe(art)
})

test('it begins once and with leave, ends once, and a failure ends nothing else', async () => {
  const darf = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false)
  expect(await aktivitaetStarten(false)).toBe(false)
  expect(mockErkennung.starten).not.toHaveBeenCalled()
  darf.mockResolvedValue(true)
  mockErkennung.letzte.mockImplementation(() => {
    throw new Error('gone')
  })
  expect(aktivitaet()).toBeUndefined()
  mockErkennung.starten.mockRejectedValueOnce(new Error('no'))
  expect(await aktivitaetStarten(false)).toBe(false)
  expect([await aktivitaetStarten(false), await aktivitaetStarten(false)]).toEqual([true, true])
  expect(mockErkennung.starten).toHaveBeenCalledTimes(2)
  await aktivitaetStoppen()
  await aktivitaetStoppen()
  expect(mockErkennung.stoppen).toHaveBeenCalledTimes(1)
})
