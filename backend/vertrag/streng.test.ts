import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { gegeben } from '../gegeben'
import { lagerImSpeicher } from '../lager/lager'
import { sieben } from './sieben'

test('what is empty and what is added goes, however deep; a list keeps its length', () => {
  const satz = {
    chats: [{ id: 7, foto: null, extra: 1, tage: [0, ''] }],
    leute: { lea: { extra: 2, da: false } },
  }
  expect(sieben(satz, ['chats.extra', 'leute.*.extra'])).toEqual({
    chats: [{ id: 7, tage: [0, ''] }],
    leute: { lea: { da: false } },
  })
})

test('what the app tells from a missing field stays, though it is empty', () => {
  expect(sieben({ foto: null, wahl: null, chats: [{ wahl: '' }] }, [], ['wahl'])).toEqual({
    wahl: null,
    chats: [{}],
  })
})

test('a change whose reply nobody reads is done, and says nothing', async () => {
  const lager = lagerImSpeicher()
  const { token } = anmelden(lager.zustand, gegeben(lager.zustand).mitglied('lea'), 'beweis')
  const kopf = { Authorization: `Bearer ${token}`, 'X-Velun-App': 'app' }
  const rufen = (method: string, weg: string, inhalt?: object) =>
    app(lager, { nurVertrag: true }).request(weg, { method, headers: kopf, body: JSON.stringify(inhalt) })

  const antwort = await rufen('PUT', '/me/sprache', { language: 'fr' })
  expect([antwort.status, await antwort.text()]).toEqual([204, ''])
  expect(await (await rufen('GET', '/me')).json()).toMatchObject({ language: 'fr' })
  expect((await rufen('POST', '/buendel', { wege: ['/me'] })).status).toBe(404)
})
