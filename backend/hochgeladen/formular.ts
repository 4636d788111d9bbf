import { createWriteStream, mkdirSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import type { ReadableStream } from 'node:stream/web'
import Busboy from '@fastify/busboy'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import { nochAngemeldet, type Ruf } from '../umgebung'
import { begrenzen } from './begrenzen'

export interface Formular {
  texte: Partial<Record<string, string>>
  /** Where the file of the part `datei` lies while the call lasts. */
  datei: string
}

/** A form that may bring several files, each in a folder of its own while the call lasts. */
interface Dateiformular {
  texte: Formular['texte']
  dateien: string[]
}

/** In which parts of the form the files come, and how many at most. */
interface Teile {
  name: string
  anzahl: number
}

/** Reads a form whose file may be too large for the memory: it goes to disk as it comes, and `tun` finds it there. */
export const mitFormular = <T>(
  c: Ruf,
  hoechstens: number,
  tun: (formular: Formular) => Promise<T>,
): Promise<T> =>
  mitDateien(c, hoechstens, { name: 'datei', anzahl: 1 }, ({ texte, dateien: [datei] }) => {
    if (!datei) throw halb()
    return tun({ texte, datei })
  })

/** The same for several files, or none. */
export async function mitDateien<T>(
  c: Ruf,
  hoechstens: number,
  teile: Teile,
  tun: (formular: Dateiformular) => Promise<T>,
): Promise<T> {
  await begrenzen(
    c,
    hoechstens,
    t('abw.datei_gross', 'Diese Datei ist zu gross. Möglich sind bis zu {mb} MB.', { mb: hoechstens }),
  )
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const formular = await einlesen(c, ordner, teile).finally(() => nochAngemeldet(c))
    const ergebnis = await tun(formular)
    nochAngemeldet(c)
    return ergebnis
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}

async function einlesen(c: Ruf, ordner: string, { name, anzahl }: Teile): Promise<Dateiformular> {
  const texte: Formular['texte'] = {}
  const dateien: { pfad: string; groesse: number; geschrieben: Promise<void> }[] = []
  try {
    const typ = c.req.header('Content-Type') ?? ''
    const limits = { files: anzahl, fields: 20, fieldSize: 1024 * 1024 }
    const leser = new Busboy({ headers: { 'content-type': typ }, limits })
    leser.on('field', (feld, wert) => {
      if (!c.get('ohneFelder')?.includes(feld)) texte[feld] = wert
    })
    leser.on('file', (teil, strom) => {
      if (teil !== name) return strom.resume()
      const eigener = join(ordner, String(dateien.length))
      mkdirSync(eigener)
      const pfad = join(eigener, 'datei')
      const datei = { pfad, groesse: 0, geschrieben: pipeline(strom, createWriteStream(pfad)) }
      strom.on('data', (stueck: Buffer) => {
        datei.groesse += stueck.length
      })
      // Its failure is told below, when the form has ended.
      datei.geschrieben.catch(() => undefined)
      dateien.push(datei)
    })
    await pipeline(Readable.fromWeb((c.req.raw.body ?? new Blob().stream()) as ReadableStream), leser)
    await Promise.all(dateien.map(({ geschrieben }) => geschrieben))
  } catch (fehler) {
    throw fehler instanceof Abweisung ? fehler : halb()
  }
  if (dateien.some(({ groesse }) => !groesse)) throw halb()
  return { texte, dateien: dateien.map(({ pfad }) => pfad) }
}

const halb = () =>
  new Abweisung(
    400,
    t('abw.datei_halb', 'Die Datei ist nicht ganz angekommen. Bitte versuche es noch einmal.'),
  )
