import { uhrStellen } from '../uhr'
import { mitNummer } from './nummer/mitNummer'
import { mitTelefon } from './nummer/telefonProbe'
import { nachrichtAnnehmen } from './whatsapp/auftraege'

const NEU = '+41792223344'
const ANNA = { vorname: ' Anna ', volljaehrig: true, sprache: 'fr', land: 'CH', agb_version: '2026-11-20' }

async function bestaetigt() {
  const person = mitTelefon(NEU)
  await person.senden()
  const { anmelde_token } = (await person.pruefen(person.code())).daten
  const beitreten = (angaben: object) =>
    person.ruf('POST', '/auth/telefon/registrieren', { anmelde_token, ...ANNA, ...angaben })
  return { ...person, anmelde_token, beitreten }
}

afterEach(() => uhrStellen(0))

test('a confirmed number becomes a member, once, who keeps who invited them', async () => {
  const { zustand, beitreten } = await bestaetigt()
  const einladung = { freunde_code: 'LEA24', einladung_kanal: 'wa', einladung_freund: true }
  const vorher = Object.keys(zustand.mitglieder).length
  expect((await beitreten(einladung)).daten.token).toBeTruthy()
  // The reply was lost, the person taps again.
  expect((await beitreten(einladung)).daten.token).toBeTruthy()

  expect(Object.keys(zustand.mitglieder)).toHaveLength(vorher + 1)
  expect(mitNummer(zustand, NEU)).toMatchObject({
    konto: { display_name: 'Anna', language: 'fr', nur_chat: true, telefon_bestaetigt: true },
    findbar: false,
    einlader: { mitglied: 'lea', art: 'f', kanal: 'wa', freund: true },
  })
})

test.each([
  ['alle', {}, 200],
  ['alle', { vorname: '  ' }, 400],
  ['alle', { volljaehrig: 'ja' }, 400],
  ['alle', { anmelde_token: 'geraten' }, 400],
  ['eingeladene', {}, 403],
  ['eingeladene', { promoter_code: 'LEAPRO' }, 403],
  ['eingeladene', { freunde_code: 'LEA24' }, 200],
  ['niemand', { freunde_code: 'LEA24' }, 403],
] as const)('open to %s, a person with %j is answered %i', async (fuer, angaben, status) => {
  const { zustand, beitreten } = await bestaetigt()
  zustand.promoter.codes.p.LEAPRO = 'lea'
  zustand.anmeldung.fuer = fuer
  expect((await beitreten(angaben)).status).toBe(status)
})

test('the number joins the account that signs in by e-mail', async () => {
  const { zustand, ruf, code, mitglied, beitreten, anmelde_token: telefon_token } = await bestaetigt()
  const email = 'noah@velun.example'
  mitglied('noah', { konto: { email } })
  expect((await ruf('POST', '/auth/login-code', { email: 'niemand@velun.example' })).daten).toEqual({})
  // The answer tells a stranger nothing; the mail tells whoever reads it.
  expect(zustand.auth.ausgang[0]).toMatchObject({ an: 'niemand@velun.example', kanal: 'email' })
  expect(zustand.auth.ausgang[0]).not.toHaveProperty('code')

  expect((await ruf('POST', '/auth/login-code', { email })).daten).toEqual({})
  const anmelden = () => ruf('POST', '/auth/verify', { email, code: code(), telefon_token })
  expect((await anmelden()).daten.token).toBeTruthy()
  expect(mitNummer(zustand, NEU)?.id).toBe('noah')
  // What proved the number is no key to the account.
  expect((await beitreten({})).status).toBe(409)
})

test('after an hour the account is signed in to and keeps the number that it had', async () => {
  const nummer = '+41791111102'
  const { zustand, ruf, code, mitglied, anmelde_token: telefon_token } = await bestaetigt()
  const email = 'noah@velun.example'
  mitglied('noah', { konto: { email }, nummer })
  uhrStellen(60 * 60_000)
  await ruf('POST', '/auth/login-code', { email })
  expect((await ruf('POST', '/auth/verify', { email, code: code(), telefon_token })).daten.token).toBeTruthy()
  expect(zustand.mitglieder.noah?.nummer).toBe(nummer)
})

test('a WhatsApp message confirms the number that it comes from; a lost answer is given again', async () => {
  const { zustand, ruf, wer, arbeit } = mitTelefon()
  const bestellen = async () => ruf('POST', '/auth/telefon/whatsapp-auftrag', { ...wer, ...(await arbeit()) })
  expect((await bestellen()).status).toBe(403)
  zustand.anmeldung.whatsapp = true
  const { auftrag, text } = (await bestellen()).daten
  const stand = async () => (await ruf('POST', '/auth/telefon/whatsapp-auftrag/stand', { auftrag })).daten

  nachrichtAnnehmen(zustand, NEU, text)
  // A stranger can make anybody send twelve characters that tell them nothing.
  nachrichtAnnehmen(zustand, wer.nummer, text.slice(0, 12))
  expect(await stand()).toEqual({ stand: 'offen' })
  nachrichtAnnehmen(zustand, wer.nummer, `Hoi! ${text.replace('–', '-').toLowerCase()}\n`)
  const [verloren, erhalten] = [await stand(), await stand()]
  expect(erhalten).toMatchObject({ stand: 'bestaetigt', token: expect.any(String) })
  expect(verloren.token).not.toBe(erhalten.token)
  expect(Object.values(zustand.auth.sitzungen)).toHaveLength(1)

  jest.useFakeTimers({ now: Date.now() + 16 * 60_000 })
  expect(await stand()).toEqual({ stand: 'abgelaufen' })
  jest.useRealTimers()

  // Signed out since, on another device.
  for (const id of Object.keys(zustand.auth.sitzungen)) delete zustand.auth.sitzungen[id]
  expect(await stand()).toEqual({ stand: 'abgelaufen' })
})
