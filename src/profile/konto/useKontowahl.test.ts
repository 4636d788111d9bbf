import { act, renderHook } from '@testing-library/react-native'
import { api } from '@/shell/daten/api'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useKontowahl } from './useKontowahl'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => {
  const konto = { laden: jest.fn() }
  return { useKonto: () => konto }
})

test('when the later of two quick choices is refused, the account tells which one holds', async () => {
  let gespeichert: (antwort: unknown) => void = () => undefined
  jest
    .mocked(api)
    .mockReturnValueOnce(new Promise((fertig) => (gespeichert = fertig)))
    .mockRejectedValueOnce(new Error('Keine Verbindung'))
  const wahl = { stand: 'oeffentlich', weg: '/me/suche', feld: 'sichtbarkeit' }
  const { result } = await renderHook(() => useKontowahl<string>(wahl))

  await act(async () => void result.current.waehlen('anonym'))
  await act(async () => void result.current.waehlen('verborgen'))
  expect(result.current.gewaehlt).toBe('verborgen')
  await act(async () => gespeichert({}))
  expect(api).toHaveBeenCalledTimes(2)
  expect(useKonto().laden).toHaveBeenCalledTimes(1)
  expect(result.current.gewaehlt).toBe('oeffentlich')
})
