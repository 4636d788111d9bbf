import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { emojiKatalog } from '@/media/emoji/emojiKatalog'
import type { ChatStickerKatalog } from '@/media/typen'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { sprache } from '@/shell/texte'
import { Verfasser } from './Verfasser'

jest.mock('@/platform/useFokus')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim', me: { id: 'lea' } }) }))

// Without a layout the phones' list builds no row.
jest.mock('@/platform/liste/Liste', () => ({ Liste: jest.requireActual('react-native').FlatList }))

notifyManager.setScheduler(queueMicrotask)

const KATALOG: ChatStickerKatalog = {
  an: true,
  sticker: [{ id: 'prost', bild: '/sticker/prost.webp', woerter: [] }],
  bewegungen: ['winken'],
  avatar: 'a1',
}

const rufe: unknown[][] = []
const ruf =
  (name: string) =>
  (...werte: unknown[]) =>
    void rufe.push([name, ...werte])

function Probe(eigenes: Partial<ComponentProps<typeof Verfasser>>) {
  const [wert, setWert] = useState(eigenes.wert ?? '')
  const [tafel, setTafel] = useState(false)
  const lage = { wert, setWert, tafel, onTafel: setTafel }
  return (
    <QueryClientProvider client={abfragen}>
      <Verfasser platz="Schreib Noah …" onSenden={ruf('senden')} {...eigenes} {...lage} />
    </QueryClientProvider>
  )
}

const knopf = (name: string) => screen.getByRole('button', { name })
const feld = () => screen.getByPlaceholderText('Schreib Noah …')

beforeEach(() => {
  rufe.length = 0
  abfragen.setQueryData(emojiKatalog(sprache).queryKey, new Map([['smileys', [['🦆', 'ente', false]]]]))
  jest.mocked(api).mockResolvedValue(KATALOG)
})

afterEach(() => abfragen.clear())

test('a text of blanks is none: it is not sent, and the microphone stays', async () => {
  const mikro = { laeuft: false, sekunden: 0, starten: ruf('starten'), stoppen: ruf('stoppen') }
  const { rerender } = await render(<Probe />)
  await fireEvent.changeText(feld(), '  ')
  expect(knopf('Senden')).toBeDisabled()
  await rerender(<Probe mikro={mikro} />)
  await fireEvent.press(knopf('Sprachnachricht aufnehmen'))
  await fireEvent.changeText(feld(), ' Hoi')
  await fireEvent.press(knopf('Senden'))
  expect(rufe).toEqual([['starten'], ['senden']])
})

test('a second tap on "Senden" records nothing: the microphone has just taken its place', async () => {
  const mikro = { laeuft: false, sekunden: 0, starten: ruf('starten'), stoppen: ruf('stoppen') }
  const uhr = jest.spyOn(Date, 'now').mockReturnValue(1_000_000)
  await render(<Probe wert="Hoi" mikro={mikro} />)
  await fireEvent.press(knopf('Senden'))
  await fireEvent.changeText(feld(), '')
  uhr.mockReturnValue(1_000_300)
  await fireEvent.press(knopf('Sprachnachricht aufnehmen'))
  expect(rufe).toEqual([['senden']])
  uhr.mockReturnValue(1_001_000)
  await fireEvent.press(knopf('Sprachnachricht aufnehmen'))
  uhr.mockRestore()
  expect(rufe).toEqual([['senden'], ['starten']])
})

test('a recording takes the place of the row and gives it back with its text', async () => {
  const mikro = { laeuft: true, sekunden: 65, starten: ruf('starten'), stoppen: ruf('stoppen') }
  const { rerender } = await render(<Probe wert="Hoi" mikro={mikro} />)
  screen.getByText('1:05')
  expect(screen.queryByPlaceholderText('Schreib Noah …')).toBeNull()
  await fireEvent.press(knopf('Abbrechen'))
  await fireEvent.press(knopf('Sprachnachricht senden'))
  expect(rufe).toEqual([
    ['stoppen', false],
    ['stoppen', true],
  ])
  await rerender(<Probe mikro={{ ...mikro, laeuft: false }} />)
  expect(feld()).toHaveProp('value', 'Hoi')
})

test('emojis join the end of the text while the board stays open, up to the longest text', async () => {
  await render(<Probe wert="Hoi" max={6} />)
  await fireEvent.press(knopf('Emoji auswählen'))
  expect(screen.queryByText('📍 Standort')).toBeNull()
  await fireEvent.press(await screen.findByText('🦆'))
  await fireEvent.press(screen.getByText('🦆'))
  expect(feld()).toHaveProp('value', 'Hoi🦆')
})

test('a sticker closes the board and goes to the chat, with how it looks', async () => {
  await render(<Probe onSticker={ruf('sticker')} />)
  await fireEvent.press(knopf('Emoji auswählen'))
  await fireEvent.press(await screen.findByText('✨ Sticker'))
  await fireEvent.press(await screen.findByText('Winken'))
  await waitFor(() => expect(screen.queryByText('✨ Sticker')).toBeNull())
  const bild = '/profile/lea/avatar/a1'
  expect(rufe).toEqual([
    [
      'sticker',
      { art: 'sticker', sticker: 'avatar', bewegung: 'winken' },
      { art: 'sticker', avatar: true, bild, bewegung: 'winken' },
    ],
  ])
})
