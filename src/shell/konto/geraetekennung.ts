import { lesen, schreiben } from '@/platform/speicher/speicher'
import { sha256Hex } from './sha256'

const SCHLUESSEL = 'velun_kennung'

let kennung = ''

/**
 * By it the back end knows this device again after a sign-out: strangers who guess codes don't use up its tries. It is
 * made of the first token that the device gets, as nobody can guess that, and stays when the token goes.
 */
export async function geraetekennung(token: string): Promise<string> {
  kennung ||= (await lesen(SCHLUESSEL).catch(() => null)) ?? ''
  if (!kennung && token) {
    kennung = sha256Hex(`geraet ${token}`)
    await schreiben(SCHLUESSEL, kennung).catch(() => undefined)
  }
  return kennung
}
