import { probe } from '../probe'
import { ankreuzen } from '../rooms/angekreuzt'
import { themaVerlassen } from '../rooms/verlassen'

const anfang = () => {
  const { als, mitglied, zustand } = probe()
  mitglied('lea', { geburtsdatum: '1996-04-12' })
  const ruf = als('lea')
  zustand.profile.lea = { angaben: {}, praeferenzen: {}, fotos: [], einwilligungen: {} }
  return { als, zustand, ruf, setzen: (felder: object) => ruf('PUT', '/me/profil', felder) }
}

test('a change touches the fields it names and no other', async () => {
  const { setzen } = anfang()
  await setzen({ region: 'Bern', personality: { humor: 4 }, interests: ['kochen', 'velo', 'lesen'] })
  await setzen({
    top_interests: ['velo', 'lesen'],
    tiefer: { tempo: { w: 'langsam' }, wert: { w: 'humor' } },
  })
  const { daten } = await setzen({ interests: ['lesen'], tiefer: { wert: null }, nur_mit: [] })
  expect(daten).toMatchObject({
    region: 'Bern',
    personality: { humor: 4 },
    interests: ['lesen'],
    top_interests: ['lesen'],
    nur_mit: null,
  })
  expect(daten.tiefer).toEqual({ tempo: { w: 'langsam' } })
})

test.each([
  ['a field that is not the member’s to write', { dating_raum: true }],
  ['an option that no list holds', { region: 'Ruf mich an: 079 111 11 01' }],
  ['more values than the field takes', { tiefer: { zuneigung: { w: ['worte', 'zeit', 'hilfe'] } } }],
  ['a number out of range', { height_cm: 20 }],
  ['the name of what every object has', { constructor: 'x' }],
])('refuses %s and stores nothing of the call', async (_, felder) => {
  const { setzen, zustand } = anfang()
  expect((await setzen({ smoking: 'nein', ...felder })).status).toBe(400)
  expect(zustand.profile.lea?.angaben).toEqual({})
})

test('an answer that its list has dropped may stay', async () => {
  const { setzen, zustand } = anfang()
  Object.assign(zustand.profile.lea?.angaben ?? {}, { languages: ['la'] })
  expect((await setzen({ languages: ['la', 'de'] })).daten.languages).toEqual(['la', 'de'])
})

test('simple mode is one setting of account and profile', async () => {
  const { ruf, setzen } = anfang()
  expect((await setzen({ einfache_ansicht: true })).daten.einfache_ansicht).toBe(true)
  expect((await ruf('GET', '/me')).daten.einfache_ansicht).toBe(true)
})

test('each answer raises the percentage, up to a full profile', async () => {
  const { setzen, zustand } = anfang()
  const vorher = (await setzen({})).daten.vollstaendigkeit
  expect(vorher.fehlt).toEqual(expect.arrayContaining(['foto', 'region']))
  const nachher = (await setzen({ region: 'Zug' })).daten.vollstaendigkeit
  expect(nachher.prozent).toBeGreaterThan(vorher.prozent)

  zustand.profile.lea?.fotos.push({ id: 'a', datei: 'a', status: 'review' })
  const rest = {
    languages: ['de'],
    erleben: ['sport'],
    gruppengroesse: 'egal',
    zeiten: ['spontan'],
    haeufigkeit: 'woechentlich',
    industry: 'informatik',
    smoking: 'nein',
    interests: ['velo'],
    top_interests: ['velo'],
    bio: 'Am liebsten auf dem Velo.',
  }
  // As long as the set-up asks for something the profile is not complete.
  expect((await setzen(rest)).daten.vollstaendigkeit.fehlt).toEqual(['standort'])
  Object.assign(zustand.profile.lea ?? {}, { standort: { radius_km: 0, wo: { lat: 47, lon: 7 } } })
  expect((await setzen({})).daten.vollstaendigkeit).toEqual({ prozent: 100, fehlt: [] })
})

test('every demo member could have entered their own profile', async () => {
  const { als, zustand } = probe({ demo: true })
  for (const [id, { angaben }] of Object.entries(zustand.profile)) {
    const { status, daten } = await als(id)('PUT', '/me/profil', angaben)
    expect([id, status, daten.details]).toEqual([id, 200, undefined])
  }
})

test.each([
  ['DE', 'Baden-Württemberg'],
  ['AT', 'Burgenland'],
  ['FR', 'Aargau'],
])('from %s the regions begin with %s, and none is missing', async (country, erste) => {
  const { als, mitglied } = probe()
  mitglied('lea', { konto: { country } })
  const { regionen } = (await als('lea')('GET', '/profil/auswahl')).daten
  expect(regionen[0]).toBe(erste)
  expect(new Set(regionen).size).toBe(52)
})

test('whoever comes to look for love later is asked about that too, once', async () => {
  const { ruf, setzen, zustand } = anfang()
  const frage = async () => (await ruf('GET', '/me/profil')).daten.onboarding_step
  await setzen({ erleben: ['sport'], onboarding_step: 18 })
  expect(await frage()).toBe(18)

  ankreuzen(zustand, 'lea', 'dating_fest')
  expect(await frage()).toBe(10)
  themaVerlassen(zustand, 'lea', 'dating_fest')
  expect(await frage()).toBe(18)

  expect((await setzen({ erleben: ['dating'] })).daten).toMatchObject({
    dating_raum: true,
    onboarding_step: 10,
  })
  await setzen({ seeking: ['maenner'], onboarding_step: 11 })
  // Looking at an earlier answer leads nobody through all of them again.
  expect((await setzen({ onboarding_step: 3 })).daten.onboarding_step).toBe(10)
  await setzen({ onboarding_step: 18 })
  await setzen({ erleben: [] })
  expect((await setzen({ erleben: ['dating'] })).daten.onboarding_step).toBe(18)
})
