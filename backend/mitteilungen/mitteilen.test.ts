import { probe } from '../probe'
import { mitteilen } from './mitteilen'

/** Who was told what since the last time, as "kind to whom about which chat". */
function gespraech() {
  const { als, chat, anfrage, zustand } = probe()
  chat(['lea', 'noah'])
  anfrage('samuel', 'lea')
  anfrage('jonas', 'mia')
  const neues = () => {
    const alle = Object.values(zustand.mitteilungen)
    zustand.mitteilungen = {}
    return alle.map(({ an, daten }) => `${daten.art} ${an} ${daten.match_id ?? daten.chat_id}`)
  }
  return { als, neues, zustand, lea: als('lea'), noah: als('noah'), weg: '/me/chats/lea-noah' }
}

test('a message, a second try of it, a reaction: who should hear of it does, once', async () => {
  const { neues, lea, noah, weg } = gespraech()
  const { id } = (await lea('POST', weg, { text: 'Hoi', versand: 'a' })).daten
  await lea('POST', weg, { text: 'Hoi', versand: 'a' })
  expect(neues()).toEqual(['nachricht noah lea-noah'])
  await noah('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' })
  await lea('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' })
  expect(neues()).toEqual(['reaktion lea lea-noah'])

  await noah('POST', '/me/posteingang/stumm', { schluessel: 'd:lea-noah', stumm: true, dauer: '8h' })
  await lea('POST', weg, { text: 'Bist du da?' })
  expect(neues()).toEqual([])
})

test('a notice of a locked chat tells neither who wrote nor what', async () => {
  const { lea, noah, weg, zustand } = gespraech()
  await noah('POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true })
  await lea('POST', weg, { text: 'Bist du da?' })
  expect(Object.values(zustand.mitteilungen).map(({ text }) => text)).toEqual(['Neues in einem Chat'])
})

test('a request is told to who is asked, and its yes to who asked; a refusal to nobody', async () => {
  const { als, neues } = gespraech()
  const [jonas, mia] = [als('jonas'), als('mia')]
  await als('samuel')('POST', '/me/chats/anf_samuel-lea', { text: 'Grüezi' })
  expect(neues()).toEqual(['anfrage lea anf_samuel-lea'])
  const { match_id } = (await mia('POST', '/me/direkt-anfrage/jonas-mia/annehmen')).daten
  expect(neues()).toEqual([`match jonas ${match_id}`])
  await als('lea')('POST', '/me/direkt-anfrage/samuel-lea/ablehnen')
  await jonas('GET', '/me/posteingang')
  expect(neues()).toEqual([])
})

test('a notice speaks the language of who reads it, not of who caused it', async () => {
  const { mitglied, chat, als, zustand } = probe()
  chat(['lea', 'noah'])
  mitglied('lea').konto.language = 'fr'
  mitglied('noah').konto.language = 'it'
  const { id } = (await als('lea')('POST', '/me/chats/lea-noah', { text: 'Hoi' })).daten
  await als('noah')('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' })
  expect(Object.values(zustand.mitteilungen).at(-1)?.text).toBe('Noah a réagi à ton message.')
})

test('Pimo’s reminder and news of a short video are silent for whoever has switched off their like', () => {
  const { zustand } = probe()
  const gehoert = () => {
    mitteilen(zustand, 'lea', { art: 'pimo', ziel: '/pimo' }, () => '')
    mitteilen(zustand, 'lea', { art: 'kurzvideo.geprueft', ziel: '/videos' }, () => '')
    return Object.keys(zustand.mitteilungen).length
  }
  zustand.push.einstellungen.lea = { tagesauswahl: false, story: false }
  expect(gehoert()).toBe(0)
  delete zustand.push.einstellungen.lea
  expect(gehoert()).toBe(2)
})
