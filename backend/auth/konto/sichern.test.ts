import { probe } from '../../probe'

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

  await jonas('POST', '/me/konto-sichern', { email: 'neu@velun.example' })
  await jonas('POST', '/me/konto-sichern/bestaetigen', { code: code(zustand, 'neu@velun.example') })
  expect((await jonas('GET', '/me')).daten.email).toBe('neu@velun.example')
  expect(zustand.auth.ausgang[0]).toMatchObject({
    an: 'jonas@velun.example',
    text: expect.stringContaining('n•••@velun.example'),
  })

  expect((await jonas('DELETE', '/me/telefon')).daten).toMatchObject({
    bestaetigt: false,
    nummer_maskiert: '',
  })
})

test('an address of another account’s leads to the offer to join the two', async () => {
  const { als, mitglied } = probe()
  mitglied('jonas', { konto: { nur_chat: true } })
  mitglied('noah', { konto: { email: 'noah@velun.example' } })
  const antwort = (await als('jonas')('POST', '/me/konto-sichern', { email: 'noah@velun.example' })).daten
  expect(antwort).toMatchObject({ zusammenfuehren: { code_noetig: true } })
  expect(antwort).not.toHaveProperty('email_maskiert')
})
