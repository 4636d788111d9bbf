import { createHash, randomBytes } from 'node:crypto'

export const neueId = (): string => randomBytes(9).toString('base64url')

/** Secrets are kept as their hash alone: whoever reads the state can't sign in with it. */
export const hash = (geheimnis: string): string => createHash('sha256').update(geheimnis).digest('base64url')
