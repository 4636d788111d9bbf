import { probe } from '../../probe'
import { tagBeginn } from '../../tage'
import { uhrStellen } from '../../uhr'
import { einschreiben, meineRunde, rangliste } from './wettbewerb'

afterEach(() => uhrStellen(0))
const am = (tag: string) => uhrStellen(tagBeginn(tag) + 10 * 3600_000 - Date.now())

test('points come from who joins and pays in the month; late in it one enrols for the next', async () => {
  const { als, promoter, mitglied, zustand } = probe()
  am('2026-12-10')
  for (const wer of ['lea', 'noah', 'mia']) promoter(wer)
  const kommt = (id: string, tag: string) => {
    const seit = tagBeginn(tag) + 1
    mitglied(id, {
      einlader: { mitglied: 'lea', art: 'p', kanal: null, freund: false, ueberstimmt: null, seit },
    })
    zustand.promoter.zahlende[id] = { seit }
  }
  kommt('frueher', '2026-11-30')
  kommt('jetzt', '2026-12-01')
  for (const wer of ['noah', 'lea']) einschreiben(zustand, wer)
  const stand = async (wer: string) => (await als(wer)('GET', '/promoter/wettbewerb')).daten
  expect(await stand('lea')).toMatchObject({ dabei: true, stand: { gesamt: 60, euro: 6 }, ab: '2026-12-01' })
  expect(rangliste(zustand, meineRunde(zustand, 'lea')).map(({ wer }) => wer)).toEqual(['lea', 'noah'])

  am('2026-12-24')
  expect(await stand('lea')).toMatchObject({ dabei: true, ab: '2026-12-01' })
  expect(await stand('mia')).toMatchObject({ dabei: false, ab: '2027-01-01', einschreiben_bis: '2027-01-23' })
  expect((await als('anna')('GET', '/promoter/wettbewerb')).status).toBe(403)
})
