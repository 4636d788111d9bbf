import { hinausgehen } from '../chats/dabei'
import { mediumFuer } from '../media/chatmedien/mediumFuer'
import { probe } from '../probe'
import { meineDaten } from '../profile/ausfuhr/meineDaten'

/** Lea, Mia and Noah have ticked hiking and live in Bern; Lea and Mia are friends. */
function wandern() {
  const alles = probe()
  const { als, mitglied, zustand, chat, lager } = alles
  const leute = ['lea', 'mia', 'noah'].map((wer) => {
    mitglied(wer)
    Object.assign(zustand.profile[wer]?.angaben ?? {}, { region: 'Bern' })
    zustand.rooms.themen[wer] = { wandern: { seit: 0 }, velo: { seit: 0 } }
    return als(wer)
  })
  chat(['lea', 'mia'])
  const [lea, mia, noah] = leute as [(typeof leute)[0], (typeof leute)[0], (typeof leute)[0]]
  const weg = '/me/raumchats/wandern'
  const hinein = (wer: typeof lea, sichtbar: string, raum = 'wandern') =>
    wer('POST', '/me/raumchats/beitreten', { raum, sichtbar })
  const letzte = async (wer: typeof lea) => (await wer('GET', weg)).daten.nachrichten.at(-1)
  /** All that the account's data, its notifications and its screens hold. */
  const weiss = async (wer: string) => {
    const daten = []
    for await (const [name, inhalt] of meineDaten(lager, wer)) daten.push(name, String(inhalt))
    const hier = als(wer)
    const wege = [weg, `${weg}/erwaehnbar`, '/me/posteingang', '/me/raumchats', '/me/push/neue?seit=1']
    const antworten = await Promise.all(wege.map(async (einer) => (await hier('GET', einer)).daten))
    return JSON.stringify([daten, antworten])
  }
  return { ...alles, lea, mia, noah, weg, hinein, letzte, weiss }
}

test('whoever writes under an alias is named by it wherever others meet them, also in their own data', async () => {
  const { lea, mia, weg, hinein, letzte, weiss, zustand } = wandern()
  delete zustand.chats.chats['lea-mia']
  await hinein(lea, 'anonym')
  await hinein(mia, 'profil')
  await mia('POST', `${weg}/senden`, { text: 'Wer kommt auf den Niesen?' })
  const { id } = await letzte(lea)
  await lea('POST', `${weg}/reaktion`, { nachricht_id: id, emoji: '🥾' })
  await lea('POST', `${weg}/senden`, { text: 'Ich!', antwort_auf: id })
  await lea('POST', `${weg}/beilage`, {
    art: 'umfrage',
    frage: 'Wann?',
    antworten: ['Sa', 'So'],
    dauer_stunden: 24,
  })
  const von = await letzte(mia)
  await mia('POST', `/me/chat-umfragen/${von.beilage.id}/stimme`, { antwort_id: '0' })
  await mia('POST', `${weg}/melden`, { nachricht_id: von.id, grund: 'betrug' })
  const { leute } = (await mia('GET', `${weg}/erwaehnbar`)).daten
  await mia('POST', `${weg}/senden`, {
    text: `@${von.name}, fein!`,
    erwaehnt: [leute[0].nr],
    antwort_auf: von.id,
  })

  expect(von).toMatchObject({ anonym: true, name: (await lea('GET', weg)).daten.ich.name })
  expect(await letzte(lea)).toMatchObject({ erwaehnt: [von.name], erwaehnt_mich: true })
  // The text has it in Mia's language, and so it is marked there for whoever reads another.
  Object.assign(zustand.mitglieder.lea?.konto ?? {}, { language: 'en' })
  expect((await letzte(lea)).erwaehnt).toEqual([von.name])
  Object.assign(zustand.mitglieder.lea?.konto ?? {}, { language: 'de' })
  const alles = await weiss('mia')
  expect(alles).toContain(von.name)
  expect(alles).not.toMatch(/\blea\b/i)
})

test('a switch holds for what was written before, and for who was called by name', async () => {
  const { lea, mia, noah, weg, hinein, letzte, weiss, zustand } = wandern()
  delete zustand.chats.chats['lea-mia']
  for (const wer of [lea, mia, noah]) await hinein(wer, 'profil')
  zustand.media.avatare.lea = 'gesicht'
  await lea('POST', `${weg}/beilage`, { art: 'sticker', sticker: 'avatar', bewegung: 'winken' })
  await lea('POST', `${weg}/senden`, { text: 'Wer kommt?' })
  const { leute } = (await mia('GET', `${weg}/erwaehnbar`)).daten
  const { nr } = leute.find(({ name }: { name: string }) => name === 'Lea')
  await mia('POST', `${weg}/senden`, { text: 'Ich, @Lea', erwaehnt: [nr] })
  const { stand } = (await noah('GET', weg)).daten
  const { id } = await letzte(noah)

  const zeigen = (sichtbar: string) =>
    lea('POST', '/me/raumchats/sichtbarkeit', { raum: 'wandern', sichtbar })
  await zeigen('anonym')
  const { name } = (await lea('GET', weg)).daten.ich
  const { geaendert } = (await noah('GET', `${weg}?nach=${id}&stand=${stand}`)).daten
  expect(geaendert.map((eine: { name: string; text: string }) => [eine.name, eine.text])).toEqual([
    [name, ''],
    [name, 'Wer kommt?'],
    ['Mia', `Ich, @${name}`],
  ])
  for (const wer of ['mia', 'noah']) expect(await weiss(wer)).not.toMatch(/\blea\b/i)
  const avatar = { art: 'sticker', sticker: 'avatar', bewegung: 'winken' }
  expect((await lea('POST', `${weg}/beilage`, avatar)).status).toBe(400)

  await zeigen('profil')
  expect(await letzte(noah)).toMatchObject({ text: 'Ich, @Lea' })
  await zeigen('anonym')
  expect((await lea('GET', weg)).daten.ich.name).toBe(name)
})

test('whoever was picked is mentioned, though others have left since the list was loaded', async () => {
  const { als, chat } = probe()
  const gruppe = chat(['lea', 'samuel', 'mia', 'noah'], { art: 'gruppe', id: 'k_1' })
  const [lea, weg] = [als('lea'), '/me/raumchats/k_1']
  const { leute } = (await lea('GET', `${weg}/erwaehnbar`)).daten
  hinausgehen(gruppe, 'samuel')
  const { nr } = leute.find(({ name }: { name: string }) => name === 'Mia')
  await lea('POST', `${weg}/senden`, { text: 'Kommst du, @Mia?', erwaehnt: [nr] })
  expect((await als('mia')('GET', weg)).daten.nachrichten.at(-1)).toMatchObject({ erwaehnt_mich: true })
})

test("who only reads along in a topic's chat is offered to nobody", async () => {
  const { lea, mia, noah, weg, hinein } = wandern()
  for (const wer of [lea, mia, noah]) await hinein(wer, 'profil')
  const genannt = async () =>
    (await mia('GET', `${weg}/erwaehnbar`)).daten.leute.map(({ name }: { name: string }) => name)
  expect(await genannt()).toEqual([])
  await noah('POST', `${weg}/senden`, { text: 'Hoi zäme' })
  expect(await genannt()).toEqual(['Noah'])
  // Nor is anybody who guesses their number told that they are there.
  const { nachrichten } = (await mia('POST', `${weg}/senden`, { text: 'Hoi @Lea', erwaehnt: [0] })).daten
  expect(nachrichten.at(-1).erwaehnt ?? []).toEqual([])
})

test('no two share an alias, it differs from room to room, and leaving does not lift it', async () => {
  const { als, lea, weg, hinein, letzte, mitglied, zustand, noah } = wandern()
  const namen = new Set<string>()
  const viele = Array.from({ length: 40 }, (_, i) => `m${i}`)
  for (const wer of viele) {
    mitglied(wer)
    Object.assign(zustand.profile[wer]?.angaben ?? {}, { region: 'Bern' })
    zustand.rooms.themen[wer] = { wandern: { seit: 0 }, velo: { seit: 0 } }
    await hinein(als(wer), 'anonym')
    namen.add((await als(wer)('GET', weg)).daten.ich.name)
  }
  expect(namen.size).toBe(40)
  await hinein(als('m0'), 'anonym', 'velo')
  const [hier, dort] = await Promise.all([weg, '/me/raumchats/velo'].map((einer) => als('m0')('GET', einer)))
  expect(hier?.daten.ich.name).not.toBe(dort?.daten.ich.name)

  await hinein(lea, 'anonym')
  await lea('POST', `${weg}/senden`, { text: 'Ade' })
  await hinein(noah, 'profil')
  const { name } = await letzte(noah)
  await lea('PUT', '/me/raeume', { raum: 'wandern', aktiv: false })
  expect((await lea('GET', weg)).status).toBe(403)
  expect(await letzte(noah)).toMatchObject({ name, anonym: true, text: 'Ade' })
})

test('no block, report or clear picture tells who an alias is; with the profile the block holds', async () => {
  const { lea, mia, weg, hinein, letzte, zustand } = wandern()
  await hinein(lea, 'anonym')
  await hinein(mia, 'profil')
  await lea('POST', `${weg}/senden`, { text: 'Hoi' })
  const [chat = ''] = Object.keys(zustand.chats.chats).filter((id) => id !== 'lea-mia')
  const bild = { id: 'bild', von: 'lea', chat, nachricht: 1, at: Date.now() - 60_000, art: 'foto' } as const
  const groesse = { width: 1, height: 1, dateien: { ganz: 'bild' } }
  zustand.media.medien.bild = { ...bild, ...groesse, befund: {}, gesehen: {}, aufgedeckt: {} }
  expect(mediumFuer(zustand, 'mia', 'bild')).toMatchObject({ unscharf: true })
  delete zustand.chats.chats['lea-mia']
  await mia('POST', '/me/melden', { user_id: 'lea', grund: 'belaestigung' })
  expect(Object.values(zustand.chats.meldungen)).toMatchObject([{ ueber: 'lea', belege: [] }])
  const gehoert = () => Object.values(zustand.mitteilungen).filter(({ an }) => an === 'mia').length
  expect(gehoert()).toBe(1)
  await mia('POST', '/me/blockieren/lea')
  expect(gehoert()).toBe(1)
  await lea('POST', `${weg}/senden`, { text: 'Wer kommt?' })
  expect((await mia('GET', weg)).daten.nachrichten).toHaveLength(2)
  expect((await mia('GET', `${weg}/erwaehnbar`)).daten.leute).toHaveLength(1)
  await mia('POST', `${weg}/senden`, { text: 'Ich' })
  expect(await letzte(lea)).toMatchObject({ text: 'Wer kommt?' })
  await lea('POST', '/me/raumchats/sichtbarkeit', { raum: 'wandern', sichtbar: 'profil' })
  expect((await mia('GET', weg)).daten.nachrichten).toMatchObject([{ text: 'Ich' }])
  expect(zustand.chats.blockiert.mia).toHaveProperty('lea')
})

test("what is said in a protected topic stays off its members' phone screens", async () => {
  const { lea, mia, hinein, zustand, chat } = wandern()
  chat(['lea', 'mia'], { id: 'k_runde', art: 'gruppe', raum: 'gesundheit' })
  for (const [wer, sichtbar] of [
    [lea, 'anonym'],
    [mia, 'profil'],
  ] as const) {
    await wer('PUT', '/me/raeume', { raum: 'gesundheit', aktiv: true, gesundheit_ok: true })
    for (const raum of ['gesundheit', 'wandern']) await hinein(wer, sichtbar, raum)
  }
  for (const raum of ['gesundheit', 'k_runde', 'wandern']) {
    await lea('POST', `/me/raumchats/${raum}/senden`, { text: 'Wer kennt das?' })
  }
  expect(Object.values(zustand.mitteilungen).map(({ text }) => text)).toEqual([
    'Neues in einem Chat',
    'Neues in einem Chat',
    expect.stringContaining('Wer kennt das?'),
  ])
})
