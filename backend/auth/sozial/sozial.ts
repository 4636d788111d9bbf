import { randomBytes } from 'node:crypto'
import type {
  Anbieter,
  AppleAnmeldung,
  SozialAntwort,
  SozialBeitritt,
} from '../../../src/auth/beitritt/typen'
import type { Angemeldet } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { finden } from '../../finden'
import { hash } from '../../kennung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { mitEmail } from '../adresse'
import { vollesKonto, vollpersonLesen } from '../beitritt/vollesKonto'
import { anmelden } from '../sitzungen'
import { APP_IDS, ausweisPruefen } from './pruefen'
import type { Ausweis } from './typen'

const STUNDE_MS = 60 * 60_000

/** Signing in, and joining, with an account that the person has elsewhere. */
export const mitAnderem = modul()

mitAnderem.get('/auth/sozial/anbieter', (c) => {
  bremsen(c, 'nonce', 2 * VIELE)
  const nonce = randomBytes(24).toString('base64url')
  c.get('zustand').sozial.nonces[hash(nonce)] = { bis: jetzt() + STUNDE_MS }
  return c.json<Anbieter>({ google: true, apple: true, google_client_ids: APP_IDS, nonce })
})

mitAnderem.post('/auth/sozial/google', async (c) => {
  const { id_token, device_label } = await koerper<{ id_token: string; device_label: string }>(c)
  bremsen(c, 'sozial', VIELE)
  return c.json(weiter(c, await ausweisPruefen(c, 'google', id_token), device_label))
})

mitAnderem.post('/auth/sozial/apple', async (c) => {
  const { identity_token, vorname, device_label } = await koerper<AppleAnmeldung>(c)
  bremsen(c, 'sozial', VIELE)
  const ausweis = await ausweisPruefen(c, 'apple', identity_token)
  // Apple tells the name to the app alone, and only once.
  return c.json(weiter(c, { ...ausweis, vorname: text(vorname) }, device_label))
})

mitAnderem.post('/auth/sozial/abschliessen', async (c) => {
  const zustand = c.get('zustand')
  const angaben = await koerper<SozialBeitritt>(c)
  const offen = eintrag(zustand.sozial.offene, hash(text(angaben.vorreg_token)))
  if (!offen || jetzt() > offen.bis) {
    throw new Abweisung(400, t('abw.angebot_alt', 'Das ist zu lange her. Bitte beginne noch einmal.'))
  }
  offen.mitglied ??= beitreten(zustand, offen.ausweis, angaben).id
  const mitglied = finden(zustand.mitglieder, offen.mitglied)
  return c.json<Angemeldet>(anmeldenMit(zustand, offen.ausweis, mitglied, angaben.device_label))
})

/** A known person is signed in; a new one goes on with a form. */
function weiter(c: Ruf, ausweis: Ausweis, geraet: unknown): SozialAntwort {
  const zustand = c.get('zustand')
  const mitglied = inhaber(zustand, ausweis)
  if (mitglied) return anmeldenMit(zustand, ausweis, mitglied, geraet)
  const vorreg_token = randomBytes(24).toString('base64url')
  zustand.sozial.offene[hash(vorreg_token)] = { ausweis, bis: jetzt() + STUNDE_MS }
  const { anbieter, vorname, nachname, verborgen } = ausweis
  return { neu: true, vorreg_token, vorname, nachname, anbieter, email_verborgen: verborgen }
}

/** By the provider's id, else by the address, which both they and we have seen proved. */
function inhaber(zustand: Zustand, ausweis: Ausweis): Mitglied | undefined {
  const { mitglied } = eintrag(zustand.sozial.verbunden, kennung(ausweis)) ?? {}
  return (
    eintrag(zustand.mitglieder, mitglied) ?? (ausweis.email ? mitEmail(zustand, ausweis.email) : undefined)
  )
}

function beitreten(
  zustand: Zustand,
  ausweis: Ausweis,
  angaben: Parameters<typeof vollpersonLesen>[0],
): Mitglied {
  if (inhaber(zustand, ausweis)) {
    throw new Abweisung(409, t('abw.konto_da', 'Du hast inzwischen ein Konto. Bitte melde dich damit an.'))
  }
  return vollesKonto(zustand, vollpersonLesen(angaben), ausweis.email || null)
}

/** From now on it leads into this account, whatever its address. */
function anmeldenMit(zustand: Zustand, ausweis: Ausweis, mitglied: Mitglied, geraet: unknown): Angemeldet {
  const angemeldet = anmelden(zustand, mitglied, 'beweis', geraet)
  const anmeldung = hash(angemeldet.token)
  zustand.sozial.verbunden[kennung(ausweis)] = { mitglied: mitglied.id, anmeldung }
  return angemeldet
}

const kennung = ({ anbieter, id }: Ausweis) => `${anbieter}:${id}`
