import { act, renderHook } from '@testing-library/react-native'
import { useAufnahme } from '@/shell/ton/useAufnahme'
import { useSprachaufnahme } from './useSprachaufnahme'

jest.mock('@/shell/ton/useAufnahme')
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const datei = { uri: 'file:///a.m4a', name: 'sprache.m4a', typ: 'audio/m4a' }

/** A recorder that has run for so long. */
async function aufnahme(laenge: number, kaputt = {}) {
  let sekunden = laenge
  const starten = jest.fn(async () => undefined)
  const beenden = async () => ({ datei, sekunden, spitze: -10, ...kaputt })
  jest.mocked(useAufnahme).mockImplementation(() => ({
    laeuft: true,
    sekunden: Math.floor(sekunden),
    starten,
    beenden,
  }))
  const senden = jest.fn()
  const onFehler = jest.fn()
  const { result, rerender } = await renderHook(() => useSprachaufnahme({ senden, onFehler }))
  const weiter = async (neu: number) => {
    sekunden = neu
    await act(async () => rerender(undefined))
  }
  return { mikro: () => result.current, weiter, starten, senden, onFehler }
}

test('what has reached its greatest length leaves once, however often the recorder tells so', async () => {
  const { weiter, senden } = await aufnahme(119.8)
  for (const sekunden of [120.1, 120.2, 121]) {
    await weiter(sekunden)
    jest.advanceTimersByTime(1000)
  }
  expect(senden.mock.calls).toEqual([[{ datei, sekunden: 120, spitze: -10 }]])
})

test('a second tap sends nothing more, complains of nothing and begins nothing; a later one does', async () => {
  const { mikro, starten, senden, onFehler } = await aufnahme(5)
  await act(async () => {
    mikro().stoppen(true)
    mikro().stoppen(true)
    mikro().starten()
  })
  expect([senden.mock.calls.length, onFehler.mock.calls, starten.mock.calls]).toEqual([1, [], []])
  jest.advanceTimersByTime(1000)
  mikro().starten()
  expect(starten).toHaveBeenCalled()
})

test.each([
  ['too short', 0.8, {}, 'Halte länger — mindestens eine Sekunde.'],
  ['without a file', 5, { datei: undefined }, 'Keine Aufnahme.'],
])('a recording %s is not sent', async (_, laenge, kaputt, text) => {
  const { mikro, senden, onFehler } = await aufnahme(laenge, kaputt)
  await act(async () => mikro().stoppen(true))
  expect(onFehler).toHaveBeenCalledWith(text)
  expect(senden).not.toHaveBeenCalled()
})
