import { probe } from '../probe'

const suchen = async (ruf: ReturnType<ReturnType<typeof probe>['als']>, q: string, land = 'CH') =>
  ruf('GET', `/einladung/suche?q=${encodeURIComponent(q)}&land=${land}`)

/** Members whom a stranger may look for; Elif and Beat are promoters too. */
function bekannte() {
  const { als, mitglied, zustand } = probe()
  for (const wer of ['chiara', 'samuel', 'ruth', 'elif', 'beat', 'mia']) mitglied(wer, { benutzername: wer })
  mitglied('lea', { nummer: '+41791111101', findbar: true })
  mitglied('noah', { nummer: '+41791111102', findbar: true })
  Object.assign(zustand.promoter.codes.p, { ELIFPRO: 'elif', BEATPRO: 'beat' })
  return { als, zustand }
}

test.each([
  ['Chi', ['Chiara']],
  ['@samuel', ['Samuel']],
  ['ruth24', ['Ruth']],
  ['ELIFPRO', ['Elif']],
  ['079 111 11 02', ['Noah']],
  ['079 111 11', []],
  ['@ru', []],
  ['constructor', []],
])('a stranger who types "%s" finds %j', async (text, namen) => {
  const { daten } = await suchen(bekannte().als(), text)
  expect(daten.treffer.map(({ vorname }: { vorname: string }) => vorname)).toEqual(namen)
})

test('members who hide stay hidden, but their code works', async () => {
  const { als, zustand } = bekannte()
  const { lea } = zustand.mitglieder
  if (lea) Object.assign(lea, { findbar: false, konto: { ...lea.konto, sichtbarkeit: 'verborgen' } })
  for (const text of ['Lea', '+41791111101']) expect((await suchen(als(), text)).daten.treffer).toEqual([])
  expect((await suchen(als(), 'LEA24')).daten.treffer).toHaveLength(1)
  expect((await als()('GET', '/einladung/wer?art=f&code=LEA24')).daten).toEqual({ vorname: 'Lea' })
  expect((await als()('GET', '/einladung/wer?art=p&code=LEA24')).status).toBe(404)
})

test('who is blocked finds the member by nothing', async () => {
  const { als, zustand } = bekannte()
  const finden = async (text: string) => (await suchen(als('mia'), text)).daten.treffer.length
  const wege = ['Lea', '+41791111101', 'LEA24']
  for (const text of wege) expect(await finden(text)).toBe(1)
  await als('lea')('POST', '/me/freundschaften/mia/blockieren')
  expect(zustand.chats.blockiert.lea).toHaveProperty('mia')
  for (const text of wege) expect(await finden(text)).toBe(0)
})

test('behind one address trying many numbers ends for the day, with whatever account; other searches go on', async () => {
  const { als, zustand } = bekannte()
  const versuchen = async (i: number, von?: string) =>
    (await suchen(als(i % 2 ? `frei${i % 7}` : undefined, von), `079 111 2${100 + i}`)).status
  const stand = []
  for (let i = 0; i < 61; i++) stand.push(await versuchen(i))
  expect(stand).toEqual([...Array(60).fill(200), 429])
  // As after a restart.
  zustand.betrieb.gebremst = {}
  expect([await versuchen(0), await versuchen(1), await versuchen(1, '203.0.113.7')]).toEqual([429, 429, 200])
  expect((await suchen(als(), 'Lea')).status).toBe(200)
})

test('a member names their inviter once, and never themselves or their company', async () => {
  const { als, zustand } = bekannte()
  const ruf = als('mia')
  const nennen = async (art: string, code: string) =>
    (await ruf('POST', '/me/einlader', { art, code })).status
  expect((await ruf('GET', '/me/einlader')).daten).toEqual({ offen: true })
  zustand.konten.firmen.lea = { von: 'mia' }
  expect(await nennen('f', 'LEA24')).toBe(400)
  delete zustand.konten.firmen.lea
  expect([await nennen('f', 'MIA24'), await nennen('p', 'LEA24'), await nennen('p', 'BEATPRO')]).toEqual([
    400, 404, 200,
  ])
  expect(await nennen('f', 'LEA24')).toBe(409)
  expect((await ruf('GET', '/me/einlader')).daten).toEqual({ offen: false })
  expect(zustand.mitglieder.mia?.einlader).toMatchObject({ mitglied: 'beat', art: 'p' })
})

test('nobody names somebody who came by them, or by those they have brought', async () => {
  const { als } = bekannte()
  const nennen = async (wer: string, code: string) =>
    (await als(wer)('POST', '/me/einlader', { art: 'f', code })).status
  expect([await nennen('mia', 'RUTH24'), await nennen('lea', 'MIA24')]).toEqual([200, 200])
  expect([await nennen('ruth', 'MIA24'), await nennen('ruth', 'LEA24')]).toEqual([400, 400])
  expect(await nennen('ruth', 'NOAH24')).toBe(200)
})

test('a member finds a friend by the number as it is written at home', async () => {
  const { als, zustand } = bekannte()
  const mia = als('mia')
  const namen = async () => (await mia('GET', '/einladung/suche?q=079%20111%2011%2002')).daten.treffer.length
  expect(await namen()).toBe(1)
  Object.assign(zustand.mitglieder.mia?.konto ?? {}, { country: 'FR' })
  expect(await namen()).toBe(0)
})

test('whoever says that nobody invited them is not asked again', async () => {
  const mia = bekannte().als('mia')
  await mia('DELETE', '/me/einlader')
  expect((await mia('GET', '/me/einlader')).daten).toEqual({ offen: false })
})
