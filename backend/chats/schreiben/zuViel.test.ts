import { probe } from '../../probe'

function zwei() {
  const hier = probe()
  hier.chat(['lea', 'noah'])
  return { ...hier, lea: hier.als('lea'), noah: hier.als('noah') }
}

test.each([
  ['groups', 20, '/me/gratis-chat/gruppen', { name: 'Gruppe', mitglieder: ['noah'] }],
  ['reports', 30, '/me/melden', { user_id: 'noah', grund: 'betrug', text: 'x' }],
])('%s have an end for each member, and the others go on', async (_, hoechstens, weg, inhalt) => {
  const { lea, noah } = zwei()
  const stand: number[] = []
  for (let i = 0; i < hoechstens + 3; i++) stand.push((await lea('POST', weg, inhalt)).status)
  expect(stand.filter((status) => status === 200)).toHaveLength(hoechstens)
  expect(stand.at(-1)).toBe(429)
  const seines = JSON.parse(JSON.stringify(inhalt).replace('"noah"', '"lea"'))
  expect((await noah('POST', weg, seines)).status).toBe(200)
})

test('a letter with thousands of signs slows neither the inbox nor a search', async () => {
  const { lea, noah } = zwei()
  const text = `Hoi a${'\u0316\u0301'.repeat(20_000)}`
  expect((await lea('POST', '/me/chats/lea-noah', { text })).status).toBe(200)
  const { letzte } = (await noah('GET', '/me/posteingang')).daten.chats[0]
  expect(letzte.text.length).toBeLessThan(1000)
  const seit = performance.now()
  for (let i = 0; i < 20; i++) {
    const { treffer } = (await noah('GET', '/me/chats/lea-noah/suche?q=hoi')).daten
    expect(treffer).toHaveLength(1)
  }
  // Put in order each time, they would take some hundred milliseconds a search.
  expect(performance.now() - seit).toBeLessThan(1500)
})
