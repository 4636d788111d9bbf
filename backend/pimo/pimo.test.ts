import { probe } from '../probe'
import { uhrStellen } from '../uhr'

const TAG = 24 * 3600_000

afterEach(() => uhrStellen(0))

function mitLea() {
  const alles = probe()
  const { zustand, als } = alles
  const lea = als('lea')
  const antworten = (text: string, frage?: string) =>
    lea('POST', '/me/pimo/gespraech/antwort', { text, frage }).then(({ daten }) => daten)
  const angaben = () => zustand.profile.lea?.angaben
  return { ...alles, lea, antworten, angaben }
}

test('without the consent there is no talk', async () => {
  const { lea } = mitLea()
  await lea('POST', '/me/pimo/gespraech')
  await lea('DELETE', '/me/consents/ki')
  expect((await lea('GET', '/me/pimo/status')).daten).toEqual({
    einwilligung: false,
    gespraech: { fertig: false },
  })
  expect((await lea('POST', '/me/pimo/gespraech')).status).toBe(403)
  expect((await lea('POST', '/me/pimo/gespraech/antwort', { text: 'Kochen' })).status).toBe(403)
})

test('only what the member confirms reaches the profile, beside what stands there', async () => {
  const { lea, antworten, angaben, zustand } = mitLea()
  Object.assign(zustand.profile.lea?.angaben ?? {}, { interests: ['velo'], personality: { humor: 4 } })
  await lea('POST', '/me/pimo/gespraech')
  const { pending } = await antworten('Kochen und lesen, und ich rauche nicht')
  expect(pending).toEqual([
    { feld: 'smoking', wert: 'nein' },
    { feld: 'interests', wert: ['kochen', 'lesen'] },
  ])
  expect(angaben()?.interests).toEqual(['velo'])

  const bestaetigen = (feld: string, wert: unknown, ok: boolean) =>
    lea('POST', '/me/pimo/gespraech/bestaetigen', [{ feld, wert, ok }])
  // Only what Pimo has understood can be confirmed.
  await bestaetigen('smoking', 'ja', true)
  await bestaetigen('onboarding_step', 18, true)
  expect((await bestaetigen('smoking', 'nein', false)).daten.offen).toHaveLength(1)
  expect((await bestaetigen('interests', ['kochen', 'lesen'], true)).daten).toEqual({ offen: [] })
  expect(angaben()).toMatchObject({ interests: ['velo', 'kochen', 'lesen'], personality: { humor: 4 } })
  expect(angaben()).not.toHaveProperty('smoking')

  await antworten('Eher ruhig')
  await antworten('introvertiert')
  await bestaetigen('personality.introvertiert_extrovertiert', 2, true)
  expect(angaben()?.personality).toEqual({ humor: 4, introvertiert_extrovertiert: 2 })
})

test('an answer that comes twice counts once, and never for the next question', async () => {
  const { lea, antworten } = mitLea()
  const { frage } = (await lea('POST', '/me/pimo/gespraech')).daten
  const nachher = await antworten('Wandern', frage)
  expect(await antworten('Wandern', frage)).toEqual(nachher)
  // Nor does it for the same question put again.
  const nochmal = await antworten('Hm', nachher.frage)
  expect(await antworten('Hm', nachher.frage)).toEqual(nochmal)
  expect(nochmal.fragen).toBe(2)
})

test('a talk that was ended goes on where it stopped, and leads to its end', async () => {
  const { lea, antworten } = mitLea()
  const status = async () => (await lea('GET', '/me/pimo/status')).daten.gespraech
  await lea('POST', '/me/pimo/gespraech')
  const dann = await antworten('Wandern')
  await lea('POST', '/me/pimo/gespraech/beenden')
  expect(await status()).toBeNull()
  expect((await lea('POST', '/me/pimo/gespraech')).daten).toEqual(dann)

  let stand = dann
  while (!stand.fertig) stand = await antworten('Überspringen')
  expect(stand).toMatchObject({ optionen: [], frage: '', pending: [{ feld: 'interests' }] })
  // What was understood still waits for its yes, also once put aside.
  expect(await status()).toEqual({ fertig: false })
  expect((await lea('POST', '/me/pimo/gespraech')).daten).toEqual(stand)
  await lea('POST', '/me/pimo/gespraech/beenden')
  expect(await status()).toBeNull()
  expect((await lea('POST', '/me/pimo/gespraech')).daten).toEqual(stand)
  await lea('POST', '/me/pimo/gespraech/bestaetigen', [{ ...stand.pending[0], ok: true }])
  expect(await status()).toEqual({ fertig: true })
  // Another one does not undo what was done.
  expect((await lea('POST', '/me/pimo/gespraech')).daten.fertig).toBe(false)
  await lea('POST', '/me/pimo/gespraech/beenden')
  expect(await status()).toEqual({ fertig: true })
})

test('a note is kept after a yes, and only while Pimo may learn', async () => {
  const { lea, antworten } = mitLea()
  await lea('PUT', '/me/lernen', { learning_ok: true })
  let stand = (await lea('POST', '/me/pimo/gespraech')).daten
  while (!stand.frage.startsWith('notes.')) stand = await antworten('Überspringen')
  const { pending } = await antworten('Sonntags gehört der Tag meiner Oma.')
  await lea('POST', '/me/pimo/gespraech/bestaetigen', [{ ...pending[0], ok: true }])
  const { notizen } = (await lea('GET', '/me/pimo/notizbuch')).daten
  expect(notizen).toMatchObject([{ text: 'Sonntags gehört der Tag meiner Oma.' }])
  expect((await lea('PUT', `/me/pimo/notizbuch/${notizen[0].id}`, { text: ' ' })).status).toBe(400)
  expect((await lea('DELETE', '/me/lernen')).daten).toEqual({
    learning_ok: true,
    gewichte: 0,
    signale: 0,
    notizen: 0,
  })
})

test('five days in a row bring three double hearts, which last a week', async () => {
  const { lea } = mitLea()
  const amTag = async (tag: number) => {
    uhrStellen(tag * TAG)
    return (await lea('GET', '/me/serie')).daten
  }
  for (const tag of [0, 1, 2]) await amTag(tag)
  expect(await amTag(3)).toMatchObject({ tage: 4, bis_belohnung: 1, extra_doppelherzen: 0 })
  expect(await amTag(4)).toMatchObject({
    tage: 5,
    bis_belohnung: 5,
    extra_doppelherzen: 3,
    neu: { menge: 3 },
  })
  await lea('POST', '/me/serie/gesehen')
  expect((await amTag(4)).neu).toBeUndefined()
  expect(await amTag(6)).toMatchObject({ tage: 1, extra_doppelherzen: 3 })
  expect(await amTag(11)).toMatchObject({ tage: 1, extra_doppelherzen: 0 })
})

test("the day's own double hearts go first, then those of the reward", async () => {
  const { lea, zustand } = mitLea()
  await lea('GET', '/me/serie')
  Object.assign(zustand.pimo.serien.lea ?? {}, {
    geschenke: [{ tag: zustand.pimo.serien.lea?.tag, menge: 3 }],
  })
  const wann = Date.now()
  zustand.discover.antworten.lea = Object.fromEntries(
    ['a', 'b', 'c', 'd'].map((wer) => [wer, { art: 'sehr', wann }]),
  )
  expect((await lea('GET', '/me/serie')).daten.extra_doppelherzen).toBe(2)
  expect((await lea('GET', '/me/fuer-dich')).daten.sehr_uebrig).toBe(2)
})

test('the answer of the day counts until midnight, and for nobody else', async () => {
  const { lea, als } = mitLea()
  const { optionen } = (await lea('GET', '/me/tagesfrage')).daten
  expect((await lea('POST', '/me/tagesfrage', { antwort: 'Vielleicht' })).status).toBe(400)
  expect((await lea('POST', '/me/tagesfrage', { antwort: optionen[1] })).daten.antwort).toBe(optionen[1])
  expect((await als('noah')('GET', '/me/tagesfrage')).daten.antwort).toBeUndefined()
  uhrStellen(TAG)
  expect((await lea('GET', '/me/tagesfrage')).daten.antwort).toBeUndefined()
})

test('the thread answers, and what was tapped is done once', async () => {
  const { lea } = mitLea()
  const aktion = (was: string) => lea('POST', '/me/pimo-faden/aktion', { aktion: was })
  const imEingang = async () => (await lea('GET', '/me/posteingang')).daten.pimo
  expect(await imEingang()).toBeUndefined()
  expect((await lea('GET', '/me/pimo-faden')).daten).toMatchObject({
    ungelesen: 1,
    nachrichten: [{ von: 'pimo' }],
  })
  expect((await imEingang()).ungelesen).toBe(1)
  await lea('POST', '/me/pimo-faden/gelesen', { alle: true })

  const { nachrichten } = (await lea('POST', '/me/pimo-faden/frage', { text: 'Wer kann mich sehen?' })).daten
  expect(nachrichten.slice(1)).toMatchObject([
    { von: 'du' },
    { von: 'pimo', knoepfe: [{ ziel: '/profil?zu=foto' }] },
  ])
  expect((await imEingang()).ungelesen).toBe(0)

  expect((await aktion('thema_konto')).status).toBe(404)
  expect((await aktion('erinnern')).daten.nachrichten).toHaveLength(4)
  expect((await aktion('erinnern')).daten.nachrichten).toHaveLength(4)
})

test('Pimo asks after a set-up that has come to a halt, and stops when told', async () => {
  const { lea, zustand } = mitLea()
  await lea('GET', '/me/pimo/status')
  const erinnert = async (tag: number) => {
    uhrStellen(tag * TAG)
    await lea('GET', '/me/pimo-faden')
    return Object.values(zustand.mitteilungen).filter(({ daten }) => daten.ziel === '/pimo').length
  }
  expect([await erinnert(0.9), await erinnert(1.1), await erinnert(2)]).toEqual([0, 1, 1])
  expect((await lea('GET', '/me/pimo-faden')).daten.nachrichten.at(-1).knoepfe[0].ziel).toBe(
    '/profil?zu=foto',
  )
  await lea('POST', '/me/pimo-faden/aktion', { aktion: 'ruhe' })
  expect(await erinnert(30)).toBe(1)
})

test('the set-up names the step that is due, and a finished questionnaire stays finished', async () => {
  const { lea, zustand } = mitLea()
  const stand = async () => (await lea('GET', '/me/einrichtung?app=1')).daten
  expect(await stand()).toMatchObject({ jetzt: 'foto', nr: 2, von: 5, fertig: false })
  Object.assign(zustand.profile.lea ?? {}, {
    fotos: [{ id: 'f', datei: 'f', status: 'approved' }],
    standort: { radius_km: 0, wo: { lat: 47, lon: 7 } },
  })
  Object.assign(zustand.mitglieder.lea?.konto ?? {}, { selfie_verifiziert: true })
  expect((await stand()).jetzt).toBe('suche')
  await lea('PUT', '/me/profil', { onboarding_step: 18 })
  expect(await stand()).toMatchObject({ jetzt: '', nr: 5, fertig: true })
  expect((await lea('PUT', '/me/profil', { onboarding_step: 3 })).daten.onboarding_step).toBe(18)
})

test('what the member likes decides what Pimo suggests, once it may learn', async () => {
  const { lea, zustand } = mitLea()
  Object.assign(zustand.profile.lea?.angaben ?? {}, { erleben: ['kultur'] })
  const heute = async () =>
    (await lea('GET', '/me/pimo/karten')).daten.karten.map((eine: { ziel_id: string }) => eine.ziel_id)
  expect(await heute()).toEqual(['kultur'])
  await lea('PUT', '/me/lernen', { learning_ok: true })
  for (const tag of [0, 1]) {
    uhrStellen(tag * TAG)
    await lea('PUT', '/me/heute', { wahl: ['sport'] })
  }
  uhrStellen(2 * TAG)
  expect(await heute()).toEqual(['sport'])
  await lea('POST', '/me/pimo/karten/weg')
  expect(await heute()).toEqual([])
})

test('Pimo reads aloud', async () => {
  const { status, koepfe, daten } = await mitLea().lea('GET', '/me/pimo/sprechen?text=Hoi')
  expect([status, koepfe.get('Content-Type')]).toEqual([200, 'audio/wav'])
  expect(daten.slice(0, 4)).toBe('RIFF')
})
