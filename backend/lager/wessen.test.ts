import { probe } from '../probe'
import { ausgeben, entfernen, zusammenfuehren } from './wessen'

/** Lea and Noah have written, reacted, blocked and asked; Noah has a second account, Jonas. */
async function viel() {
  const { als, lager, zustand } = probe({ demo: true })
  const [lea, noah, jonas] = [als('lea'), als('noah'), als('jonas')]
  const weg = '/me/chats/lea-noah'
  const { id } = (await lea('POST', weg, { text: 'Hoi Noah' })).daten
  await noah('POST', weg, { text: 'Hoi Lea' })
  await noah('POST', `/me/nachrichten/${id}/markieren`, { an: true })
  await noah('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' })
  await noah('POST', '/me/posteingang/favorit', { schluessel: 'd:lea-noah', favorit: true })
  // Before the block, which would refuse the code.
  await jonas('POST', '/me/einlader', { art: 'f', code: 'NOAH24' })
  await noah('POST', '/me/blockieren/samuel')
  await noah('POST', '/me/blockieren/jonas')
  await jonas('POST', '/me/blockieren/beat')
  // The demo members are called as they are named.
  for (const mitglied of Object.values(zustand.mitglieder)) delete mitglied.benutzername
  return { lager, zustand, lea, noah, jonas, weg, id }
}

test('no record names a member where its table does not say so', async () => {
  const { lager, zustand } = await viel()
  for (const wer of Object.keys(zustand.mitglieder)) {
    zusammenfuehren(lager, wer, `neu-${wer}`)
    expect(JSON.stringify(zustand)).not.toContain(`"${wer}"`)
  }
})

test('two accounts become one: chats, blocks and photos come along, and nobody is their own friend or enemy', async () => {
  const { lager, zustand, lea, jonas, weg } = await viel()
  const fotos = ['noah', 'jonas'].flatMap((wer) => zustand.profile[wer]?.fotos.map(({ id }) => id))
  zusammenfuehren(lager, 'noah', 'jonas')
  expect((await jonas('GET', weg)).daten.nachrichten.at(-1)).toMatchObject({ text: 'Hoi Lea', von_mir: true })
  expect((await lea('GET', '/me/posteingang')).daten.chats[0].name).toBe('Jonas')
  expect(zustand.chats.blockiert).toEqual({ jonas: { samuel: expect.any(Number), beat: expect.any(Number) } })
  expect(zustand.profile.jonas?.fotos.map(({ id }) => id).sort()).toEqual(fotos.sort())
  expect(zustand.mitglieder.jonas).not.toHaveProperty('einlader')
  expect(zustand.mitglieder).not.toHaveProperty('noah')
})

test('a group that only holds both accounts stays; their chat with each other goes', () => {
  const { lager, zustand } = probe({ demo: true })
  const { chats } = zustand.chats
  const leer = { leute: ['jonas', 'noah'], nachrichten: [], fixiert: [], je: {}, seit: 0 }
  chats.k_jass = { ...leer, id: 'k_jass', art: 'gruppe' }
  chats['jonas-noah'] = { ...leer, id: 'jonas-noah', art: 'freund' }
  zusammenfuehren(lager, 'noah', 'jonas')
  expect(chats.k_jass?.leute).toEqual(['jonas'])
  expect(chats).not.toHaveProperty('jonas-noah')
})

test('a member gets what is theirs and what they share, but not what others keep to themselves', async () => {
  const { zustand, id } = await viel()
  const { profile, 'chats.chats': chats = {}, ...rest } = ausgeben(zustand, 'lea')
  expect(Object.keys(profile ?? {})).toEqual(['lea'])
  expect(Object.keys(chats).sort()).toEqual([
    'e_aareschwumm',
    'e_sternschnuppen',
    'elif-lea',
    'k_spielabend',
    'lea-mia',
    'lea-noah',
    'luca-lea',
    'wandern',
  ])
  const { nachrichten, je } = chats['lea-noah'] as { nachrichten: { id: number; text: string }[]; je: object }
  expect(nachrichten.map(({ text }) => text).slice(-2)).toEqual(['Hoi Noah', 'Hoi Lea'])
  expect(nachrichten.find((eine) => eine.id === id)).toMatchObject({ markiertVon: [], entferntVon: {} })
  expect(je).not.toHaveProperty('noah')
  expect(Object.keys(rest)).not.toContain('auth.sitzungen')
})

test('a deleted account takes along what was its own; the others keep what they have said themselves', async () => {
  const { lager, zustand, noah, id } = await viel()
  lager.dateien.schreiben('demo-1-0', Buffer.from('Bild'))
  const sichern = lager.beginnen()
  entfernen(lager, 'noah')
  expect(lager.dateien.lesen('demo-1-0')).toBeDefined()
  sichern()
  expect(lager.dateien.lesen('demo-1-0')).toBeUndefined()

  expect((await noah('GET', '/me')).status).toBe(403)
  for (const { noah } of [zustand.mitglieder, zustand.profile, zustand.chats.blockiert])
    expect(noah).toBeUndefined()
  const chat = zustand.chats.chats['lea-noah']
  expect(new Set(chat?.nachrichten.map(({ von }) => von))).toEqual(new Set(['lea']))
  expect(chat?.nachrichten.at(-1)?.text).toBe('Hoi Noah')
  expect(chat?.nachrichten.find((eine) => eine.id === id)).toMatchObject({ markiertVon: [], reaktionen: {} })
  expect(chat?.je).not.toHaveProperty('noah')
})
