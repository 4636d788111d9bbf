import { act, render, waitFor } from '@testing-library/react-native'
import { stelle } from '@/platform/standort/stelle'
import { api } from '@/shell/daten/api'
import type { Freigabemodus } from '@/texts/kennungen/freigabe'
import { KartenStandort } from './KartenStandort'

jest.mock('@/platform/standort/stelle', () => ({
  darfOrten: async () => true,
  stelle: jest.fn(async () => ({ lat: 46.95, lng: 7.45, genauigkeit: 20 })),
}))
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

test.each<[Freigabemodus, number]>([
  ['aus', 0],
  ['geist', 0],
  ['alle', 1],
])('with "%s" in the record the device is looked for %i times', async (modus, gesucht) => {
  jest.mocked(api).mockReset().mockResolvedValue({ modus, bewegung: false })
  jest.mocked(stelle).mockClear()
  await render(<KartenStandort token={modus} />)
  await waitFor(() => expect(api).toHaveBeenCalledTimes(1 + gesucht))
  expect(stelle).toHaveBeenCalledTimes(gesucht)
  // The record is always the first to be asked.
  expect(jest.mocked(api).mock.calls[0]).toEqual(['/me/karte/freigabe'])
})

test('whoever shares nothing is asked about again after half an hour, not each time the app comes back', async () => {
  jest.useFakeTimers()
  jest.mocked(api).mockReset().mockResolvedValue({ modus: 'aus', bewegung: false })
  await render(<KartenStandort token="still" />)
  await act(() => jest.advanceTimersByTimeAsync(29 * 60_000))
  expect(api).toHaveBeenCalledTimes(1)
  await act(() => jest.advanceTimersByTimeAsync(6 * 60_000))
  expect(api).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
