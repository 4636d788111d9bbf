import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { ffmpeg, film } from './ffmpeg'
import { befundVon } from './pruefung'
import type { Befund } from './typen'

/** So many pictures a second: what flashes up for less nobody makes out. */
const JE_SEKUNDE = 2

/** What the review finds anywhere in a film that lies in this folder. Its first picture alone would hide the rest. */
export async function filmbefund(video: string, ordner: string): Promise<Befund> {
  const bilder = ['-vf', `fps=${JE_SEKUNDE},scale=64:64`, '-y', join(ordner, 'blick%04d.png')]
  await ffmpeg(...film(video), ...bilder)
  let alles: Befund = {}
  for (const name of await readdir(ordner)) {
    if (!name.startsWith('blick')) continue
    alles = { ...alles, ...(await befundVon(await readFile(join(ordner, name)))) }
    if (alles.grund) break
  }
  return alles
}
