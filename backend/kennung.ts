import { createHash, randomBytes, randomInt } from 'node:crypto'

export const neueId = (): string => randomBytes(9).toString('base64url')

/** None that is mistaken for another when told aloud or copied by hand. */
const ZEICHEN = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'

/** A code that members read and type themselves. */
export const lesbarerCode = (laenge: number): string =>
  Array.from({ length: laenge }, () => ZEICHEN[randomInt(ZEICHEN.length)]).join('')

/** Secrets are kept as their hash alone: whoever reads the state can't sign in with it. */
export const hash = (geheimnis: string): string => createHash('sha256').update(geheimnis).digest('base64url')
