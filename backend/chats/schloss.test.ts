import { probe } from '../probe'
import { jetzt } from '../uhr'

const NUMMER = '+41791234567'

/** Lea has locked a chat and a room. Her phone is open, and a stranger has a device of their own. */
async function gesperrt() {
  const hier = probe()
  const { als, mitglied, chat, mitToken, zustand } = hier
  mitglied('lea', { nummer: NUMMER, konto: { telefon_bestaetigt: true, email: 'lea@velun.example' } })
  chat(['lea', 'noah'])
  chat(['lea', 'noah'], { id: 'k_88', art: 'gruppe', raum: 'wandern', name: 'Reha' })
  const lea = als('lea')
  for (const schluessel of ['d:lea-noah', 'r:k_88'])
    await lea('POST', '/me/posteingang/gesperrt', { schluessel, gesperrt: true })

  zustand.stories.stories.tagebuch = {
    ...{ von: 'lea', at: jetzt(), fuer: 'freunde', stand: 'approved', art: 'foto', overlay: {} },
    ...{ width: 9, height: 9, dateien: {}, gesehen: {}, reaktionen: {}, stimmen: {} },
  }
  await lea('PUT', '/me/stories/tagebuch/privat', { privat: true })

  const stand = async (token: string) => {
    const ruf = mitToken(token)
    const wege = [
      '/me/chats/lea-noah?offen=1',
      '/me/kunden-raeume/88?offen=1',
      '/me/kunden-raeume/88/umfragen',
    ]
    const antworten = await Promise.all(wege.map((weg) => ruf('GET', weg)))
    return antworten.map(({ status }) => status)
  }
  const einlassen = async (per: 'ja' | 'code') => {
    const neues = als()
    const { anfrage } = (await neues('POST', '/auth/geraet-anfrage', { nummer: NUMMER })).daten
    const [{ id, code }] = (await lea('GET', '/me/geraet-anfragen')).daten.anfragen
    if (per === 'code')
      return (await neues('POST', '/auth/geraet-anfrage/code', { anfrage, code })).daten.token
    await lea('POST', `/me/geraet-anfragen/${id}`, { ja: true })
    return (await neues('POST', '/auth/geraet-anfrage/stand', { anfrage })).daten.token
  }
  return { ...hier, lea, stand, einlassen, code: () => zustand.auth.ausgang[0]?.code }
}

type Hier = Awaited<ReturnType<typeof gesperrt>>

const weiter = async (ruf: Hier['lea'], weg: string, inhalt?: object) =>
  (await ruf('POST', weg, inhalt)).daten

test.each<[string, (hier: Hier) => Promise<string>, auf: boolean]>([
  [
    'a code by SMS',
    async ({ als, code }) => {
      await als()('POST', '/auth/login-code', { email: 'lea@velun.example' })
      return weiter(als(), '/auth/verify', { email: 'lea@velun.example', code: code() }).then(
        ({ token }) => token,
      )
    },
    true,
  ],
  ['a yes on another device', ({ einlassen }) => einlassen('ja'), false],
  ['the code that another device shows', ({ einlassen }) => einlassen('code'), false],
  [
    'the key of a device that was let in',
    async ({ als, einlassen, mitToken }) => {
      const { schluessel } = await weiter(mitToken(await einlassen('ja')), '/me/geraet-schluessel', {})
      return (await weiter(als(), '/auth/geraet-login', { schluessel })).token
    },
    false,
  ],
  [
    'a change of account on such a device',
    async ({ einlassen, mitToken }) =>
      (await weiter(mitToken(await einlassen('ja')), '/me/konten/lea/wechseln')).token,
    false,
  ],
  [
    'a one-time link for the website',
    async ({ als, lea }) => {
      const { url } = await weiter(lea, '/auth/einmal-link', { ziel: '/konto' })
      const { koepfe } = await als()('GET', new URL(url).pathname)
      return /velun_web=([^;]+)/.exec(koepfe.get('Set-Cookie') ?? '')?.[1] ?? ''
    },
    false,
  ],
])('locked chats and rooms, signed in by %s', async (_, anmelden, auf) => {
  const hier = await gesperrt()
  const token = await anmelden(hier)
  const ruf = hier.mitToken(token)
  expect(await hier.stand(token)).toEqual(Array(3).fill(auf ? 200 : 423))
  expect((await ruf('GET', '/me/posteingang/schloss')).daten).toEqual({ code: !auf })
  expect((await ruf('GET', '/me/beitraege')).daten.privat).toHaveLength(auf ? 1 : 0)
  if (auf) return

  await ruf('POST', '/me/posteingang/schloss')
  expect(hier.zustand.auth.ausgang[0]?.an).toBe(NUMMER)
  await ruf('POST', '/me/posteingang/schloss/oeffnen', { code: hier.code() })
  expect(await hier.stand(token)).toEqual([200, 200, 200])
  expect((await ruf('GET', '/me/beitraege')).daten.privat).toHaveLength(1)
})

test('a locked room is in no list, and its record opens with the lock alone', async () => {
  const { lea, als } = await gesperrt()
  const [start, ende] = [26, 28].map((h) => new Date(jetzt() + h * 3600_000).toISOString())
  const plan = { art: 'treffen', titel: 'Kaffee der Reha', text: '', start, ende, treffpunkt_name: 'Bern' }
  const wer = { plaetze: 8, alter_von: 18, alter_bis: 99, teilnahme: 'sofort', oeffentlicher_ort: true }
  const { id } = (await als('noah')('POST', '/me/erlebnisse', { ...plan, ...wer, kunden_raum: '88' })).daten
  const planen = async (weg: string) => JSON.stringify((await lea('GET', weg)).daten).includes('Reha')
  expect([await planen('/me/erlebnisse'), await planen('/me/erlebnisse?raum=wandern&offen=1')]).toEqual([
    false,
    true,
  ])
  await lea('POST', `/me/erlebnisse/${id}/teilnehmen`, { zeigen: true })
  expect(await planen('/me/erlebnisse')).toBe(true)

  for (const weg of ['/me/kunden-raeume', '/me/communitys', '/me/kontakt/noah']) {
    const { status, daten } = await lea('GET', weg)
    expect([weg, status, JSON.stringify(daten).includes('Reha')]).toEqual([weg, 200, false])
  }
  const stand = async (weg: string) => (await lea('GET', weg)).status
  expect([await stand('/me/kunden-raeume/88'), await stand('/me/kunden-raeume/88?offen=1')]).toEqual([
    423, 200,
  ])
})
