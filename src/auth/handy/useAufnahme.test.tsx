import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { referrer } from '@/platform/installation'
import { EinladungNachInstallation } from '@/promoter/installation/EinladungNachInstallation'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { useAufnahme } from './useAufnahme'

jest.mock('@/platform/speicher/speicher')
jest.mock('@/platform/installation')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('expo-router', () => ({ useLocalSearchParams: () => ({}) }))

const Aufnahme = () => <Text>{useAufnahme().nurEingeladene ? 'zu' : 'offen'}</Text>

test('an invitation that the first start finds opens a sign-up closed to others', async () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'info').mockImplementation()
  jest.mocked(referrer).mockResolvedValue('f=LEA24')
  jest.mocked(api).mockImplementation(async (weg) => {
    if (weg === '/auth/telefon/aufgabe') return { aufgabe: 'abc' }
    return weg.endsWith('?f=LEA24') ? { offen: true } : { offen: false, zu_text: 'Bald' }
  })
  await render(
    <QueryClientProvider client={abfragen}>
      <Aufnahme />
      <EinladungNachInstallation />
    </QueryClientProvider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(1000))
  screen.getByText('zu')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  screen.getByText('offen')
})
