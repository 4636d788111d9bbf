import { uhrStellen } from '../../uhr'
import { geplant } from '../geplant'

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

const FAHRT = { art: 'biete', abfahrt: ' Luzern Bahnhof ', plaetze: 3, kosten_betrag: 5 }

async function unterwegs(eines = {}) {
  const alle = geplant({ plaetze: 5, ...eines })
  await alle.mitmachen('anna', { zeigen: true })
  await alle.mitmachen('ben')
  const fahrten = async (wer: string) => (await alle.als(wer)('GET', '/me/erlebnisse/see')).daten.mitfahrt
  const eintragen = (wer: string, fahrt = {}) => alle.tun(wer, 'mitfahrt', { ...FAHRT, ...fahrt }, 'PUT')
  return { ...alle, fahrten, eintragen }
}

test('rides show to those who take part, under the name that each has there, and stand in their chat', async () => {
  const { als, fahrten, eintragen, tun } = await unterwegs()
  expect((await eintragen('anna')).daten).toEqual({ im_chat: true })
  await eintragen('ben', { art: 'suche', plaetze: 1, kosten_betrag: null })
  const [von, nach] = await fahrten('tim')
  expect(von).toMatchObject({
    name: 'Anna',
    abfahrt: 'Luzern Bahnhof',
    plaetze: 3,
    kosten_betrag: 5,
    ich: false,
  })
  const { nachrichten } = (await als('anna')('GET', '/me/erlebnisse/see/chat')).daten
  expect(nachrichten.map(({ name }: { name: string }) => name)).toEqual(['Anna', nach.name])
  expect(nach.name).not.toBe('Ben')
  expect(await fahrten('cleo')).toBeUndefined()
  expect((await eintragen('cleo')).status).toBe(403)

  await tun('anna', 'verlassen')
  expect(await fahrten('tim')).toHaveLength(1)
  await tun('ben', 'mitfahrt', undefined, 'DELETE')
  expect(await fahrten('tim')).toEqual([])
})

test('after some changes a day the chat is spared, though the ride counts; the same again is no change', async () => {
  const { eintragen, fahrten, als } = await unterwegs()
  const gesagt = []
  for (const plaetze of [1, 1, 2, 3, 4, 5, 6])
    gesagt.push((await eintragen('anna', { plaetze })).daten.im_chat)
  expect(gesagt).toEqual([true, true, true, true, true, true, false])
  expect(await fahrten('tim')).toMatchObject([{ plaetze: 6 }])
  expect((await als('tim')('GET', '/me/erlebnisse/see/chat')).daten.nachrichten).toHaveLength(5)
})

test('a protected topic speaks of no money', async () => {
  const { eintragen, fahrten } = await unterwegs({ raum: 'gesundheit' })
  await eintragen('anna')
  expect(await fahrten('anna')).toMatchObject([{ kosten_betrag: null }])
})
