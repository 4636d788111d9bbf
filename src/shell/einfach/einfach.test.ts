import { act, renderHook } from '@testing-library/react-native'
import * as React from 'react'

const api = jest.fn()
const geraet = { text: null as string | null }
const speicher = {
  lesen: async () => geraet.text,
  schreiben: async (_: string, neu: string) => {
    geraet.text = neu
  },
  loeschen: async () => {
    geraet.text = null
  },
}

/** The store as after a start of the app on a device that holds `text`. */
function start(text: string | null): typeof import('./einfach') {
  geraet.text = text
  jest.resetModules()
  jest.doMock('react', () => React)
  jest.doMock('../daten/api', () => ({ api }))
  jest.doMock('@/platform/speicher/speicher', () => speicher)
  return require('./einfach')
}

test.each([
  { text: null, server: undefined, einfach: false, danach: null },
  { text: '1', server: undefined, einfach: true, danach: '1' },
  { text: 'true', server: undefined, einfach: false, danach: 'true' },
  { text: '1', server: false, einfach: false, danach: '0' },
  { text: '1', server: null, einfach: false, danach: null },
  { text: null, server: true, einfach: true, danach: '1' },
])('device $text, then account $server: $einfach', async ({ text, server, einfach, danach }) => {
  const { useEinfach, vomServer } = start(text)
  const { result } = await renderHook(useEinfach)
  await act(() => vomServer(server))
  expect(result.current).toBe(einfach)
  expect(geraet.text).toBe(danach)
})

test('the device does not overrule an account that answered first', async () => {
  const { useEinfach, vomServer } = start(null)
  vomServer(null)
  geraet.text = '1'
  const { result } = await renderHook(useEinfach)
  expect(result.current).toBe(false)
})

test('a change shows at once and is taken back when the back end refuses it', async () => {
  const { useEinfach, einfachSetzen } = start('0')
  const { result } = await renderHook(useEinfach)
  let ablehnen = (_: Error) => {}
  api.mockReturnValue(
    new Promise((_, nein) => {
      ablehnen = nein
    }),
  )

  let ende = Promise.resolve()
  await act(async () => {
    ende = einfachSetzen(true)
  })
  expect([result.current, geraet.text]).toEqual([true, '1'])
  expect(api).toHaveBeenCalledWith('/me/profil', 'PUT', { einfache_ansicht: true })

  ablehnen(new Error('offline'))
  await act(() => expect(ende).rejects.toThrow('offline'))
  expect([result.current, geraet.text]).toEqual([false, '0'])
})

test('changes in a row, all refused, end where they began; a load from before undoes none', async () => {
  const { useEinfach, einfachSetzen, vomServer } = start('0')
  const { result } = await renderHook(useEinfach)
  const ablehnen: ((grund: Error) => void)[] = []
  api.mockImplementation(() => new Promise((_, nein) => void ablehnen.push(nein)))

  let enden: Promise<unknown> = Promise.resolve()
  await act(async () => {
    enden = Promise.allSettled([einfachSetzen(true), einfachSetzen(false), einfachSetzen(true)])
  })
  await act(() => vomServer(false))
  expect(result.current).toBe(true)

  for (let i = 0; i < 3; i++) await act(async () => ablehnen[i]?.(new Error('offline')))
  await act(() => enden)
  expect([result.current, geraet.text]).toEqual([false, '0'])
})

test.each([
  [15, true, 20],
  [21, true, 27],
  [14, false, 14],
])('a size of %d, simple mode %p, is drawn at %d', (groesse, einfach, ergebnis) => {
  expect(start(null).sg(groesse, einfach)).toBe(ergebnis)
})
