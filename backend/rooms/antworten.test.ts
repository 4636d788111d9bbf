import { probe } from '../probe'
import { meineDaten } from '../profile/ausfuhr/meineDaten'

const JA = { hinweis_ok: true, volljaehrig_ok: true, gesundheit_ok: true, vertraulich_ok: true }

/** These have shown their faces, look for anybody, and have ticked these topics. */
async function leute(raeume: string[], ...wer: string[]) {
  const alles = probe()
  const { als, mitglied, zustand } = alles
  for (const id of wer) {
    mitglied(id, { geschlecht: 'frau' })
    const profil = zustand.profile[id]
    if (!profil) continue
    Object.assign(profil.angaben, { region: 'Bern', seeking: 'alle', nur_mit: 'alle' })
    profil.fotos = [{ id: `${id}-foto`, status: 'approved' }] as typeof profil.fotos
    for (const raum of raeume) await als(id)('PUT', '/me/raeume', { raum, aktiv: true, ...JA })
  }
  const karte = async (von: string, wen: string, raum = '') =>
    (await als(von)('GET', `/me/fuer-dich?modus=alle&raum=${raum}`)).daten.vorschlaege.find(
      ({ user_id }: { user_id: string }) => user_id === wen,
    )
  const sagen = (von: string, raum: string, antworten: object) =>
    als(von)('PUT', '/me/raeume/antworten', { raum, antworten })
  return { ...alles, karte, sagen }
}

test('another member of the room reads what was released, and nobody outside of it', async () => {
  const { als, karte, sagen } = await leute(['wandern'], 'lea', 'mia')
  await sagen('mia', 'wandern', { wander_tempo: { w: 'zuegig', s: 'profil' }, wander_strecke: null })
  const gezeigt = [
    { raum: 'wandern', antworten: [{ frage: 'wander_tempo', liste: 'wander_tempo', w: 'zuegig' }] },
  ]
  expect((await karte('lea', 'mia')).raum_antworten).toEqual(gezeigt)
  await sagen('mia', 'wandern', { wander_tempo: { w: 'zuegig', s: 'matching' } })
  expect((await karte('lea', 'mia')).raum_antworten).toEqual([])
  await sagen('mia', 'wandern', { wander_tempo: { w: 'zuegig', s: 'profil' } })
  await als('lea')('PUT', '/me/raeume', { raum: 'wandern', aktiv: false })
  expect((await karte('lea', 'mia')).raum_antworten).toEqual([])
})

test('protected answers lie encrypted, show in their room alone, and go with the consent', async () => {
  const { als, karte, sagen, zustand, lager } = await leute(['gesundheit'], 'lea', 'mia')
  await sagen('mia', 'gesundheit', { ges_thema: { w: ['chronisch'], s: 'profil' } })
  expect(JSON.stringify(zustand)).not.toContain('chronisch')
  expect((await karte('lea', 'mia')).raum_antworten).toEqual([])
  expect((await karte('lea', 'mia', 'gesundheit')).raum_antworten).toMatchObject([{ raum: 'gesundheit' }])
  const daten = []
  for await (const [, inhalt] of meineDaten(lager, 'mia')) daten.push(String(inhalt))
  expect(daten.join()).toContain('chronisch')

  expect((await als('mia')('GET', '/me/consents')).daten.gesundheit).toBe(true)
  await als('mia')('DELETE', '/me/consents/gesundheit')
  expect(await karte('lea', 'mia', 'gesundheit')).toBeUndefined()
  expect(zustand.rooms.themen.mia).toEqual({})
})

test.each([
  ['an option that the question lacks', { wander_tempo: { w: 'rasend', s: 'profil' } }],
  ['several where one is asked for', { wander_tempo: { w: ['zuegig'], s: 'profil' } }],
  ['a question of another room', { velo_tempo: { w: 'zuegig', s: 'profil' } }],
])('%s is refused', async (_, antworten) => {
  const { sagen } = await leute(['wandern'], 'lea')
  expect((await sagen('lea', 'wandern', antworten)).status).toBe(400)
})

test('in a room those come first who have told the same; elsewhere nobody reads it out of the score', async () => {
  const { als, sagen } = await leute(['gesundheit'], 'lea', 'mia', 'nina')
  const reihe = async (raum = '') => {
    const { vorschlaege } = (await als('lea')('GET', `/me/fuer-dich?modus=alle&raum=${raum}`)).daten
    return vorschlaege.map(({ user_id, score }: { user_id: string; score: number }) => [user_id, score])
  }
  const vorher = await reihe()
  expect(vorher.map(([wer]: [string]) => wer)).toEqual(['mia', 'nina'])
  for (const wer of ['lea', 'nina'])
    await sagen(wer, 'gesundheit', { ges_suche: { w: ['austausch'], s: 'matching' } })
  expect(await reihe()).toEqual(vorher)
  expect(await reihe('gesundheit')).toEqual(vorher.toReversed())
})

test('new questions are counted until they are answered or let be', async () => {
  const { als, sagen, zustand } = await leute(['wandern', 'velo'], 'lea')
  const neu = async () => (await als('lea')('GET', '/me/bio-aktuell')).daten
  expect(await neu()).toMatchObject({
    anzahl: 4,
    raeume: { wandern: { fragen: ['wander_tempo', 'wander_strecke'] } },
  })
  await sagen('lea', 'wandern', { wander_tempo: { w: 'zuegig', s: 'profil' }, wander_strecke: null })
  expect((await neu()).anzahl).toBe(2)
  const passt = async (raum: string) => (await als('lea')('POST', '/me/bio-aktuell/passt', { raum })).daten
  expect((await passt('velo')).anzahl).toBe(0)
  // A suggested room that was let be asks its questions once it is ticked after all.
  Object.assign(zustand.profile.lea?.angaben ?? {}, { interests: ['musik'] })
  expect((await neu()).neue_raeume).toEqual(['musik'])
  expect((await passt('musik')).neue_raeume).toEqual([])
  await als('lea')('PUT', '/me/raeume', { raum: 'musik', aktiv: true })
  expect((await neu()).anzahl).toBe(1)
})

test('a room that warns takes one off the radar, on which one then sees nobody, unless one wants it otherwise', async () => {
  const { als } = await leute([], 'lea', 'mia')
  const umkreis = async (wer: string) => (await als(wer)('GET', '/me/umkreis')).daten
  const nahe = async (wer: string) =>
    (await umkreis(wer)).personen.map(({ user_id }: { user_id: string }) => user_id)
  expect(await nahe('lea')).toEqual(['mia'])
  await als('mia')('PUT', '/me/raeume', { raum: 'neigungen', aktiv: true, ...JA })
  expect(await umkreis('mia')).toMatchObject({ bereit: false, grund_code: 'radar_aus' })
  expect(await nahe('lea')).toEqual([])
  await als('mia')('PUT', '/me/raeume/radar', { an: true })
  expect([await nahe('lea'), await nahe('mia')]).toEqual([['mia'], ['lea']])
})
