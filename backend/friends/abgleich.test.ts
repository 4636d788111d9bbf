import { createHash } from 'node:crypto'
import { probe } from '../probe'
import { JE_TAG } from './abgleich'

const nummer = (n: number) => `+4179111${String(n).padStart(4, '0')}`

function leute() {
  const { zustand, mitglied, als, lager } = probe()
  const konto = { telefon_bestaetigt: true }
  mitglied('anna', { nummer: nummer(1), findbar: true, konto })
  mitglied('ben', { nummer: nummer(2), findbar: true, konto })
  mitglied('cora', { nummer: nummer(3), konto })
  mitglied('dario', { nummer: nummer(4), findbar: true, konto: { telefon_bestaetigt: false } })
  mitglied('emma', { nummer: nummer(5), findbar: true, konto })
  const anna = als('anna')
  async function lauf() {
    const { daten, status } = await anna('GET', '/me/kontakte/schluessel')
    const hash = (wessen: string) =>
      createHash('sha256').update(`${daten.schluessel}|${wessen}`).digest('hex')
    const fragen = (wen: string[], name?: string) =>
      anna('POST', '/me/kontakte/abgleich', { schluessel_id: daten.id, hashes: wen.map(hash) }, name)
    return { status, fragen, max: daten.max as number }
  }
  return { zustand, lager, anna, als, lauf }
}

const zustimmen = { version: 'v1' }

test('finds whom the number may lead to and nobody else, and keeps nothing of it', async () => {
  const { zustand, anna, als, lauf } = leute()
  expect((await lauf()).status).toBe(403)
  await anna('PUT', '/me/consents/kontakte', zustimmen)
  await als('emma')('POST', '/me/freundschaften/anna/blockieren')
  await als('ben')('POST', '/me/freundschaften/anfrage', { user_id: 'anna' })

  const { fragen } = await lauf()
  const antwort = await fragen([1, 2, 3, 4, 5, 6].map(nummer), 'ruf-1')
  expect(antwort.daten.treffer).toEqual([
    expect.objectContaining({
      user_id: 'ben',
      status: 'an_mich',
      hash: expect.stringMatching(/^[\da-f]{64}$/),
    }),
  ])
  const { antworten, kurzeAntworten } = zustand.betrieb
  expect(JSON.stringify(zustand)).not.toContain(antwort.daten.treffer[0].hash)
  // The consent's reply is kept for a call that comes again, this one's isn't.
  const anzahl = () => Object.keys({ ...antworten, ...kurzeAntworten }).length
  const vorher = anzahl()
  await fragen([nummer(2)], 'ruf-2')
  expect(anzahl()).toBe(vorher)
})

test('a key serves one run of one member, as long as they agree to it', async () => {
  const { anna, als, lauf, zustand } = leute()
  await anna('PUT', '/me/consents/kontakte', zustimmen)
  await als('ben')('PUT', '/me/consents/kontakte', zustimmen)
  const erster = await lauf()
  const { id } = zustand.friends.kontaktschluessel.anna ?? {}
  expect((await als('ben')('POST', '/me/kontakte/abgleich', { schluessel_id: id, hashes: [] })).status).toBe(
    409,
  )
  const zweiter = await lauf()
  expect((await erster.fragen([])).status).toBe(409)
  expect((await zweiter.fragen([])).status).toBe(200)
  await anna('DELETE', '/me/consents/kontakte')
  expect((await zweiter.fragen([])).status).toBe(403)
})

test("it takes a number of one's own, which brings no new tries in another account", async () => {
  const { als, zustand, lauf } = leute()
  const [ben, dario] = [als('ben'), als('dario')]
  for (const wer of [ben, dario, als('anna')]) await wer('PUT', '/me/consents/kontakte', zustimmen)
  const ohne = await dario('GET', '/me/kontakte/schluessel')
  expect([ohne.status, ohne.koepfe.get('x-velun-handy')]).toEqual([403, '1'])
  expect((await dario('POST', '/me/kontakte/finden', { q: nummer(2) })).status).toBe(403)

  const { fragen, max } = await lauf()
  const viele = Array.from({ length: max }, (_, n) => nummer(n))
  for (let gefragt = 0; gefragt < JE_TAG; gefragt += max) await fragen(viele)
  const { anna, ben: anderes } = zustand.mitglieder
  if (anna && anderes) Object.assign(anderes, { nummer: anna.nummer })
  if (anna) Object.assign(anna, { nummer: '', konto: { ...anna.konto, telefon_bestaetigt: false } })
  expect((await fragen([])).status).toBe(403)
  const { id } = (await ben('GET', '/me/kontakte/schluessel')).daten
  const neu = { schluessel_id: id, hashes: ['a'] }
  expect((await ben('POST', '/me/kontakte/abgleich', neu)).status).toBe(429)
})

test('by the day there is an end to the numbers that somebody may ask for, and to the runs', async () => {
  const { anna, lauf } = leute()
  await anna('PUT', '/me/consents/kontakte', zustimmen)
  const { max, fragen } = await lauf()
  const viele = Array.from({ length: max }, (_, n) => nummer(n))
  expect((await fragen([...viele, nummer(max)])).status).toBe(400)
  for (let gefragt = 0; gefragt < JE_TAG; gefragt += max) expect((await fragen(viele)).status).toBe(200)
  expect((await fragen([nummer(2)])).status).toBe(429)

  const laeufe = await Promise.all(Array.from({ length: 30 }, lauf))
  expect(laeufe.filter(({ status }) => status === 429)).toHaveLength(11)
})
