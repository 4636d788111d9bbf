import { errors, type JWTPayload, jwtVerify } from 'jose'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { hash } from '../../kennung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { AUSSTELLER, schluesselbund } from './entwicklung'
import type { Anbietername, Ausweis } from './typen'

/** The app's ids at the provider: for browsers, iPhones and Android. */
export const APP_IDS = ['web', 'iphone', 'android'].map((art) => `${art}.velun.example`)
const [WEB = '', ...HANDYS] = APP_IDS

/** Whom the token names, if the provider has signed it for us, and it still holds. */
export async function ausweisPruefen(c: Ruf, anbieter: Anbietername, token: unknown): Promise<Ausweis> {
  const { sub = '', ...angaben } = await gelesen(text(token))
  // On a phone the system hands the token to our app alone; in a browser it could be an old one of another page.
  if (!HANDYS.includes(String(angaben.azp))) nonceEinloesen(c, angaben.nonce)
  const bewiesen = angaben.email_verified === true || angaben.email_verified === 'true'
  return {
    anbieter,
    id: sub,
    email: bewiesen ? String(angaben.email ?? '').toLowerCase() : '',
    vorname: String(angaben.given_name ?? ''),
    nachname: String(angaben.family_name ?? ''),
    verborgen: angaben.is_private_email === true || angaben.is_private_email === 'true',
  }
}

async function gelesen(token: string): Promise<JWTPayload> {
  try {
    const { payload } = await jwtVerify(token, await schluesselbund, {
      algorithms: ['ES256'],
      issuer: AUSSTELLER,
      audience: WEB,
      requiredClaims: ['sub', 'exp', 'azp'],
      currentDate: new Date(jetzt()),
    })
    return payload
  } catch (grund) {
    if (grund instanceof errors.JOSEError) throw ungueltig()
    throw grund
  }
}

function nonceEinloesen(c: Ruf, nonce: unknown): void {
  const { nonces } = c.get('zustand').sozial
  const schluessel = typeof nonce === 'string' ? hash(nonce) : ''
  const ausgegeben = eintrag(nonces, schluessel)
  delete nonces[schluessel]
  if (!ausgegeben || jetzt() > ausgegeben.bis) throw ungueltig()
}

const ungueltig = () =>
  new Abweisung(400, t('abw.anbieter', 'Diese Anmeldung gilt nicht mehr. Bitte versuche es noch einmal.'))
