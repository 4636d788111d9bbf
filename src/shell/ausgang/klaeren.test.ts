/*
 * Checks that a message arrives once although a lost reply looks just like a lost request. The
 * fake back end counts no names at first, so the outbox has to compare records before it tries
 * again. Each `fenster` is an outbox on the same back end, and fake timers let its pauses pass.
 */
import { ApiFehler } from '../daten/ApiFehler'
import type { Auftrag, Eintrag } from './auftrag'
import { gleicht } from './gleiche'
import { neuerAusgang } from './neuerAusgang'

jest.mock('@/platform/speicher/verwahrung')

type Ende = 'gut' | 'Antwort verloren' | 'kam nie an' | 'hängt'

/** A back end that takes each try for a new message; `enden` are those of the tries to come, good ones after them. */
function gegenueber(...enden: Ende[]) {
  // This record was there before anything is sent. It has the text of a later message, so likeness
  // alone proves no arrival; `da()` leaves it out.
  const da: { id: number; text: string }[] = [{ id: 1, text: 'Ja' }]
  const kann = { namen: false }
  const tot = new ApiFehler(0, 'Keine Verbindung')
  const fenster = () =>
    neuerAusgang({
      erreichen: async () => undefined,
      zaehltNamen: async () => kann.namen,
      gleiche: async ({ wie }) => da.filter((satz) => gleicht(satz, wie)),
      async schicken({ bild }: Eintrag) {
        const ende = enden.shift() ?? 'gut'
        if (ende === 'kam nie an') throw tot
        // What never got there has thrown before this line, a lost reply throws after it: the
        // outbox sees the same error.
        da.push({ id: da.length + 1, text: String(bild) })
        if (ende === 'hängt') await new Promise((weiter) => setTimeout(weiter, 60_000))
        if (ende !== 'gut') throw tot
      },
    })
  return { da: () => da.slice(1).map(({ text }) => text), kann, fenster }
}

let lauf = 0
const auftrag = (text: string, mehr: Partial<Auftrag> = {}): Auftrag => ({
  id: `${++lauf}`,
  reihe: 'chat',
  ruf: { weg: '/chat' },
  bild: text,
  fundort: { weg: '/chat', wie: { text } },
  ...mehr,
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const spaeter = () => jest.advanceTimersByTimeAsync(120_000)

// With one lost reply, the look before the first try notes id 1 in `frueher`. The try stores id 2
// and fails. The next look finds 1 and 2, and as 2 is new the entry is done without a second try.
test.each<[string, Ende[], string[]]>([
  ['a reply was lost', ['Antwort verloren'], ['Ja']],
  ['it never got there', ['kam nie an', 'kam nie an'], ['Ja']],
  ['the same is sent twice', ['Antwort verloren', 'kam nie an'], ['Ja', 'Ja']],
  ['the same is sent twice and arrives', ['gut', 'Antwort verloren'], ['Ja', 'Ja']],
])('where a back end knows no names each arrives once: %s', async (_, enden, erwartet) => {
  const { da, fenster } = gegenueber(...enden)
  const ausgang = fenster()
  ausgang.fuer(`geheim ${++lauf}`)
  for (const text of erwartet) ausgang.dazu(auftrag(text))
  await spaeter()
  expect([da(), ausgang.alle()]).toEqual([erwartet, []])
})

test.each([false, true])(
  'the end of the app in the midst of a try: names known by then %s',
  async (namen) => {
    const { da, kann, fenster } = gegenueber('hängt')
    const token = `geheim ${++lauf}`
    const erster = fenster()
    erster.fuer(token)
    erster.dazu(auftrag('Hoi'))
    // By now the message is stored, while its try hangs for a minute.
    await jest.advanceTimersByTimeAsync(1000)
    erster.fuer('')
    // Even with names known, the doubt left by the first try makes `klaeren` look for the record.
    kann.namen = namen
    const zweiter = fenster()
    zweiter.fuer(token)
    await spaeter()
    expect([da(), zweiter.alle()]).toEqual([['Hoi'], []])
  },
)

test('where nobody can look the member decides, and what can come twice is not asked about', async () => {
  const { da, fenster } = gegenueber('Antwort verloren', 'Antwort verloren')
  const ausgang = fenster()
  ausgang.fuer(`geheim ${++lauf}`)
  const snap = auftrag('Snap', { fundort: undefined })
  ausgang.dazu(snap)
  await spaeter()
  // Without a `fundort` there is no second try, so one message has arrived.
  expect(ausgang.alle()).toMatchObject([{ fehler: 'Nicht sicher, ob das angekommen ist.' }])
  expect(da()).toEqual(['Snap'])
  ausgang.dazu(auftrag('Gesehen', { fundort: undefined, beliebigOft: true }))
  await spaeter()
  // The second lost reply hits this entry, which goes again unasked.
  expect(da()).toEqual(['Snap', 'Gesehen', 'Gesehen'])
  ausgang.nochmal(snap.id)
  await spaeter()
  expect([da().length, ausgang.alle()]).toEqual([4, []])
})
