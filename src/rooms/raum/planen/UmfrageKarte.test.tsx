import { fireEvent, render, screen } from '@testing-library/react-native'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import type { Raumumfrage } from './typen'
import { UmfrageKarte } from './UmfrageKarte'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

test('a vote that is refused shows how it stands: the member may have voted on another device', async () => {
  jest.mocked(api).mockRejectedValue(new ApiFehler(403, 'Du hast schon abgestimmt.'))
  const umfrage: Raumumfrage = {
    ...{ id: 'u', frage: 'Wohin?', status: 'offen', endet_at: '2030-01-01T00:00:00Z' },
    antworten: [
      { id: '0', text: 'See' },
      { id: '1', text: 'Berg' },
    ],
    ...{ meine_stimme: '', stimmen_gesamt: 0, ergebnis: [], ergebnis_sichtbar: false },
  }
  const neu = jest.fn(async () => undefined)
  await render(<UmfrageKarte u={umfrage} raumId="jass" onNeu={neu} />)
  await fireEvent.press(screen.getByText('Berg'))
  expect(await screen.findByText('Du hast schon abgestimmt.')).toBeTruthy()
  expect(neu).toHaveBeenCalledTimes(1)
})
