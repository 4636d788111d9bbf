import type {
  Angemeldet,
  Bestaetigt,
  CodeAnfrage,
  CodeBestaetigung,
  CodeGesendet,
  TelefonOffen,
  Zweitschritt,
} from '../../src/auth/typen'
import { finden } from '../finden'
import type { Mitglied } from '../mitglied'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { aufgabePruefen, aufgabeStellen } from './aufgaben'
import { senden } from './ausgang'
import { codeEinloesen, codeErstellen } from './codes'
import { emailMaskiert, nummerLesen, nummerMaskiert } from './nummer'
import { anmelden } from './sitzungen'
import { zwischenschritt, zwischenschrittBeenden, zwischenschrittLesen } from './zwischenschritte'

const SMS_NACH_S = 20
const LANGE_WEG_MS = 180 * 24 * 3600_000

/** Signing in with a phone number and the code that proves it. */
export const telefon = modul()

telefon.get('/stand', (c) => c.json<TelefonOffen>({ offen: true, wa_umgekehrt: false }))

telefon.get('/aufgabe', (c) => c.json(aufgabeStellen(c.get('zustand'))))

telefon.post('/code', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, kanal, aufgabe, loesung } = await koerper<CodeAnfrage>(c)
  const ziel = nummerLesen(nummer, land)
  aufgabePruefen(zustand, aufgabe, loesung)
  const code = codeErstellen(zustand, ziel)
  const text = `${code} ist dein Code für VELUN. Gib ihn niemandem weiter.`

  if (kanal === 'email') {
    // Whether the number has an account is nobody else's business: the answer is the same.
    const email = mitNummer(zustand, ziel)?.konto.email
    if (email) senden(zustand, { an: email, kanal, text, code })
    return c.json<CodeGesendet>({ kanal, nummer_maskiert: nummerMaskiert(ziel) })
  }
  const weg = kanal === 'sms' ? 'sms' : 'whatsapp'
  senden(zustand, { an: ziel, kanal: weg, text, code })
  return c.json<CodeGesendet>({
    kanal: weg,
    nummer_maskiert: nummerMaskiert(ziel),
    ...(weg === 'whatsapp' && { sms_nach_s: SMS_NACH_S }),
  })
})

telefon.post('/bestaetigen', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, code, device_label } = await koerper<CodeBestaetigung>(c)
  const ziel = nummerLesen(nummer, land)
  codeEinloesen(zustand, ziel, code)

  const mitglied = mitNummer(zustand, ziel)
  if (!mitglied) {
    return c.json<Bestaetigt>({
      neu: true,
      anmelde_token: zwischenschritt(zustand, { art: 'neu', nummer: ziel }),
    })
  }
  // A number long unused may have passed to somebody else.
  const { email } = mitglied.konto
  if (email && Date.now() - mitglied.zuletzt > LANGE_WEG_MS) {
    return c.json<Bestaetigt>(zweitCodeSenden(zustand, mitglied, email))
  }
  return c.json<Bestaetigt>(anmelden(zustand, mitglied, device_label))
})

telefon.post('/zweitschritt', async (c) => {
  const zustand = c.get('zustand')
  const { zweit_token, code, device_label } = await koerper<Zweitschritt>(c)
  const schritt = zwischenschrittLesen(zustand, 'zweit', zweit_token)
  const mitglied = finden(zustand.mitglieder, schritt.mitglied)
  codeEinloesen(zustand, zweitBeweis(mitglied), code)
  zwischenschrittBeenden(zustand, zweit_token)
  return c.json<Angemeldet>(anmelden(zustand, mitglied, device_label))
})

const zweitBeweis = ({ id }: Mitglied) => `zweit:${id}`

function zweitCodeSenden(zustand: Zustand, mitglied: Mitglied, email: string): Bestaetigt {
  const code = codeErstellen(zustand, zweitBeweis(mitglied))
  senden(zustand, { an: email, kanal: 'email', text: `${code} ist dein zweiter Code für VELUN.`, code })
  return {
    email_noetig: true,
    email_maskiert: emailMaskiert(email),
    zweit_token: zwischenschritt(zustand, { art: 'zweit', nummer: mitglied.nummer, mitglied: mitglied.id }),
  }
}

const mitNummer = ({ mitglieder }: Zustand, nummer: string) =>
  Object.values(mitglieder).find((mitglied) => mitglied.nummer === nummer)
