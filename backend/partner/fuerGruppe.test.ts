import { TAG } from '../bremsen'
import { geplant } from '../experiences/geplant'
import { demoBetriebe } from '../saat/betriebe/betriebe'
import { uhrStellen } from '../uhr'
import { anfrageBeantworten } from './anfragen'
import { buchungBeantworten } from './buchen'

// A Tuesday at noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

/** They meet at a café on Friday; Anna has reserved for all three. */
async function amTisch() {
  const alle = geplant({ plaetze: 5, treffpunktBetrieb: 'lindenhof' })
  const { als, zustand, mitmachen } = alle
  demoBetriebe(zustand)
  for (const wer of ['anna', 'ben']) await mitmachen(wer)
  const stand = async (wer: string) => (await als(wer)('GET', '/me/erlebnisse/see')).daten
  const { slots } = (await als('anna')('GET', '/partner/lindenhof/slots')).daten
  const [slot] = slots.filter(({ start }: { start: string }) => start.startsWith('2027-06-04'))
  const buchen = (wer: string) =>
    als(wer)('POST', `/partner/lindenhof/slots/${slot.id}/buchen`, { erlebnis_id: 'see' })
  expect((await buchen('anna')).status).toBe(200)
  const [nr = ''] = Object.keys(zustand.partner.buchungen)
  const gehoert = (wer: string) =>
    Object.values(zustand.push.glocke).filter(({ an, art }) => an === wer && art === 'buchung.antwort').length
  const stornieren = (wer: string) => als(wer)('POST', `/me/partner-buchungen/${nr}/stornieren`)
  return { ...alle, stand, nr, gehoert, stornieren, buchung: () => zustand.partner.buchungen[nr] }
}

test('a table is for all who take part: each sees it and hears the answer', async () => {
  const { stand, nr, gehoert, zustand, stornieren, tun } = await amTisch()
  buchungBeantworten(zustand, nr, 'bestaetigt', 'Bis Freitag, Anna!')
  for (const wer of ['tim', 'anna', 'ben']) {
    expect((await stand(wer)).buchungen).toMatchObject([
      { personen: 3, status: 'bestaetigt', kann_stornieren: wer === 'anna' },
    ])
    expect(gehoert(wer)).toBe(1)
  }
  // It may call Anna by the name that she keeps from the others.
  const antwort = async () => (await stand('ben')).buchungen[0].antwort
  expect([(await stand('tim')).buchungen[0].antwort, await antwort()]).toEqual([
    'Bis Freitag, Anna!',
    undefined,
  ])
  await tun('anna', 'zeigen', { an: true }, 'PUT')
  expect(await antwort()).toBe('Bis Freitag, Anna!')
  expect(gehoert('cleo')).toBe(0)
  expect((await stand('cleo')).buchungen).toBeUndefined()
  expect((await stornieren('ben')).status).toBe(409)
})

test('when whoever reserved is gone, the table is in the host’s hands, who hears so, as the others do once it is cancelled', async () => {
  const { tun, stand, stornieren, buchung, als, spaeter, gehoert } = await amTisch()
  await tun('anna', 'verlassen')
  expect([gehoert('tim'), gehoert('ben')]).toEqual([1, 0])
  expect((await stornieren('anna')).status).toBe(409)
  // Also after a quarrel.
  await als('tim')('POST', '/me/blockieren/anna')
  for (const { buchungen } of [await stand('tim'), (await als('tim')('GET', '/me/partner-buchungen')).daten])
    expect(buchungen).toMatchObject([{ kann_stornieren: true }])
  expect((await stand('ben')).buchungen).toMatchObject([{ kann_stornieren: false }])
  await als('anna')('POST', '/me/loeschung', {})
  spaeter(TAG)
  expect(buchung()).toMatchObject({ von: 'tim', status: 'offen' })
  expect((await stornieren('tim')).status).toBe(200)
  expect(buchung()).toMatchObject({ status: 'storniert' })
  expect([gehoert('tim'), gehoert('ben')]).toEqual([1, 1])
})

test('what does not take place gives its tables back, and the businesses hear so', async () => {
  const { tun, als, buchung, zustand, mails } = await amTisch()
  const wunsch = { datum: '2027-06-04', zeit: '12:00', personen: 1, erlebnis_id: 'see' }
  for (const betrieb of ['lindenhof', 'kino_rosa'])
    expect((await als('ben')('POST', `/partner/${betrieb}/anfrage`, wunsch)).status).toBe(200)
  const [eine = '', andere = ''] = Object.keys(zustand.partner.anfragen)
  anfrageBeantworten(zustand, eine, 'angenommen', '')
  anfrageBeantworten(zustand, andere, 'abgelehnt', '')
  const bisher = mails().length
  await tun('tim', 'absagen')
  expect(buchung()?.status).toBe('storniert')
  expect(Object.values(zustand.partner.anfragen).map(({ status }) => status)).toEqual([
    'zurueckgezogen',
    'abgelehnt',
  ])
  expect(mails()).toHaveLength(bisher + 2)
  expect((await als('tim')('GET', '/me/erlebnisse/see')).daten.reservieren).toEqual([])
})

test('of two who reserve for all at once one gets the table; a table for the rest names its number', async () => {
  const { als, zustand } = await amTisch()
  const anfragen = (personen?: number) =>
    als('ben')('POST', '/partner/lindenhof/anfrage', { datum: '2027-06-04', personen, erlebnis_id: 'see' })
  const { slots } = (await als('ben')('GET', '/partner/lindenhof/slots')).daten
  const slot = slots.findLast(({ start }: { start: string }) => start.startsWith('2027-06-04'))
  const buchen = await als('ben')('POST', `/partner/lindenhof/slots/${slot.id}/buchen`, {
    erlebnis_id: 'see',
  })
  expect([buchen.status, (await anfragen()).status, (await anfragen(1)).status]).toEqual([409, 409, 200])
  expect(Object.keys(zustand.partner.buchungen)).toHaveLength(1)
  // From the business's own page, where one names day and number: as many as come have their seats.
  expect([(await anfragen(3)).status, (await anfragen(4)).status]).toEqual([409, 200])
})

test('whoever accepts another day for the table tells those who come', async () => {
  const { als, zustand, gehoert } = await amTisch()
  const wunsch = { datum: '2027-06-04', personen: 2, erlebnis_id: 'see' }
  await als('ben')('POST', '/partner/lindenhof/anfrage', wunsch)
  const [nr = ''] = Object.keys(zustand.partner.anfragen)
  anfrageBeantworten(zustand, nr, { datum: '2027-06-06', zeit: '20:00' }, '')
  const bisher = ['tim', 'anna', 'ben'].map(gehoert)
  expect((await als('ben')('POST', `/me/partner-anfragen/${nr}/vorschlag-annehmen`)).status).toBe(200)
  expect(['tim', 'anna', 'ben'].map((wer, i) => gehoert(wer) - (bisher[i] ?? 0))).toEqual([1, 1, 0])
  expect(Object.values(zustand.push.glocke).at(-1)?.text).toMatch(/^Der Tisch ist nicht am Tag eures Events/)
})
