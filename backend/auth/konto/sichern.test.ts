import { probe } from '../../probe'
import { jetzt } from '../../uhr'
import { kennwortHashen } from '../kennwort/hashen'
import { auftragErteilen, nachrichtAnnehmen } from '../whatsapp/auftraege'

/** The code that last went to this address or number. */
const code = ({ auth }: ReturnType<typeof probe>['zustand'], an: string) =>
  auth.ausgang.find((eine) => eine.an === an)?.code

test('an account that began with a number is secured by an address, and only then gives up the number', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('jonas', { nummer: '+41791111106', konto: { nur_chat: true } })
  const jonas = als('jonas')
  expect((await jonas('GET', '/me/telefon')).daten.aendern).toBe(true)
  expect((await jonas('DELETE', '/me/telefon')).status).toBe(409)

  const melden = async (nachweis?: string) =>
    (await jonas('POST', '/me/konto-sichern', { email: ' jonas@velun.example', nachweis })).daten
  expect((await melden()).details).toEqual({ nachweis: { art: 'code', an: '+41 79 ••• •• 06' } })
  expect(code(zustand, 'jonas@velun.example')).toBeUndefined()
  expect(await melden(code(zustand, '+41791111106'))).toEqual({ email_maskiert: 'j•••@velun.example' })
  expect((await jonas('POST', '/me/konto-sichern/bestaetigen', { code: '000000' })).status).toBe(400)
  const gesendet = code(zustand, 'jonas@velun.example')
  expect((await jonas('POST', '/me/konto-sichern/bestaetigen', { code: gesendet })).status).toBe(200)
  expect((await jonas('GET', '/me')).daten).toMatchObject({
    konto_gesichert: true,
    email: 'jonas@velun.example',
  })

  // The number may be out of reach by now: the address vouches for what happens to it.
  expect((await jonas('DELETE', '/me/telefon')).daten.details.nachweis.an).toBe('j•••@velun.example')
  const nachweis = code(zustand, 'jonas@velun.example')
  expect((await jonas('DELETE', '/me/telefon', { nachweis })).daten).toMatchObject({
    bestaetigt: false,
    nummer_maskiert: '',
  })
})

const ADRESSE = { email: 'neu@velun.example' }
const NEUE = { nummer: '079 765 43 21', kanal: 'sms' }

test.each([
  ['/me/telefon', 'an address', 'lea@velun.example'],
  ['/me/telefon/whatsapp-auftrag', 'an address', 'lea@velun.example'],
  ['/me/telefon', 'nothing but its number', null],
])('%s: another number for an account with %s asks for a code first', async (weg, _, email) => {
  const { als, mitglied, zustand } = probe()
  zustand.anmeldung.whatsapp = true
  const ich = mitglied('lea', { nummer: '+41791111106', konto: { email } })
  const lea = als('lea')
  expect((await lea('POST', weg, NEUE)).daten).toHaveProperty('details.nachweis.art', 'code')
  expect((await lea('POST', weg, { ...NEUE, nachweis: '000000' })).status).toBe(400)
  expect(ich.nummer_neu).toBeUndefined()

  const nachweis = code(zustand, email ?? ich.nummer)
  expect((await lea('POST', weg, { ...NEUE, nachweis })).status).toBe(200)
  expect(ich.nummer_neu).toBe('+41797654321')
  // To be sent the new number's code once more takes no other proof.
  expect((await lea('POST', weg, NEUE)).status).toBe(200)
})

test('a number confirmed by a message is no way around that', async () => {
  const { als, mitglied, zustand } = probe()
  zustand.anmeldung.whatsapp = true
  const { nummer } = mitglied('lea', { nummer: '+41791111106', konto: { email: 'lea@velun.example' } })
  // As anybody may place one who signs in.
  const { auftrag, text } = auftragErteilen(zustand, '+41797654321')
  nachrichtAnnehmen(zustand, '+41797654321', text)
  const { daten } = await als('lea')('POST', '/me/telefon/whatsapp-auftrag/stand', { auftrag })
  expect(daten).toEqual({ stand: 'abgelaufen' })
  expect(mitglied('lea').nummer).toBe(nummer)
})

test('an account without any proof to ask for is not locked: its first number, the next and an address', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('eva', { konto: { telefon_bestaetigt: false } })
  const eva = als('eva')
  for (const [nummer, an] of [
    ['079 123 45 67', '+41791234567'],
    ['079 765 43 21', '+41797654321'],
  ] as const) {
    await eva('POST', '/me/telefon', { nummer })
    expect((await eva('POST', '/me/telefon/bestaetigen', { code: code(zustand, an) })).daten).toEqual({})
  }
  // The former number hears of it.
  expect(zustand.auth.ausgang[0]).toMatchObject({ an: '+41791234567', text: expect.stringContaining('21') })
  expect((await eva('POST', '/me/konto-sichern', ADRESSE)).daten).toHaveProperty('email_maskiert')
})

test('a full account needs no less proof for its first address', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('jonas', { nummer: '+41791111106', konto: { nur_chat: true } })
  const angaben = { ...ADRESSE, birth_date: '1997-02-28', gender: 'mann', country: 'CH' }
  const senden = async (nachweis?: string) =>
    (await als('jonas')('POST', '/me/vervollstaendigen', { ...angaben, nachweis })).daten
  expect(await senden()).toHaveProperty('details.nachweis')
  expect(await senden(code(zustand, '+41791111106'))).toEqual(ADRESSE)
})

test.each([
  ['the number', '+41791111106', {}],
  [
    'the former address, as a number just put in may be a thief’s',
    'lea@velun.example',
    { nummer_seit: jetzt() },
  ],
])('another address asks for a code that goes to %s', async (_, an, mehr) => {
  const { als, mitglied, zustand } = probe()
  mitglied('lea', { nummer: '+41791111106', konto: { email: 'lea@velun.example' }, ...mehr })
  const lea = als('lea')
  expect((await lea('POST', '/me/konto-sichern', ADRESSE)).daten.details).toEqual({
    nachweis: { art: 'code', an: expect.stringContaining('•') },
  })
  expect((await lea('POST', '/me/konto-sichern', { ...ADRESSE, nachweis: '000000' })).status).toBe(400)
  expect(code(zustand, ADRESSE.email)).toBeUndefined()

  await lea('POST', '/me/konto-sichern', { ...ADRESSE, nachweis: code(zustand, an) })
  await lea('POST', '/me/konto-sichern/bestaetigen', { code: code(zustand, ADRESSE.email) })
  expect((await lea('GET', '/me')).daten.email).toBe(ADRESSE.email)
  expect(zustand.auth.ausgang[0]).toMatchObject({
    an: 'lea@velun.example',
    text: expect.stringContaining('n•••@velun.example'),
  })
})

test('whoever has a password gives it before another address, be it that of a second account', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('lea', { konto: { email: 'lea@velun.example' } })
  mitglied('noah', { konto: ADRESSE })
  zustand.kennwort.kennwoerter.lea = await kennwortHashen('geheim-genug')
  const lea = als('lea')
  const melden = async (nachweis?: string) =>
    (await lea('POST', '/me/konto-sichern', { ...ADRESSE, nachweis })).daten
  expect((await melden()).details).toEqual({ nachweis: { art: 'passwort' } })
  expect(await melden('geraten')).not.toHaveProperty('zusammenfuehren')
  expect(await melden('geheim-genug')).toHaveProperty('zusammenfuehren')
})

test('an address of another account’s leads to the offer to join the two', async () => {
  const { als, mitglied } = probe()
  mitglied('jonas', { konto: { nur_chat: true } })
  mitglied('noah', { konto: { email: 'noah@velun.example' } })
  const antwort = (await als('jonas')('POST', '/me/konto-sichern', { email: 'noah@velun.example' })).daten
  expect(antwort).toMatchObject({ zusammenfuehren: { code_noetig: true } })
  expect(antwort).not.toHaveProperty('email_maskiert')
})
