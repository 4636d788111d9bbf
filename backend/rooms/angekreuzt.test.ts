import { probe } from '../probe'

test.each([
  ['wandern', {}, 200],
  ['business_kmu', {}, 400],
  ['business_kmu', { hinweis_ok: true }, 200],
  ['gesundheit', { vertraulich_ok: true }, 400],
  ['gesundheit', { gesundheit_ok: true }, 200],
  ['business_launch', { hinweis_ok: true }, 400],
  ['business_launch', { hinweis_ok: true, vertraulich_ok: true }, 200],
  ['neigungen', { hinweis_ok: true }, 400],
  ['neigungen', { hinweis_ok: true, volljaehrig_ok: true }, 200],
  ['freundesgruppe', {}, 404],
])('%s with %o answers %i', async (raum, zusagen, status) => {
  const lea = probe().als('lea')
  expect((await lea('PUT', '/me/raeume', { raum, aktiv: true, tags: [], ...zusagen })).status).toBe(status)
})

test('ticks count once the face is verified: until then nobody learns of them, and no chat opens', async () => {
  const { als, mitglied, zustand } = probe()
  const { konto } = mitglied('lea')
  konto.selfie_verifiziert = false
  mitglied('mia')
  for (const wer of ['lea', 'mia']) await als(wer)('PUT', '/me/raeume', { raum: 'velo', aktiv: true })
  Object.assign(zustand.profile.lea?.angaben ?? {}, { region: 'Bern' })
  const vorschlaege = async () =>
    (await als('mia')('GET', '/me/freundschaften/vorschlaege')).daten.vorschlaege
  const beitreten = async () => (await als('lea')('POST', '/me/raumchats/beitreten', { raum: 'velo' })).status
  expect([await vorschlaege(), await beitreten()]).toEqual([[], 403])
  konto.selfie_verifiziert = true
  expect([await vorschlaege(), await beitreten()]).toMatchObject([
    [{ user_id: 'lea', aus_raum: 'thema:velo' }],
    200,
  ])
  // Another picture leads the profile: the chat waits for the next selfie.
  const lesen = async () => (await als('lea')('GET', '/me/raumchats/velo')).status
  konto.selfie_verifiziert = false
  expect(await lesen()).toBe(403)
  konto.selfie_verifiziert = true
  expect(await lesen()).toBe(200)
})

test('each room that warns takes its member off the radar, also after they had stayed on it for another', async () => {
  const { als } = probe()
  const lea = als('lea')
  const ankreuzen = (raum: string) =>
    lea('PUT', '/me/raeume', { raum, aktiv: true, hinweis_ok: true, volljaehrig_ok: true })
  const an = async () => (await lea('GET', '/me/raeume/radar')).daten.an
  await ankreuzen('neigungen')
  await lea('PUT', '/me/raeume/radar', { an: true })
  // A call whose answer got lost comes again.
  await ankreuzen('neigungen')
  expect(await an()).toBe(true)
  await ankreuzen('abenteuer')
  expect(await an()).toBe(false)
})
