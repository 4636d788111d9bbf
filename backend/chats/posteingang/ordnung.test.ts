import type { ChatZeile, Posteingang } from '../../../src/chats/zeile/typen'
import { app } from '../../app/app'
import { anmelden } from '../../auth/sitzungen'
import { probe } from '../../probe'
import { jetzt } from '../../uhr'

const TAG_MS = 24 * 3600_000

/** Lea has unread words of Noah and of Mia, newest first, and long ago some of Samuel. */
function eingang() {
  const alles = probe()
  const { als, gespraech, zustand } = alles
  gespraech(['lea', 'samuel'], 'Hoi', 'Hallo')
  for (const nachricht of zustand.chats.chats['lea-samuel']?.nachrichten ?? []) {
    Object.assign(nachricht, { at: jetzt() - 90 * TAG_MS, gelesen: 1 })
  }
  for (const nachricht of gespraech(['mia', 'lea'], 'Kommst du?').nachrichten) nachricht.at -= 60_000
  gespraech(['noah', 'lea'], 'Berg oder See?')
  const lea = als('lea')
  const laden = async (): Promise<Posteingang> => (await lea('GET', '/me/posteingang')).daten
  const setzen = async (was: string, feld: object, chat = 'd:noah-lea') =>
    (await lea('POST', `/me/posteingang/${was}`, { schluessel: chat, ...feld })).status
  const namen = async (passt: (zeile: ChatZeile) => unknown = () => true) =>
    (await laden()).chats.filter(passt).map(({ name }) => name)
  return { ...alles, lea, mia: als('mia'), noah: als('noah'), laden, setzen, namen }
}

test('what is pinned stands first, however old, and sinks no more', async () => {
  const { setzen, laden, namen } = eingang()
  expect((await laden()).chats.at(-1)).toMatchObject({ name: 'Samuel', versunken: true })
  await setzen('anpinnen', { angepinnt: true }, 'd:lea-samuel')
  expect(await namen()).toEqual(['Samuel', 'Noah', 'Mia'])
  expect(await namen(({ versunken }) => versunken)).toEqual([])
})

test('a new message brings a chat back from the archive, unless the member keeps it there', async () => {
  const { lea, noah, setzen, laden, namen } = eingang()
  const archiviert = () => namen(({ im_archiv }) => im_archiv)
  await setzen('anpinnen', { angepinnt: true })
  await setzen('archiv', { archiviert: true })
  expect(await laden()).toMatchObject({ ungelesen: 1, archiv: { behalten: false, ungelesen: 1 } })
  expect((await lea('GET', '/me/posteingang/zahl')).daten.ungelesen).toBe(1)

  await noah('POST', '/me/chats/noah-lea', { text: 'Also See.' })
  expect(await archiviert()).toEqual([])
  expect((await laden()).chats[0]?.angepinnt).toBeFalsy()

  await lea('PUT', '/me/posteingang/archiv/wahl', { behalten: true })
  await setzen('archiv', { archiviert: true })
  await noah('POST', '/me/chats/noah-lea', { text: 'Oder doch Berg?' })
  expect(await archiviert()).toEqual(['Noah'])
  expect((await laden()).archiv).toEqual({ behalten: true, ungelesen: 1 })
})

test('a locked chat counts nowhere, and is neither handed out nor read before its lock is open', async () => {
  const { lea, setzen, laden, zustand } = eingang()
  await setzen('gesperrt', { gesperrt: true })
  await setzen('archiv', { archiviert: true })
  expect(await laden()).toMatchObject({ ungelesen: 1, ungelesen_je: { direkt: 1 }, archiv: { ungelesen: 0 } })

  const zu = await lea('GET', '/me/chats/noah-lea')
  expect([zu.status, zustand.chats.chats['noah-lea']?.nachrichten[0]?.gelesen]).toEqual([423, undefined])
  expect((await lea('GET', '/me/kontakt/noah')).daten.medien).toBeUndefined()
  const auf = await lea('GET', '/me/chats/noah-lea?offen=1')
  expect(auf.daten).toMatchObject({ gesperrt: true, nachrichten: [{ text: 'Berg oder See?' }] })
})

test('a list holds what its member puts in, and counts what waits there', async () => {
  const { als, lea, laden, setzen } = eingang()
  const { id } = (await lea('POST', '/me/chat-listen', { name: ' Familie ' })).daten
  const legen = (wer: typeof lea, schluessel: string, drin: boolean) =>
    wer('POST', `/me/chat-listen/${id}/chats`, { schluessel, drin })
  for (const schluessel of ['d:noah-lea', 'd:mia-lea', 'd:noah-lea']) await legen(lea, schluessel, true)
  await legen(lea, 'd:mia-lea', false)
  await lea('POST', '/me/chat-listen', { name: 'Familie' })
  expect((await lea('GET', '/me/chat-listen')).daten).toEqual({ listen: [{ id, name: 'Familie' }] })
  expect((await laden()).chats.map(({ listen }) => listen?.length ?? 0)).toEqual([1, 0, 0])
  expect((await laden()).ungelesen_je[`liste:${id}`]).toBe(1)
  await setzen('stumm', { stumm: true, dauer: '8h' })
  expect((await laden()).ungelesen_je[`liste:${id}`]).toBe(0)

  expect((await legen(als('noah'), 'd:noah-lea', true)).status).toBe(404)
  expect((await lea('POST', '/me/chat-listen', { name: ' ' })).status).toBe(400)
})

test('marked unread until it is opened; nobody sets anything in a chat of others', async () => {
  const { lea, setzen, namen, chat } = eingang()
  await lea('GET', '/me/chats/noah-lea')
  await setzen('ungelesen', { ungelesen: true })
  expect(await namen(({ markiert }) => markiert)).toEqual(['Noah'])
  await lea('GET', '/me/chats/noah-lea')
  expect(await namen(({ markiert }) => markiert)).toEqual([])

  chat(['noah', 'mia'])
  expect(await setzen('gesperrt', { gesperrt: true }, 'd:noah-mia')).toBe(404)
})

test('the code that opens locked chats in a browser goes to their member, and opens them once', async () => {
  const { mitglied, als, zustand, lea } = eingang()
  expect((await lea('POST', '/me/posteingang/schloss')).status).toBe(400)
  mitglied('lea').nummer = '+41791234567'
  expect((await lea('POST', '/me/posteingang/schloss')).daten.an).toMatch(/^\+41 79 .*67$/)
  const { an, code } = zustand.auth.ausgang[0] ?? {}
  const oeffnen = async (wer: typeof lea) =>
    (await wer('POST', '/me/posteingang/schloss/oeffnen', { code })).status
  expect(an).toBe('+41791234567')
  expect([await oeffnen(als('noah')), await oeffnen(lea), await oeffnen(lea)]).toEqual([400, 200, 400])
})

test('in a browser nothing of a locked chat comes out before its sign-in has brought the code', async () => {
  const { mitglied, lager, zustand, setzen } = eingang()
  mitglied('lea').nummer = '+41791234567'
  await setzen('gesperrt', { gesperrt: true })
  const { token } = anmelden(zustand, mitglied('lea'), 'beweis')
  const alles = app(lager)
  // Whoever copies the token out of the browser gets no further.
  let kopf: Record<string, string> = { 'Sec-Fetch-Site': 'same-site' }
  async function browser(method: string, weg: string, inhalt?: object) {
    const headers = { Authorization: `Bearer ${token}`, ...kopf }
    const antwort = await alles.request(weg, { method, headers, body: inhalt && JSON.stringify(inhalt) })
    kopf = {}
    return { status: antwort.status, text: await antwort.text() }
  }
  const [id] = zustand.chats.chats['noah-lea']?.nachrichten.map((eine) => eine.id) ?? []
  const wege = ['?offen=1', '/suche?q=berg', '/export'].map((weg) => `/me/chats/noah-lea${weg}`)
  const alle = async () => {
    const antworten = []
    for (const weg of [...wege, '/me/posteingang']) antworten.push(await browser('GET', weg))
    return antworten.map(({ status, text }) => [status, text.includes('Berg oder See?')])
  }
  expect(await alle()).toEqual([...wege.map(() => [423, false]), [200, false]])
  expect((await browser('POST', `/me/nachrichten/${id}/weiterleiten`, {})).status).toBe(423)
  const entsperren = { schluessel: 'd:noah-lea', gesperrt: false }
  expect((await browser('POST', '/me/posteingang/gesperrt', entsperren)).status).toBe(423)

  await browser('POST', '/me/posteingang/schloss')
  await browser('POST', '/me/posteingang/schloss/oeffnen', { code: zustand.auth.ausgang[0]?.code })
  expect(await alle()).toEqual([...wege, ''].map(() => [200, true]))
})
