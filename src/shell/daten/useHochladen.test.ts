import { act, renderHook } from '@testing-library/react-native'
import { ApiFehler } from './ApiFehler'
import { apiForm } from './api'
import { useHochladen } from './useHochladen'

jest.mock('./api', () => ({ apiForm: jest.fn() }))

const datei = { uri: 'file:///a.jpg', name: 'a.jpg', typ: 'image/jpeg' }

async function anfang() {
  const { result } = await renderHook(useHochladen)
  const fertig = jest.fn()
  const laden = () => act(async () => void result.current.hochladen({ weg: '/a', datei, fertig }))
  return { result, fertig, laden }
}

test('a file that did not get through waits for another try, and then arrives', async () => {
  const { result, fertig, laden } = await anfang()
  jest.mocked(apiForm).mockRejectedValueOnce(new ApiFehler(0, 'Keine Verbindung'))
  await laden()
  expect(result.current).toMatchObject({ unterwegs: { datei }, laeuft: false, fehler: 'Keine Verbindung' })

  jest.mocked(apiForm).mockResolvedValueOnce('da')
  await act(async () => result.current.nochmal())
  expect(fertig).toHaveBeenCalledWith('da')
  expect(result.current).toMatchObject({ unterwegs: null, fehler: '' })
})

test('a choice that fails tells why, a cancelled one sends nothing', async () => {
  const { result, fertig } = await anfang()
  jest.mocked(apiForm).mockClear()
  for (const [datei, fehler] of [
    [Promise.reject(new Error('Kein Zugriff.')), 'Kein Zugriff.'],
    [Promise.resolve(null), ''],
  ] as const) {
    await act(() => result.current.hochladen({ weg: '/a', datei, fertig }))
    expect(result.current).toMatchObject({ unterwegs: null, fehler })
  }
  expect(apiForm).not.toHaveBeenCalled()
})

test('a file that the back end refuses is not offered again', async () => {
  const { result, fertig, laden } = await anfang()
  jest.mocked(apiForm).mockRejectedValueOnce(new ApiFehler(415, 'Kein Bild'))
  await laden()
  expect(result.current).toMatchObject({ unterwegs: null, fehler: 'Kein Bild' })
  expect(fertig).not.toHaveBeenCalled()
})
