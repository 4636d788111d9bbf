import { TAG } from '../../bremsen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { schenken } from './stand'

afterEach(() => uhrStellen(0))

test('from the request in their chat over yes and check-in to the gift', async () => {
  const { als, chat, zustand } = probe()
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  chat(['lea', 'noah'], { art: 'match' })
  chat(['lea', 'mia'], { art: 'match' })
  chat(['mia', 'noah'], { art: 'freund' })
  const stand = async (wer: typeof lea) => (await wer('GET', '/me/paar')).daten

  expect((await mia('POST', '/me/paar', { match_id: 'mia-noah' })).status).toBe(404)
  expect((await lea('POST', '/me/paar', { match_id: 'lea-noah' })).status).toBe(200)
  expect((await mia('POST', '/me/paar', { match_id: 'lea-mia' })).status).toBe(409)
  const { id } = await stand(lea)
  expect(await stand(noah)).toMatchObject({
    status: 'requested',
    von_mir_beantragt: false,
    partner: { name: 'Lea' },
  })
  expect((await lea('POST', `/me/paar/${id}/bestaetigen`)).status).toBe(404)
  await noah('POST', `/me/paar/${id}/bestaetigen`)
  expect(await stand(lea)).toMatchObject({ status: 'confirmed', checkin_offen: false })
  expect((await lea('POST', '/me/paar/checkin', { story_ok: true })).status).toBe(404)

  uhrStellen(190 * TAG)
  expect(await stand(lea)).toMatchObject({ status: 'checkin', checkin_offen: true })
  await lea('POST', '/me/paar/checkin', { story_ok: true })
  expect(await stand(lea)).toMatchObject({ checkin_offen: false, partner_checkin: false })
  schenken(zustand, id, 'Fondue')
  expect((await stand(lea)).status).toBe('checkin')
  await noah('POST', '/me/paar/checkin', { story_ok: false })
  schenken(zustand, id, 'Fondue')
  expect(await stand(noah)).toMatchObject({ status: 'gifted', gift_note: 'Fondue' })
  expect(await stand(mia)).toEqual({})
})

test.each([
  ['a block parts', 'POST', '/me/blockieren/noah'],
  ['the end of their connection parts', 'DELETE', '/me/matches/lea-noah'],
])('%s a couple, and either can start anew', async (_, art, weg) => {
  const { als, chat, zustand } = probe()
  const [lea, noah] = [als('lea'), als('noah')]
  chat(['lea', 'noah'], { art: 'match' })
  chat(['lea', 'mia'], { art: 'match' })
  await noah('POST', '/me/paar', { match_id: 'lea-noah' })
  expect((await lea(art, weg)).status).toBe(200)
  expect((await noah('GET', '/me/paar')).daten).toEqual({})
  expect((await lea('POST', '/me/paar', { match_id: 'lea-mia' })).status).toBe(200)
  expect(Object.keys(zustand.paar.paare)).toHaveLength(1)
})
