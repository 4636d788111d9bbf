import type { Posteingang } from '../../src/chats/zeile/typen'
import { schreiben } from '../chats/nachricht'
import { probe } from '../probe'

/** Noah, Lea and Mia are friends; Mia has asked something an hour ago. */
function spielabend() {
  const { als, chat, zustand } = probe()
  const name = 'Spielabend'
  const runde = chat(['noah', 'lea', 'mia'], { id: 'k_spielabend', art: 'gruppe', name })
  schreiben(zustand, runde, 'mia', { text: 'Wer bringt das Popcorn?', at: Date.now() - 3600_000 })
  chat(['lea', 'noah'])
  const [lea, mia, noah, jonas] = [als('lea'), als('mia'), als('noah'), als('jonas')]
  const weg = '/me/raumchats/k_spielabend'
  const zeile = async (wer: typeof lea) => {
    const { chats }: Posteingang = (await wer('GET', '/me/posteingang')).daten
    return chats.find((eine) => eine.name === name)
  }
  const letzte = async (wer: typeof lea) => (await wer('GET', weg)).daten.nachrichten.at(-1)
  return { lea, mia, noah, jonas, weg, zeile, letzte, zustand }
}

test('three read along: each sees who wrote, and has a count and mentions of their own', async () => {
  const { lea, mia, noah, weg, zeile, letzte } = spielabend()
  const { leute } = (await lea('GET', `${weg}/erwaehnbar`)).daten
  const nr = leute.find(({ name }: { name: string }) => name === 'Mia').nr
  const frage = await letzte(lea)
  const text = 'Ich, @Mia. Und @Noah?'
  await lea('POST', `${weg}/senden`, { text, erwaehnt: [nr, 99], antwort_auf: frage.id })

  expect(await zeile(mia)).toMatchObject({ ungelesen: 1, erwaehnt: 1, letzte: { wer: 'Lea', text } })
  expect(await letzte(mia)).toMatchObject({
    von_mir: false,
    name: 'Lea',
    wer: 'lea',
    erwaehnt: ['Mia'],
    erwaehnt_mich: true,
    antwort: { id: frage.id, von_mir: true, name: 'Mia', text: 'Wer bringt das Popcorn?' },
  })
  expect(await zeile(mia)).toMatchObject({ ungelesen: 0 })
  expect(await zeile(noah)).toMatchObject({ ungelesen: 2, erwaehnt: 0 })
  expect(await zeile(lea)).toMatchObject({ ungelesen: 0 })
})

test("only its author changes a message; all may react to it, and report somebody else's", async () => {
  const { lea, mia, noah, weg, letzte, zustand } = spielabend()
  const { id } = await letzte(lea)
  const diese = `${weg}/nachrichten/${id}`
  expect((await lea('DELETE', diese)).status).toBe(403)
  expect((await lea('PATCH', diese, { text: 'Ich!' })).status).toBe(403)
  expect((await mia('POST', `${weg}/melden`, { nachricht_id: id, grund: 'betrug' })).status).toBe(400)
  expect((await lea('POST', `${weg}/melden`, { nachricht_id: id, grund: 'betrug' })).status).toBe(200)
  expect(Object.values(zustand.chats.meldungen)).toMatchObject([{ von: 'lea', ueber: 'mia' }])

  for (const wer of [lea, noah]) await wer('POST', `${weg}/reaktion`, { nachricht_id: id, emoji: '🍿' })
  expect((await letzte(mia)).reaktionen_n).toEqual([{ emoji: '🍿', n: 2, meine: false }])
  // An hour is longer than a message may be changed.
  expect((await mia('PATCH', diese, { text: 'Zu spät' })).status).toBe(403)
  await mia('DELETE', diese)
  expect(await letzte(lea)).toMatchObject({ geloescht: true, text: '' })
  expect((await lea('POST', `${weg}/reaktion`, { nachricht_id: id, emoji: '🍿' })).status).toBe(404)
})

test('two who are blocked stay in the group, unseen by each other', async () => {
  const { lea, mia, noah, weg, zeile, letzte } = spielabend()
  await lea('POST', '/me/blockieren/mia')
  expect((await lea('GET', weg)).daten.nachrichten).toEqual([])
  expect((await lea('GET', `${weg}/erwaehnbar`)).daten.leute).toMatchObject([{ name: 'Noah' }])
  // Nor does an answer to one name them to the other.
  const { id } = await letzte(noah)
  await noah('POST', `${weg}/senden`, { text: 'Genau!', antwort_auf: id })
  expect((await letzte(lea)).antwort).toMatchObject({ weg: true, name: '' })
  await lea('GET', weg)
  const reaktion = await mia('POST', `${weg}/senden`, { text: 'Ich bringe es selbst.' }).then(({ daten }) =>
    lea('POST', `${weg}/reaktion`, { nachricht_id: daten.nachrichten.at(-1).id, emoji: '🖕' }),
  )
  expect(reaktion.status).toBe(404)
  expect((await zeile(lea))?.ungelesen).toBe(0)
  expect(await letzte(noah)).toMatchObject({ text: 'Ich bringe es selbst.' })
})

test('who does not belong to it finds nothing, and no chat answers under the address of another kind', async () => {
  const { lea, jonas, weg } = spielabend()
  const status = async (wer: typeof lea, ...ruf: [string, string, object?]) => (await wer(...ruf)).status
  expect(await status(jonas, 'GET', weg)).toBe(404)
  expect(await status(jonas, 'POST', `${weg}/senden`, { text: 'Hoi' })).toBe(404)
  expect(await status(jonas, 'GET', '/me/kunden-raeume/spielabend')).toBe(404)
  expect(await status(lea, 'GET', '/me/chats/k_spielabend')).toBe(404)
  expect(await status(lea, 'GET', '/me/raumchats/lea-noah')).toBe(404)
})
