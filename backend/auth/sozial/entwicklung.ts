import { createLocalJWKSet, exportJWK, generateKeyPair, SignJWT } from 'jose'
import { jetzt } from '../../uhr'

/**
 * A provider of our own that stands in for the real ones: it signs tokens as they do, with a key that lives as long
 * as this process.
 */
export const AUSSTELLER = 'https://anbieter.velun.example'

const schluessel = generateKeyPair('ES256')

export const schluesselbund = schluessel.then(async ({ publicKey }) =>
  createLocalJWKSet({ keys: [{ ...(await exportJWK(publicKey)), alg: 'ES256' }] }),
)

interface Angaben {
  sub: string
  email?: string
  email_verified?: boolean
  given_name?: string
  family_name?: string
  nonce?: string
  /** Which of the app's ids has asked. */
  azp: string
}

/** What the provider hands to the app of this audience. */
export async function ausweisen(angaben: Angaben, fuer: string, gueltigS = 300): Promise<string> {
  const nun = Math.floor(jetzt() / 1000)
  return new SignJWT({ ...angaben })
    .setProtectedHeader({ alg: 'ES256' })
    .setIssuer(AUSSTELLER)
    .setAudience(fuer)
    .setIssuedAt(nun)
    .setExpirationTime(nun + gueltigS)
    .sign((await schluessel).privateKey)
}
