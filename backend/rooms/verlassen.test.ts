import { vereinen } from '../auth/konto/vereinen'
import { schreiben } from '../chats/nachricht'
import { probe } from '../probe'

test('of two accounts made one, neither tells whom the alias of the other meant; a consent comes with its room', async () => {
  const { als, chat, mitglied, lager, zustand } = probe()
  const thema = (leute: string[], raum: string, region: string) =>
    chat(leute, { id: `thema:${raum}:${region}`, art: 'thema', raum, region })
  const hier = thema(['lea', 'zweit', 'mia'], 'wandern', 'Bern')
  hier.decknamen = { zweit: { tier: 'fuchs', nr: 1, an: true } }
  schreiben(zustand, hier, 'lea', { text: 'Ich als Lea' })
  schreiben(zustand, hier, 'zweit', { text: 'Ich als Fuchs' })
  thema(['lea'], 'velo', 'Bern')
  thema(['zweit', 'mia'], 'velo', 'Luzern')
  await als('zweit')('PUT', '/me/raeume', { raum: 'gesundheit', aktiv: true, gesundheit_ok: true })

  vereinen(lager, mitglied('lea'), mitglied('zweit'))
  const { nachrichten } = (await als('mia')('GET', '/me/raumchats/wandern')).daten
  expect(nachrichten).toMatchObject([{ name: 'Lea', text: 'Ich als Lea' }])
  expect((await als('mia')('GET', '/me/raumchats/velo')).daten.leute).toBe(1)
  expect((await als('lea')('GET', '/me/consents')).daten.gesundheit).toBe(true)
  await als('lea')('DELETE', '/me/consents/gesundheit')
  expect(zustand.rooms.themen.lea).not.toHaveProperty('gesundheit')
})
