import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto'
import type { Lager } from './lager'

const DATEI = 'geheimnis'

/** A setting of its own, so that whoever gets hold of the data has no key; without it one lies beside the data. */
function schluessel({ dateien }: Lager): Buffer {
  const gesetzt = process.env.GEHEIMNIS
  if (gesetzt) return createHash('sha256').update(gesetzt).digest()
  const da = dateien.lesen(DATEI)
  if (da) return da
  const neu = randomBytes(32)
  dateien.schreiben(DATEI, neu)
  return neu
}

/** `zweck` binds it to its place: in another it can't be read. */
export function bytesVerschluesseln(lager: Lager, inhalt: Buffer, zweck: string): Buffer {
  const iv = randomBytes(12)
  const chiffre = createCipheriv('aes-256-gcm', schluessel(lager), iv).setAAD(Buffer.from(zweck))
  const geheim = [chiffre.update(inhalt), chiffre.final()]
  return Buffer.concat([iv, chiffre.getAuthTag(), ...geheim])
}

export function bytesEntschluesseln(lager: Lager, alles: Buffer, zweck: string): Buffer {
  const chiffre = createDecipheriv('aes-256-gcm', schluessel(lager), alles.subarray(0, 12))
    .setAAD(Buffer.from(zweck))
    .setAuthTag(alles.subarray(12, 28))
  return Buffer.concat([chiffre.update(alles.subarray(28)), chiffre.final()])
}

export const verschluesseln = (lager: Lager, text: string, zweck: string): string =>
  bytesVerschluesseln(lager, Buffer.from(text), zweck).toString('base64')

export const entschluesseln = (lager: Lager, geheim: string, zweck: string): string =>
  bytesEntschluesseln(lager, Buffer.from(geheim, 'base64'), zweck).toString('utf8')
