/*
 * Plays rooms from end to end through the app's routes, and looks into the stored state where an
 * answer wouldn't show enough. Each test starts from its own `jassrunde`, which opens one room and
 * returns callers for the people in it. Within a test the steps build on each other, so their
 * order is part of what is tested.
 */
import { app } from '../../app/app'
import { vereinen } from '../../auth/konto/vereinen'
import { faelligesTun } from '../../faellig'
import { probe } from '../../probe'
import { ankreuzen } from '../angekreuzt'

/** Lea has opened a private room about card games; Noah is her friend, Mia a stranger. */
async function jassrunde(art = 'privat') {
  const hier = probe()
  const { als, chat, zustand, mitglied } = hier
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  // The chat between the two is what connects them, and an invitation needs that. Mia has none
  // with Lea, so inviting her fails until one is made.
  chat(['lea', 'noah'])
  // Noah is left out on purpose: an open room stays hidden from somebody who hasn't ticked its
  // topic.
  for (const wer of ['lea', 'mia']) ankreuzen(zustand, wer, 'jassen')
  // Lea in front of ten others makes eleven people, enough to open a public room. No hosts are
  // stored for this group, so the first in the list leads it, which is why she has to stand at the
  // start.
  if (art === 'offen')
    chat([...'abcdefghij'].toSpliced(0, 0, 'lea'), { id: 'k_gross', art: 'gruppe', raum: 'jassen' })
  const neu = { name: 'Schieber', thema: 'jassen', art, beschreibung: 'Donnerstags', regeln_ok: true }
  const { daten } = await lea('POST', '/me/kunden-raeume', neu)
  const weg = `/me/kunden-raeume/${daten.id}`
  const dev = (pfad: string, felder: Record<string, string>) =>
    app(hier.lager).request(`/dev/${pfad}`, {
      method: 'POST',
      headers: { Origin: 'http://localhost' },
      body: new URLSearchParams(felder),
    })
  const rolle = async (wer: typeof lea) => (await wer('GET', weg)).daten.rolle
  // The token is the last part of the invitation link.
  const token = async (wer = lea) => (await wer('GET', `${weg}/einladung`)).daten.link.split('/').at(-1)
  return { ...hier, lea, noah, mia, mitglied, weg, raum: `k_${daten.id}`, neu, daten, dev, rolle, token }
}

const stand = async (antwort: Promise<{ status: number }>) => (await antwort).status

test('a private room exists for its members, whoever was asked and the holders of its present link', async () => {
  const { lea, noah, mia, weg, neu, raum, token, chat, zustand } = await jassrunde()
  const beitreten = (wer: typeof lea, link = '') => stand(wer('POST', `${weg}/beitreten`, { token: link }))
  // Kept from before the link is renewed, to show later that it no longer opens anything.
  const alt = await token()
  // Mia gets 404 and not 403, as a refusal would tell her that the room exists.
  for (const ruf of [
    mia('GET', weg),
    mia('GET', `/me/raumchats/${raum}`),
    mia('POST', `${weg}/melden`, { grund: 'betrug' }),
  ])
    expect(await stand(ruf)).toBe(404)
  expect(await beitreten(mia)).toBe(404)
  // Topic and subtopic fit the room exactly, so the empty list comes from its being private and
  // not from a poor match.
  const wie = `thema=jassen&unterthema=&name=${neu.name}`
  expect((await mia('GET', `/me/kunden-raeume/aehnlich?${wie}`)).daten).toMatchObject({ raeume: [] })
  expect((await mia('GET', '/me/kunden-raeume')).daten).toEqual({ einladungen: [], meine: [], offen: [] })

  // A new link replaces the old token, which then fails both for the preview and for joining.
  await lea('POST', `${weg}/einladung/neu`)
  expect(await stand(mia('GET', `/me/kunden-raeume/einladung/${alt}`))).toBe(404)
  expect(await beitreten(mia, alt)).toBe(404)
  const neuer = await token()
  expect((await mia('GET', `/me/kunden-raeume/einladung/${neuer}`)).daten).toMatchObject({
    gastgeber: ['Lea'],
  })
  expect(await beitreten(mia, neuer)).toBe(200)

  // Mia is in the room by now, but still not connected with Lea, and that alone decides who can be
  // invited.
  expect(await stand(lea('POST', `${weg}/einladen`, { user_id: 'mia' }))).toBe(403)
  await lea('POST', `${weg}/einladen`, { user_id: 'noah' })
  expect((await noah('GET', '/me/kunden-raeume')).daten.einladungen).toMatchObject([{ name: 'Schieber' }])
  // The invitation is enough here: Noah sends no token and hasn't ticked the topic, which isn't a
  // protected one.
  expect(await beitreten(noah)).toBe(200)

  // Noah reports first, so his entry names Lea, who leads the room. Her own report has nobody left
  // to name.
  for (const wer of [noah, lea]) await wer('POST', `${weg}/melden`, { grund: 'betrug' })
  // Nobody accuses themselves.
  expect(Object.values(zustand.chats.meldungen).map(({ ueber }) => ueber)).toEqual(['lea', ''])

  // Sent away, she comes back by no link, but only as a host asks her in.
  await lea('POST', `${weg}/entfernen`, { user_id: 'mia' })
  // This token is still the valid one; what stops her is the note that she was removed. A fresh
  // link fails for the same reason.
  expect(await beitreten(mia, neuer)).toBe(404)
  await lea('POST', `${weg}/einladung/neu`)
  expect(await beitreten(mia, await token())).toBe(404)
  // Now they are connected, so Lea can ask her in. `stehtOffen` looks at invitations before
  // removals, and so lets her back.
  chat(['lea', 'mia'])
  await lea('POST', `${weg}/einladen`, { user_id: 'mia' })
  expect(await beitreten(mia)).toBe(200)
})

test('an invitation holds for as long as the two are connected, and whoever has asked is in the room', async () => {
  const { lea, noah, mia, weg, chat, token, zustand } = await jassrunde()
  chat(['noah', 'mia'])
  // Joins the number of invitations and the status of the room call: '1,200' means invited and
  // visible, '0,404' neither.
  const geladen = async (wer: typeof lea) =>
    [(await wer('GET', '/me/kunden-raeume')).daten.einladungen.length, await stand(wer('GET', weg))].join()
  await lea('POST', `${weg}/einladen`, { user_id: 'noah' })
  expect(await geladen(noah)).toBe('1,200')
  // Written straight into the state, so that the call after it has a friendship to end.
  zustand.friends.freundschaften.x = { von: 'lea', an: 'noah', gefragt: 1, seit: 1, eng: [] }
  await lea('DELETE', '/me/freundschaften/noah')
  expect(await geladen(noah)).toBe('0,404')
  expect(await stand(noah('POST', `${weg}/beitreten`))).toBe(404)

  // Noah's invitation has lapsed, so he enters by the link. He has to become a co-host before he
  // may ask Mia in.
  await noah('POST', `${weg}/beitreten`, { token: await token() })
  await lea('POST', `${weg}/rolle`, { user_id: 'noah', rolle: 'cogastgeber' })
  await noah('POST', `${weg}/einladen`, { user_id: 'mia' })
  expect(await geladen(mia)).toBe('1,200')
  // Mia and Noah are still connected. Her invitation lapses because whoever gave it is no longer
  // in the room.
  await noah('POST', `${weg}/verlassen`)
  expect(await geladen(mia)).toBe('0,404')
})

test('hosts hand on rights; who leads can go only by an end, and then a co-host follows', async () => {
  const { lea, noah, mia, weg, raum, token, rolle, mitglied, lager } = await jassrunde()
  const link = await token()
  // Mia joins before Noah on purpose. When Lea goes, Mia has been there longest, so Noah's taking
  // over shows that a co-host comes before seniority.
  for (const wer of [mia, noah]) await wer('POST', `${weg}/beitreten`, { token: link })
  expect(await stand(mia('POST', `${weg}/rolle`, { user_id: 'mia', rolle: 'cogastgeber' }))).toBe(403)
  expect(await stand(mia('POST', `${weg}/entfernen`, { user_id: 'noah' }))).toBe(403)
  await lea('POST', `${weg}/rolle`, { user_id: 'noah', rolle: 'cogastgeber' })
  expect(await rolle(noah)).toBe('cogastgeber')
  // A co-host has part of the rights: he can neither send the leader away nor archive the room.
  expect(await stand(noah('POST', `${weg}/entfernen`, { user_id: 'lea' }))).toBe(403)
  expect(await stand(noah('POST', `${weg}/archivieren`))).toBe(403)
  // Lea opened the room and it isn't archived, so `haelt` keeps her in it.
  expect(await stand(lea('POST', `${weg}/verlassen`))).toBe(409)

  const chat = `/me/raumchats/${raum}`
  const { id } = (await lea('POST', `${chat}/senden`, { text: 'Adieu' })).daten.nachrichten.at(-1)
  // Noah's view as of now. The later call passes this mark, so that the answer can name what has
  // gone since.
  const { stand: seit } = (await noah('GET', `${chat}?seite=1`)).daten
  // A date long past makes the deletion due at once, and the next run of due work carries it out.
  mitglied('lea').konto.deletion_at = '2000-01-01 00:00:00'
  faelligesTun(lager)
  // Her words leave also the screens on which they stand.
  expect((await noah('GET', `${chat}?nach=${id}&stand=${seit}`)).daten.entfernt).toEqual([id])
  expect(await rolle(noah)).toBe('gastgeber')
  // Naming Mia a co-host and taking it back proves that Noah has the leader's full rights, not
  // just the title.
  await noah('POST', `${weg}/rolle`, { user_id: 'mia', rolle: 'cogastgeber' })
  await noah('POST', `${weg}/rolle`, { user_id: 'mia', rolle: 'mitglied' })
  expect(await rolle(mia)).toBe('mitglied')
})

test('as two accounts become one, the room of either stays, and who leads it goes on leading', async () => {
  const { noah, mia, als, mitglied, zustand, lager, weg, raum, rolle, token } = await jassrunde()
  // The first account stays and takes in the second, so Mia now leads a room that Lea had opened.
  vereinen(lager, mitglied('mia'), mitglied('lea'))
  expect((await mia('GET', weg)).daten).toMatchObject({ name: 'Schieber', mitglieder: 1, rolle: 'gastgeber' })

  const link = await token(mia)
  for (const wer of [noah, als('zweit')]) await wer('POST', `${weg}/beitreten`, { token: link })
  // 'zweit' is already in the room as a co-host when it takes in the leading account. It must move
  // up to the leader's place and stand in the list of people just once.
  for (const user_id of ['noah', 'zweit'])
    await mia('POST', `${weg}/rolle`, { user_id, rolle: 'cogastgeber' })
  vereinen(lager, mitglied('zweit'), mitglied('mia'))
  expect(await rolle(als('zweit'))).toBe('gastgeber')
  expect(zustand.chats.chats[raum]?.leute).toEqual(['zweit', 'noah'])
})

test('whoever may not write leaves nothing behind by any call, and still reacts', async () => {
  const { lea, mia, weg, raum, token, dev, zustand } = await jassrunde()
  await mia('POST', `${weg}/beitreten`, { token: await token() })
  const chat = `/me/raumchats/${raum}`
  // One message by Lea to react to and one by Mia herself to edit, so that the edit is refused for
  // the lock and not because the words are somebody else's.
  const erste = (await lea('POST', `${chat}/senden`, { text: 'Hoi' })).daten.nachrichten.at(-1).id
  const meine = (await mia('POST', `${chat}/senden`, { text: 'Salü' })).daten.nachrichten.at(-1).id
  const form = new FormData()
  form.append('datei', new Blob(['x']), 'foto.jpg')
  const umfrage = { art: 'umfrage', frage: 'Wann?', antworten: ['Mo', 'Di'], dauer_stunden: 1 }
  const rufe = [
    ['POST', `${chat}/senden`, { text: 'Doch!' }],
    ['POST', `${chat}/beilage`, umfrage],
    ['POST', `${chat}/medium`, form],
    ['POST', `${chat}/dokument`, form],
    ['PUT', `${chat}/timer`, { sekunden: 86_400 }],
    ['PATCH', `${chat}/nachrichten/${meine}`, { text: 'Anders' }],
    ['POST', `/me/gratis-chat/gruppen/${raum.slice(2)}/anruf`, {}],
  ] as const
  // Kept as text, since a reference to the list would change along with it and prove nothing.
  const vorher = JSON.stringify(zustand.chats.chats[raum]?.nachrichten)
  const frieren = () => dev(`runden/${raum}`, { wie: 'frieren' })
  // Freezing and muting are switches, so the same call turns them on and off. Archiving stands
  // last because nothing here undoes it.
  for (const [sperre, an, aus] of [
    [
      'kanal',
      () => lea('PUT', `${weg}/kanal`, { an: true }),
      () => lea('PUT', `${weg}/kanal`, { an: false }),
    ],
    ['eingefroren', frieren, frieren],
    ['stumm', ...Array(2).fill(() => dev('verstummen', { chat: raum, wer: 'mia' }))],
    ['archiviert', () => lea('POST', `${weg}/archivieren`), () => undefined],
  ] as const) {
    await an()
    for (const [wie, wohin, was] of rufe)
      expect([sperre, wohin, await stand(mia(wie, wohin, was))]).toEqual([sperre, wohin, 403])
    expect(await stand(mia('POST', `${chat}/reaktion`, { nachricht_id: erste, emoji: '👍' }))).toBe(200)
    await mia('POST', `${chat}/reaktion`, { nachricht_id: erste, emoji: '👍' })
    // In a channel the leader still writes. Her message carries its own `versand`, by which the
    // comparison at the end leaves it out.
    if (sperre === 'kanal')
      expect(await stand(lea('POST', `${chat}/senden`, { text: 'Nur ich', versand: 'k' }))).toBe(200)
    await aus()
  }
  // Compares the texts alone: 'Anders' would show that the edit got through, an additional entry
  // that a refused message was stored.
  const jetzt = zustand.chats.chats[raum]?.nachrichten.filter(({ versand }) => versand !== 'k')
  expect(jetzt?.map(({ text }) => text)).toEqual(JSON.parse(vorher).map(({ text }: { text: string }) => text))
})

test('an open room shows once the team has released it, and a second one like it leads there', async () => {
  const { lea, mia, als, weg, neu, raum, daten, dev, zustand, lager } = await jassrunde('offen')
  expect(daten.freigabe).toBe('wartet')
  expect(await stand(mia('GET', weg))).toBe(404)
  // While the room waits even its leader gets no link, so nobody can be let in past the decision.
  expect(await stand(lea('GET', `${weg}/einladung`))).toBe(403)
  expect(await (await app(lager).request('/dev')).text()).toContain('Schieber')
  await dev(`runden/${raum}`, { wie: 'freigeben' })
  const { benachrichtigungen } = (await lea('GET', '/me/benachrichtigungen')).daten
  expect(benachrichtigungen).toMatchObject([{ art: 'kundenraum.freigegeben' }])
  expect((await mia('GET', '/me/kunden-raeume')).daten.offen).toMatchObject([{ name: 'Schieber' }])
  expect((await mia('GET', weg)).daten).toMatchObject({ drin: false, leute: [], gastgeber: ['Lea'] })
  // The room is released, yet Noah hasn't ticked the topic and has no invitation, so for him it
  // still isn't there.
  expect(await stand(als('noah')('GET', weg))).toBe(404)

  // The name differs on purpose: topic, subtopic and region alone make the match.
  const wie = 'thema=jassen&unterthema=&name=x'
  const { doppelt } = (await mia('GET', `/me/kunden-raeume/aehnlich?${wie}`)).daten
  expect(doppelt.name).toBe('Schieber')
  const nochmal = (art: string, trotzdem: boolean) =>
    stand(mia('POST', '/me/kunden-raeume', { ...neu, art, trotzdem }))
  // Whoever leads no large room opens none for all.
  expect(await nochmal('offen', true)).toBe(403)
  expect(await nochmal('privat', false)).toBe(409)
  expect(await nochmal('privat', true)).toBe(200)
  // Lea has one open room of three, so the limit isn't what stops her. It is the duplicate, which
  // `trotzdem` can't override for an open room.
  expect(await stand(lea('POST', '/me/kunden-raeume', { ...neu, art: 'offen', trotzdem: true }))).toBe(409)
  // Lea's room and Mia's private one: the refused attempts left nothing behind, and the large
  // group never had a stored round, as reading doesn't create one.
  expect(Object.keys(zustand.runden.runden)).toHaveLength(2)
})

test('a protected topic asks for itself first, and who withdraws from it is out of its rooms', async () => {
  const { als, lea, zustand } = await jassrunde()
  const lang = {
    thema: 'gesundheit',
    unterthema: 'chronisch',
    name: 'Langer Atem',
    art: 'privat',
    regeln_ok: true,
  }
  ankreuzen(zustand, 'lea', 'gesundheit')
  expect(await stand(lea('POST', '/me/kunden-raeume', { ...lang, unterthema: '' }))).toBe(400)
  const { id } = (await lea('POST', '/me/kunden-raeume', lang)).daten
  const weg = `/me/kunden-raeume/${id}`
  await lea('POST', `${weg}/einladen`, { user_id: 'noah' })
  const noah = als('noah')
  // The message names who asks, but neither the room nor its topic, since the topic is a protected
  // one.
  expect(Object.values(zustand.mitteilungen).at(-1)?.text).toBe('Lea lädt dich in einen Raum ein.')
  // The invitation lets Noah see the room, hence 403 and not 404. To enter he must first tick the
  // topic with all it asks for.
  expect(await stand(noah('POST', `${weg}/beitreten`, { token: '' }))).toBe(403)
  await noah('PUT', '/me/raeume', { raum: 'gesundheit', aktiv: true, gesundheit: true, health_ok: true })
  ankreuzen(zustand, 'noah', 'gesundheit')
  expect(await stand(noah('POST', `${weg}/beitreten`, { token: '' }))).toBe(200)
  expect((await noah('GET', weg)).daten).toMatchObject({
    gesundheit_hinweis: true,
    unterthema_name: 'Leben mit einer chronischen Krankheit',
  })
  // Withdrawing from the topic also takes him out of the room he had joined, without a call to
  // leave it.
  await noah('PUT', '/me/raeume', { raum: 'gesundheit', aktiv: false })
  expect(zustand.chats.chats[`k_${id}`]?.leute).toEqual(['lea'])
})

test('a group of friends grows by friends of its hosts alone', async () => {
  const { als, chat, zustand, lea, noah } = await jassrunde()
  // With no topic this counts as a group of friends, and with no stored hosts Lea leads it as the
  // first in the list.
  chat(['lea', 'noah'], { id: 'k_7', art: 'gruppe', name: 'Wir' })
  als('samuel')
  const leas = { von: 'lea', gefragt: 1, seit: 1, eng: [] }
  zustand.friends.freundschaften.x = { ...leas, an: 'samuel' }
  // Links and the list of people to invite belong to rooms with a topic; here even the leader is
  // refused.
  for (const weg of ['einladung', 'einladbar'])
    expect(await stand(lea('GET', `/me/kunden-raeume/7/${weg}`))).toBe(403)
  const weg = '/me/gratis-chat/gruppen/7'
  expect((await lea('GET', `${weg}/dazuholbar`)).daten.leute).toMatchObject([{ user_id: 'samuel' }])
  // Lea may add people, but Mia is no friend of hers. Noah, in the next call, is no host.
  expect(await stand(lea('POST', `${weg}/mitglieder`, { user_ids: ['mia'] }))).toBe(403)
  expect(await stand(noah('POST', `${weg}/mitglieder`, { user_ids: ['samuel'] }))).toBe(403)
  expect(await stand(lea('POST', `${weg}/mitglieder`, { user_ids: ['samuel'] }))).toBe(200)
  // The leader of a room would get 409 here. A group of friends holds nobody, and Noah, now the
  // longest there, follows her.
  expect(await stand(lea('POST', '/me/kunden-raeume/7/verlassen'))).toBe(200)
  expect((await noah('GET', '/me/kunden-raeume/7')).daten).toMatchObject({
    rolle: 'gastgeber',
    mitglieder: 2,
  })
})

test('one writes only to people whom one sees in the room', async () => {
  const { als, chat, lea, mia, weg, raum, token, zustand } = await jassrunde()
  const fragen = async (wer: typeof lea, dort: string, user_id: string, text = '') =>
    wer('POST', '/me/direkt-anfrage', { raum: dort, user_id, text })
  // Mia isn't in the room yet, so Lea can't be reached through it.
  expect((await fragen(mia, raum, 'lea')).status).toBe(404)
  await mia('POST', `${weg}/beitreten`, { token: await token() })
  expect((await fragen(mia, raum, 'lea', 'Hoi Lea')).daten).toEqual({ status: 'gesendet' })
  expect((await lea('GET', '/me/posteingang')).daten.anfragen).toMatchObject([
    { text: 'Hoi Lea', herkunft: { name: 'Schieber', thema: 'jassen' } },
  ])
  // Mia's request is still open, so Lea's question the other way opens the chat instead of making
  // a second request.
  expect((await fragen(lea, raum, 'mia')).daten).toMatchObject({ status: 'chat' })

  als('samuel')
  // All three belong to the topic, but just Samuel writes something. Noah stays unseen, so asking
  // him gives 404.
  chat(['lea', 'samuel', 'noah'], { id: 'thema:velo', art: 'thema', raum: 'velo' })
  await als('samuel')('POST', '/me/raumchats/velo/senden', { text: 'Hoi zäme' })
  expect((await fragen(lea, 'velo', 'noah')).status).toBe(404)
  // Once anonymous he can't be reached through the topic, although his message is there; showing
  // his profile again changes that.
  await als('samuel')('POST', '/me/raumchats/sichtbarkeit', { raum: 'velo', sichtbar: 'anonym' })
  expect((await fragen(lea, 'velo', 'samuel')).status).toBe(404)
  await als('samuel')('POST', '/me/raumchats/sichtbarkeit', { raum: 'velo', sichtbar: 'profil' })
  expect((await fragen(lea, 'velo', 'samuel')).daten).toEqual({ status: 'gesendet' })
  // Mia's to Lea and Lea's to Samuel. The refused attempts stored none.
  expect(Object.values(zustand.chats.anfragen)).toHaveLength(2)
})

test('a message among 2,000 people reaches them by and by, and makes no other call wait for all', async () => {
  const { chat, lea, zustand, lager } = await jassrunde()
  const viele = Array.from({ length: 2000 }, (_, i) => `m${i}`)
  chat(['lea', ...viele], { id: 'k_2000', art: 'gruppe', raum: 'jassen' })
  // Subtracted later, so that messages from setting up the room don't count.
  const davor = Object.keys(zustand.mitteilungen).length
  await lea('POST', '/me/raumchats/k_2000/senden', { text: 'Hoi zäme' })
  const gehoert = () => Object.keys(zustand.mitteilungen).length - davor
  // The call that sends may tell a hundred people at most; the others have to wait for later runs.
  expect(gehoert()).toBeLessThanOrEqual(100)
  // A fixed number of runs, so a queue that stalls fails the test instead of hanging it. If 100
  // were told at once, 1,900 remain, or about 48 a run.
  for (let i = 0; i < 40; i++) faelligesTun(lager)
  // Lea is one of 2,001 in the group and hears nothing of her own message. The exact number also
  // shows that nobody was told twice.
  expect(gehoert()).toBe(2000)
  expect(zustand.chats.spaeter).toEqual({})
})
