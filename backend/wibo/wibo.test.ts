import type { WiboSchritt } from '../../src/shell/wibo/typen'
import { probe } from '../probe'

// Two seconds in which nothing is said: the synthesizer doesn't run within these tests.
jest.mock('../pimo/sprechen', () => {
  const wav = Buffer.alloc(44 + 2 * 2 * 22_050)
  wav.write('RIFF\xff\xff\xff\x7fWAVEfmt \x10\0\0\0\x01\0\x01\0', 'latin1')
  wav.writeUInt32LE(22_050, 24)
  wav.writeUInt32LE(44_100, 28)
  wav.write('\x02\0\x10\0data\xff\xff\xff\x7f', 32, 'latin1')
  return { kannSprechen: async () => true, sprechen: async () => wav }
})

test('the guide of a link goes over to the new account, and only ever forward', async () => {
  const { als } = probe()
  const start = await als()('GET', '/wibo/start?p=LEAPRO&wibo=kunde')
  expect(start.daten).toMatchObject({ an: true, fluss: 'kunde' })
  expect((await als()('GET', '/wibo/start?wibo=boese')).daten).toEqual({ an: false })

  const anna = als('anna')
  expect((await anna('GET', '/wibo/stand')).daten).toMatchObject({ fluss: '', schritte: [] })
  expect((await anna('POST', '/wibo/stand', { schritt: 'name' })).status).toBe(409)

  await anna('POST', '/wibo/stand', { fluss: 'kunde', schritt: 'code', ausgeblendet: true })
  // Late, or from a device that is behind.
  await anna('POST', '/wibo/stand', { fluss: 'promoter', schritt: 'name' })
  const stand = async () => (await anna('GET', '/wibo/stand')).daten
  expect(await stand()).toMatchObject({ fluss: 'kunde', schritt: 'code', ausgeblendet: true, fertig: false })
  await anna('POST', '/wibo/stand', { schritt: 'fertig', fertig: true })
  await anna('POST', '/wibo/stand', { schritt: 'chats', ausgeblendet: false })
  expect(await stand()).toMatchObject({ schritt: 'fertig', fertig: true })

  await anna('PUT', '/wibo/mini', { aus: true })
  expect((await anna('GET', '/wibo/mini')).daten).toEqual({ an: true, aus: true })
})

test("a promoter's link takes Pimo along, from the start page into the form", async () => {
  const { als, promoter } = probe()
  promoter('lea')
  expect((await als('anna')('GET', '/wibo/links?wibo=kunde')).status).toBe(403)
  const lea = als('lea')
  const { links, qr } = (await lea('GET', '/wibo/links?wibo=beides')).daten
  expect(links.start).toMatch(/\/start\?p=LEAPRO&wibo=beides$/)
  expect(qr.start).toMatch(/LEAPRO\.png\?wibo=beides$/)
  expect((await lea('GET', '/wibo/links?wibo=')).daten.links.start).toMatch(/\?p=LEAPRO$/)

  const seite = async (frage: string) => (await als()('GET', `/start?${frage}`)).daten
  expect(await seite('p=LEAPRO&wibo=beides')).toContain('/register?p=LEAPRO&amp;wibo=beides"')
  expect(await seite('p=%22%3E&wibo=kunde')).toContain('/register?p=&amp;wibo=kunde"')
})

test('Pimo says each step in a film, made once, which needs no sign-in and holds no words in its address', async () => {
  const { als, lager } = probe()
  const { daten } = await als()('GET', '/wibo/start?wibo=kunde')
  const clip = daten.schritte.find(({ id }: WiboSchritt) => id === 'name').clip
  expect(clip).toBe('/wibo/film/de/name.mp4')
  const schreiben = jest.spyOn(lager.dateien, 'schreiben')
  const filme = await Promise.all([als()('GET', clip), als()('GET', clip)])
  for (const { status, daten } of filme) {
    expect(status).toBe(200)
    expect(daten.slice(4, 8)).toBe('ftyp')
  }
  expect(schreiben).toHaveBeenCalledTimes(1)
  expect((await als()('GET', '/wibo/film/de/constructor.mp4')).status).toBe(404)
}, 120_000)
