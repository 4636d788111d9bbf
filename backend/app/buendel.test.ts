import { gunzipSync } from 'node:zlib'
import { anmelden } from '../auth/sitzungen'
import { probe } from '../probe'
import { app } from './app'

interface Zeile {
  nr: number
  status: number
  koepfe: Record<string, string>
  text: string
}

/** The replies to these reads, in their order. */
async function zusammen({ zustand, lager, mitglied }: ReturnType<typeof probe>, wer: string, wege: string[]) {
  const token = wer && anmelden(zustand, mitglied(wer), 'beweis', 'Test').token
  const antwort = await app(lager).request('/buendel', {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}`, 'Accept-Encoding': 'gzip' },
    body: JSON.stringify({ wege }),
  })
  const zeilen: Zeile[] = (await antwort.text())
    .trim()
    .split('\n')
    .map((zeile) => JSON.parse(zeile))
  return zeilen.toSorted((a, b) => a.nr - b.nr)
}

test('each read of a bundle is answered as if it came by itself', async () => {
  const velun = probe({ demo: true })
  const wege = ['/me', '/gibt-es-nicht', '/funktionen', '/buendel', '/wibo/pimo.png']
  const [me, ...andere] = await zusammen(velun, 'lea', wege)
  const allein = await velun.als('lea')('GET', '/me')
  expect(me).toMatchObject({ status: 200, text: JSON.stringify(allein.daten) })
  expect(andere.map(({ status }) => status)).toEqual([404, 200, 404, 406])

  const fremd = await zusammen(velun, '', ['/me', '/funktionen'])
  expect(fremd.map(({ status }) => status)).toEqual([403, 200])
})

test('the inbox comes compressed by itself, and plain in a bundle', async () => {
  const velun = probe({ demo: true })
  const { token } = anmelden(velun.zustand, velun.mitglied('lea'), 'beweis', 'Test')
  const headers = { Authorization: `Bearer ${token}`, 'Accept-Encoding': 'gzip' }
  const allein = await app(velun.lager).request('/me/posteingang', { headers })
  const inhalt = gunzipSync(await allein.arrayBuffer()).toString()
  const [gebuendelt] = await zusammen(velun, 'lea', ['/me/posteingang'])
  expect(JSON.parse(gebuendelt?.text ?? '')).toEqual(JSON.parse(inhalt))
})

test('a limit counts each of them', async () => {
  const velun = probe()
  const suchen = Array(40).fill('/einladung/suche?q=anna')
  const stati = []
  for (let runde = 0; runde < 4; runde++)
    stati.push(...(await zusammen(velun, 'anna', suchen)).map(({ status }) => status))
  expect(stati.filter((status) => status === 429)).toHaveLength(40)
})

test.each([undefined, 'x', ['me'], ['//x', 3], Array(41).fill('/me')])('%j is no bundle', async (wege) => {
  const { als } = probe()
  expect((await als('anna')('POST', '/buendel', { wege })).status).toBe(400)
})
