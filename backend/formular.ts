import { createWriteStream } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import type { ReadableStream } from 'node:stream/web'
import Busboy from '@fastify/busboy'
import { Abweisung } from './Abweisung'
import { begrenzen } from './begrenzen'
import { t } from './texte'
import type { Anfrage } from './umgebung'

export interface Formular {
  texte: Partial<Record<string, string>>
  /** Where the file of the part `datei` lies while the call lasts. */
  datei: string
}

const GRENZEN = { files: 1, fields: 20, fieldSize: 1024 * 1024 }

/** Reads a form whose file may be too large for the memory: it goes to disk as it comes, and `tun` finds it there. */
export async function mitFormular<T>(
  c: Anfrage,
  hoechstens: number,
  tun: (formular: Formular) => Promise<T>,
): Promise<T> {
  await begrenzen(
    c,
    hoechstens,
    t('abw.datei_gross', 'Diese Datei ist zu gross. Möglich sind bis zu {mb} MB.', { mb: hoechstens }),
  )
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const datei = join(ordner, 'datei')
    return await tun({ texte: await einlesen(c, datei), datei })
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}

async function einlesen(c: Anfrage, nach: string): Promise<Formular['texte']> {
  const texte: Formular['texte'] = {}
  let geschrieben: Promise<void> | undefined
  let groesse = 0
  try {
    const typ = c.req.header('Content-Type') ?? ''
    const leser = new Busboy({ headers: { 'content-type': typ }, limits: GRENZEN })
    leser.on('field', (name, wert) => {
      texte[name] = wert
    })
    leser.on('file', (name, strom) => {
      if (name !== 'datei') return strom.resume()
      strom.on('data', (stueck: Buffer) => {
        groesse += stueck.length
      })
      geschrieben = pipeline(strom, createWriteStream(nach))
      // Its failure is told below, when the form has ended.
      geschrieben.catch(() => undefined)
    })
    await pipeline(Readable.fromWeb((c.req.raw.body ?? new Blob().stream()) as ReadableStream), leser)
    await geschrieben
  } catch (fehler) {
    if (fehler instanceof Abweisung) throw fehler
    groesse = 0
  }
  if (groesse > 0) return texte
  throw new Abweisung(
    400,
    t('abw.datei_halb', 'Die Datei ist nicht ganz angekommen. Bitte versuche es noch einmal.'),
  )
}
