import { probe } from '../probe'

jest.mock('../chats/wer', () => ({
  ...jest.requireActual('../chats/wer'),
  werHier: () => ({ name: 'Fuchs', anonym: true }),
}))

test('who goes by another name in a chat is named by it wherever others meet them', async () => {
  const { als, chat, zustand } = probe()
  chat(['lea', 'mia'], { id: 'k_spielabend', art: 'gruppe', name: 'Spielabend' })
  const [lea, mia] = [als('lea'), als('mia')]
  const weg = '/me/raumchats/k_spielabend'
  const letzte = async () => (await lea('GET', weg)).daten.nachrichten.at(-1)

  await mia('POST', `${weg}/senden`, { text: 'Wer kommt?' })
  const { id } = await letzte()
  await lea('POST', `${weg}/reaktion`, { nachricht_id: id, emoji: '🍿' })
  await lea('PUT', `${weg}/timer`, { sekunden: 86400 })
  await lea('POST', `${weg}/senden`, { text: 'Ich' })
  await mia('POST', `${weg}/senden`, {
    text: '@Fuchs, fein!',
    erwaehnt: [0],
    antwort_auf: (await letzte()).id,
  })

  const hoertMia = Object.values(zustand.mitteilungen).filter(({ an }) => an === 'mia')
  expect(hoertMia.map(({ text }) => text)).toEqual(['Fuchs hat auf deine Nachricht reagiert.', 'Fuchs: Ich'])
  const sieht = [
    await mia('GET', '/me/posteingang'),
    await mia('GET', weg),
    await mia('GET', `${weg}/erwaehnbar`),
    hoertMia.map(({ daten }) => daten),
  ]
  expect(JSON.stringify(sieht)).toContain('Fuchs')
  expect(JSON.stringify(sieht)).not.toMatch(/lea/i)
})
