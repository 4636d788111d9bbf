import { anmelden } from '../auth/sitzungen'
import { probe } from '../probe'
import { app } from './app'

test('however many calls and accounts one has, who calls after them is answered at once', async () => {
  const { als } = probe()
  const beantwortet: string[] = []
  const rufen = (wer: string, von: string) => {
    const ruf = als(wer, von)
    return (weg: string) => ruf('GET', weg).then(() => beantwortet.push(wer))
  }
  const viele = Array.from({ length: 10 }, (_, i) => rufen(`konto${i}`, '10.0.0.1'))
  const noah = rufen('noah', '10.0.0.2')
  const ihre = viele.flatMap((ruf) => Array.from({ length: 40 }, () => ruf('/me/posteingang')))
  await Promise.all([...ihre, noah('/me')])
  expect(beantwortet.indexOf('noah')).toBeLessThan(5)
  expect(beantwortet).toHaveLength(401)
})

test('bundles don’t keep their own reads waiting; what is far too much is refused', async () => {
  const backend = app(probe().lager)
  const body = JSON.stringify({ wege: Array(8).fill('/funktionen') })
  const zusammen = Array.from({ length: 50 }, async () => {
    const antwort = await backend.request('/buendel', { method: 'POST', body })
    return [...(await antwort.text()).matchAll(/"status":(\d+)/g)].map(([, status]) => status)
  })
  expect(new Set((await Promise.all(zusammen)).flat())).toEqual(new Set(['200', '429']))
  expect((await backend.request('/funktionen')).status).toBe(200)
})

test('nothing is read for who has gone, and what they changed is', async () => {
  const { lager, zustand, mitglied } = probe()
  const headers = { Authorization: `Bearer ${anmelden(zustand, mitglied('lea'), 'beweis', 'Test').token}` }
  const weg = { incoming: { socket: {} }, outgoing: { destroyed: true } }
  const backend = app(lager)
  expect((await backend.request('/me', { headers }, weg)).status).toBe(408)
  const body = '{"benutzername":"lea.neu"}'
  expect((await backend.request('/me/benutzername', { method: 'PUT', headers, body }, weg)).status).toBe(200)
})
