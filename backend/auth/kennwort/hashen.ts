import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { reihe } from '../../reihe'
import type { Kennwort } from './typen'

/** A try costs a fifth of a second and 32 MB, here and for whoever gets hold of the hashes. */
const AUFWAND = { N: 2 ** 15, r: 8, p: 3, maxmem: 64 * 2 ** 20 }

const ableiten = promisify<string, string, number, typeof AUFWAND, Buffer>(scrypt)

/** So that strangers with passwords keep nobody waiting, for a photo neither. */
export const kennworte = reihe(2)

export async function kennwortHashen(kennwort: string): Promise<Kennwort> {
  const salz = randomBytes(16).toString('base64url')
  return { salz, hash: await gehasht(kennwort, salz) }
}

export const gehasht = async (kennwort: string, salz: string): Promise<string> =>
  (await ableiten(kennwort, salz, 32, AUFWAND)).toString('base64url')

export const gleich = (eins: string, zwei: string): boolean =>
  eins.length === zwei.length && timingSafeEqual(Buffer.from(eins), Buffer.from(zwei))
