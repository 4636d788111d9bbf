import { ablageSchreiben } from '@/platform/speicher/ablage'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { spracheSetzen } from '@/shell/texte'
import { direktart } from '../direkt/direktart'
import type { Stand } from '../direkt/useVerlauf'
import type { Nachricht } from '../typen'
import { mitJeder } from '../verlauf/geladen'
import { nachrichtTaten } from './nachrichtTaten'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/platform/speicher/ablage', () => ({ ablageSchreiben: jest.fn(async () => undefined) }))

const nachricht = (id: number, mehr: Partial<Nachricht> = {}): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: false,
  text: `Nummer ${id}`,
  ...mehr,
})

function chat(...nachrichten: Nachricht[]) {
  let verlauf = { nachrichten, fixiert: [{ id: 1, text: '' }] } as Stand
  const fehler: string[] = []
  const art = direktart({
    id: 'a',
    name: 'Noah',
    gratis: true,
    einfach: false,
    laden: async () => undefined,
    auffrischen: async () => undefined,
    fixiertSetzen: async (neu) => {
      verlauf = { ...verlauf, fixiert: neu(verlauf.fixiert) }
    },
    nachrichtAendern: async (id, neu) => {
      verlauf = mitJeder(verlauf, (eine) => (eine.id === id ? neu(eine) : eine))
    },
  })
  const taten = nachrichtTaten(art, (text) => void (text && fehler.push(text)))
  return { taten, fehler, jetzt: () => verlauf }
}

beforeAll(() => spracheSetzen('de'))
beforeEach(() => jest.mocked(api).mockReset())

test('a second tap on a reaction waits for the first; another message does not', async () => {
  const { taten, jetzt } = chat(nachricht(1), nachricht(2))
  const reaktionen_n = [{ emoji: '❤️', n: 1, meine: true }]
  jest.mocked(api).mockResolvedValue({ reaktionen_n })
  await Promise.all([1, 1, 2].map((id) => taten.reagieren(nachricht(id), '❤️')))
  expect(api).toHaveBeenCalledTimes(2)
  expect(jetzt().nachrichten.map((eine) => eine.reaktionen_n)).toEqual([reaktionen_n, reaktionen_n])
  await taten.reagieren(nachricht(1), '❤️')
  expect(api).toHaveBeenCalledTimes(3)
})

test('stars go one after the other, and a failure does not stop those after it', async () => {
  const drei = [nachricht(1), nachricht(2, { geloescht: true }), nachricht(3, { markiert: true })]
  const { taten, fehler, jetzt } = chat(...drei)
  jest.mocked(api).mockRejectedValueOnce(new Error('Kaputt')).mockResolvedValueOnce({ markiert: true })
  await taten.markieren(drei)
  expect(jest.mocked(api).mock.calls).toEqual([
    ['/me/nachrichten/1/markieren', 'POST', { an: true }],
    ['/me/nachrichten/3/markieren', 'POST', { an: true }],
  ])
  expect(fehler).toEqual(['Kaputt'])
  expect(jetzt().nachrichten[2]?.markiert).toBe(true)
})

test('deleted for me it is gone, for both its words are; the pin goes along', async () => {
  const bild = { art: 'sticker', bild: '/a' } as const
  const { taten, fehler, jetzt } = chat(
    nachricht(1, { beilage: bild, markiert: true }),
    nachricht(2),
    nachricht(3),
  )
  jest.mocked(api).mockImplementation(async (weg) => {
    if (weg.includes('/3')) throw new Error('Kaputt')
  })
  await Promise.all([
    taten.loeschen(nachricht(1), 'alle'),
    taten.loeschen(nachricht(2), 'mich'),
    taten.loeschen(nachricht(3), 'mich'),
  ])
  expect(jetzt()).toEqual({
    nachrichten: [{ id: 1, at: nachricht(1).at, von_mir: false, text: '', geloescht: true }, nachricht(3)],
    fixiert: [],
  })
  expect(fehler).toEqual(['Kaputt'])
})

test('a translation stays away from words that have changed meanwhile', async () => {
  const { taten, jetzt } = chat(nachricht(1), nachricht(2, { text: 'Neu' }))
  jest.mocked(api).mockResolvedValue({ text: 'Number' })
  await taten.uebersetzen(nachricht(1))
  await taten.uebersetzen(nachricht(2))
  expect(jetzt().nachrichten.map(({ uebersetzungen }) => uebersetzungen)).toEqual([
    { de: 'Number' },
    undefined,
  ])
})

test('without the consent a translation says where to give it', async () => {
  const { taten, fehler } = chat(nachricht(1))
  jest.mocked(api).mockRejectedValue(new ApiFehler(403, 'Nein'))
  await taten.uebersetzen(nachricht(1))
  expect(fehler).toEqual([expect.stringContaining('KI-Einwilligung — unter Konto')])
})

const vonNoah = (id: number, text?: string) => nachricht(id, { name: 'Noah', ...(text === '' && { text }) })

test.each<[string, Nachricht[], string]>([
  ['one alone', [nachricht(1)], 'Nummer 1'],
  [
    'two as a talk',
    [vonNoah(1), nachricht(2, { von_mir: true })],
    '[11:00] Noah: Nummer 1\n[11:00] Du: Nummer 2',
  ],
  ['two of which one has words', [vonNoah(1), vonNoah(2, '')], '[11:00] Noah: Nummer 1'],
])('copies %s', async (_, nachrichten, text) => {
  await chat().taten.kopieren(nachrichten)
  expect(ablageSchreiben).toHaveBeenLastCalledWith(text)
})

test('a clipboard that refuses says so in our words', async () => {
  jest.mocked(ablageSchreiben).mockRejectedValueOnce(new Error('NotAllowedError'))
  const { taten, fehler } = chat()
  await taten.kopieren([nachricht(1)])
  expect(fehler).toEqual(['Kopieren hat nicht geklappt.'])
})
