import type { Nachricht, NachrichtInfo } from '../../src/chats/typen'
import type { VerlaufNeues } from '../../src/chats/verlauf/typen'
import { probe } from '../probe'

/** Lea has written to Noah, and Noah has answered; both have the chat open. */
async function gespraech(text = 'Bis morgen!') {
  const { als, chat, zustand } = probe()
  chat(['lea', 'noah'])
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  const weg = '/me/chats/lea-noah'
  const { id }: Nachricht = (await lea('POST', weg, { text })).daten
  const antwort: Nachricht = (await noah('POST', weg, { text: 'Gern', antwort_auf: id })).daten
  const seit = Date.now()
  const neues = async (wer: typeof lea): Promise<VerlaufNeues> =>
    (await wer('GET', `${weg}?nach=${antwort.id}&stand=${seit}`)).daten
  const vonNoah = async (welche = id): Promise<Nachricht | undefined> =>
    (await noah('GET', weg)).daten.nachrichten.find((eine: Nachricht) => eine.id === welche)
  return { lea, noah, mia, zustand, neues, vonNoah, antwort, nachricht: `/me/nachrichten/${id}`, id }
}

test('deleted for both, nothing of it is left, and the open chat hears of it', async () => {
  const { lea, noah, neues, nachricht, id, antwort, zustand } = await gespraech()
  await noah('POST', `${nachricht}/fixieren`, { an: true })
  await noah('POST', `${nachricht}/markieren`, { an: true })
  await noah('POST', `${nachricht}/reaktion`, { emoji: '❤️' })
  await noah('POST', `${nachricht}/uebersetzen`, { ziel: 'fr' })
  expect((await lea('DELETE', `${nachricht}?fuer=alle`)).status).toBe(200)

  const { geaendert, fixiert } = await neues(noah)
  const [weg, frage] = [id, antwort.id].map((welche) => geaendert?.find((eine) => eine.id === welche))
  expect(weg).toEqual({ id, at: expect.any(String), von_mir: false, text: '', geloescht: true })
  expect(frage?.antwort).toMatchObject({ text: '', weg: true })
  expect(fixiert).toEqual([])
  expect(JSON.stringify(zustand.chats)).not.toContain('Bis morgen!')
  expect((await noah('POST', `${nachricht}/reaktion`, { emoji: '❤️' })).status).toBe(404)
})

test.each([
  ['👍🏽', 200],
  ['👨‍👩‍👧', 200],
  ['❤', 200],
  ['pimo_kuss', 200],
  ['👍👍', 400],
  ['5', 400],
  ['Betrug! evil.example', 400],
  [{ toString: null }, 400],
])('a reaction of %j is answered %i', async (emoji, status) => {
  const { noah, nachricht } = await gespraech()
  expect((await noah('POST', `${nachricht}/reaktion`, { emoji })).status).toBe(status)
})

test('who writes faster than anybody can is stopped for a moment, others are not', async () => {
  const { lea, noah } = await gespraech()
  const stand = new Set<number>()
  for (let i = 0; i < 130; i++) stand.add((await lea('POST', '/me/chats/lea-noah', { text: 'Hoi' })).status)
  expect([...stand]).toEqual([200, 429])
  expect((await noah('POST', '/me/chats/lea-noah', { text: 'Langsam!' })).status).toBe(200)
})

test('deleted for one, it stays with the other', async () => {
  const { noah, lea, neues, vonNoah, nachricht, id, antwort } = await gespraech()
  await lea('POST', `${nachricht}/fixieren`, { an: true })
  expect((await noah('DELETE', `${nachricht}?fuer=mich`)).status).toBe(200)
  expect(await neues(noah)).toMatchObject({
    entfernt: [id],
    fixiert: [],
    geaendert: [{ id: antwort.id, antwort: { weg: true } }],
  })
  expect(await vonNoah()).toBeUndefined()
  expect(await neues(lea)).toMatchObject({ entfernt: [], fixiert: [{ id, text: 'Bis morgen!' }] })
})

test.each([
  ['PATCH', '', { text: 'Nein' }, 403],
  ['DELETE', '?fuer=alle', undefined, 403],
  ['DELETE', '?fuer=mich', undefined, 200],
  ['POST', '/reaktion', { emoji: '👍' }, 200],
  ['POST', '/fixieren', { an: true }, 200],
  ['POST', '/markieren', { an: true }, 200],
  ['POST', '/uebersetzen', { ziel: 'en' }, 200],
  ['GET', '/info', undefined, 403],
])(
  '%s %s by a stranger finds nothing; with %j the one it was written to gets %i',
  async (art, weg, koerper, status) => {
    const { noah, mia, nachricht } = await gespraech()
    expect((await mia(art, nachricht + weg, koerper)).status).toBe(404)
    expect((await noah(art, nachricht + weg, koerper)).status).toBe(status)
  },
)

test('both share the pins, the latest first; a star is for its member alone', async () => {
  const { lea, noah, neues, nachricht, id, antwort, vonNoah } = await gespraech()
  await lea('POST', `${nachricht}/fixieren`, { an: true })
  const zwei = await noah('POST', `/me/nachrichten/${antwort.id}/fixieren`, { an: true })
  expect(zwei.daten.fixiert_liste).toMatchObject([{ id: antwort.id }, { id }])
  expect((await neues(lea)).fixiert).toEqual(zwei.daten.fixiert_liste)
  expect((await lea('POST', `${nachricht}/fixieren`, { an: false })).daten.fixiert_liste).toHaveLength(1)

  await lea('POST', `${nachricht}/markieren`, { an: true })
  expect((await vonNoah())?.markiert).toBeUndefined()
})

test('a translation needs the consent, is for who asked, and goes with an edit', async () => {
  const { lea, noah, vonNoah, neues, nachricht, zustand } = await gespraech(
    'Guten Morgen! Wie geht es dir? 🙂',
  )
  const franzoesisch = () => noah('POST', `${nachricht}/uebersetzen`, { ziel: 'fr' })
  expect((await franzoesisch()).daten).toEqual({ text: 'Bonjour ! Comment vas-tu ? 🙂' })
  expect((await vonNoah())?.uebersetzungen).toEqual({ fr: 'Bonjour ! Comment vas-tu ? 🙂' })
  expect(JSON.stringify(await neues(lea))).not.toContain('Bonjour')

  await lea('PATCH', nachricht, { text: 'Guten Morgen! Kennst du den Gurten?' })
  expect((await vonNoah())?.uebersetzungen).toBeUndefined()
  expect(await franzoesisch()).toMatchObject({ status: 422, daten: { fehler: expect.any(String) } })

  delete zustand.profile.noah?.einwilligungen.ki
  expect((await franzoesisch()).status).toBe(403)
})

test('when it was read shows only while both want receipts', async () => {
  const { als, chat, zustand } = probe()
  chat(['lea', 'noah'])
  const [lea, noah] = [als('lea'), als('noah')]
  const info = async (): Promise<[NachrichtInfo, Nachricht['status']]> => {
    const { id } = (await lea('POST', '/me/chats/lea-noah', { text: 'Hoi' })).daten
    await noah('GET', '/me/chats/lea-noah')
    const { nachrichten } = (await lea('GET', '/me/chats/lea-noah')).daten
    return [(await lea('GET', `/me/nachrichten/${id}/info`)).daten, nachrichten.at(-1).status]
  }
  const zeit = expect.stringMatching(/^\d{4}-/)
  const alles = { gesendet: zeit, zugestellt: zeit, gelesen: zeit, lesebestaetigung: true }
  expect(await info()).toEqual([alles, 'gelesen'])
  Object.assign(zustand.profile.noah?.angaben ?? {}, { read_receipts: false })
  expect(await info()).toEqual([{ ...alles, gelesen: '', lesebestaetigung: false }, 'zugestellt'])
})
