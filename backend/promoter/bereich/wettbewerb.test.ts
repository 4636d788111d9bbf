import { probe } from '../../probe'
import { tagBeginn } from '../../tage'
import { jetzt, uhrStellen } from '../../uhr'
import { zahlungWechseln } from '../zahlung'
import { einschreiben, meineRunde, rangliste } from './wettbewerb'

afterEach(() => uhrStellen(0))
const am = (tag: string) => uhrStellen(tagBeginn(tag) + 10 * 3600_000 - Date.now())

test('points come neither from made-up people nor from who was a member before, and once for a first payment', async () => {
  const { als, promoter, mitglied, zustand } = probe()
  am('2026-12-10')
  promoter('lea')
  const kommt = (id: string, telefon_bestaetigt: boolean) => {
    const einlader = { mitglied: 'lea', art: 'p', kanal: null, freund: false, ueberstimmt: null } as const
    mitglied(id, { einlader: { ...einlader, seit: jetzt() }, konto: { telefon_bestaetigt } })
  }
  const punkte = async () => (await als('lea')('GET', '/promoter/wettbewerb')).daten.stand.gesamt
  kommt('erfunden', false)
  await als('lange')('POST', '/me/einlader', { art: 'p', code: 'LEAPRO' })
  for (const wer of ['erfunden', 'lange']) zahlungWechseln(zustand, wer)
  expect(await punkte()).toBe(0)

  kommt('echt', true)
  const stand = []
  for (const tag of ['2026-12-11', '2026-12-12', '2026-12-13', '2027-01-05', '2027-01-06']) {
    am(tag)
    zahlungWechseln(zustand, 'echt')
    stand.push(await punkte())
  }
  // They pay, stop, pay again; the next month brings nothing new.
  expect(stand).toEqual([60, 10, 60, 0, 0])
})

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
  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'gesperrt' })
  expect(rangliste(zustand, meineRunde(zustand, 'lea')).map(({ wer }) => wer)).toEqual(['noah'])
  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'aktiv' })

  am('2026-12-24')
  expect(await stand('lea')).toMatchObject({ dabei: true, ab: '2026-12-01' })
  expect(await stand('mia')).toMatchObject({ dabei: false, ab: '2027-01-01', einschreiben_bis: '2027-01-23' })
  expect((await als('anna')('GET', '/promoter/wettbewerb')).status).toBe(403)
})
