import { probe } from '../../probe'
import { tagBeginn } from '../../tage'
import { uhrStellen } from '../../uhr'
import { zahlungWechseln } from '../zahlung'

afterEach(() => uhrStellen(0))

/** Ten in the morning of that day. */
const am = (tag: string) => uhrStellen(tagBeginn(tag) + 10 * 3600_000 - Date.now())

function hier() {
  const alles = probe()
  const { zustand, mitglied, promoter } = alles
  /** Somebody who joined by this promoter's code now, and pays. */
  const kunde = (id: string, von: string, seit: number) => {
    mitglied(id, {
      einlader: { mitglied: von, art: 'p', kanal: null, freund: false, ueberstimmt: null, seit },
    })
    zustand.promoter.zahlende[id] = { seit }
  }
  const qualifizieren = (wer: string, tag: string) => {
    promoter(wer)
    const rolle = zustand.promoterrollen[wer]
    if (rolle) rolle.auszahlung = { name: 'A', strasse: 'B', ort: 'C', iban: 'D' }
    for (const n of [1, 2]) kunde(`${wer}${n}`, wer, tagBeginn(tag) + n)
  }
  const worte = (an: string) =>
    Object.values(zustand.mitteilungen)
      .filter((eine) => eine.an === an)
      .map(({ text }) => text)
  return { ...alles, kunde, qualifizieren, worte }
}

test('who has met the criteria in time gets a place, until the last is gone; what is no longer paid for counts no more', async () => {
  const { als, zustand, promoter, qualifizieren } = hier()
  am('2026-11-10')
  for (const wer of ['anna', 'ben', 'cora', 'dario']) qualifizieren(wer, '2026-10-05')
  promoter('lea')
  const stand = async (wer: string) =>
    (await als(wer)('GET', '/promoter/incentives?lang=de')).daten.incentives
  const weg = '/promoter/incentives/2026-4/dabei'
  const dabei = async (wer: string, methode = 'POST') => (await als(wer)(methode, weg)).status

  expect((await stand('lea')).at(-1)).toMatchObject({ qualifiziert: false, frei: 3, quali_bis: '2026-12-31' })
  expect(await dabei('lea')).toBe(403)
  expect(await Promise.all(['anna', 'ben', 'cora'].map((wer) => dabei(wer)))).toEqual([200, 200, 200])
  expect([await dabei('dario'), await dabei('anna')]).toEqual([409, 200])
  expect((await stand('dario')).at(-1)).toMatchObject({ qualifiziert: true, frei: 0, dabei: false })
  expect([await dabei('ben', 'DELETE'), await dabei('dario')]).toEqual([200, 200])

  for (const n of [1, 2]) delete zustand.promoter.zahlende[`ben${n}`]
  expect((await stand('ben')).at(-1).qualifiziert).toBe(false)
  expect((await als('niemand')('GET', '/promoter/incentives')).status).toBe(403)
})

test('in the end the places go to those who still qualify, and whoever found them taken hears of it', async () => {
  const { als, zustand, qualifizieren, worte } = hier()
  am('2026-11-10')
  for (const wer of ['anna', 'ben', 'cora', 'dario']) qualifizieren(wer, '2026-10-05')
  const dabei = async (wer: string) => (await als(wer)('POST', '/promoter/incentives/2026-4/dabei')).status
  expect([await dabei('anna'), await dabei('ben'), await dabei('cora'), await dabei('dario')]).toEqual([
    200, 200, 200, 409,
  ])
  for (const n of [1, 2]) zahlungWechseln(zustand, `ben${n}`)
  am('2027-01-02')
  await als('anna')('GET', '/me')
  expect([worte('anna'), worte('cora')]).toEqual([[], []])
  expect(worte('ben')).toEqual([expect.stringContaining('wieder frei')])
  expect(worte('dario')).toEqual([expect.stringContaining('noch ein Platz frei')])
  expect([await dabei('ben'), await dabei('dario')]).toEqual([403, 200])
})

test('reminders go out on their days, once, to those whom they concern', async () => {
  const { als, qualifizieren, promoter, worte } = hier()
  am('2026-12-24')
  promoter('lea')
  qualifizieren('anna', '2026-10-05')
  await als('anna')('POST', '/promoter/incentives/2026-4/dabei')
  await als('anna')('GET', '/me')
  expect(worte('lea')).toEqual([expect.stringContaining('Noch 7 Tage')])
  expect(worte('anna')).toEqual([])
  uhrStellen(tagBeginn('2026-12-24') + 15 * 3600_000 - Date.now())
  await als('anna')('GET', '/me')
  expect(worte('lea')).toHaveLength(1)

  const [{ event_von }] = (await als('anna')('GET', '/promoter/incentives')).daten.incentives
  expect(new Date(event_von).getUTCDay()).toBe(6)
  am(new Date(Date.parse(event_von) - 24 * 3600_000).toISOString().slice(0, 10))
  await als('anna')('GET', '/me')
  expect(worte('anna')).toEqual([expect.stringContaining('Morgen geht es los')])
  expect(worte('lea')).toHaveLength(1)
})

test('a calendar app reads the dates by a secret address, which the next one ends', async () => {
  const { als, promoter, zustand } = hier()
  am('2026-12-01')
  promoter('lea')
  const lea = als('lea')
  const neu = async () => new URL((await lea('POST', '/promoter/kalender/feed')).daten.url).pathname
  const lesen = (weg: string) => als()('GET', weg)
  const erster = await neu()
  const { daten } = await lesen(erster)
  // All day long, wherever one is: the last day counts as a whole.
  expect(daten).toContain('DTSTART;VALUE=DATE:20261231\r\nDTEND;VALUE=DATE:20270101\r\n')
  expect(daten).toContain('DTSTART:20261201T180000Z\r\n')
  const zweiter = await neu()
  expect([(await lesen(erster)).status, (await lesen(zweiter)).status]).toEqual([404, 200])
  expect((await lea('GET', '/promoter/kalender')).daten.feed).toEqual({ aktiv: true })

  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'beendet' })
  expect((await lesen(zweiter)).status).toBe(404)
  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'aktiv' })
  await lea('DELETE', '/promoter/kalender/feed')
  expect((await lesen(zweiter)).status).toBe(404)
})
