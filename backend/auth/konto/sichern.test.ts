import { probe } from '../../probe'
import { jetzt } from '../../uhr'
import { kennwortHashen } from '../kennwort/hashen'

/** The code that last went to this address or number. */
const code = ({ auth }: ReturnType<typeof probe>['zustand'], an: string) =>
  auth.ausgang.find((eine) => eine.an === an)?.code

test('an account that began with a number is secured by an address, and only then gives up the number', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('jonas', { nummer: '+41791111106', konto: { nur_chat: true } })
  const jonas = als('jonas')
  expect((await jonas('GET', '/me/telefon')).daten.aendern).toBe(true)
  expect((await jonas('DELETE', '/me/telefon')).status).toBe(409)

  const { email_maskiert } = (await jonas('POST', '/me/konto-sichern', { email: ' jonas@velun.example' }))
    .daten
  expect(email_maskiert).toBe('j•••@velun.example')
  expect((await jonas('POST', '/me/konto-sichern/bestaetigen', { code: '000000' })).status).toBe(400)
  const gesendet = code(zustand, 'jonas@velun.example')
  expect((await jonas('POST', '/me/konto-sichern/bestaetigen', { code: gesendet })).status).toBe(200)
  expect((await jonas('GET', '/me')).daten).toMatchObject({
    konto_gesichert: true,
    email: 'jonas@velun.example',
  })

  expect((await jonas('DELETE', '/me/telefon')).daten).toMatchObject({
    bestaetigt: false,
    nummer_maskiert: '',
  })
})

const ADRESSE = { email: 'neu@velun.example' }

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
  expect((await lea('POST', '/me/konto-sichern', ADRESSE)).daten).toEqual({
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
  expect(await melden()).toEqual({ nachweis: { art: 'passwort' } })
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
