import { randomInt } from 'node:crypto'
import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { ffmpeg, film } from './ffmpeg'
import { befundVon } from './pruefung'
import type { Befund } from './typen'

/**
 * The first picture, and one of each half second: what flashes up for less nobody makes out. Which one is by chance, or a
 * film could show something harmless at just these moments.
 */
const auswahl = (zufall: number): string =>
  `if(not(n),st(1,${zufall}));if(gte(t,ld(0)),1+st(0,(floor(2*t)+1+random(1))/2),0)`

/** What the review finds anywhere in a film that lies in this folder. Its first picture alone would hide the rest. */
export async function filmbefund(video: string, ordner: string): Promise<Befund> {
  const filter = `select='${auswahl(randomInt(2 ** 31))}',scale=64:64`
  await ffmpeg(...film(video), '-vf', filter, '-vsync', 'vfr', '-y', join(ordner, 'blick%04d.png'))
  let alles: Befund = {}
  for (const name of await readdir(ordner)) {
    if (!name.startsWith('blick')) continue
    alles = { ...alles, ...(await befundVon(await readFile(join(ordner, name)))) }
    if (alles.grund) break
  }
  return alles
}
