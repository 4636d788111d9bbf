import { renderHook } from '@testing-library/react-native'
import { router } from 'expo-router'
import { schreiben } from '@/platform/speicher/speicher'
import { useKonto } from '../konto/KontoProvider'
import { startMitKamera } from './startKamera'
import { useKameraZuerst } from './useKameraZuerst'

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }))
jest.mock('@/platform/speicher/speicher')
jest.mock('../konto/KontoProvider', () => ({ useKonto: jest.fn() }))
jest.mock('../konto/useFunktionen', () => ({ useFunktionen: () => ({ an: () => true }) }))

const konto = (me: object | null) => jest.mocked(useKonto).mockReturnValue({ me } as never)

test('the camera opens at the start of a run, and not after another sign-in', async () => {
  await schreiben('velun_begruesst', '1')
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

test.each([
  ['1', false, false, true],
  ['0', true, true, false],
  ['', true, true, false],
  [null, false, true, false],
  [null, true, true, true],
  [null, true, false, false],
])('chosen %p, only chats %p, greeted %p: starts on the camera %p', (gespeichert, chat, begruesst, ja) => {
  expect(startMitKamera(gespeichert, chat, begruesst)).toBe(ja)
})
