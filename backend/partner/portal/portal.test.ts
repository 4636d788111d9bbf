import { anmelden, beenden } from '../../auth/sitzungen'
import { TAG } from '../../bremsen'
import { hash } from '../../kennung'
import { uhrStellen } from '../../uhr'
import { browser } from '../../website/browser'
import type { Zustand } from '../../zustand'

afterEach(() => uhrStellen(0))

// Drawing one takes a second here.
jest.mock('qrcode', () => ({ toString: async () => '' }))

const PASSWORT = 'Linde im Hof'
const MAIL = 'hallo@lindenhof.example'

/** What the first mail leads to. */
const ausMail = ({ auth }: Zustand) =>
  /\/betriebsportal\/zugang\/\S+/.exec(auth.ausgang[0]?.text ?? '')?.[0] ?? ''

test('a member links the access of their business, changes over once a link, and is out when they unlink', async () => {
  const { als, rufen, zustand, mitglied } = browser()
  const { nach } = await rufen('/dev/betriebe/zugang/lindenhof', {})
  expect((await rufen(nach, { passwort: 'kurz' })).text).toContain('mindestens')
  expect((await rufen(nach, { passwort: PASSWORT })).nach).toBe('/betriebsportal')
  expect((await rufen(nach)).text).toContain('gilt nicht mehr')
  expect(JSON.stringify(zustand.partnerportal)).not.toContain(PASSWORT)
  await rufen('/betriebsportal/abmelden', {})

  const lea = als('lea')
  const verbinden = (passwort: string) =>
    lea('POST', '/me/partner-verbindung', { email: ` ${MAIL}`, passwort, behalten: false })
  expect((await verbinden(`${PASSWORT} `)).status).toBe(400)
  expect((await lea('POST', '/me/partner-verbindung/einmal-link')).status).toBe(409)
  const { daten } = await verbinden(PASSWORT)
  expect(daten).toMatchObject({ verbunden: true, email: MAIL, betriebe: [{ name: 'Café Lindenhof' }] })

  const hinueber = async () => (await lea('POST', '/me/partner-verbindung/einmal-link')).daten.url
  const url = await hinueber()
  await rufen(url)
  expect((await rufen('/betriebsportal')).text).toContain('Café Lindenhof')
  expect((await rufen('/betriebsportal/betriebe/lindenhof')).status).toBe(200)
  expect((await rufen('/betriebsportal/betriebe/kletterei')).status).toBe(403)
  await rufen('/betriebsportal/abmelden', {})
  await rufen(url)
  expect((await rufen('/betriebsportal')).text).not.toContain('Café Lindenhof')

  await rufen(await hinueber())
  expect((await lea('DELETE', '/me/partner-verbindung')).daten).toEqual({
    ...{ verbunden: false, email: '', betriebe: [] },
  })
  expect((await rufen('/betriebsportal/betriebe/lindenhof')).nach).toBe('/betriebsportal')

  // Neither does a lost phone keep the way open that was opened with it.
  const handy = anmelden(zustand, mitglied('lea'), 'beweis', 'Handy').token
  zustand.partnerportal.verbindungen.lea = { email: MAIL }
  zustand.partnerportal.einmalLinks[hash('x')] = {
    mitglied: 'lea',
    anmeldung: hash(handy),
    bis: Number.MAX_VALUE,
  }
  await rufen('/betriebsportal/einmal/x')
  expect((await rufen('/betriebsportal/betriebe/lindenhof')).status).toBe(200)
  beenden(zustand, hash(handy))
  expect((await rufen('/betriebsportal/betriebe/lindenhof')).nach).toBe('/betriebsportal')
})

test('wrong passwords run out, whoever tries them', async () => {
  const { als } = browser()
  const versuche = []
  for (let i = 0; i < 11; i++) {
    const wer = als(i % 2 ? 'lea' : 'noah')
    versuche.push(
      (await wer('POST', '/me/partner-verbindung', { email: MAIL, passwort: `Linde ${i}` })).status,
    )
  }
  expect(versuche).toEqual([...Array(10).fill(400), 429])
})

test('a business that a promoter reports confirms it itself, is looked at, and then stands on the map', async () => {
  const { als, rufen, kekse, promoter, zustand } = browser({ demo: false })
  kekse.set('velun_web', anmelden(zustand, promoter('beat'), 'beweis', 'Website').token)
  const beat = als('beat')
  const stand = async () => (await beat('GET', '/promoter/partner-gewinnen/pipeline')).daten
  const betrieb = { name: 'Gasthof Krone', kategorie: 'restaurant', ort: 'Thun', email: 'info@krone.example' }
  const melden = async (mehr = {}) =>
    (await rufen('/promoter?formular=betrieb-melden', { ...betrieb, ja: '1', ...mehr })).text
  expect(await melden({ ort: 'Nirgendwoxyz' })).toContain('value="Gasthof Krone"')
  await melden()
  expect(await stand()).toEqual({
    eintraege: [{ stufe: 'angemeldet', wartet_bestaetigung: true }],
    faellig: 0,
  })

  // Anybody could have that sent.
  expect(zustand.auth.ausgang.at(-1)?.text).not.toMatch(/Krone|Thun/)
  await rufen(ausMail(zustand), { passwort: PASSWORT })
  expect((await stand()).eintraege).toEqual([{ stufe: 'in_pruefung', wartet_bestaetigung: false }])
  expect(await melden()).toContain('schon gemeldet')
  const [id = ''] = Object.keys(zustand.partnerportal.bewerbungen)
  await rufen(`/dev/bewerbungen/${id}`, { wie: 'ja' })
  await rufen(`/dev/bewerbungen/${id}`, { wie: 'ja' })
  const { partner } = (await beat('GET', '/partner/karte?bbox=7.5,46.7,7.7,46.8')).daten
  expect(partner).toMatchObject([{ name: 'Gasthof Krone', hauptsparte: 'gastro' }])
  expect((await rufen('/betriebsportal')).text).toContain('Gasthof Krone')
  expect((await beat('GET', '/promoter/partner-gewinnen')).daten.verguetung.partner).toBe(1)
})

test('by a promoter’s link a business is theirs; their notes are seen by nobody else', async () => {
  const { als, rufen, kekse, promoter, zustand } = browser({ demo: false })
  for (const wer of ['beat', 'elif']) promoter(wer)
  const { link, teilen_text } = (await als('beat')('GET', '/promoter/partner-gewinnen')).daten
  expect(teilen_text).toContain(link)
  const angaben = { name: 'Bad See', kategorie: 'wellness', ort: 'Spiez', email: 'info@see.example' }
  expect((await rufen(link, angaben)).text).toContain('Fast geschafft')
  const geworben = () => Object.values(zustand.partnerportal.bewerbungen).map(({ geworben }) => geworben)
  expect(geworben()).toEqual(['beat'])
  // Nobody takes it from them, unless it has never answered.
  const elifs = link.replace('BEAT', 'ELIF')
  expect((await rufen(elifs, angaben)).text).toContain('schon gemeldet')
  uhrStellen(15 * TAG)
  await rufen(elifs, angaben)
  expect(geworben()).toEqual(['elif'])

  kekse.set('velun_web', anmelden(zustand, promoter('beat'), 'beweis', 'Website').token)
  const merken = (mehr: object) =>
    rufen('/partner-portal', { name: 'Kegelbahn', stufe: 'angesprochen', erinnern: '2020-01-01', ...mehr })
  for (const stufe of ['angesprochen', 'interessiert']) await merken({ stufe })
  expect(Object.values(zustand.promoter.kontakte).map(({ stufe }) => stufe)).toEqual(['interessiert'])
  const faellig = async (wer: string) =>
    (await als(wer)('GET', '/promoter/partner-gewinnen/pipeline')).daten.faellig
  expect([await faellig('beat'), await faellig('elif')]).toEqual([1, 0])
  const [id = ''] = Object.keys(zustand.promoter.kontakte)
  kekse.set('velun_web', anmelden(zustand, promoter('elif'), 'beweis', 'Website').token)
  await merken({ id, name: 'Meine' })
  await merken({ id, wie: 'weg' })
  expect(zustand.promoter.kontakte[id]?.name).toBe('Kegelbahn')
})

test('a business is written to in the language that it was last in the portal with', async () => {
  const { als, rufen, zustand, mitglied } = browser({ sprache: 'fr' })
  const mail = async () => {
    const [{ id }] = (await als('lea')('GET', '/partner/lindenhof/slots')).daten.slots
    await als('lea')('POST', `/partner/lindenhof/slots/${id}/buchen`, { personen: 1 })
    return zustand.auth.ausgang
      .find(({ an }) => an === MAIL)
      ?.text.split(':')[0]
      ?.trim()
  }
  expect(await mail()).toBe('Neue Buchung')
  const { nach } = await rufen('/dev/betriebe/zugang/lindenhof', {})
  await rufen(nach, { passwort: PASSWORT })
  expect(await mail()).toBe('Nouvelle réservation')

  // From the app it comes in the language of the account.
  mitglied('lea').konto.language = 'it'
  await als('lea')('POST', '/me/partner-verbindung', { email: MAIL, passwort: PASSWORT })
  await rufen((await als('lea')('POST', '/me/partner-verbindung/einmal-link')).daten.url)
  expect((await rufen('/betriebsportal')).text).toContain('Portale partner')
  expect(await mail()).toBe('Nuova prenotazione')
})
