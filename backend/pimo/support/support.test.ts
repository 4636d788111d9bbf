import { probe } from '../../probe'

function dort() {
  const alle = probe()
  const { als, mitglied, zustand } = alle
  mitglied('anna')
  mitglied('vera', { teamrolle: 'intern' })
  const anna = als('anna')
  const fragen = async (text: string) => (await anna('POST', '/me/support', { text, plattform: 'app' })).daten
  const verlauf = async () => (await anna('GET', '/me/support')).daten.verlauf
  return { ...alle, anna, fragen, verlauf, konto: zustand.mitglieder.anna?.konto }
}

test.each([
  ['de', 'Warum sieht mich niemand?', 'sichtbar', false],
  ['fr', 'Pourquoi personne ne me voit ?', 'sichtbar', false],
  ['hi', 'मुझे कोई क्यों नहीं देखता?', 'sichtbar', false],
  ['de', 'How do I delete my account?', 'loeschung', false],
  ['ru', 'Как удалить аккаунт?', 'loeschung', false],
  ['de', 'Wie lösche ich ein Foto?', 'wegnehmen', false],
  // Nobody who tidies up is shown how to delete their account.
  ['de', 'Wie lösche ich Pimos Notizen?', undefined, true],
  ['de', 'Wie sage ich ein Treffen ab?', 'buchung', false],
  ['de', 'Wieso gseht mi niemer?', 'sichtbar', false],
  ['en', 'How do I get a match?', 'herzen', false],
  ['fr', 'Comment supprimer un message ?', 'wegnehmen', false],
  ['de', 'Wieso wurde meine Story gelöscht?', 'entfernt', true],
  ['en', 'Why was my picture deleted?', 'entfernt', true],
  ['de', 'Ein Profil ist fake, wo melde ich das?', 'melden', true],
  ['en', 'My account was hacked', 'mensch', true],
  ['pl', 'Chcę zwrot pieniędzy', 'geld', true],
  ['tr', 'Hesabım neden askıya alındı?', 'sperre', true],
  ['it', 'Voglio fare un reclamo', 'beschwerde', true],
  ['es', '¿Cómo invito a mis amigos?', 'freunde', false],
  ['pt', 'Onde estão as minhas reservas?', 'buchung', false],
  ['nl', 'Iemand heeft me opgelicht', 'melden', true],
  ['de', 'Noah hat mich am Samstag im Kino belästigt', 'melden', true],
  ['de', 'Wie lade ich jemanden ein?', 'freunde', false],
  ['tr', 'Arkadaşımı nasıl silerim?', 'entfreunden', false],
  ['en', 'How do I stop sharing my location?', 'standort_teilen', false],
  ['de', 'Wie ändere ich meinen Standort?', 'standort', false],
  ['it', 'Come pubblico una storia?', 'story', false],
  ['nl', 'Hoe bel ik iemand?', 'anruf', false],
  ['de', 'Wie kündige ich mein Abo?', 'kosten', true],
  ['ru', 'Сколько это стоит?', 'kosten', true],
  ['de', 'Was muss ich als Kunde machen?', 'kunde', false],
  ['de', 'Ich suche den Kundendienst', 'mensch', true],
  ['de', 'Danke!', 'dank', false],
  ['de', 'Hallo, was ist mit dem Dings?', undefined, true],
  ['en', 'What is the meaning of life?', undefined, true],
])('%s: "%s" is about %s; a person is offered: %s', async (language, frage, thema, mensch) => {
  const { fragen, mitglied, als } = dort()
  mitglied('anna').konto.language = language
  expect(await fragen(frage)).toMatchObject({ mensch, ...(thema && { thema }) })
  // Pimo's own thread knows the same.
  const { nachrichten } = (await als('anna')('POST', '/me/pimo-faden/frage', { text: frage })).daten
  const aktionen = nachrichten.at(-1).knoepfe.map(({ aktion }: { aktion?: string }) => aktion)
  expect(aktionen.includes('mensch')).toBe(mensch)
})

test('only with the consent an answer knows the account', async () => {
  const { fragen, konto, zustand, anna } = dort()
  Object.assign(konto ?? {}, { sichtbarkeit: 'verborgen', deletion_at: null })
  const [niemand, bleiben] = [
    'Warum sieht mich niemand?',
    'Bis wann kann ich die Löschung rückgängig machen?',
  ]
  expect((await fragen(niemand)).antwort).toContain('weil du dich verborgen hast')
  Object.assign(konto ?? {}, { deletion_at: '2099-03-05 12:00:00' })
  expect((await fragen(bleiben)).antwort).toContain('Bis zum 5. März 2099')
  delete zustand.profile.anna?.einwilligungen.ki
  expect((await fragen(niemand)).antwort).toContain('Das bestimmst du')
  expect((await fragen(bleiben)).antwort).toContain('30 Tage')
  expect((await anna('GET', '/me/support')).daten.einwilligung_ki).toBe(false)
})

test('a question is handed over once, and the chat with the team begins with it', async () => {
  const { anna, fragen, verlauf, zustand } = dort()
  const frage = 'Ich will mein Geld zurück'
  await fragen(frage)
  const geben = () => anna('POST', '/me/support/aktion', { typ: 'mensch' })
  const [eins, zwei] = [await geben(), await geben()]
  expect(zwei.daten.app_weiter).toBe(eins.daten.app_weiter)
  const chat = eins.daten.app_weiter.split('/').at(-1)
  const { leute, nachrichten = [] } = zustand.chats.chats[chat] ?? {}
  expect([leute, nachrichten.map(({ text }) => text)]).toEqual([['anna', 'vera'], [frage]])
  expect((await verlauf()).filter(({ aktion }: { aktion?: string }) => aktion)).toEqual([])

  await anna('POST', '/me/pimo-faden/frage', { text: 'Warum bin ich gesperrt?' })
  const faden = await anna('POST', '/me/pimo-faden/aktion', { aktion: 'mensch' })
  expect(faden.daten.nachrichten.at(-1).knoepfe).toEqual([
    { text: 'Zum Chat', ziel: `/entdecken?chat=${chat}` },
  ])
})

test('an answer that didn’t help is told the team once, and what sounds like a plan becomes one', async () => {
  const { anna, als, fragen, verlauf } = dort()
  const { thema } = await fragen('Was ist ein Herz?')
  const melden = () => anna('POST', '/me/support/nicht-geholfen', { frage: 'Was ist ein Herz?', thema })
  await melden()
  expect((await melden()).status).toBe(200)
  expect((await verlauf()).at(-1)).toMatchObject({ gemeldet: true })
  expect((await als()('GET', '/dev')).daten.match(/Was ist ein Herz/g)).toHaveLength(1)

  expect(await fragen('Sag das Kino am Freitag ab')).toMatchObject({ thema: 'buchung' })
  // Dinner, and the Polish word for a price.
  expect(await fragen('Sabato cena con Mia')).toHaveProperty('plan')
  const { plan, mensch } = await fragen('Am Freitag ins Kino')
  expect(mensch).toBe(false)
  expect((await verlauf()).at(-1)).toMatchObject({ plan: plan.plan_id })
  expect((await anna('GET', '/me/pimo/planen')).daten.plan_id).toBe(plan.plan_id)
  expect((await fragen('lieber um 20 Uhr')).plan).toEqual(plan)
})
