import { app } from '../app/app'
import { perNummer } from '../auth/beitritt/perNummer'
import { probe } from '../probe'
import { uhrStellen } from '../uhr'
import { zahlungWechseln } from './zahlung'

afterEach(() => uhrStellen(0))

test('real sign-ups count, and who pays is set on the development page', async () => {
  const { mitglied, promoter, als, lager, zustand } = probe()
  const von = (wer: string, art: 'f' | 'p') => ({
    einlader: { mitglied: wer, art, kanal: null, freund: false, ueberstimmt: null },
  })
  mitglied('lea')
  mitglied('anna', von('lea', 'f'))
  promoter('ben', von('lea', 'p'))
  mitglied('cora', von('ben', 'p'))
  const lea = als('lea')
  const stand = async () => (await lea('GET', '/me/einladen/vorteile')).daten

  expect(await stand()).toMatchObject({ rolle: 'kunde', eingeladen: 2, zahlend: 0, haettest_rappen: 0 })
  const headers = { Origin: 'http://localhost' }
  for (const wer of ['anna', 'ben']) {
    await app(lager).request(`http://localhost/dev/zahlt/${wer}`, { method: 'POST', headers })
  }
  uhrStellen(31 * 24 * 3600_000)
  expect(await stand()).toMatchObject({ zahlend: 2, haettest_rappen: 2000 })

  promoter('lea')
  for (let mal = 0; mal < 2; mal++) await als()('GET', '/einladung/wer?art=p&code=LEAPRO')
  expect(await stand()).toMatchObject({
    klicks: 1,
    registriert: 1,
    zahlend: 1,
    aktuell_monat_rappen: 500,
    dieser_monat_rappen: 500,
    team: { promoter_ebene2: 1, promoter_ebene3: 0, kunden_ebene2: 1, kunden_ebene3: 1 },
    vorher: { haettest_rappen: 1000 },
  })

  // Once the contract is over, only what they were never paid for is money that they would have had.
  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'beendet' })
  expect(await stand()).toMatchObject({ rolle: 'kunde', haettest_rappen: 1000 })
})

test('who joins by the friend’s link of a promoter counts for them; what was earned stays when they stop paying', async () => {
  const { als, promoter, zustand } = probe()
  promoter('lea')
  const angaben = { vorname: 'Eva', volljaehrig: true, freunde_code: 'LEA24', einladung_freund: true }
  const { id } = perNummer(zustand, '+41791234567', angaben)
  const stand = async () => (await als('lea')('GET', '/me/einladen/vorteile')).daten
  zahlungWechseln(zustand, id)
  expect(await stand()).toMatchObject({ registriert: 1, vorher: { haettest_rappen: 0 } })

  uhrStellen(32 * 24 * 3600_000)
  zahlungWechseln(zustand, id)
  expect(await stand()).toMatchObject({ zahlend: 0, aktuell_monat_rappen: 500, dieser_monat_rappen: 500 })
  uhrStellen(100 * 24 * 3600_000)
  expect(await stand()).toMatchObject({ aktuell_monat_rappen: 0, dieser_monat_rappen: 0 })
})
