/*
 * Puts the outbox through dead lines, refusals, restarts, second windows and changes of account.
 * `gegenueber` plays the back end: `leitung.wie` decides how a try ends, and `da` lists the ids
 * that have arrived. Outboxes from the same `fenster` share that back end and, under the same
 * account, the entries kept in the mocked storage, so a further one can play a restart or another
 * window. Time is fake: a pause passes when a test moves the clock.
 */
import { type Verwahrt, verwahren, verwahrteTexte } from '@/platform/speicher/verwahrung'
import { ApiFehler } from '../daten/ApiFehler'
import { fachGeben, kontofach } from '../konto/kontofach'
import type { Auftrag, Eintrag, Versuch } from './auftrag'
import { neuerAusgang } from './neuerAusgang'

jest.mock('@/platform/speicher/verwahrung')

const kaputt = new ApiFehler(0, 'Keine Verbindung')
let lauf = 0

/** A back end, reached by a line that each test cuts; it keeps what arrives under its name, once. */
function gegenueber() {
  const da: string[] = []
  const leitung = {
    // Tests replace this to choose how a try ends. An error is thrown before anything arrives,
    // 'stumm' fails after the arrival, and 'langsam' hangs until the try is aborted.
    wie: (_eintrag: Eintrag): 'gut' | 'stumm' | 'langsam' | Error => 'gut',
    versuche: 0,
    token: '',
  }
  const schicken = async (eintrag: Eintrag, { token, abbruch }: Versuch) => {
    leitung.versuche++
    leitung.token = token
    const wie = leitung.wie(eintrag)
    if (wie instanceof Error) throw wie
    // Half of it is there, and the other half comes only if nobody ends it.
    if (wie === 'langsam')
      await new Promise((_, beendet) => abbruch.signal.addEventListener('abort', beendet))
    await null
    // The id is the name of the entry, so a second try succeeds without a second arrival.
    if (!da.includes(eintrag.id)) da.push(eintrag.id)
    // It has arrived, and nobody hears so.
    if (wie === 'stumm') throw kaputt
    return eintrag.id
  }
  // As names count here, `klaeren` lets these entries leave without looking for similar records.
  const namen = { erreichen: async () => undefined, zaehltNamen: async () => true, gleiche: async () => [] }
  return { da, leitung, fenster: () => neuerAusgang({ schicken, ...namen }) }
}

const auftrag = (id: string, reihe = 'chat', mehr: Partial<Auftrag> = {}): Auftrag => ({
  id,
  reihe,
  ruf: { weg: '/a' },
  bild: id,
  ...mehr,
})
/**
 * Runs what is due now and lets no pause pass, so whatever happens within it did not wait for a
 * timer.
 */
const ruhe = () => jest.advanceTimersByTimeAsync(0)
/**
 * `alle` can also hold entries that have arrived and wait for their reply to be seen; these are
 * left out.
 */
const offen = (ausgang: ReturnType<typeof neuerAusgang>) =>
  ausgang
    .alle()
    .filter(({ angekommen }) => !angekommen)
    .map(({ id }) => id)

let token = ''
beforeEach(() => {
  jest.useFakeTimers()
  // Entries are kept by account, so a token of its own keeps a test clear of what others left
  // behind.
  token = `geheim ${lauf++}`
})
afterEach(() => jest.useRealTimers())

test('a dead line holds its row up until it is back, and order and names last', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  leitung.wie = () => kaputt
  for (const id of ['a', 'b', 'c']) ausgang.dazu(auftrag(id))
  await jest.advanceTimersByTimeAsync(60_000)
  expect(offen(ausgang)).toEqual(['a', 'b', 'c'])
  // The pauses grow: a minute takes seven tries, and all of them are the first entry's.
  expect(leitung.versuche).toBe(7)
  expect(ausgang.alle().map(({ versuche }) => versuche)).toEqual([7, undefined, undefined])

  leitung.wie = () => 'gut'
  // `ruhe` moves no clock, so without this call the first entry would still sit out its pause.
  ausgang.wecken()
  await ruhe()
  expect(da).toEqual(['a', 'b', 'c'])
  expect(offen(ausgang)).toEqual([])
})

test('words do not wait for a file of the same chat, and files keep their order', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  // Only entries with a file meet the 429: the files are held up while the words in the same
  // `reihe` go through.
  leitung.wie = ({ ruf }) => (ruf.datei ? new ApiFehler(429, 'Das war etwas viel auf einmal.') : 'gut')
  const datei = { uri: 'blob:1', name: 'a.mp4', typ: 'video/mp4' }
  ausgang.dazu(auftrag('film', 'chat', { ruf: { weg: '/a', datei } }))
  ausgang.dazu(auftrag('bild', 'chat', { ruf: { weg: '/a', datei } }))
  for (const id of ['a', 'b']) ausgang.dazu(auftrag(id))
  await ruhe()
  expect(da).toEqual(['a', 'b'])
  leitung.wie = () => 'gut'
  ausgang.wecken()
  await ruhe()
  expect(da).toEqual(['a', 'b', 'film', 'bild'])
})

test('what the back end refuses waits for the member, and lets the next one pass', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  // A 403 is an answer and no dead line: the entry keeps its message in `fehler` and no longer
  // blocks its row.
  leitung.wie = ({ id }) => (id === 'a' ? new ApiFehler(403, 'Beendet.') : 'gut')
  ausgang.dazu(auftrag('a'))
  ausgang.dazu(auftrag('b'))
  await ruhe()
  expect(da).toEqual(['b'])
  expect(ausgang.alle()[0]).toMatchObject({ id: 'a', fehler: 'Beendet.' })

  // So it does after the end of the app.
  const wieder = fenster()
  // Awaited, because the entries have to come from the device before `alle` can show them.
  await wieder.fuer(token)
  expect(wieder.alle()).toMatchObject([{ id: 'a', fehler: 'Beendet.', bild: 'a' }])
  leitung.wie = () => 'gut'
  wieder.nochmal('a')
  await ruhe()
  expect(da).toEqual(['b', 'a'])
})

// Both a 429 and a 500 lead to another try by themselves. A 500 that does not go away ends after
// six, and its message then waits for the member.
test.each([
  [429, 'gut', 2],
  [500, 'gut', 2],
  [500, 'schlecht', 6],
])('after a %i that then goes %s the back end has had %i tries', async (status, danach, versuche) => {
  const { leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  // The counter goes up before this is asked, so it is 1 on the first try, which fails, and 2 on
  // the next, which may succeed.
  leitung.wie = () =>
    danach === 'gut' && leitung.versuche > 1 ? 'gut' : new ApiFehler(status, 'Gerade nicht.')
  ausgang.dazu(auftrag('a'))
  await jest.advanceTimersByTimeAsync(300_000)
  expect(leitung.versuche).toBe(versuche)
  expect(ausgang.alle().map(({ fehler }) => fehler)).toEqual(danach === 'gut' ? [] : ['Gerade nicht.'])
})

test('a lost reply, then the end of the app: it arrives once, with its file', async () => {
  const { da, leitung, fenster } = gegenueber()
  const erster = fenster()
  erster.fuer(token)
  leitung.wie = () => 'stumm'
  const datei = { uri: 'blob:1', name: 'a.jpg', typ: 'image/jpeg' }
  erster.dazu(auftrag('a', 'fotos', { ruf: { weg: '/a', datei } }))
  await ruhe()
  // Signing out stops this outbox as the end of the app would, and leaves the entry on the device.
  erster.fuer('')

  const gesehen: Eintrag[] = []
  leitung.wie = (eintrag) => {
    gesehen.push(eintrag)
    return 'gut'
  }
  const zweiter = fenster()
  zweiter.fuer(token)
  await ruhe()
  expect(da).toEqual(['a'])
  // The file now comes from the copy on the device: a `blob:` address does not outlive the page
  // that made it.
  expect(gesehen).toMatchObject([{ id: 'a', ruf: { datei: { ...datei, uri: 'verwahrt:blob:1' } } }])
  const dritter = fenster()
  await dritter.fuer(token)
  expect(dritter.alle()).toEqual([])
})

test('two windows send each entry once, and both show what waits', async () => {
  const { leitung, fenster } = gegenueber()
  const [eins, zwei] = [fenster(), fenster()]
  await Promise.all([eins.fuer(token), zwei.fuer(token)])
  leitung.wie = () => kaputt
  eins.dazu(auftrag('a'))
  zwei.dazu(auftrag('b', 'anderer chat'))
  await ruhe()
  expect([offen(eins), offen(zwei)]).toEqual([
    ['a', 'b'],
    ['a', 'b'],
  ])
  leitung.wie = () => 'gut'
  // Counts afresh from here: two windows that both know two entries must make two tries, not four.
  leitung.versuche = 0
  eins.wecken()
  zwei.wecken()
  await ruhe()
  expect(leitung.versuche).toBe(2)
  expect([offen(eins), offen(zwei)]).toEqual([[], []])
})

test('an entry leaves with the token of its author alone, and waits while somebody else is signed in', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  leitung.wie = () => kaputt
  ausgang.dazu(auftrag('a'))
  await ruhe()
  leitung.wie = () => 'gut'
  ausgang.fuer('anderes Konto')
  ausgang.dazu(auftrag('b'))
  // Time enough for several tries, none of which may take 'a' along under the other account's
  // token.
  await jest.advanceTimersByTimeAsync(60_000)
  expect([da, leitung.token]).toEqual([['b'], 'anderes Konto'])
  ausgang.fuer(token)
  await ruhe()
  expect([da, leitung.token]).toEqual([['b', 'a'], token])
})

test('under another token of the same account all goes on, in this run and after the end of the app', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  leitung.wie = () => kaputt
  ausgang.dazu(auftrag('a'))
  await ruhe()
  // Ties the new token to the compartment of the old one, which is where the entries lie.
  fachGeben('neues Token', kontofach(token))
  ausgang.fuer('neues Token')
  // Checked with no wait in between: the list must not be empty even for a moment when the token
  // changes.
  expect(offen(ausgang)).toEqual(['a'])
  const wieder = fenster()
  await wieder.fuer('neues Token')
  leitung.wie = () => 'gut'
  wieder.wecken()
  await ruhe()
  expect([da, leitung.token]).toEqual([['a'], 'neues Token'])
})

test('what is given up never leaves, not even after the end of the app', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  leitung.wie = () => kaputt
  ausgang.dazu(auftrag('a'))
  await ruhe()
  ausgang.verwerfen('a')
  leitung.wie = () => 'gut'
  const wieder = fenster()
  wieder.fuer(token)
  // A minute would bring several tries if either outbox still held the entry.
  await jest.advanceTimersByTimeAsync(60_000)
  expect([da, ausgang.alle(), wieder.alle()]).toEqual([[], [], []])
})

test('what is given up half-way does not arrive, and what waits behind it leaves at once', async () => {
  const { da, leitung, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  leitung.wie = ({ id }) => (id === 'video' ? 'langsam' : 'gut')
  ausgang.dazu(auftrag('video'))
  ausgang.dazu(auftrag('text'))
  await ruhe()
  expect(offen(ausgang)).toEqual(['video', 'text'])
  // This has to abort the running try. Otherwise `schicken` would never settle, and 'text' would
  // stay behind it for good.
  ausgang.verwerfen('video')
  await ruhe()
  expect(da).toEqual(['text'])

  // Nor does the next one sit out the pause of one that failed.
  leitung.wie = ({ id }) => (id === 'zweites' ? kaputt : 'gut')
  ausgang.dazu(auftrag('zweites'))
  ausgang.dazu(auftrag('danach'))
  await ruhe()
  ausgang.verwerfen('zweites')
  await ruhe()
  expect(da).toEqual(['text', 'danach'])
})

test('a file given up while the device still copies it does not come back', async () => {
  const { da, fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  const gleich = jest.mocked(verwahren).getMockImplementation()
  // The first write takes a second, so the entry is given up before it is on the device. The write
  // still lands afterwards, and its result has to be removed again.
  jest.mocked(verwahren).mockImplementationOnce(async (neu) => {
    await new Promise((fertig) => setTimeout(fertig, 1000))
    await gleich?.(neu)
  })
  ausgang.dazu(auftrag('a'))
  ausgang.verwerfen('a')
  await jest.advanceTimersByTimeAsync(2000)
  // A new outbox knows just what the device holds, and so reveals an entry that was left there.
  const wieder = fenster()
  await wieder.fuer(token)
  await ruhe()
  expect([da, wieder.alle()]).toEqual([[], []])
})

test('a full phone keeps the draft of a message that it has no room for', async () => {
  const { fenster } = gegenueber()
  const ausgang = fenster()
  ausgang.fuer(token)
  await verwahren({ entwurf: 'Hoi' })
  const gleich = jest.mocked(verwahren).getMockImplementation()
  // One after the other, as on phones: removing needs no room.
  jest.mocked(verwahren).mockImplementationOnce(async (neu) => {
    // The keys are handled in their order, and null removes. If the draft came before the entry,
    // it would be gone by the time the entry finds no room.
    for (const [schluessel, was] of Object.entries<Verwahrt>(neu)) {
      if (was !== null) throw new Error('Voll')
      await gleich?.({ [schluessel]: was })
    }
  })
  // False tells the caller that the device could not keep the entry.
  expect(await ausgang.dazu(auftrag('a'), { entwurf: null })).toBe(false)
  expect([...(await verwahrteTexte('entwurf')).values()]).toEqual(['Hoi'])
})

test('a reply that the member must see stays until it was shown, in every window and after the end of the app', async () => {
  const { da, fenster } = gegenueber()
  const [eins, zwei] = [fenster(), fenster()]
  await Promise.all([eins.fuer(token), zwei.fuer(token)])
  const datei = { uri: 'blob:1', name: 'a.jpg', typ: 'image/jpeg' }
  eins.dazu(auftrag('a', 'storys', { ruf: { weg: '/a', datei }, mitAntwort: true }))
  // Five minutes on, the reply must still be there: time alone does not clear it.
  await jest.advanceTimersByTimeAsync(300_000)
  const spaeter = fenster()
  await spaeter.fuer(token)
  // The three know of the reply in different ways: one window added the entry, one was open beside
  // it, and the last started later from what the device holds.
  for (const einer of [eins, zwei, spaeter]) {
    expect(einer.alle()).toMatchObject([{ id: 'a', angekommen: true, antwort: 'a' }])
  }
  // Shown in one window, it has to go from the others and from the device too.
  spaeter.gezeigt('a')
  await ruhe()
  const danach = fenster()
  await danach.fuer(token)
  expect([eins, zwei, danach].map((einer) => einer.alle())).toEqual([[], [], []])
  expect(da).toEqual(['a'])
})

test('what was done in part goes again, also after a restart, with its file', async () => {
  const { leitung, fenster } = gegenueber()
  const datei = { uri: 'foto', name: 'foto.jpg', typ: 'image/jpeg' }
  const ausgang = fenster()
  ausgang.fuer(token)
  // `mitAntwort` keeps the entry after its arrival, and `mitDatei` keeps its file as well; without
  // that `nochmal` would have no file to send.
  ausgang.dazu(auftrag('a', 'kamera', { ruf: { weg: '/a', datei }, mitAntwort: true, mitDatei: true }))
  await ruhe()
  const spaeter = fenster()
  await spaeter.fuer(token)
  expect(spaeter.alle()).toMatchObject([{ angekommen: true, antwort: 'a' }])
  expect(spaeter.alle()[0]?.ruf.datei?.uri).toBeTruthy()
  spaeter.nochmal('a')
  await ruhe()
  // One try before the restart and one by `nochmal`, which sends an entry again although it has
  // arrived.
  expect(leitung.versuche).toBe(2)
  expect(spaeter.alle()).toMatchObject([{ angekommen: true, antwort: 'a' }])
})
