/*
 * Plays calls of several from ringing to their end, as requests of different members on one shared
 * state. Each test gets its members and chats from runde() and lets time pass with spaeter instead
 * of waiting. What silence, a block or a parting leads to is read from the replies to later
 * requests, so the order of the steps is part of what is tested.
 */
import type { GruppenanrufDrin, Gruppensignale } from '../../../src/calls/typen'
import { probe } from '../../probe'
import { jetzt, uhrStellen } from '../../uhr'

// The clock is shared by the tests, so a shift left standing would carry over into the next one.
afterEach(() => uhrStellen(0))

/**
 * The difference of the two clocks is the shift so far, so calls add up: three times 40_000 puts
 * the time 120 seconds ahead.
 */
const spaeter = (ms: number) => uhrStellen(jetzt() - Date.now() + ms)

/** Lea, Mia and Noah have a group; Lea also writes with Jonas, whom the others don't know. */
function runde() {
  const hier = probe()
  // The routes call this group `abend`, while its chat is kept as `k_abend`.
  hier.chat(['lea', 'mia', 'noah'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
  // Chats of two make contacts: Noah and Jonas are Lea's, whereas Mia shares only the group with
  // her.
  hier.chat(['lea', 'noah'])
  hier.chat(['lea', 'jonas'])
  const [lea, mia, noah, jonas, fremd] = ['lea', 'mia', 'noah', 'jonas', 'fremd'].map((wer) =>
    hier.als(wer),
  ) as [Wer, Wer, Wer, Wer, Wer]
  type Wer = ReturnType<typeof hier.als>
  const an = (id: string) => `/me/gruppenanrufe/${id}`
  return {
    ...hier,
    ...{ lea, mia, noah, jonas, fremd, an },
    gruppeRufen: async (wer: Wer, video = false): Promise<string> =>
      (await wer('POST', '/me/gratis-chat/gruppen/abend/anruf', { video })).daten.id,
    // Undefined as long as nobody whom the member sees is in the call.
    gruppe: async (wer: Wer) => (await wer('GET', '/me/gratis-chat/gruppen/abend/anruf')).daten.laeuft,
    beitreten: async (wer: Wer, id: string): Promise<GruppenanrufDrin> =>
      (await wer('POST', `${an(id)}/beitreten`)).daten,
    // With `nach` at 0 nothing is confirmed, so the same signals come again. Each look also counts
    // as a sign of life that keeps the member in the call.
    hoeren: async (wer: Wer, id: string, nach = 0): Promise<Gruppensignale> =>
      (await wer('GET', `${an(id)}/signale?nach=${nach}`)).daten,
    stand: async (wer: Wer, id: string) => (await wer('GET', an(id))).daten,
    // Puts the text and the data of a member's notifications side by side, so that one comparison
    // covers both.
    notizen: (wer: string) =>
      Object.values(hier.zustand.mitteilungen)
        .filter((eine) => eine.an === wer)
        .map(({ text, daten }) => ({ text, ...daten })),
  }
}

test('a group is rung; who joins hears whom it is meant for, and the last one out ends it', async () => {
  const { lea, mia, noah, fremd, an, gruppeRufen, gruppe, beitreten, hoeren, stand, notizen } = runde()
  const id = await gruppeRufen(lea, true)
  // Mia gets Lea's running call instead of a second one, and Noah's single notification below
  // shows that it didn't ring again.
  expect(await gruppeRufen(mia)).toBe(id)
  expect(notizen('noah')).toEqual([
    { text: 'Lea ruft die Gruppe «Spielabend» an.', art: 'anruf', gruppenanruf_id: id, von: 'lea' },
  ])
  // Nobody is in it yet: beginning a call rings the others but doesn't join the one who begins it.
  expect(await stand(noah, id)).toEqual({
    status: 'laeuft',
    modus: 'mesh',
    gruppe: 'Spielabend',
    von_name: 'Lea',
    drin: 0,
    video: true,
  })
  // Without an address that still holds, a stranger gets 404, as if there were no such call.
  for (const weg of ['', '/signale']) expect((await fremd('GET', an(id) + weg)).status).toBe(404)
  expect((await fremd('POST', `${an(id)}/beitreten`)).status).toBe(404)
  // Noah may see the call as one of the group, but signals are only for those who are in it, and
  // for him it merely rings.
  expect((await noah('GET', `${an(id)}/signale`)).status).toBe(404)

  const leas = await beitreten(lea, id)
  const mias = await beitreten(mia, id)
  // The order is that in which the entries came about: rufen made Mia's and Noah's, and Lea's
  // followed when she joined. Joining later keeps Mia in her place.
  expect(mias.teilnehmer.map(({ name, status, ich }) => [name, status, ich])).toEqual([
    ['Mia', 'drin', true],
    ['Noah', 'klingelt', false],
    ['Lea', 'drin', false],
  ])
  expect(await gruppe(noah)).toMatchObject({ id, drin: 2, mein_status: 'draussen' })

  // A signal names the join it is meant for besides the member, as a member may join again from
  // another device.
  const sagen = (an_kennung: string, daten: string) =>
    lea('POST', `${an(id)}/signal`, { an: 'mia', an_kennung, art: 'angebot', daten })
  await sagen(mias.kennung, 'eins')
  const [erstes] = (await hoeren(mia, id)).signale
  expect(erstes).toMatchObject({ von: 'lea', von_kennung: leas.kennung, daten: 'eins' })
  // Asking with the id of the first signal confirms it, so it is dropped from the kasten.
  expect((await hoeren(mia, id, erstes?.id)).signale).toEqual([])
  // Her second device takes over: what was meant for the first reaches nobody.
  const neu = await beitreten(mia, id)
  // This is answered like any other signal but never stored, since Mia's entry already holds the
  // new kennung.
  await sagen(mias.kennung, 'zwei')
  await sagen(neu.kennung, 'drei')
  expect(await hoeren(mia, id)).toMatchObject({ kennung: neu.kennung, signale: [{ daten: 'drei' }] })
  // The first device says goodbye late. Its kennung is no longer the one in Mia's entry, so she
  // stays in and the count remains 2.
  await mia('POST', `${an(id)}/verlassen`, { kennung: mias.kennung })
  expect((await stand(noah, id)).drin).toBe(2)

  // Noah has to decline first, or he would still be listed as ringing in what Lea sees below.
  await noah('POST', `${an(id)}/ablehnen`)
  await mia('POST', `${an(id)}/verlassen`, { kennung: neu.kennung })
  expect((await hoeren(lea, id)).stand).toMatchObject({ drin: 1, teilnehmer: [{ name: 'Lea' }] })
  // Without a kennung nothing is compared, and the member leaves by whichever device they are in.
  await lea('POST', `${an(id)}/verlassen`, {})
  expect((await stand(noah, id)).status).toBe('beendet')
  // Noah still belongs to the group, so he learns that the call is over (409) rather than that
  // there is none (404).
  expect((await noah('POST', `${an(id)}/beitreten`)).status).toBe(409)
  expect(await gruppe(noah)).toBeUndefined()
})

test('what was for somebody who has left a call of several takes no room in it', async () => {
  const { lea, mia, noah, an, gruppeRufen, beitreten, zustand } = runde()
  const id = await gruppeRufen(lea)
  for (const wer of [lea, noah]) await beitreten(wer, id)
  // Signals this large fill the room for them quickly: five fit, the sixth is refused with 429.
  const sagen = async (an_kennung: string) =>
    (await lea('POST', `${an(id)}/signal`, { an: 'mia', an_kennung, art: 'ice', daten: 'x'.repeat(100_000) }))
      .status
  // In the second round Mia has a new kennung, so the first five signals count as old and are
  // thrown away before the next is stored. Without that the second round would fail at once.
  for (let mal = 0; mal < 2; mal++) {
    const { kennung } = await beitreten(mia, id)
    for (let i = 0; i < 5; i++) expect(await sagen(kennung)).toBe(200)
    expect(await sagen(kennung)).toBe(429)
    await mia('POST', `${an(id)}/verlassen`, { kennung })
  }
  // Only the five of the second round are left: clearing happens when a signal is sent, and none
  // was sent after Mia's last goodbye.
  expect(zustand.calls.gruppenkaesten[id]?.signale).toHaveLength(5)
})

test('who does not look for 90 seconds is out and has to join anew; a call that nobody joins ends', async () => {
  const { lea, mia, an, gruppeRufen, beitreten, hoeren, stand } = runde()
  const id = await gruppeRufen(lea)
  await beitreten(lea, id)
  await beitreten(mia, id)
  // Lea looks every 40 seconds and stays; Mia hasn't looked for 120 seconds in the end, which is
  // more than the 90 allowed.
  for (let i = 0; i < 3; i++) {
    spaeter(40_000)
    await hoeren(lea, id)
  }
  expect((await mia('GET', `${an(id)}/signale`)).status).toBe(403)
  expect((await beitreten(mia, id)).drin).toBe(2)

  // Now neither of them has looked for 100 seconds. Both are taken out, and with the last one the
  // call ends.
  spaeter(100_000)
  expect((await stand(mia, id)).status).toBe('beendet')
  // Whoever begins one joins at once: it rings nowhere for somebody who never came.
  const zweiter = await gruppeRufen(lea)
  // Nobody has joined, yet after 9 seconds the time for the first to come is still running; at 19
  // seconds it is over.
  spaeter(9000)
  expect((await stand(mia, zweiter)).status).toBe('laeuft')
  spaeter(10_000)
  expect((await stand(mia, zweiter)).status).toBe('beendet')

  // Nor for somebody whose app has gone while it rang; but one who still has to allow the microphone has time.
  const dritter = await gruppeRufen(lea)
  await beitreten(lea, dritter)
  // Lea has joined but not looked yet, so the longer limit holds for her and 20 seconds of silence
  // don't put her out.
  spaeter(20_000)
  expect((await stand(mia, dritter)).drin).toBe(1)
  // From this first look on the shorter limit holds, as she is alone in a call that still rings:
  // ten silent seconds now end it.
  await hoeren(lea, dritter)
  spaeter(10_000)
  expect((await stand(mia, dritter)).status).toBe('beendet')
})

test('a device that was out of reach does not come back once its member talks elsewhere', async () => {
  const { lea, mia, noah, an, gruppeRufen, beitreten, hoeren } = runde()
  const id = await gruppeRufen(noah)
  for (const wer of [noah, mia, lea]) await beitreten(wer, id)
  // Only Noah keeps looking, so Lea and Mia are both put out as `stumm` after 120 seconds.
  for (let i = 0; i < 3; i++) {
    spaeter(40_000)
    await hoeren(noah, id)
  }
  const status = async (wer: typeof lea) => (await wer('GET', `${an(id)}/signale`)).status
  expect([await status(lea), await status(mia)]).toEqual([403, 403])
  // The call to Jonas turns Lea's `stumm` into `weg`, which changes her answer from 403 to 404.
  // Mia, who has done nothing since, keeps 403.
  await lea('POST', '/me/chats/lea-jonas/anruf', {})
  expect([await status(lea), await status(mia)]).toEqual([404, 403])
})

test('a call of several stands in the history of all who were rung, as missed where they said nothing', async () => {
  const { lea, mia, noah, jonas, an, gruppeRufen, beitreten } = runde()
  const liste = async (wer: typeof lea) => (await wer('GET', '/me/anrufliste')).daten.anrufe
  const verpasst = async (wer: typeof lea) => (await wer('GET', '/me/posteingang/zahl')).daten.anrufe_verpasst
  const id = await gruppeRufen(lea, true)
  for (const wer of [lea, mia]) await beitreten(wer, id)
  await lea('POST', `${an(id)}/einladen`, { user_ids: ['jonas'] })
  // While it still rings for Noah, the call isn't in his history yet.
  expect(await liste(noah)).toEqual([])
  // Long enough for a duration to show, but below the 90 seconds after which Lea and Mia would be
  // out for not looking.
  spaeter(65_000)
  for (const wer of [lea, mia]) await wer('POST', `${an(id)}/verlassen`, {})

  const gruppe = { name: 'Spielabend', gruppe_id: 'abend', video: true }
  expect(await liste(lea)).toMatchObject([{ ...gruppe, richtung: 'raus', verpasst: false, dauer_s: 65 }])
  expect(await liste(mia)).toMatchObject([{ ...gruppe, richtung: 'rein', verpasst: false, dauer_s: 65 }])
  // Noah was rung and never came in, so there is no time to count for him.
  expect(await liste(noah)).toMatchObject([{ ...gruppe, richtung: 'rein', verpasst: true, dauer_s: 0 }])
  // He does not know the group, but who has added him.
  expect(await liste(jonas)).toMatchObject([{ name: 'Lea', match_id: 'lea-jonas', verpasst: true }])
  expect([await verpasst(mia), await verpasst(noah), await verpasst(jonas)]).toEqual([0, 1, 1])
  // Having seen the list clears the count of missed calls.
  await noah('POST', '/me/anrufliste/gesehen')
  expect(await verpasst(noah)).toBe(0)
})

test('a call of two becomes one of several; both find it, and who is in it is busy', async () => {
  const { lea, noah, jonas, mia, an, beitreten, notizen, chat } = runde()
  const zwei = (await lea('POST', '/me/chats/lea-noah/anruf', {})).daten.anruf_id
  const weg = `/me/anrufe/${zwei}`
  const dazu = (wer: typeof lea, ...user_ids: string[]) => wer('POST', `${weg}/gruppe`, { user_ids })
  // Jonas is a valid choice, but Noah hasn't answered yet, and only an accepted call can grow.
  expect((await dazu(lea, 'jonas')).status).toBe(409)
  await noah('POST', `${weg}/annehmen`)
  // Noah is left out as the other one in the call, and Mia because a shared group doesn't make her
  // Lea's contact.
  expect((await lea('GET', `${weg}/einladbar`)).daten.kontakte).toMatchObject([{ name: 'Jonas' }])
  expect((await dazu(lea, 'fremd')).status).toBe(403)
  // Mia has no part in this call of two, so for her it doesn't exist.
  expect((await dazu(mia, 'jonas')).status).toBe(404)
  expect((await noah('GET', `${weg}/gruppe`)).daten).toEqual({})

  const { id } = (await dazu(lea, 'jonas')).daten
  expect((await noah('GET', `${weg}/gruppe`)).daten).toEqual({ gruppenanruf_id: id })
  expect((await noah('GET', `${weg}/signale`)).daten.stand.status).toBe('beendet')
  // Noah's first notification is that of the call of two. He gets none for the new call: his entry
  // is set to ringing directly, without rufen.
  expect([notizen('jonas'), notizen('noah').slice(1)]).toMatchObject([[{ gruppenanruf_id: id }], []])
  for (const wer of [lea, noah, jonas]) await beitreten(wer, id)
  expect((await jonas('GET', `${an(id)}/signale`)).daten.stand.drin).toBe(3)

  // Jonas and Lea are both in the call, so this one is refused, and the failed try doesn't take
  // him out: he still counts below.
  expect((await jonas('POST', '/me/chats/lea-jonas/anruf', {})).status).toBe(409)
  // Whoever calls somebody else has left it.
  chat(['lea', 'mia'])
  await lea('POST', '/me/chats/lea-mia/anruf', {})
  expect((await jonas('GET', `${an(id)}/signale`)).daten.stand.drin).toBe(2)

  // With these two the last ones are out and the successor ends, so the old call can't be widened
  // again.
  for (const wer of [noah, jonas]) await wer('POST', `${an(id)}/verlassen`, {})
  expect((await dazu(lea, 'jonas')).status).toBe(409)
})

test('two of whom one has blocked the other may be in one call, out of each other’s sight', async () => {
  const { lea, mia, noah, an, chat, gruppeRufen, beitreten, hoeren, notizen } = runde()
  // The same id as in runde(), now with the members in another order.
  chat(['noah', 'mia', 'lea'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
  await mia('POST', '/me/blockieren/lea')
  const id = await gruppeRufen(lea)
  // Those who have a block between them and the caller aren't rung.
  expect(notizen('mia')).toEqual([])
  const laufender = async () => (await mia('GET', '/me/gratis-chat/gruppen/abend/anruf')).daten.laeuft
  await beitreten(lea, id)
  // Lea is in the call, but the block hides her from Mia, for whom the count is 0 and the call
  // isn't shown at all.
  expect(await laufender()).toBeUndefined()
  await beitreten(noah, id)
  // Two are in it by now, and Mia is told of Noah alone.
  expect((await laufender()).drin).toBe(1)
  const { kennung } = await beitreten(mia, id)
  const leas = await beitreten(lea, id)
  // Three are in the call; Lea's count and list both leave out Mia.
  expect([leas.drin, leas.teilnehmer.map(({ name }) => name)]).toEqual([2, ['Noah', 'Lea']])
  // Even with the right kennung the signal is dropped, so no connection between the two comes
  // about.
  await lea('POST', `${an(id)}/signal`, { an: 'mia', an_kennung: kennung, art: 'ice', daten: '{}' })
  expect((await hoeren(mia, id)).signale).toEqual([])
})

test('a link lets in contacts of whoever made it, for seven days', async () => {
  const { lea, jonas, fremd, an, beitreten, stand } = runde()
  const { link } = (await lea('POST', '/me/anruf-links', { video: true })).daten
  const id = new URL(link).searchParams.get('id') ?? ''
  // It is there, but not for everybody who has the address.
  expect((await fremd('GET', an(id))).status).toBe(403)
  spaeter(6 * 24 * 3600_000)
  expect(await beitreten(jonas, id)).toMatchObject({ drin: 1, gruppe: 'Anruf von Lea' })
  await jonas('POST', `${an(id)}/verlassen`, {})
  // Jonas was the last one out, but `bis` lies ahead, so the call is only marked as empty and
  // doesn't end.
  expect((await stand(jonas, id)).status).toBe('laeuft')
  // Eight days have passed in all, one more than the link holds. Jonas came in by the address
  // alone, so for him the call is gone, while Lea as its maker still sees that it is over.
  spaeter(2 * 24 * 3600_000)
  expect((await jonas('POST', `${an(id)}/beitreten`)).status).toBe(404)
  expect((await stand(lea, id)).status).toBe('beendet')
})

test('whoever was rung comes in for as long as they are connected with who rang them, and for that talk alone', async () => {
  const { lea, noah, jonas, mia, an, beitreten, chat, als, zustand } = runde()
  const darf = async (wer: typeof lea, id: string) => (await wer('GET', an(id))).status === 200
  const { link } = (await lea('POST', '/me/anruf-links', {})).daten
  const id = new URL(link).searchParams.get('id') ?? ''
  // This makes Ruth a contact of Jonas, who can therefore bring her in although she isn't let in
  // by Lea.
  chat(['jonas', 'ruth'])
  const ruth = als('ruth')
  await beitreten(lea, id)
  await lea('POST', `${an(id)}/einladen`, { user_ids: ['jonas', 'noah'] })
  await beitreten(jonas, id)
  // Ruth and Lea have blocked each other: she is there for him alone.
  await ruth('POST', '/me/blockieren/lea')
  await jonas('POST', `${an(id)}/einladen`, { user_ids: ['ruth'] })
  const namen = (await beitreten(ruth, id)).teilnehmer.map(({ name }) => name)
  // Ruth sees Noah, for whom it still rings, but not Lea. Mia was never rung and is no contact of
  // Lea, so the address doesn't help her.
  expect([namen.sort(), await darf(mia, id)]).toEqual([['Jonas', 'Noah', 'Ruth'], false])

  await lea('POST', '/me/blockieren/noah')
  // Once all are out, `leer` is set, and having been rung before that moment no longer lets
  // anybody in.
  for (const wer of [lea, jonas, ruth]) await wer('POST', `${an(id)}/verlassen`, {})
  await beitreten(lea, id)
  // Only the address counts now, and with it being connected with Lea: blocks keep out Noah and
  // Ruth, while Jonas remains her contact.
  expect([await darf(noah, id), await darf(ruth, id), await darf(jonas, id)]).toEqual([false, false, true])
  const laufende = async () => (await jonas('GET', '/me/gruppenanrufe')).daten.anrufe.length
  expect(await laufende()).toBe(1)
  // A friendship is put in place so that the next request has one to end, which parts the two.
  zustand.friends.freundschaften.x = { von: 'lea', an: 'jonas', gefragt: 1, seit: 1, eng: [] }
  await lea('DELETE', '/me/freundschaften/jonas')
  expect([await laufende(), await darf(jonas, id)]).toEqual([0, false])
})

test('who parts from whom they came by is out of the call for the others too', async () => {
  const { lea, mia, jonas, an, beitreten, zustand } = runde()
  const { link } = (await lea('POST', '/me/anruf-links', {})).daten
  const id = new URL(link).searchParams.get('id') ?? ''
  await beitreten(lea, id)
  await lea('POST', `${an(id)}/einladen`, { user_ids: ['jonas'] })
  await beitreten(jonas, id)
  const da = async () =>
    (await lea('GET', `${an(id)}/signale`)).daten.stand.teilnehmer.map(({ name }: { name: string }) => name)
  expect(await da()).toContain('Jonas')
  // Both ties between Lea and Jonas go: the friendships, and the chats that he is in are set to
  // rest.
  zustand.friends.freundschaften = {}
  for (const chat of Object.values(zustand.chats.chats)) if (chat.leute.includes('jonas')) chat.ruht = true
  // Mia isn't in this call and asks for something else; Jonas is gone from it without any request
  // of his own.
  await mia('GET', '/me')
  expect(await da()).toEqual(['Lea'])
})

test('a call of several that is over rings nowhere any more, at no later start either', async () => {
  const { lea, mia, noah, an, gruppeRufen, beitreten, notizen } = runde()
  const klingelt = async (seit = 0) => (await mia('GET', `/me/push/neue?seit=${seit}`)).daten
  const id = await gruppeRufen(lea)
  await beitreten(lea, id)
  const { neue, klingeln, bis } = await klingelt()
  expect(neue).toMatchObject([{ text: 'Lea ruft die Gruppe «Spielabend» an.' }])
  // What is to ring refers to the notification by its kennung.
  expect(klingeln).toEqual([neue[0].kennung])
  await lea('POST', `${an(id)}/verlassen`)
  // Asked from the very beginning or from shortly before the last answer, the phone finds nothing
  // to show or ring.
  for (const seit of [0, bis - 1000]) expect(await klingelt(seit)).toMatchObject({ neue: [], klingeln: [] })
  expect((await noah('GET', '/me/anrufliste')).daten.anrufe).toMatchObject([{ verpasst: true }])
  // The notification itself is kept in the state; it is merely no longer handed out as new.
  expect(notizen('noah')).toHaveLength(1)
})

test('calls of a locked chat say nothing of who calls', async () => {
  const { lea, chat, gruppeRufen, notizen } = runde()
  const gruppe = chat(['lea', 'mia', 'noah'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
  // Mia has locked the chat. She is still notified, but with an empty text, while Noah reads the
  // names.
  gruppe.je.mia = { gesperrt: true }
  await gruppeRufen(lea)
  expect([notizen('mia')[0]?.text, notizen('noah')[0]?.text]).toEqual([
    '',
    'Lea ruft die Gruppe «Spielabend» an.',
  ])
})

test('the call of a room is for its members alone, and a phone on the table says nothing of it', async () => {
  const { lea, mia, noah, jonas, an, chat, beitreten, notizen } = runde()
  // Two rooms with the same members and name, so that only the topic can make the difference
  // between their notifications.
  const [raum] = ['gesundheit', 'jassen'].map((thema) =>
    chat(['noah', 'mia', 'lea'], { id: `k_${thema}`, art: 'gruppe', raum: thema, name: 'Suchtfrei' }),
  )
  const rufen = async (wer: typeof lea, thema: string) =>
    (await wer('POST', `/me/gratis-chat/gruppen/${thema}/anruf`)).daten.id
  const id = await rufen(lea, 'gesundheit')
  await beitreten(lea, id)
  expect(notizen('mia')).toMatchObject([{ text: '' }])
  // Having declined, Mia can be rung again. Noah is still being rung and therefore missing from
  // the choice, as is Jonas, since a room's call offers no contacts.
  await mia('POST', `${an(id)}/ablehnen`)
  expect((await lea('GET', `${an(id)}/einladbar`)).daten.kontakte).toMatchObject([{ name: 'Mia' }])
  expect((await lea('POST', `${an(id)}/einladen`, { user_ids: ['jonas'] })).status).toBe(403)
  expect((await jonas('GET', an(id))).status).toBe(404)

  // Whoever began it is out of it with the room.
  await noah('POST', '/me/kunden-raeume/gesundheit/entfernen', { user_id: 'lea' })
  expect(raum?.leute).toEqual(['noah', 'mia'])
  // Lea began the call and was in it, but in a group's call only belonging to the group counts,
  // and she was never rung by anybody.
  for (const weg of ['', '/signale']) expect((await lea('GET', an(id) + weg)).status).toBe(404)
  expect((await lea('POST', `${an(id)}/beitreten`)).status).toBe(404)

  await rufen(lea, 'jassen')
  expect(notizen('mia').at(-1)?.text).toBe('Lea ruft die Gruppe «Suchtfrei» an.')
})
