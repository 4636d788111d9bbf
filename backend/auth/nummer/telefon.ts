/*
 * Leads from a typed number to a session over several requests. A solved puzzle pays for a code;
 * the right code ends in a session, in a second step or in a token for registering. From then on
 * the client sends only `zweit_token` or `anmelde_token`, and the number and the member are read
 * from the step kept in the state, so neither can be swapped on the way. `/code` and
 * `/bestaetigen` both read the number with `nummerLesen`, so that different spellings meet at the
 * same code.
 */
import type {
  Angemeldet,
  Bestaetigt,
  CodeAnfrage,
  CodeBestaetigung,
  CodeGesendet,
  Registrierung,
  TelefonOffen,
  Zweitschritt,
} from '../../../src/auth/typen'
import { bremsen, VIELE } from '../../bremsen'
import { finden } from '../../finden'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { aufgabePruefen, aufgabeStellen } from '../aufgaben'
import { darfBeitreten, nurEingeladene } from '../aufnahme'
import { perNummer } from '../beitritt/perNummer'
import { bestaetigt, nochEinCode, zweitBeweis, zweitCodeSenden, zweitenPruefen } from '../bestaetigt'
import { codeEinloesen, codeFalsch, codeSenden, ersterCode } from '../codes'
import { anmelden } from '../sitzungen'
import { nurPerName, vornameVerlangen } from '../vorname'
import { whatsapp } from '../whatsapp/whatsapp'
import { zwischenschritt, zwischenschrittBeenden, zwischenschrittLesen } from '../zwischenschritte'
import { mitNummer } from './mitNummer'
import { nummerLesen, nummerMaskiert } from './nummer'

const SMS_NACH_S = 20

/** Signing in, and joining, with a phone number and the code that proves it. */
export const telefon = modul()

telefon.route('/whatsapp-auftrag', whatsapp)

telefon.get('/stand', (c) => {
  const zustand = c.get('zustand')
  const { fuer, whatsapp } = zustand.anmeldung
  const offen = darfBeitreten(zustand, c.req.query('f'))
  // Spreading `false` adds nothing: `zu_text` is there only if joining is closed to this caller
  // and open to the invited.
  return c.json<TelefonOffen>({
    offen,
    wa_umgekehrt: whatsapp,
    ...(!offen && fuer === 'eingeladene' && { zu_text: nurEingeladene() }),
  })
})

telefon.get('/aufgabe', (c) => {
  bremsen(c, 'aufgabe', 2 * VIELE)
  return c.json(aufgabeStellen(c.get('zustand')))
})

telefon.post('/code', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, kanal, aufgabe, loesung } = await koerper<CodeAnfrage>(c)
  const ziel = nummerLesen(nummer, land)
  // Comes after the number has been read: a slip in typing is refused before the puzzle is looked
  // at, and its solution can be sent again.
  aufgabePruefen(zustand, aufgabe, loesung)
  const worte = (code: string) =>
    t('code.nachricht', '{code} ist dein Code für VELUN. Gib ihn niemandem weiter.', { code })

  if (kanal === 'email') {
    // Whether the number has an account is nobody else's business: the answer is the same.
    const an = mitNummer(zustand, ziel)?.konto.email
    // Called with or without an address to send to. The code belongs to the number in both cases,
    // so `/bestaetigen` needn't know which way it went.
    codeSenden(c, ziel, ziel, an ? { an, kanal } : undefined, worte)
    return c.json<CodeGesendet>({ kanal, nummer_maskiert: nummerMaskiert(ziel) })
  }
  // Whatever is neither 'email' nor 'sms', a missing value included, goes by WhatsApp.
  const weg = kanal === 'sms' ? 'sms' : 'whatsapp'
  codeSenden(c, ziel, ziel, { an: ziel, kanal: weg }, worte)
  return c.json<CodeGesendet>({
    kanal: weg,
    nummer_maskiert: nummerMaskiert(ziel),
    ...(weg === 'whatsapp' && { sms_nach_s: SMS_NACH_S }),
  })
})

telefon.post('/bestaetigen', async (c) => {
  const { nummer, land, code, device_label } = await koerper<CodeBestaetigung>(c)
  const ziel = nummerLesen(nummer, land)
  const an = ersterCode(c, ziel, code)
  // `undefined` means that the first code was enough. Otherwise `an` says where another one goes,
  // and an empty `an` means the number itself.
  return c.json<Bestaetigt>(
    an === undefined ? bestaetigt(c, ziel, device_label) : nochEinCode(c, ziel, an || ziel),
  )
})

telefon.post('/zweitschritt', async (c) => {
  const zustand = c.get('zustand')
  const { zweit_token, code, device_label } = await koerper<Zweitschritt>(c)
  const schritt = zwischenschrittLesen(zustand, 'zweit', zweit_token)
  // Two kinds of step share this route. One with a `code` of its own has still to prove the
  // number; one without belongs to an account long unused, whose member is proved below.
  if (schritt.code !== undefined) {
    zweitenPruefen(schritt, code)
    // Ended only once the check has passed: a wrong code throws before this, and the step stays
    // for another try.
    zwischenschrittBeenden(zustand, zweit_token)
    // The number is proved now: an account long unused may ask for more.
    return c.json<Bestaetigt>(bestaetigt(c, schritt.nummer, device_label))
  }
  const mitglied = finden(zustand.mitglieder, schritt.mitglied)
  // For an account that can only be proved by name, `code` carries the first name.
  if (nurPerName(mitglied)) vornameVerlangen(zustand, mitglied, code)
  else codeEinloesen(c, zweitBeweis(mitglied), code)
  zwischenschrittBeenden(zustand, zweit_token)
  return c.json<Angemeldet>(anmelden(zustand, mitglied, 'beweis', device_label))
})

telefon.post('/zweitschritt/code', async (c) => {
  const { zweit_token } = await koerper<Pick<Zweitschritt, 'zweit_token'>>(c)
  const schritt = zwischenschrittLesen(c.get('zustand'), 'zweit', zweit_token)
  zweitCodeSenden(c, finden(c.get('zustand').mitglieder, schritt.mitglied))
  return c.json({ ok: true })
})

/** The account long unused isn't theirs who have the number now: they go on as somebody new. */
telefon.post('/zweitschritt/nein', async (c) => {
  const zustand = c.get('zustand')
  const { zweit_token } = await koerper<Pick<Zweitschritt, 'zweit_token'>>(c)
  const { nummer, mitglied: fremd, code } = zwischenschrittLesen(zustand, 'zweit', zweit_token)
  // With a code still to come the number isn't proved, so a "no" must not yield a token for
  // registering.
  if (code !== undefined) throw codeFalsch()
  // `fremd` keeps the id of the account turned down, as the number may be taken from that one
  // only.
  return c.json<Bestaetigt>({
    neu: true,
    anmelde_token: zwischenschritt(zustand, { art: 'neu', nummer, fremd }),
  })
})

telefon.post('/registrieren', async (c) => {
  const zustand = c.get('zustand')
  const angaben = await koerper<Registrierung>(c)
  // The step isn't ended in this route, so a repeated request finds `mitglied` set, creates
  // nothing and signs in the same account.
  const schritt = zwischenschrittLesen(zustand, 'neu', angaben.anmelde_token)
  // The account is there already when the person tries again after a lost reply.
  schritt.mitglied ??= perNummer(zustand, schritt.nummer, angaben, schritt.fremd).id
  const mitglied = finden(zustand.mitglieder, schritt.mitglied)
  return c.json<Angemeldet>(anmelden(zustand, mitglied, 'beweis', angaben.device_label))
})
