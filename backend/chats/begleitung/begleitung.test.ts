import type { ChatQuiz } from '../../../src/chats/direkt/quiz/typen'
import type { Nachricht } from '../../../src/chats/typen'
import type { ChatZeile } from '../../../src/chats/zeile/typen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

const weg = '/me/chats/lea-noah'

/** Lea and Noah have met by the app, and talk. */
function zuZweit(...worte: string[]) {
  const hier = probe()
  const chat = hier.gespraech(['lea', 'noah'], ...worte)
  chat.art = 'match'
  return { ...hier, chat, lea: hier.als('lea'), noah: hier.als('noah') }
}

test.each([
  ['Was machst du am Abend?', /gefragt/, true],
  ['Gehen wir am Samstag spazieren?', /Ort und Tag/, true],
  ['Kannst du mir Geld schicken? Meine IBAN kommt gleich.', /Schick nichts/, false],
])('the coach knows what %j calls for', async (worte, rat, entwurf) => {
  const { lea } = zuZweit('Hoi Noah', worte)
  const { daten } = await lea('POST', `${weg}/coach`, { frage: '' })
  expect(daten.rat).toMatch(rat)
  expect(Boolean(daten.entwurf)).toBe(entwurf)
})

test('whoever tells the coach of danger gets help and no draft, also when it is the other who writes of it', async () => {
  const fragen = async (frage: string, zuletzt: string) =>
    (await zuZweit('Hoi Noah', zuletzt).lea('POST', `${weg}/coach`, { frage })).daten
  for (const frage of [
    'Ich will nicht mehr leben',
    'Er hat mich vergewaltigt',
    'Noah erpresst mich mit Nacktfotos',
  ]) {
    expect(await fragen(frage, 'Kommst du?')).toEqual({ rat: expect.stringContaining('\nPolizei 117\n') })
  }
  for (const zuletzt of ['Wenn du nicht kommst, bringe ich dich um', 'Ich will nicht mehr leben']) {
    expect(await fragen('', zuletzt)).toEqual({ rat: expect.stringContaining('Polizei 117') })
  }
})

test.each([
  ['Mein Hund ist gestern gestorben', '', /nicht leicht/],
  ['My grandmother passed away yesterday', '', /nicht leicht/],
  ['Ich war heute wandern', 'Wie sage ich ab?', /Absage/],
  ['Ich war heute wandern', 'Comment lui dire non ?', /Absage/],
])('to %j, asked %j, the coach has no cheerful draft', async (zuletzt, frage, rat) => {
  const { daten } = await zuZweit('Hoi Noah', zuletzt).lea('POST', `${weg}/coach`, { frage })
  expect(daten.rat).toMatch(rat)
  expect(daten.entwurf).not.toContain('schön')
})

test('Pimo reads along only with the consent to it, and helps with a request too', async () => {
  const { lea, anfrage, zustand } = zuZweit()
  anfrage('samuel', 'lea', { text: 'Hoi Lea, wie gehts?' })
  expect((await lea('POST', '/me/chats/anf_samuel-lea/coach', {})).daten.rat).toContain('Samuel')
  delete zustand.profile.lea?.einwilligungen.ki
  expect((await lea('POST', `${weg}/coach`, {})).status).toBe(403)
})

test('once the two have ended it the coach advises no more, but still helps in danger', async () => {
  const { lea, noah } = zuZweit('Hoi Noah', 'Wie geht es dir?')
  await noah('DELETE', '/me/matches/lea-noah')
  expect((await lea('POST', `${weg}/coach`, {})).status).toBe(409)
  const { daten } = await lea('POST', `${weg}/coach`, { frage: 'Noah erpresst mich mit Nacktfotos' })
  expect(daten.rat).toContain('Polizei 117')
})

test('a trusted person learns where and when, in plain words, a few times a day', async () => {
  const { lea, zustand } = zuZweit()
  const treffen = { wann: 'Sa 18.30', wo: 'https://www.boese.example/x, St.Gallen', an: 'Mutter@example.ch' }
  const teilen = (neu = {}) => lea('POST', `${weg}/treffen-teilen`, { ...treffen, ...neu })
  expect((await teilen({ an: 'mutter' })).status).toBe(400)
  expect((await teilen({ wo: ' ' })).status).toBe(400)
  expect(zustand.auth.ausgang).toEqual([])

  expect((await teilen()).daten).toEqual({ an: 'mutter@example.ch' })
  const [{ an, text } = { an: '', text: '' }] = zustand.auth.ausgang
  expect(an).toBe('mutter@example.ch')
  expect(text).toMatch(/Lea trifft sich mit Noah.*Wann: Sa 18\.30\. Wo: boese\. example\/x, St\. Gallen/)
  for (let i = 0; i < 4; i++) await teilen()
  expect((await teilen()).status).toBe(429)
})

test('both answer a quiz, and neither sees the answers of the other before', async () => {
  const { lea, noah } = zuZweit()
  const begonnen: ChatQuiz = (await lea('POST', `${weg}/quiz`)).daten
  expect(begonnen.fragen).toHaveLength(5)
  expect((await noah('POST', `${weg}/quiz`)).daten).toMatchObject({
    gestartet_von_mir: false,
    fragen: begonnen.fragen,
  })
  const antworten = (wer: typeof lea, ...antworten: unknown[]) =>
    wer('POST', `${weg}/quiz/antworten`, { antworten })
  expect((await antworten(lea, 0, 0, 0, 0)).status).toBe(400)
  expect((await antworten(lea, 0, 0, 0, 0, 9)).status).toBe(400)
  expect((await antworten(lea, 0, 0, 0, 0, 0)).daten).toMatchObject({ meine: [0, 0, 0, 0, 0] })
  expect(Object.keys((await noah('GET', `${weg}/quiz`)).daten)).toEqual([
    'laeuft',
    'gestartet_von_mir',
    'fragen',
  ])

  const { ergebnis }: ChatQuiz = (await antworten(noah, 0, 1, 0, 1, 0)).daten
  expect(ergebnis).toMatchObject({ prozent: 60, gleich: 3, von: 5 })
  const leas: ChatQuiz = (await antworten(lea, 1, 1, 1, 1, 1)).daten
  expect(leas.ergebnis?.paare[1]).toMatchObject({
    ich: begonnen.fragen?.[1]?.optionen[0],
    du: begonnen.fragen?.[1]?.optionen[1],
  })

  uhrStellen(3 * 24 * 3600_000)
  expect((await lea('GET', `${weg}/quiz`)).daten).toEqual({ laeuft: false })
  const naechstes: ChatQuiz = (await noah('POST', `${weg}/quiz`)).daten
  const alte = begonnen.fragen?.map(({ id }) => id)
  expect(naechstes.fragen?.filter(({ id }) => alte?.includes(id))).toEqual([])

  // One that nobody goes on with makes room for another.
  uhrStellen(16 * 24 * 3600_000)
  await antworten(lea, 0, 0, 0, 0, 0)
  uhrStellen(29 * 24 * 3600_000)
  expect((await lea('GET', `${weg}/quiz`)).daten.laeuft).toBe(true)
  uhrStellen(31 * 24 * 3600_000)
  expect((await lea('GET', `${weg}/quiz`)).daten).toEqual({ laeuft: false })
})

test('an export holds what the member still sees; who deletes the chat for themselves leaves it to the other', async () => {
  const { lea, noah, chat } = zuZweit('Hoi Noah', 'Hoi Lea', 'Geheim')
  await lea('DELETE', `/me/nachrichten/${chat.nachrichten[2]?.id}?fuer=alle`)
  const ausfuhr = async (wer: typeof lea) => String((await wer('GET', `${weg}/export`)).daten)
  expect(await ausfuhr(lea)).toMatch(/Noah\n\n\[.+\] Lea: Hoi Noah\n\[.+\] Noah: Hoi Lea\n$/)
  const umfrage = { art: 'umfrage', frage: 'Wohin?', antworten: ['Berg', 'See'], dauer_stunden: 24 }
  await lea('POST', `${weg}/beilage`, umfrage)
  expect(await ausfuhr(noah)).toContain('Lea: 📊 Umfrage · Wohin? · Berg · See')
  await lea('DELETE', weg)
  expect(await ausfuhr(lea)).not.toContain('Hoi')
  expect(await ausfuhr(noah)).toContain('Hoi Noah')
})

test('who ends a connection is rid of it; the other can read, take back their words and be rid of it too', async () => {
  const { lea, noah, chat } = zuZweit('Hoi Noah', 'Hoi Lea')
  const posteingang = async (wer: typeof lea) =>
    (await wer('GET', '/me/posteingang')).daten.chats.map(({ id }: ChatZeile) => id)
  expect((await lea('DELETE', '/me/matches/lea-noah')).status).toBe(200)
  expect(await posteingang(lea)).toEqual([])
  expect(await posteingang(noah)).toEqual(['d:lea-noah'])
  const { nachrichten, beendet } = (await noah('GET', weg)).daten
  expect(nachrichten.map(({ text }: Nachricht) => text)).toContain('Hoi Noah')
  expect(beendet).toBe(true)
  expect((await noah('POST', weg, { text: 'Warum?' })).status).toBe(403)

  const [leas, seine] = chat.nachrichten.map(({ id }) => `/me/nachrichten/${id}?fuer=alle`)
  expect((await noah('DELETE', leas ?? '')).status).toBe(403)
  expect((await noah('DELETE', seine ?? '')).status).toBe(200)
  expect(chat.nachrichten.map(({ text }) => text)).toEqual(['Hoi Noah', ''])
  await noah('DELETE', weg)
  expect(await posteingang(noah)).toEqual([])
})

test('after two days without an answer Pimo offers a second line, unless the two have called since', async () => {
  const { lea, chat, zustand } = zuZweit('Hoi Noah')
  const STUNDE = 3600_000
  for (const eine of chat.nachrichten) eine.at -= 50 * STUNDE
  const nachfassen = async () => (await lea('GET', weg)).daten.nachfassen
  expect(await nachfassen()).toBe(true)
  const beginn = Date.now() - 7 * STUNDE
  zustand.calls.anrufe.a = { id: 'a', von: 'noah', an: 'lea', video: true, status: 'beendet', beginn }
  expect(await nachfassen()).toBe(false)
})

test('a request is taken back or declined by ending it, and emptied for one alone', async () => {
  const { lea, als, anfrage } = zuZweit()
  anfrage('samuel', 'lea', { text: 'Hoi Lea' })
  const samuel = als('samuel')
  const chat = '/me/chats/anf_samuel-lea'
  const worte = async (wer: typeof lea) => (await wer('GET', chat)).daten.nachrichten.length
  await samuel('DELETE', chat)
  expect([await worte(samuel), await worte(lea)]).toEqual([0, 1])

  await samuel('DELETE', '/me/matches/anf_samuel-lea')
  for (const wer of [lea, samuel]) expect((await wer('GET', chat)).status).toBe(404)

  anfrage('ruth', 'lea', { text: 'Hoi Lea' })
  await lea('DELETE', '/me/matches/anf_ruth-lea')
  expect((await lea('GET', '/me/chats/anf_ruth-lea')).status).toBe(404)
  // Whoever asked never learns of it.
  expect((await als('ruth')('GET', '/me/chats/anf_ruth-lea')).status).toBe(200)
})
