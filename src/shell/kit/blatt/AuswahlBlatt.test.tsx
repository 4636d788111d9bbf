import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { AuswahlBlatt } from './AuswahlBlatt'
import { gefunden } from './auswahl'

const SPORT: [string, string][] = [
  ['w', 'Wandern'],
  ['t', 'Tennis'],
  ['s', 'Schwimmen'],
  ['v', 'Velofahren'],
]

const rufe: unknown[][] = []
const onChange = (wert: string | string[]) => void rufe.push(['onChange', wert])
const onClose = () => void rufe.push(['onClose'])

beforeEach(() => {
  rufe.length = 0
})

type Eigenes = Partial<ComponentProps<typeof AuswahlBlatt>>

const blatt = (eigenes: Eigenes) => (
  <AuswahlBlatt
    {...({ offen: true, titel: 'Sport', optionen: SPORT, onChange, onClose, ...eigenes } as ComponentProps<
      typeof AuswahlBlatt
    >)}
  />
)

const tippen = (name: string) => fireEvent.press(screen.getByText(name))
const daneben = () => fireEvent(screen.getByTestId('hintergrund'), 'responderRelease')
const gewaehlt = () =>
  SPORT.filter(([, label]) => screen.queryByRole(/radio|checkbox/, { name: label, checked: true }))

test('one choice is applied by its tap alone', async () => {
  await render(blatt({ wert: 't' }))
  expect(gewaehlt()).toEqual([SPORT[1]])
  await daneben()
  expect(rufe).toEqual([['onClose']])
  await tippen('Wandern')
  expect(rufe.slice(1)).toEqual([['onChange', 'w'], ['onClose']])
})

test('several choices are applied by every way of closing, up to the limit', async () => {
  await render(blatt({ mehrfach: true, max: 2, wert: ['w'] }))
  await tippen('Tennis')
  await tippen('Schwimmen')
  screen.getByText('Bis zu 2 · 2 gewählt')
  await tippen('Wandern')
  await tippen('Schwimmen')
  await daneben()
  expect(rufe).toEqual([['onChange', ['t', 's']], ['onClose']])
})

test('a choice outlives a redraw with the same value, not a new opening', async () => {
  const { rerender } = await render(blatt({ mehrfach: true, wert: ['w'] }))
  await tippen('Tennis')
  await rerender(blatt({ mehrfach: true, wert: ['w'] }))
  expect(gewaehlt()).toEqual([SPORT[0], SPORT[1]])
  await rerender(blatt({ mehrfach: true, wert: ['w'], offen: false }))
  await rerender(blatt({ mehrfach: true, wert: ['w'] }))
  expect(gewaehlt()).toEqual([SPORT[0]])
})

test.each([
  ['NNI', ['Tennis']],
  ['wandern', ['Wandern']],
  ['zzz', []],
])('searching "%s" finds %p', async (suche, gefunden) => {
  await render(blatt({ suche: true }))
  await fireEvent.changeText(screen.getByPlaceholderText('Suchen …'), suche)
  const labels = SPORT.map(([, label]) => label)
  expect(labels.filter((label) => screen.queryByText(label))).toEqual(gefunden)
})

test('a search finds names without their accents, in Turkish too', () => {
  const namen = (suche: string) =>
    gefunden(
      [
        ['zh', 'Zürich'],
        ['en', 'İngilizce'],
        ['tr', 'Türkçe'],
      ],
      suche,
    ).map(([id]) => id)
  expect([namen('zur'), namen('ingilizce'), namen('turkce ')]).toEqual([['zh'], ['en'], ['tr']])
})
