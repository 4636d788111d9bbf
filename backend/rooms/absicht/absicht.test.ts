import type { Absichtswahl } from '../../../src/rooms/typen'
import { TAG } from '../../bremsen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

function lea() {
  const alle = probe()
  const ruf = alle.als('lea')
  return {
    ...alle,
    ruf,
    waehlen: (...kacheln: string[]) => ruf('PUT', '/me/absicht', { kacheln, regeln_ok: false }),
    raeume: () => Object.keys(alle.zustand.rooms.themen.lea ?? {}),
  }
}

test('a choice opens its first rooms, an answer the others; taken back it closes no room that was open before', async () => {
  const { ruf, waehlen, raeume } = lea()
  await ruf('PUT', '/me/raeume', { raum: 'jassen', aktiv: true })
  await waehlen('jassen_spiele', 'daten')
  expect(raeume()).toEqual(['jassen', 'brettspiele'])
  const antworten = (...welche: string[]) =>
    ruf('PUT', '/me/absicht/nachfrage', { kachel: 'jassen_spiele', raeume: welche, regeln_ok: false })
  const { nachfragen } = (await antworten('jassen', 'gaming', 'wandern')).daten as Absichtswahl
  expect(raeume()).toEqual(['jassen', 'gaming'])
  expect(nachfragen?.map(({ kachel, gewaehlt }) => [kachel, gewaehlt])).toEqual([
    ['daten', []],
    ['jassen_spiele', ['jassen', 'gaming']],
  ])
  await waehlen('daten')
  expect(raeume()).toEqual(['jassen'])
  expect((await antworten('gaming')).status).toBe(404)
  await waehlen('jassen_spiele')
  const gesagt = { spiel_dauer: { w: 'kurz', s: 'matching' } }
  await ruf('PUT', '/me/raeume/antworten', { raum: 'brettspiele', antworten: gesagt })
  await waehlen()
  expect(raeume()).toEqual(['jassen', 'brettspiele'])
})

test('rooms with rules open once these are read, protected ones never from here', async () => {
  const { ruf, waehlen, raeume } = lea()
  const wartend = (await waehlen('business', 'mehr')).daten as Absichtswahl
  expect(wartend.nicht_beigetreten).toMatchObject([{ raum: 'business_alle' }])
  expect(wartend.nachfragen).toEqual([])
  expect(wartend.mehr?.raeume).toContainEqual({ raum: 'gesundheit', aktiv: false })
  expect(raeume()).toEqual([])
  const offen = await ruf('PUT', '/me/absicht', { kacheln: ['business', 'mehr'], regeln_ok: true })
  expect(offen.daten.nicht_beigetreten).toEqual([])
  // They are read once for all.
  const mehr = { kachel: 'business', raeume: ['business_alle', 'business_kmu', 'business_launch'] }
  await ruf('PUT', '/me/absicht/nachfrage', mehr)
  expect(raeume()).toEqual(['business_alle', 'business_kmu'])
  const ohne = await ruf('PUT', '/me/absicht/nachfrage', { kachel: 'business', raeume: [] })
  expect(ohne.daten).toMatchObject({ nicht_beigetreten: [], nachfragen: [{ kachel: 'business' }] })
})

test('what one feels like holds for a day, and love shows to those alone who look for it too', async () => {
  const { als, ruf, mitglied, zustand } = lea()
  const foto = { id: 'f', datei: 'f', status: 'approved' } as const
  for (const wer of ['lea', 'noah', 'mia']) {
    mitglied(wer, { geburtsdatum: '1995-05-05' })
    Object.assign(zustand.profile[wer] ?? {}, { fotos: [foto] })
    Object.assign(zustand.profile[wer]?.angaben ?? {}, { region: 'Bern' })
  }
  const sieht = async (wer: string) =>
    (await als(wer)('GET', '/me/fuer-dich/lea')).daten.lust?.art as string | undefined
  const setzen = async (art: string) => (await ruf('PUT', '/me/lust', { art })).status
  expect([await setzen('fest'), await setzen('kaffee')]).toEqual([400, 200])
  expect([await sieht('noah'), await sieht('mia')]).toEqual(['kaffee', 'kaffee'])
  for (const wer of ['lea', 'noah']) await als(wer)('PUT', '/me/raeume', { raum: 'langsam', aktiv: true })
  expect(await setzen('fest')).toBe(200)
  expect([await sieht('noah'), await sieht('mia')]).toEqual(['fest', undefined])
  uhrStellen(TAG)
  expect(await sieht('noah')).toBeUndefined()
  expect((await ruf('GET', '/me/lust')).daten).toEqual({})
})
