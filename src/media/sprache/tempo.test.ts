import { act, renderHook } from '@testing-library/react-native'
import * as React from 'react'

let gemerkt: string | null = null
const speicher = {
  lesen: async () => gemerkt,
  schreiben: async (_: string, wert: string) => {
    gemerkt = wert
  },
}

/** The app as it starts on a device that has kept this. */
async function start(text: string | null) {
  gemerkt = text
  jest.resetModules()
  jest.doMock('react', () => React)
  jest.doMock('@/platform/speicher/speicher', () => speicher)
  jest.doMock('@/shell/ton/spieler', () => ({ tempoSetzen: jest.fn() }))
  const { useTempo, ...rest }: typeof import('./tempo') = require('./tempo')
  const { result } = await renderHook(useTempo)
  return { ...rest, tempo: () => result.current }
}

test.each([
  ['1.5', 1.5],
  ['2', 2],
  ['1.25', 1],
  ['schnell', 1],
  [null, 1],
])('a device that has kept %s begins at %d', async (text, erwartet) => {
  expect((await start(text)).tempo()).toBe(erwartet)
})

test('three steps lead around, each is heard at once and kept', async () => {
  const { schneller, tempo, tempoText } = await start(null)
  const stufen = []
  for (let i = 0; i < 3; i++) {
    await act(async () => schneller())
    stufen.push([tempoText(tempo()), gemerkt])
  }
  expect(stufen).toEqual([
    ['1,5×', '1.5'],
    ['2×', '2'],
    ['1×', '1'],
  ])
})
