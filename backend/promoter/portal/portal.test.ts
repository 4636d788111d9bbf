import sharp from 'sharp'
import { app } from '../../app/app'
import { anmelden } from '../../auth/sitzungen'
import { probe } from '../../probe'
import { tagUm, tagVor } from '../../tage'
import { ibanLesen } from './iban'

const HIER = 'http://localhost'

function imWeb() {
  const alles = probe()
  const { lager, zustand, mitglied } = alles
  const server = app(lager)
  const als = (wer: string) => {
    const keks = `velun_web=${anmelden(zustand, mitglied(wer), 'beweis', 'Website').token}`
    const rufen = async (weg: string, body?: FormData, Origin = HIER) => {
      const antwort = await server.request(HIER + weg, {
        method: body ? 'POST' : 'GET',
        headers: { Cookie: keks, ...(body && { Origin }) },
        body,
      })
      return { status: antwort.status, text: await antwort.text() }
    }
    const senden = (weg: string, werte: Record<string, string | Blob> = {}, Origin?: string) => {
      const form = new FormData()
      for (const [name, wert] of Object.entries(werte)) form.append(name, wert)
      return rufen(weg, form, Origin)
    }
    return { lesen: (weg: string) => rufen(weg), senden }
  }
  return { ...alles, als, rufen: (weg: string) => server.request(HIER + weg) }
}

const HAKEN = { vertrag: '1', volljaehrig: '1', richtig: '1' }
const KONTO = { name: 'Beat Moos', strasse: 'Gasse 1', ort: '3000 Bern' }

test('who only recommends the app gets from the application to the payout by the website alone', async () => {
  const { als, mitglied, zustand, rufen } = imWeb()
  mitglied('beat', { konto: { nur_promoter: true, selfie_verifiziert: false } })
  delete zustand.profile.beat?.einwilligungen.biometrie
  const beat = als('beat')
  expect((await rufen('/promoter')).headers.get('Location')).toBe('/login?ziel=%2Fpromoter')
  expect((await beat.senden('/promoter?formular=antrag', { vertrag: '1' })).text).toContain('beide Häkchen')
  // Another site can't apply in anybody's name.
  expect((await beat.senden('/promoter?formular=antrag', HAKEN, 'https://boese.example')).status).toBe(403)
  expect(zustand.promoterrollen.beat).toBeUndefined()
  expect((await beat.senden('/promoter?formular=antrag', HAKEN)).text).toContain('nur noch dein Selfie')

  const farben = { create: { width: 400, height: 500, channels: 3 as const, background: 'teal' } }
  const datei = new Blob([new Uint8Array(await sharp(farben).png().toBuffer())], { type: 'image/png' })
  await beat.senden('/start/foto', { datei })
  expect((await beat.senden('/start/geste')).text).toContain('Einwilligung')
  expect((await beat.senden('/start/geste', { ja: '1' })).text).toContain('zeig dabei')
  expect((await beat.senden('/start/selfie', { datei })).text).toContain(
    'Dein Promoter-Antrag ist eingereicht',
  )

  const zahlen = (iban = 'CH93 0076 2011 6238 5295 7') =>
    beat.senden('/promoter?formular=auszahlungsdaten', { ...KONTO, ...HAKEN, iban })
  await zahlen()
  expect(zustand.promoterrollen.beat?.auszahlung).toBeUndefined()
  Object.assign(zustand.promoterrollen.beat ?? {}, { stand: 'aktiv' })
  // What was typed stays in its own form.
  expect((await zahlen('CH12')).text.match(/Beat Moos|CH12/g)).toEqual(['Beat Moos', 'CH12'])
  const { text } = await zahlen()
  expect(text).toContain('CH93 •••• 2957')
  expect(text).not.toContain('0076')

  // What was earned is paid out after the end too, to an account that may change.
  Object.assign(zustand.promoterrollen.beat ?? {}, { stand: 'beendet' })
  expect((await zahlen('DE89 3704 0044 0532 0130 00')).text).toContain('DE89 •••• 3000')
})

test('a promoter opens an account for their company, once, and changes over to it', async () => {
  const { als, promoter, mitglied, zustand } = imWeb()
  promoter('lea')
  const anlegen = (wer: string) => als(wer).senden('/promoter?formular=firmen', { name: ' Lea & Co. ' })
  await anlegen('lea')
  expect((await anlegen('lea')).text).toContain('«Lea &amp; Co.» hat jetzt ein Konto')
  const [firma] = Object.entries(zustand.konten.firmen)
  expect(Object.keys(zustand.konten.firmen)).toHaveLength(1)
  expect(firma?.[1]).toEqual({ von: 'lea' })
  expect(zustand.mitglieder[firma?.[0] ?? '']?.konto).toMatchObject({
    display_name: 'Lea & Co.',
    nur_promoter: true,
  })
  mitglied('mia')
  expect((await anlegen('mia')).text).toContain('Das ist für Promoter')
  expect(Object.keys(zustand.konten.firmen)).toHaveLength(1)
})

test('a report reaches the team, and its answer the promoter', async () => {
  const { als, promoter, rufen, lager } = imWeb()
  promoter('lea')
  const lea = als('lea')
  const melden = () => lea.senden('/promoter?formular=problem', { text: 'Der <b>Link</b> geht nicht.' })
  for (const { text } of [await melden(), await melden()]) expect(text).toContain('Danke. Wir schauen')
  const [id, zweites] = Object.keys(lager.zustand.promoter.probleme)
  expect(zweites).toBeUndefined()
  expect((await lea.lesen('/promoter')).text).toContain('Der &lt;b&gt;Link&lt;/b&gt; geht nicht.')
  await app(lager).request(`${HIER}/dev/problem/${id}`, { method: 'POST', headers: { Origin: HIER } })
  expect((await lea.lesen('/promoter')).text).toContain('Das ist behoben.')

  // Signed out, the start page takes the code along.
  expect(await (await rufen('/start?p=LEAPRO')).text()).toContain('/p/LEAPRO"')
  expect(await (await rufen('/start?p="><script>')).text()).not.toContain('<script>')
})

test.each([
  ['CH93 0076 2011 6238 5295 7', 'CH9300762011623852957'],
  ['de89370400440532013000', 'DE89370400440532013000'],
  ['CH93 0076 2011 6238 5295 8', ''],
  ['Konto 12', ''],
])('"%s" is the account "%s"', (eingabe, iban) => {
  expect(ibanLesen(eingabe)).toBe(iban)
})

test('who gives an account only after the end of the contract is paid all the same; last month’s points stay to be read', async () => {
  const { als, promoter, zustand } = imWeb()
  promoter('lea')
  const lea = als('lea')
  zustand.promoter.wettbewerb[tagVor(`${tagUm().slice(0, 7)}-01`).slice(0, 7)] = { leute: { lea: 1 } }
  expect((await lea.lesen('/promoter')).text).toContain('Letzter Monat: 0 Punkte = € 0')
  Object.assign(zustand.promoterrollen.lea ?? {}, { stand: 'beendet' })
  const iban = 'CH93 0076 2011 6238 5295 7'
  const { text } = await lea.senden('/promoter?formular=auszahlungsdaten', { ...KONTO, ...HAKEN, iban })
  expect(text).toContain('CH93 •••• 2957')
})
