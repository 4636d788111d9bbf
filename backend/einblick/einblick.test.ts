import { felderFuellen } from './felder'
import { LAGEN } from './lagen'
import { nachdem, vorher } from './rufe'
import { leasDinge } from './worte'

// What stands in a field here may be of another kind than the route asks for: it then counts as missing.
jest.mock('../lesen', () => {
  const lesen = jest.requireActual('../lesen')
  const sonst = (wie: (wert: unknown) => unknown) => (wert: unknown) => {
    try {
      return wie(wert)
    } catch {
      return wie(undefined)
    }
  }
  return { ...lesen, text: sonst(lesen.text), zahl: sonst(lesen.zahl), wahr: sonst(lesen.wahr) }
})

// Drawing and speaking would take most of the time.
jest.mock('qrcode', () => ({ ...jest.requireActual('qrcode'), toString: async () => '' }))
jest.mock('../pimo/sprechen', () => ({
  kannSprechen: async () => true,
  sprechen: async () => Buffer.from('Hoi'),
}))

beforeAll(felderFuellen)

/** Where they had a seat they are told, by its title, that it is gone. */
const ABSAGE = /_(treffen|plan)_1: GET .*(benachrichtigungen|push.neue.*|daten\.zip)/

test('all that she says and shows is found', async () => {
  const funde: string[] = []
  // One after the other: what stands in the fields is the same for all.
  for (const wer of ['noah', 'vera', 'ruth']) funde.push(...(await vorher(wer)).funde)
  const fehlt = [...leasDinge].filter((was) => !funde.some((fund) => fund.startsWith(`leas_${was}_`)))
  expect(fehlt).toEqual([])
}, 300_000)

test.each(Object.entries(LAGEN).flatMap(([art, lagen]) => lagen.map((eine) => ({ art, ...eine }))))(
  '$art: $wer says: "$sagt"',
  async ({ wer, geschehen, weg, darf = /^$/, bleibt = '', hoeren = {} }) => {
    const nun = await nachdem(wer, geschehen)
    // Who takes part under an alias, or reads along during a pause, is named to nobody at any time.
    const verraten = nun.funde.filter(
      (fund) =>
        (weg.test(fund) && !darf.test(fund) && !ABSAGE.test(fund)) || /^(kims|toms)_(?!worte)/.test(fund),
    )
    expect(verraten).toEqual([])
    expect(nun.funde.join()).toContain(bleibt)
    expect((await vorher(wer)).funde.filter((fund) => weg.test(fund))).not.toEqual([])
    expect(nun.hoeren).toEqual(hoeren)
  },
  300_000,
)
