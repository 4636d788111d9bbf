/*
 * Runs the upload hook against the real outbox, with the device store and the network calls
 * mocked. An upload goes from the hook into the outbox, `apiForm` settles it, and the outcome
 * comes back as a waiting entry with an error or as a call of `fertig`.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ApiFehler } from '../daten/ApiFehler'
import { apiForm } from '../daten/api'
import { ausgang } from './ausgang'
import { useHochladen } from './useHochladen'

jest.mock('@/platform/speicher/verwahrung')
jest.mock('../daten/api', () => ({ api: async () => null, apiForm: jest.fn() }))

const datei = { uri: 'file:///a.jpg', name: 'a.jpg', typ: 'image/jpeg' }

test('a refused file waits for the member; the reply to a file goes to the screen that is open', async () => {
  ausgang.fuer('geheim')
  const fertig = jest.fn()
  const { result, unmount } = await renderHook(() => useHochladen('fotos', fertig))
  // Status 415 is final at the first try, so the entry stays with its message. A 500 would start a
  // pause and more tries instead.
  jest.mocked(apiForm).mockRejectedValueOnce(new ApiFehler(415, 'Kein Bild'))
  await act(() => result.current.hochladen({ weg: '/a', datei }))
  expect(result.current).toMatchObject({ wartende: [{ ruf: { datei } }], fehler: 'Kein Bild' })

  // The screen is left and opened again.
  await unmount()
  const { result: wieder } = await renderHook(() => useHochladen('fotos', fertig))
  expect(wieder.current.fehler).toBe('Kein Bild')
  jest.mocked(apiForm).mockResolvedValueOnce('da')
  await act(async () => ausgang.nochmal(wieder.current.wartende[0]?.id ?? ''))
  // Both renders got the same mock, yet it is called once: unmounting took the first listener
  // away.
  expect(fertig.mock.calls).toEqual([['da', '/a']])
  expect(wieder.current).toMatchObject({ wartende: [], fehler: '' })
})

test('a choice that fails tells why, a cancelled one sends nothing', async () => {
  const { result } = await renderHook(() => useHochladen('logo', jest.fn()))
  // The second pass uses the same hook, so its empty error also shows that a new choice clears the
  // last message.
  for (const [datei, fehler] of [
    [Promise.reject(new Error('Kein Zugriff.')), 'Kein Zugriff.'],
    [Promise.resolve(null), ''],
  ] as const) {
    await act(() => result.current.hochladen({ weg: '/a', datei }))
    expect(result.current).toMatchObject({ wartende: [], fehler })
  }
})
