import { probe } from '../../probe'
import { tagBeginn } from '../../tage'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))
const am = (tag: string) => uhrStellen(tagBeginn(tag) + 10 * 3600_000 - Date.now())

test('who comes by the link counts; who only named the member does not; a promoter shares the same link', async () => {
  const { als, mitglied, promoter } = probe()
  const von = (kanal: string) => ({
    einlader: { mitglied: 'lea', art: 'f' as const, kanal, freund: false, ueberstimmt: null },
  })
  mitglied('anna', von('wa'))
  mitglied('ben', von('suche'))
  const lesen = async () => (await als('lea')('GET', '/virus/mein-link')).daten
  expect(await lesen()).toMatchObject({ angesteckt: 1, text: expect.stringContaining('/f/LEA24') })
  expect((await lesen()).texte.karte_zaehler).toContain('{n}')
  promoter('lea')
  expect((await lesen()).text).toContain('/f/LEA24?fr=1')
})

test('one guess a month, in time, and for nothing that is over already', async () => {
  const { als, mitglied } = probe()
  am('2026-11-05')
  for (let n = 0; n < 10; n++) {
    const einlader = { mitglied: 'lea', art: 'f', kanal: null, freund: false, ueberstimmt: null } as const
    mitglied(`neu${n}`, { einlader: { ...einlader, seit: tagBeginn('2026-11-02') } })
  }
  const lea = als('lea')
  const tippen = async (wer: typeof lea, wahl: string) =>
    (await wer('POST', '/virus/wettbewerb/stimme?lang=de', { wahl })).status
  expect([await tippen(lea, 'wenige'), await tippen(lea, 'alle')]).toEqual([409, 400])
  expect([await tippen(lea, 'einige'), await tippen(lea, 'einige'), await tippen(lea, 'viele')]).toEqual([
    200, 200, 409,
  ])
  for (const konto of [{ geburt_offen: true }, { nur_chat: true }]) {
    const [wer = ''] = Object.keys(konto)
    mitglied(wer, { konto })
    expect(await tippen(als(wer), 'viele')).toBe(409)
  }
  am('2026-11-21')
  expect((await lea('GET', '/virus/wettbewerb')).daten).toMatchObject({
    phase: 'schluss',
    meine: { wahl: 'einige', darf_schaetzen: false },
  })
  expect(await tippen(als('noah'), 'viele')).toBe(409)
  am('2026-12-01')
  expect((await lea('GET', '/virus/wettbewerb')).daten.meine.darf_schaetzen).toBe(true)
})
