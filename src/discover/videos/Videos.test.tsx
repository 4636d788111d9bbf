import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { Videos } from './Videos'

jest.mock('./Kurzvideos', () => ({ Kurzvideos: () => null }))
jest.mock('@/platform/useFokus')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/useParameter', () => ({ useParameter: () => ({}) }))
jest.mock('@/shell/useGehen', () => ({ useGehen: () => jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim', me: null }) }))

test('opened without a connection it says so, and how to go on', async () => {
  jest.mocked(api).mockRejectedValue(new ApiFehler(0, 'Keine Verbindung'))
  await render(
    <QueryClientProvider client={abfragen}>
      <Videos />
    </QueryClientProvider>,
  )
  expect(await screen.findByText('Keine Verbindung')).toBeTruthy()
  expect(screen.getByText('Erneut versuchen')).toBeTruthy()
})
