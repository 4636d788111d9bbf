import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import type { Linkvorschau } from '../typen'
import { LinkVorschau } from './LinkVorschau'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('expo-image', () => ({ Image: jest.fn(() => null) }))

notifyManager.setScheduler(queueMicrotask)
afterEach(() => {
  abfragen.clear()
  jest.clearAllMocks()
})

const zeichnen = (...texte: string[]) =>
  render(
    <QueryClientProvider client={abfragen}>
      {texte.map((text) => (
        <LinkVorschau key={text} text={text} vonMir={false} />
      ))}
    </QueryClientProvider>,
  )

test.each<[string, Linkvorschau, number, number]>([
  ['a title and a picture', { titel: 'Markt', domain: 'a.example', bild: 'data:image/png;base64,AA' }, 1, 1],
  ['a picture from elsewhere', { domain: 'a.example', bild: 'https://a.example/b.png' }, 1, 0],
  ['nothing to name', { bild: 'data:image/png;base64,AA' }, 0, 0],
  ['previews switched off', { aus: true, domain: 'a.example' }, 0, 0],
  ['nothing found', { leer: true, domain: 'a.example' }, 0, 0],
])('with %s', async (_, vorschau, karten, bilder) => {
  jest.mocked(api).mockResolvedValue(vorschau)
  await zeichnen('Da: https://a.example!')
  expect(screen.queryAllByRole('link')).toHaveLength(karten)
  expect(jest.mocked(Image).mock.calls.length > 0).toBe(bilder > 0)
})

test('an address is looked up once, even when that fails', async () => {
  jest.mocked(api).mockRejectedValue(new Error('Keine Verbindung'))
  await zeichnen('https://a.example', 'Nochmals https://a.example.', 'Ohne Link')
  await screen.unmount()
  await zeichnen('https://a.example')
  expect(api).toHaveBeenCalledTimes(1)
  expect(api).toHaveBeenCalledWith('/me/link-vorschau?url=https%3A%2F%2Fa.example')
})
