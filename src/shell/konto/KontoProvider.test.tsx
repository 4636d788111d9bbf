import { act, renderHook } from '@testing-library/react-native'
import { ApiFehler } from '../daten/ApiFehler'
import { abgewiesenMelden } from '../daten/abgewiesen'
import { api } from '../daten/api'
import { KontoProvider, useKonto } from './KontoProvider'

const mockSpeicher = new Map<string, string>()
jest.mock('@/platform/speicher/speicher', () => ({
  lesen: async (schluessel: string) => mockSpeicher.get(schluessel) ?? null,
  schreiben: async (schluessel: string, wert: string) => void mockSpeicher.set(schluessel, wert),
  loeschen: async (schluessel: string) => void mockSpeicher.delete(schluessel),
}))
jest.mock('../daten/api', () => ({ api: jest.fn() }))

let mockPaket = Promise.resolve()
jest.mock('@/texts/pakete', () => ({ PAKETE: {}, paketLaden: () => mockPaket }))

/** The account's replies wait until the test gives them; every other call answers at once. */
function konten() {
  const offen: { antworten: (id: string) => Promise<void>; abweisen: (status: number) => Promise<void> }[] =
    []
  jest.mocked(api).mockImplementation((weg) => {
    if (weg !== '/me') return Promise.resolve({})
    return new Promise((fertig, gescheitert) => {
      offen.push({
        antworten: (id) => act(async () => fertig({ id, language: 'de' })),
        abweisen: (status) => act(async () => gescheitert(new ApiFehler(status, 'Nein'))),
      })
    })
  })
  return offen
}

const start = async () => (await renderHook(useKonto, { wrapper: KontoProvider })).result

test('signing in, out of reach at the next start, and refused by the back end', async () => {
  const offen = konten()
  const konto = await start()
  expect(konto.current).toMatchObject({ bereit: true, token: '', me: null })

  await act(async () => void konto.current.anmelden('t1'))
  await offen[0]?.antworten('lea')
  expect(konto.current).toMatchObject({ token: 't1', me: { id: 'lea' } })

  await act(async () => void konto.current.laden())
  await offen[1]?.abweisen(0)
  expect(konto.current).toMatchObject({ token: 't1', me: { id: 'lea' } })

  await act(async () => void konto.current.laden())
  await offen[2]?.abweisen(403)
  expect(konto.current).toMatchObject({ token: '', me: null })
  expect(mockSpeicher.size).toBe(0)
})

test('what belongs to an earlier sign-in is dropped, its refusal too', async () => {
  const offen = konten()
  const konto = await start()
  await act(async () => void konto.current.anmelden('alt'))
  await act(async () => void konto.current.anmelden('neu'))
  await offen[1]?.antworten('noah')
  await offen[0]?.abweisen(403)
  expect(konto.current).toMatchObject({ token: 'neu', me: { id: 'noah' } })

  await act(async () => void konto.current.laden())
  await act(() => konto.current.abmelden())
  await offen[2]?.antworten('noah')
  expect(konto.current).toMatchObject({ token: '', me: null })
})

test('a session ended on another device ends here with the next call that is refused', async () => {
  const offen = konten()
  const konto = await start()
  await act(async () => void konto.current.anmelden('t1'))
  await offen[0]?.antworten('lea')
  await act(async () => abgewiesenMelden())
  await offen[1]?.abweisen(403)
  expect(konto.current).toMatchObject({ token: '', me: null })
})

test('signing out waits for no one, and an account whose texts still load does not come back', async () => {
  const offen = konten()
  const konto = await start()
  let texteDa = () => {}
  mockPaket = new Promise((fertig) => {
    texteDa = fertig
  })
  await act(async () => void konto.current.anmelden('t1'))
  await offen[0]?.antworten('lea')
  jest.mocked(api).mockReturnValue(new Promise(() => undefined))
  await act(() => konto.current.abmelden())
  expect(jest.mocked(api)).toHaveBeenLastCalledWith('/auth/logout', 'POST', undefined, { token: 't1' })
  await act(async () => texteDa())
  expect(konto.current).toMatchObject({ token: '', me: null })
})

test('an account that was out of reach comes by itself', async () => {
  jest.useFakeTimers()
  const offen = konten()
  const konto = await start()
  await act(async () => void konto.current.anmelden('t1'))
  await offen[0]?.abweisen(0)
  expect(konto.current).toMatchObject({ token: 't1', me: null })

  await act(() => jest.advanceTimersByTimeAsync(20_000))
  await offen[1]?.antworten('lea')
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(konto.current.me).toMatchObject({ id: 'lea' })
  expect(offen).toHaveLength(2)
})
