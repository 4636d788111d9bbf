import { vereinen } from '../auth/konto/vereinen'
import { schreiben } from '../chats/nachricht'
import { probe } from '../probe'
import { ankreuzen } from './angekreuzt'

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

test('whoever moves leaves the talk of their old region, and may join that of the new one', async () => {
  const { als, chat, mitglied, zustand } = probe()
  mitglied('lea')
  Object.assign(zustand.profile.lea?.angaben ?? {}, { region: 'Bern' })
  for (const raum of ['velo', 'wandern']) ankreuzen(zustand, 'lea', raum)
  chat(['lea', 'mia'], { id: 'thema:velo:Bern', art: 'thema', raum: 'velo', region: 'Bern' })
  chat(['lea'], { id: 'thema:wandern:Genf', art: 'thema', raum: 'wandern', region: 'Genf' })
  const drin = async () =>
    (await als('lea')('GET', '/me/raumchats')).daten.chats.map((eine: { drin: boolean }) => eine.drin)
  await als('lea')('PUT', '/me/profil', { bio: 'Neu hier' })
  expect(await drin()).toEqual([true, true])
  await als('lea')('PUT', '/me/profil', { region: 'Genf' })
  expect(await drin()).toEqual([false, true])
  await als('lea')('POST', '/me/raumchats/beitreten', { raum: 'velo', sichtbar: 'profil' })
  expect(zustand.chats.chats['thema:velo:Genf']?.leute).toEqual(['lea'])
})
