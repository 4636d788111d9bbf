import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { tippgeberLesen, tippgeberMerken, tippgeberVergessen } from '../tippgeber'
import type { EinladerTreffer } from '../typen'
import { einladerUeberstimmt } from '../ueberstimmt'
import { EinladerFrage } from './EinladerFrage'

jest.mock('@/platform/speicher/speicher')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

const NOAH: EinladerTreffer = { art: 'f', code: 'NOAH24', vorname: 'Noah', benutzername: 'noah' }
const ELIF: EinladerTreffer = { art: 'p', code: 'ELIFPRO', vorname: 'Elif' }

/** Each call waits until the test answers it. */
const offen = new Map<string, { antworten: (daten: unknown) => void; abweisen: (fehler: Error) => void }>()
const onOffen = jest.fn()
const onFertig = jest.fn()

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  offen.clear()
  jest
    .mocked(api)
    .mockImplementation(
      (weg) => new Promise((antworten, abweisen) => void offen.set(weg, { antworten, abweisen })),
    )
  await tippgeberVergessen()
})
afterEach(() => jest.useRealTimers())

const frage = (angemeldet = false) =>
  render(<EinladerFrage onOffen={onOffen} onFertig={onFertig} land="CH" angemeldet={angemeldet} />)
const tippen = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))
const istOffen = () => onOffen.mock.lastCall?.[0]

async function suchen(text: string) {
  await fireEvent.changeText(screen.getByLabelText('Wer hat dich eingeladen?'), text)
  await act(() => jest.advanceTimersByTime(350))
}
const weg = (q: string) => `/einladung/suche?q=${q}&land=CH`
const treffer = (q: string, ...gefunden: EinladerTreffer[]) =>
  act(async () => offen.get(weg(q))?.antworten({ treffer: gefunden }))

test("a link's inviter can be replaced, changed back and replaced again", async () => {
  await tippgeberMerken({ f: 'LEA24', k: 'wa', fr: '1' })
  const vomLink = { art: 'f', code: 'LEA24', k: 'wa', fr: true }
  await frage()
  screen.getByText('Eingeladen von LEA24 — stimmt das?')
  await act(async () => offen.get('/einladung/wer?art=f&code=LEA24')?.antworten({ vorname: 'Lea' }))
  screen.getByText('Eingeladen von Lea — stimmt das?')
  expect(istOffen()).toBe(false)

  await tippen('Nein, jemand anderes')
  expect(istOffen()).toBe(true)
  await suchen('noa')
  await treffer('noa', NOAH, ELIF)
  await tippen(/Noah/)
  expect(onFertig).toHaveBeenLastCalledWith(true, NOAH)
  expect(istOffen()).toBe(false)
  expect(await tippgeberLesen()).toMatchObject({ art: 'f', code: 'NOAH24', k: 'suche' })
  expect(einladerUeberstimmt()).toBe('LEA24')

  await tippen('ändern')
  expect(istOffen()).toBe(true)
  expect(await tippgeberLesen()).toMatchObject(vomLink)
  expect(einladerUeberstimmt()).toBeNull()

  await suchen('elif')
  await treffer('elif', ELIF)
  await tippen(/Elif/)
  expect(einladerUeberstimmt()).toBe('LEA24')
  await tippen('ändern')
  await tippen('Doch Lea')
  screen.getByText('Eingeladen von Lea — stimmt das?')
  expect(await tippgeberLesen()).toMatchObject(vomLink)
})

test('whoever knows none of the members may say so, although a link named one', async () => {
  await tippgeberMerken({ f: 'LEA24' })
  await frage()
  await act(async () => offen.get('/einladung/wer?art=f&code=LEA24')?.antworten({ vorname: 'Lea' }))
  await tippen('Nein, jemand anderes')
  await tippen('Niemand / weiss nicht')
  expect(onFertig).toHaveBeenLastCalledWith(false)
  expect(istOffen()).toBe(false)
  expect([await tippgeberLesen(), einladerUeberstimmt()]).toEqual([null, 'LEA24'])
})

test('a code that is nobody’s goes, but not the inviter found meanwhile', async () => {
  const niemand = () =>
    act(async () =>
      offen.get('/einladung/wer?art=p&code=ALT')?.abweisen(new ApiFehler(404, 'Diesen Code gibt es nicht.')),
    )
  await tippgeberMerken({ p: 'ALT' })
  const { unmount } = await frage()
  await tippen('Nein, jemand anderes')
  await suchen('@noah24')
  await treffer('%40noah24', NOAH)
  await niemand()
  expect(await tippgeberLesen()).toMatchObject({ code: 'NOAH24' })
  await unmount()

  await tippgeberMerken({ p: 'ALT' })
  await frage()
  await niemand()
  expect(await tippgeberLesen()).toBeNull()
  expect(istOffen()).toBe(true)
})

test('only the reply to the last text shows, and only a code typed out chooses by itself', async () => {
  await frage()
  await suchen('@el')
  expect(offen.size).toBe(0)
  await suchen('elif')
  await suchen('elifpro')
  await treffer('elif', NOAH)
  expect(screen.queryByText('Noah')).toBeNull()
  await treffer('elifpro', ELIF, { ...ELIF, art: 'f' })
  expect(onFertig).not.toHaveBeenCalled()

  await suchen('zzz')
  await treffer('zzz')
  screen.getByText('Niemanden gefunden. Prüfe Name, @Name, Code oder Nummer.')
  await suchen('noah24')
  await act(async () => offen.get(weg('noah24'))?.abweisen(new ApiFehler(0, 'Keine Verbindung')))
  screen.getByText('Keine Verbindung')
  await suchen('NOAH24')
  await treffer('NOAH24', NOAH, ELIF)
  expect(onFertig).toHaveBeenCalledWith(true, NOAH)
})

test('"nobody" ends the question; for a signed-in member this device forgets nothing', async () => {
  await tippgeberMerken({ f: 'LEA24' })
  await frage(true)
  await suchen('noah24')
  await treffer('noah24', NOAH)
  await tippen('ändern')
  await tippen('Niemand / weiss nicht')
  expect(onFertig).toHaveBeenLastCalledWith(false)
  expect(istOffen()).toBe(false)
  expect(screen.toJSON()).toBeNull()
  expect(await tippgeberLesen()).toMatchObject({ code: 'LEA24' })
})
