import { renderHook } from '@testing-library/react-native'
import { router } from 'expo-router'
import { lesen } from '@/platform/speicher'
import { useKonto } from '../konto/KontoProvider'
import { useKameraZuerst } from './useKameraZuerst'

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }))
jest.mock('@/platform/speicher', () => ({ lesen: jest.fn() }))
jest.mock('../wege/steht', () => ({ steht: () => true }))
jest.mock('../konto/KontoProvider', () => ({ useKonto: jest.fn() }))
jest.mock('../konto/useFunktionen', () => ({ useFunktionen: () => ({ an: () => true }) }))

const konto = (me: object | null) => jest.mocked(useKonto).mockReturnValue({ me } as never)

test('the camera opens at the start of a run, and not after another sign-in', async () => {
  jest.mocked(lesen).mockResolvedValue(null)
  konto(null)
  const erstes = await renderHook(useKameraZuerst)
  expect(router.push).not.toHaveBeenCalled()
  konto({ nur_chat: true })
  await erstes.rerender({})
  expect(router.push).toHaveBeenCalledWith('/kamera')

  await erstes.unmount()
  await renderHook(useKameraZuerst)
  expect(router.push).toHaveBeenCalledTimes(1)
})
