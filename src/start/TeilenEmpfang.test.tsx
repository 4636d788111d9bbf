import { render } from '@testing-library/react-native'
import { teilenHolen, teilenMerken } from '@/chats/teilen/geteilt'
import { TeilenEmpfang } from './TeilenEmpfang'

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }))
jest.mock('@/platform/teilen/empfang', () => ({ useEmpfang: jest.fn() }))
let mockToken = ''
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: mockToken, me: null }) }))

test('what was shared waits for a sign-in, but goes with a sign-out', async () => {
  const inhalt = { dateien: [], text: 'Schau', url: '', titel: '' }
  teilenMerken(inhalt)
  const { rerender } = await render(<TeilenEmpfang />)
  const alsDann = async (token: string) => {
    mockToken = token
    await rerender(<TeilenEmpfang segment={token} />)
    return teilenHolen()
  }
  expect(await alsDann('lea')).toBe(inhalt)
  expect(await alsDann('')).toBeNull()
})
