/*
 * Follows planned calls from the making to the reminder, the calling off and the quiet end when
 * people part. The clock is moved in minutes, and a request through `liste` then makes the back
 * end catch up. What members were told is read from the stored notices, word for word, because the
 * wording decides whether a name is given away.
 */
import { probe } from '../probe'
import { uhrUm } from '../tage'
import { jetzt, uhrStellen } from '../uhr'

afterEach(() => uhrStellen(0))

const MINUTE = 60_000
/**
 * Moves add up: 50 and then 71 minutes make 121. Fractions are allowed.
 */
const spaeter = (minuten: number) => uhrStellen(jetzt() - Date.now() + minuten * MINUTE)
/**
 * Counts from the moved clock, so a start stays in the future after a move.
 */
const in_ = (minuten: number) => new Date(jetzt() + minuten * MINUTE).toISOString()

/**
 * Lea and Mia are friends, while Noah shares only the group with them. The group's chat is
 * `k_abend`, but requests name it `abend`.
 */
function freunde() {
  const hier = probe()
  const [lea, mia, noah] = [hier.als('lea'), hier.als('mia'), hier.als('noah')]
  hier.zustand.friends.freundschaften.eine = { von: 'lea', an: 'mia', gefragt: 1, seit: 2, eng: [] }
  hier.chat(['lea', 'mia', 'noah'], { id: 'k_abend', art: 'gruppe', name: 'Spielabend' })
  const liste = async (wer: typeof lea) => (await wer('GET', '/me/anrufe-geplant')).daten.geplant
  // Reads the state without a request, so it brings nothing about; something has to be asked first
  // for due notices to be there.
  const gehoert = (wer: string) =>
    Object.values(hier.zustand.mitteilungen)
      .filter(({ an }) => an === wer)
      .map(({ text }) => text)
  return { ...hier, lea, mia, noah, liste, gehoert }
}

test('all involved see a planned call, are reminded, and can begin near its start', async () => {
  const { lea, mia, noah, liste, gehoert } = freunde()
  // Taken before the clock moves, as the reminder names the time of the start and not the time
  // left.
  const beginn = jetzt() + 60 * MINUTE
  await lea('POST', '/me/anrufe-geplant', { art: 'freund', ziel: 'mia', start: in_(60), notiz: ' Ferien ' })
  await lea('POST', '/me/anrufe-geplant', { art: 'gruppe', ziel: 'abend', start: in_(600), video: true })
  expect(await liste(mia)).toMatchObject([
    { name: 'Lea', user_id: 'lea', von_mir: false, von_name: 'Lea', notiz: 'Ferien', jetzt: false },
    { name: 'Spielabend', gruppe_id: 'abend', video: true },
  ])
  expect(await liste(lea)).toMatchObject([{ name: 'Mia', von_mir: true }, { von_mir: true }])
  expect(await liste(noah)).toHaveLength(1)

  // Ten minutes remain before the first call, just enough for it to be open and for its reminder.
  // The group's call is hours away, so Noah hears nothing.
  spaeter(50)
  expect(await liste(mia)).toMatchObject([{ jetzt: true }, { jetzt: false }])
  expect([gehoert('lea'), gehoert('mia'), gehoert('noah')]).toEqual([
    [`Um ${uhrUm(beginn)}: dein geplanter Anruf mit Mia.`],
    [`Um ${uhrUm(beginn)}: dein geplanter Anruf mit Lea.`],
    [],
  ])
  // At 121 minutes the first call is 61 past its start, one more than the hour allowed to
  // latecomers, and drops out.
  spaeter(71)
  expect(await liste(mia)).toHaveLength(1)
})

test('only who has planned it calls it off, and the others hear of it', async () => {
  const { lea, mia, liste, gehoert } = freunde()
  await lea('POST', '/me/anrufe-geplant', { art: 'gruppe', ziel: 'abend', start: in_(600) })
  const [{ id }] = await liste(mia)
  // Mia takes part and sees the call, yet gets the same 404 as for one that doesn't exist.
  expect((await mia('DELETE', `/me/anrufe-geplant/${id}`)).status).toBe(404)
  await lea('DELETE', `/me/anrufe-geplant/${id}`)
  expect(await liste(mia)).toEqual([])
  expect([gehoert('mia'), gehoert('lea')]).toEqual([['Lea hat den geplanten Anruf abgesagt.'], []])
})

test('who asks for deletion has a day to think better of it; a call before then is off at once, and the other hears so', async () => {
  const { als, lea, mia, liste, gehoert } = freunde()
  // The starts are one hour and three days away, one on either side of the day that a deletion
  // leaves open.
  for (const tage of [1 / 24, 3])
    await lea('POST', '/me/anrufe-geplant', { art: 'freund', ziel: 'mia', start: in_(tage * 1440) })
  await lea('POST', '/me/loeschung', {})
  expect(await liste(mia)).toHaveLength(1)
  expect(gehoert('mia')).toEqual(['Ein geplanter Anruf ist abgesagt.'])
  await als('lea')('DELETE', '/me/loeschung')
  // After 25 hours the remaining call still stands, since the deletion was withdrawn.
  spaeter(1500)
  expect(await liste(mia)).toHaveLength(1)
  await als('lea')('POST', '/me/loeschung', {})
  // The second request came with 47 hours left before the call, so it stayed at first. A day and a
  // minute later the deletion can't be undone in time, and Mia hears of it although the start is
  // still ahead.
  spaeter(1441)
  expect([await liste(mia), gehoert('mia')]).toMatchObject([[], { length: 2 }])
})

test('a locked chat is named neither by its planned calls nor by their reminders', async () => {
  const { lea, mia, chat, liste, gehoert } = freunde()
  // The lock is set for Mia only, so Lea goes on seeing the call.
  chat(['lea', 'mia']).je.mia = { gesperrt: true }
  await lea('POST', '/me/anrufe-geplant', { art: 'freund', ziel: 'mia', start: in_(60) })
  expect(await liste(mia)).toEqual([])
  spaeter(55)
  // Asking for the list also sends the reminder that has fallen due five minutes before the start.
  const [{ id }] = await liste(lea)
  await lea('DELETE', `/me/anrufe-geplant/${id}`)
  expect(gehoert('mia')).toEqual(['Gleich beginnt ein geplanter Anruf.', 'Ein geplanter Anruf ist abgesagt.'])
})

// The first two fail on the time before anybody is looked up. The last two have a good time and
// fail on the person or the group.
test.each([
  ['a time that is over', { art: 'freund', ziel: 'mia', start: in_(-1) }, 400],
  ['no time', { art: 'freund', ziel: 'mia', start: 'bald' }, 400],
  ['somebody who is no friend', { art: 'freund', ziel: 'noah', start: in_(60) }, 403],
  ['a group of others', { art: 'gruppe', ziel: 'fremde', start: in_(60) }, 404],
])('no call is planned with %s', async (_, plan, status) => {
  const { lea } = freunde()
  expect((await lea('POST', '/me/anrufe-geplant', plan)).status).toBe(status)
})

test.each([
  ['the end of a friendship', 'freund', 'mia', 'DELETE', '/me/freundschaften/lea'],
  ['a block', 'freund', 'mia', 'POST', '/me/blockieren/lea'],
  ['the planner’s leave of the group', 'gruppe', 'abend', 'POST', '/me/kunden-raeume/abend/verlassen'],
])(
  'after %s nobody waits for a planned call, and neither learns who has parted',
  async (_, art, ziel, method, weg) => {
    const { lea, mia, liste, gehoert } = freunde()
    await lea('POST', '/me/anrufe-geplant', { art, ziel, start: in_(60) })
    // In the group the planner herself must go; between friends it is the other one who parts.
    await (art === 'gruppe' ? lea : mia)(method, weg)
    expect([await liste(lea), await liste(mia)]).toEqual([[], []])
    // Both read the same words, even the one who acted, so the notice doesn't say who it was.
    for (const wer of ['lea', 'mia']) expect(gehoert(wer)).toContain('Ein geplanter Anruf ist abgesagt.')
  },
)

test('a reminder comes to the second, and a group hears at once that nobody is left to talk with', async () => {
  const { als, lea, chat, liste, gehoert } = freunde()
  chat(['lea', 'ruth'], { id: 'k_zwei', art: 'gruppe', name: 'Zu zweit' })
  // Eleven minutes ahead, the reminder falls due after one. At 54 seconds there is none yet; after
  // the next move there is.
  await lea('POST', '/me/anrufe-geplant', { art: 'freund', ziel: 'mia', start: in_(11) })
  await lea('POST', '/me/anrufe-geplant', { art: 'gruppe', ziel: 'zwei', start: in_(600) })
  expect(await liste(lea)).toHaveLength(2)
  spaeter(0.9)
  await liste(lea)
  expect(gehoert('mia')).toEqual([])
  spaeter(1.01)
  await liste(lea)
  expect(gehoert('mia')).toHaveLength(1)
  // With Ruth gone by the start, Lea would be alone in the group of two, so that plan falls away
  // and the one with Mia stays.
  await als('ruth')('POST', '/me/loeschung', {})
  expect(await liste(lea)).toHaveLength(1)
  expect(gehoert('lea')).toContain('Ein geplanter Anruf ist abgesagt.')
})
