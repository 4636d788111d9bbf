/*
 * Plays calls between members against a back end set up by `probe`, mostly through the routes a
 * device would use. A test sets up its members with `drei`, lets one ring another, and then asks
 * both sides what they see, since the same call reads differently for caller and callee. Time is
 * moved instead of waited for, and the next request brings about what has fallen due, so a move of
 * the clock is followed by a request before anything is expected. Where no route leads to a state,
 * such as a dormant chat, the tests write it into the state directly.
 */
import type { Anrufeintrag, Signale } from '../../src/calls/typen'
import type { ChatZeile } from '../../src/chats/zeile/typen'
import { probe } from '../probe'
import { jetzt, uhrStellen } from '../uhr'

// The moved clock is shared by the tests, so it goes back to real time after each; otherwise the
// next would start with the offset of the last.
afterEach(() => uhrStellen(0))

/**
 * Three members with a chat for each pair. The chat's id joins the names in the order given, so
 * `['lea', 'noah']` is reached as `lea-noah`. Only that chat is a match, which the selfie test
 * relies on.
 */
function drei() {
  const hier = probe()
  hier.chat(['lea', 'noah'], { art: 'match' })
  hier.chat(['mia', 'noah'])
  hier.chat(['mia', 'lea'])
  const [lea, noah, mia] = [hier.als('lea'), hier.als('noah'), hier.als('mia')]
  const liste = async (wer: typeof lea): Promise<Anrufeintrag[]> =>
    (await wer('GET', '/me/anrufliste')).daten.anrufe
  const klingelt = async (wer: typeof lea): Promise<string[]> =>
    (await wer('GET', '/me/anrufe')).daten.anrufe.map(({ anruf_id }: { anruf_id: string }) => anruf_id)
  // Reading has effects: it shows the back end that this side is still there, and `nach` lets it
  // throw away the other side's signals up to that number.
  const signale = async (wer: typeof lea, id: string, nach = 0): Promise<Signale> =>
    (await wer('GET', `/me/anrufe/${id}/signale?nach=${nach}`)).daten
  // A refused call carries no `anruf_id`, so this gives undefined then instead of failing.
  const rufen = async (wer: typeof lea, chat: string, video = false): Promise<string> =>
    (await wer('POST', `/me/chats/${chat}/anruf`, { video })).daten.anruf_id
  return { ...hier, lea, noah, mia, liste, klingelt, signale, rufen }
}

/** Moves the clock; what is due by then happens with the next call. */
const spaeter = (ms: number) => uhrStellen(jetzt() - Date.now() + ms)

test('one calls, the other accepts, both hear each other, and the call stands in both histories and in the chat', async () => {
  const { lea, noah, mia, liste, klingelt, signale, rufen } = drei()
  const id = await rufen(lea, 'lea-noah', true)
  const an = `/me/anrufe/${id}`
  await lea('POST', `${an}/signal`, { art: 'angebot', daten: '{"sdp":"a\\r\\n"}' })
  expect((await noah('GET', '/me/anrufe')).daten.anrufe).toMatchObject([
    { anruf_id: id, name: 'Lea', von: 'lea', video: true, match_id: 'lea-noah' },
  ])
  // Until they accept they have no part in it, and nobody else ever has.
  expect((await noah('POST', `${an}/signal`, { art: 'ice', daten: '{}' })).status).toBe(403)
  // The signal route reads its body before it looks up the call, so a body goes along here. A
  // stranger gets 404, not the 403 of the one being rung, and so doesn't learn that the call
  // exists.
  for (const weg of ['annehmen', 'beenden', 'signal']) {
    expect((await mia('POST', `${an}/${weg}`, { art: 'ende', daten: '{}' })).status).toBe(404)
  }
  expect((await mia('GET', `${an}/signale`)).status).toBe(404)
  // The caller is part of the call but not the one rung, and gets the same 404 as a stranger.
  expect((await lea('POST', `${an}/annehmen`)).status).toBe(404)

  expect((await noah('POST', `${an}/annehmen`)).daten).toMatchObject({ video: true, name: 'Lea', von: 'lea' })
  expect((await noah('POST', `${an}/annehmen`)).status).toBe(409)
  expect(await klingelt(noah)).toEqual([])
  const { stand, signale: bisher } = await signale(noah, id)
  expect(stand.status).toBe('angenommen')
  // The offer was sent while it still rang and has waited for Noah. The comparison is exact, so it
  // also shows that the sender isn't part of the reply.
  expect(bisher).toEqual([{ id: expect.any(Number), art: 'angebot', daten: '{"sdp":"a\\r\\n"}' }])
  await noah('POST', `${an}/signal`, { art: 'antwort', daten: '{}' })
  // The offer is dropped by its own number, and Noah's answer isn't handed back to him, so nothing
  // is left for him.
  expect((await signale(noah, id, bisher[0]?.id)).signale).toEqual([])
  expect((await signale(lea, id)).signale).toMatchObject([{ art: 'antwort' }])

  // Nobody asks for signals in these 65 seconds. That is less than the 90 of `STUMM_MS`, so the
  // call ends by Noah's hand and lasts the full 65.
  spaeter(65_000)
  await noah('POST', `${an}/beenden`)
  expect((await signale(lea, id)).stand.status).toBe('beendet')
  expect(await liste(lea)).toMatchObject([
    { richtung: 'raus', verpasst: false, dauer_s: 65, user_id: 'noah' },
  ])
  expect(await liste(noah)).toMatchObject([{ richtung: 'rein', verpasst: false, dauer_s: 65, name: 'Lea' }])
  expect((await noah('GET', '/me/chats/lea-noah')).daten.anrufe).toMatchObject([
    { id, richtung: 'rein', status: 'beendet', video: true, dauer_s: 65 },
  ])
  // Deleting the chat clears the calls in it for Noah alone; Lea keeps hers.
  await noah('DELETE', '/me/chats/lea-noah')
  expect((await noah('GET', '/me/chats/lea-noah')).daten.anrufe).toEqual([])
  expect((await lea('GET', '/me/chats/lea-noah')).daten.anrufe).toHaveLength(1)
})

test('signals wait until the other side has them, a reply may be lost, and nobody fills a call with them', async () => {
  const { lea, noah, signale, rufen, zustand } = drei()
  const id = await rufen(lea, 'lea-noah')
  await noah('POST', `/me/anrufe/${id}/annehmen`)
  const sagen = async (daten: string) =>
    (await lea('POST', `/me/anrufe/${id}/signal`, { art: 'ice', daten })).status
  const gelesen = async (nach?: number) => (await signale(noah, id, nach)).signale.map(({ daten }) => daten)
  for (const wort of ['eins', 'zwei']) await sagen(wort)
  const [erstes, zweites] = (await signale(noah, id)).signale
  // Asked twice with the same number, the back end gives the same answer, as a device needs whose
  // first reply was lost. Only a higher `nach` removes `zwei`.
  expect(await gelesen(erstes?.id)).toEqual(['zwei'])
  expect(await gelesen(erstes?.id)).toEqual(['zwei'])
  expect(await gelesen(zweites?.id)).toEqual([])
  expect(zustand.calls.kaesten[id]?.signale).toEqual([])

  const lang = 'x'.repeat(100_000)
  const antworten: number[] = []
  for (let i = 0; i < 8; i++) antworten.push(await sagen(lang))
  // Nothing is read between these eight, so they pile up: five of 100,000 characters fit, and from
  // the sixth on the sender is turned away.
  expect(antworten).toEqual([200, 200, 200, 200, 200, 429, 429, 429])
  const letztes = (await signale(noah, id, zweites?.id)).signale.at(-1)
  // The clock is put back, and what comes next is still the newest.
  spaeter(-60_000)
  expect(await gelesen(letztes?.id)).toEqual([])
  expect(await sagen('drei')).toBe(200)
  // The box was emptied before and the clock stands a minute earlier, yet `drei` must get a number
  // above the last one read. A number taken from the clock alone would lie below `nach`, and the
  // signal would be thrown away unread.
  expect(await gelesen(letztes?.id)).toEqual(['drei'])
})

// Each row names the end, the status it leaves, whether the callee has missed the call, and the
// deed. The 46 seconds lie beyond both the 45 of `KLINGELT_MS` and the 10 of `RUFT_MS`.
test.each([
  ['nobody answers', 'verpasst', true, async () => spaeter(46_000)],
  ['the caller gives up', 'verpasst', true, ({ lea }, an) => lea('POST', `${an}/beenden`)],
  ['the other declines', 'abgelehnt', false, ({ noah }, an) => noah('POST', `${an}/ablehnen`)],
] as [
  string,
  string,
  boolean,
  (hier: Pick<ReturnType<typeof drei>, 'lea' | 'noah'>, an: string) => Promise<unknown>,
][])('a call that rings until %s', async (_, status, verpasst, tat) => {
  const hier = drei()
  const { lea, noah, liste, klingelt, signale, rufen } = hier
  const id = await rufen(lea, 'lea-noah')
  await tat(hier, `/me/anrufe/${id}`)
  expect((await signale(lea, id)).stand.status).toBe(status)
  expect(await klingelt(noah)).toEqual([])
  // Missed is a matter of the one who was rung; the caller's entry says false however the call
  // ended.
  expect([(await liste(noah))[0]?.verpasst, (await liste(lea))[0]?.verpasst]).toEqual([verpasst, false])

  const zahl = async () => (await noah('GET', '/me/posteingang/zahl')).daten
  // A missed call counts in the badge too, and looking at the list takes it out of both.
  expect(await zahl()).toMatchObject({ anrufe_verpasst: verpasst ? 1 : 0, badge: verpasst ? 1 : 0 })
  await noah('POST', '/me/anrufliste/gesehen')
  expect(await zahl()).toMatchObject({ anrufe_verpasst: 0, badge: 0 })
})

test('a call whose caller never comes to it, or goes without a word, ends within seconds', async () => {
  const { lea, noah, klingelt, signale, rufen, liste } = drei()
  // Lea doesn't ask for signals after this, so nothing shows that she is at her call. Ten seconds
  // later it no longer rings and counts as missed.
  await rufen(lea, 'lea-noah')
  expect(await klingelt(noah)).toHaveLength(1)
  spaeter(10_000)
  expect(await klingelt(noah)).toEqual([])
  expect((await liste(noah))[0]?.verpasst).toBe(true)

  const zweiter = await rufen(lea, 'lea-noah')
  spaeter(8000)
  await signale(lea, zweiter)
  spaeter(8000)
  // Sixteen seconds after it began it still rings, because Lea asked at eight and the ten seconds
  // run from her last look.
  expect(await klingelt(noah)).toEqual([zweiter])
  await noah('POST', `/me/anrufe/${zweiter}/annehmen`)
  // Once they talk, a gap in the line is none.
  spaeter(60_000)
  expect((await signale(noah, zweiter)).stand.status).toBe('angenommen')

  // This time Lea never asks at all. Accepting doesn't help: ten seconds later the call is over,
  // while the one before, in which she had been heard from, outlived a gap of a minute.
  const dritter = await rufen(lea, 'lea-noah')
  await noah('POST', `/me/anrufe/${dritter}/annehmen`)
  spaeter(10_000)
  expect((await signale(noah, dritter)).stand.status).toBe('beendet')
})

test('of two who call each other at the same moment the second finds the first, and nobody has missed a call', async () => {
  const { lea, noah, klingelt, liste, rufen } = drei()
  const id = await rufen(lea, 'lea-noah')
  expect((await noah('POST', '/me/chats/lea-noah/anruf', {})).status).toBe(409)
  expect(await klingelt(noah)).toEqual([id])
  // A call that still rings stands in neither list, and Noah's refused attempt has left no entry
  // either.
  expect([...(await liste(lea)), ...(await liste(noah))]).toEqual([])
  expect((await noah('POST', `/me/anrufe/${id}/annehmen`)).status).toBe(200)
})

test.each<[string, string, string]>([
  ['a block', 'POST', '/me/blockieren/lea'],
  ['the end of what they had', 'DELETE', '/me/matches/lea-noah'],
  ['a deletion asked for', 'POST', '/me/loeschung'],
])('%s ends the call between the two at once, and lets none ring on', async (_, art, weg) => {
  const { als, lea, noah, rufen, signale } = drei()
  const id = await rufen(lea, 'lea-noah')
  await noah('POST', `/me/anrufe/${id}/annehmen`)
  expect((await als('noah')(art, weg, {})).status).toBe(200)
  expect((await signale(lea, id)).stand.status).toBe('beendet')

  // The second half needs a state of its own, as the two have parted in the first. Here Noah is
  // the caller and also the one who parts.
  const zweites = drei()
  const klingelnd = await zweites.rufen(zweites.noah, 'lea-noah')
  await zweites.als('noah')(art, weg, {})
  expect(await zweites.klingelt(zweites.lea)).toEqual([])
  // The list of ringing calls leaves out blocked callers anyway, so its being empty proves little
  // after a block. The 409 shows that the call itself has ended.
  expect((await zweites.lea('POST', `/me/anrufe/${klingelnd}/annehmen`)).status).toBe(409)
})

test('busy is who talks or rings somebody; a second call waits behind the first, until one is accepted', async () => {
  const { lea, noah, mia, liste, klingelt, signale, rufen } = drei()
  const leas = await rufen(lea, 'lea-noah')
  const mias = await rufen(mia, 'mia-noah')
  expect(await klingelt(noah)).toEqual([leas, mias])
  // Lea is ringing somebody herself.
  expect((await mia('POST', '/me/chats/mia-lea/anruf', { video: false })).status).toBe(409)
  // Mia's refused attempt to reach Lea must not cost her the call that is already ringing at
  // Noah's.
  expect(await klingelt(noah)).toEqual([leas, mias])

  await noah('POST', `/me/anrufe/${leas}/annehmen`)
  expect((await signale(mia, mias)).stand.status).toBe('besetzt')
  expect((await mia('POST', '/me/chats/mia-noah/anruf', {})).status).toBe(409)
  // One is Mia's waiting call, which ended as busy, the other her attempt while Noah was talking.
  // That one was refused with 409 and is still listed as missed.
  expect((await liste(noah)).filter(({ verpasst }) => verpasst)).toHaveLength(2)

  // Lea's window was lost: she calls again, and no old call is in the way.
  const neu = await rufen(lea, 'lea-noah')
  expect(await klingelt(noah)).toEqual([neu])
  expect((await signale(noah, leas)).stand.status).toBe('beendet')
})

test('whoever is behind the lock is named neither in the list of calls nor by its number', async () => {
  const { lea, noah, liste, rufen } = drei()
  const id = await rufen(lea, 'lea-noah')
  await lea('POST', `/me/anrufe/${id}/beenden`)
  expect(await liste(noah)).toHaveLength(1)
  // The lock is Noah's own, so the call vanishes from his list and count while Lea's list keeps
  // it.
  await noah('POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true })
  expect(await liste(noah)).toEqual([])
  expect((await noah('GET', '/me/posteingang/zahl')).daten).toMatchObject({ anrufe_verpasst: 0, badge: 0 })
  expect(await liste(lea)).toHaveLength(1)
})

test('a side that is out of reach for 90 seconds has left', async () => {
  const { lea, noah, signale, rufen } = drei()
  const id = await rufen(lea, 'lea-noah')
  await noah('POST', `/me/anrufe/${id}/annehmen`)
  // Noah asks at 0, 40, 80 and 120 seconds, Lea at 0 and 40. At 120 she has been silent for 80 and
  // still counts as there; at 160 it is 120, and the call is over.
  for (let i = 0; i < 4; i++) {
    await signale(noah, id)
    if (i < 2) await signale(lea, id)
    spaeter(40_000)
  }
  expect((await signale(noah, id)).stand.status).toBe('beendet')
})

test('whoever locks a device out ends the call on it, and no other', async () => {
  const { lea, noah, als, signale, rufen } = drei()
  const laptop = als('lea')
  // Signs out one of Lea's other devices, counted by its place in the list without the one that
  // asks.
  const aussperren = async (nr: number) => {
    const andere = (await lea('GET', '/me/sessions')).daten.filter(({ diese }: { diese: boolean }) => !diese)
    await lea('DELETE', `/me/sessions/${andere.at(nr).id}`)
    // What has fallen due is done with the next call.
    spaeter(1000)
  }
  const reden = async (wer: typeof lea) => {
    const id = await rufen(wer, 'lea-noah')
    await noah('POST', `/me/anrufe/${id}/annehmen`)
    // The back end learns from this request which device a side talks on. Without it, signing a
    // device out couldn't be tied to the call.
    for (const einer of [wer, noah]) await signale(einer, id)
    return id
  }
  const ihrer = await reden(lea)
  als('lea')
  // The device signed out here has to be the third one, just added, because the laptop must still
  // be able to call afterwards.
  await aussperren(0)
  expect((await signale(noah, ihrer)).stand.status).toBe('angenommen')
  const fremder = await reden(laptop)
  await aussperren(0)
  expect((await signale(noah, fremder)).stand.status).toBe('beendet')
})

test('only who may write to each other may call each other', async () => {
  const { als, lea, mia, chat, liste, rufen, zustand } = drei()
  als('samuel')
  expect((await lea('POST', '/me/freundschaften/samuel/anruf', {})).status).toBe(403)
  // A chat exists now but is dormant, which is still a 403. A chat between others, as below, is a
  // 404.
  chat(['lea', 'samuel'], { ruht: true })
  expect((await lea('POST', '/me/chats/lea-samuel/anruf', {})).status).toBe(403)
  expect((await lea('POST', '/me/chats/mia-noah/anruf', {})).status).toBe(404)
  // Nor is the way back offered in the list of calls.
  await lea('POST', `/me/anrufe/${await rufen(mia, 'mia-lea')}/ablehnen`)
  expect(await liste(lea)).toMatchObject([{ beendet: false }])
  // Were the id wrong, this would write into a throwaway object and the next expectation would
  // fail.
  Object.assign(zustand.chats.chats['mia-lea'] ?? {}, { ruht: true })
  expect(await liste(lea)).toMatchObject([{ user_id: 'mia', beendet: true }])
  await als('noah')('POST', '/me/blockieren/lea')
  expect((await lea('POST', '/me/chats/lea-noah/anruf', {})).status).toBe(404)
})

test('before their selfie a member learns whom they can call, and so does the list of calls', async () => {
  const { lea, mia, noah, liste, mitglied, rufen } = drei()
  // Declining leaves an entry in Lea's list, on which the selfie hint can be checked later.
  await lea('POST', `/me/anrufe/${await rufen(noah, 'lea-noah')}/ablehnen`)
  Object.assign(mitglied('lea').konto, { selfie_verifiziert: false })
  expect(await rufen(lea, 'lea-noah')).toBeUndefined()
  expect(await liste(lea)).toMatchObject([{ user_id: 'noah', erst_selfie: true }])
  const { chats } = (await lea('GET', '/me/posteingang')).daten
  const gesperrt = chats.map(({ user_id, erst_selfie }: ChatZeile) => [user_id, erst_selfie])
  // Only the chat from a match asks for the selfie first; the plain one with Mia doesn't.
  expect(Object.fromEntries(gesperrt)).toEqual({ noah: true, mia: false })
  expect((await lea('GET', '/me/kontakt/noah')).daten).toMatchObject({
    erst_selfie: true,
    darf: { chat: true, anruf: false, video: false },
  })
  expect((await mia('GET', '/me/kontakt/lea')).daten).toMatchObject({
    erst_selfie: false,
    darf: { anruf: true },
  })
})
