import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { ffmpeg } from '../media/chatmedien/ffmpeg'
import type { Anfrage } from '../umgebung'
import { GESICHTER } from './gesichter'
import { hochbild } from './portraet'
import { DEMOSTORIES } from './stories'

const laufende = new Map<string, Promise<void>>()

/** Draws the picture or the film of a demo story, unless it is there: "story-3", "story-3-film". */
export async function demostoryDa(c: Anfrage, name = ''): Promise<void> {
  const [, nummer, film] = /^story-(\d+)(-film)?$/.exec(name) ?? []
  const story = DEMOSTORIES[Number(nummer)]
  if (!story || (await c.get('lager').dateien.oeffnen(name))) return
  const lauf = laufende.get(name) ?? malen(c, name, story, film !== undefined)
  laufende.set(name, lauf)
  await lauf.finally(() => laufende.delete(name))
}

async function malen(c: Anfrage, name: string, story: (typeof DEMOSTORIES)[number], film: boolean) {
  const { dateien } = c.get('lager')
  const { szene, gesicht = -1 } = story
  const bild = await hochbild(szene, GESICHTER[gesicht], DEMOSTORIES.indexOf(story))
  if (!film) return dateien.schreiben(name, bild)
  await filmen(c, name, bild, '540x960')
}

/** A film of six seconds in which the camera comes slowly nearer. */
export async function filmen(c: Anfrage, name: string, bild: Buffer, masse: string): Promise<void> {
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const [still, fertig] = [join(ordner, 'bild.jpg'), join(ordner, 'film.mp4')]
    await writeFile(still, bild)
    const fahrt = `zoompan=z='1+on/600':x='iw/2-iw/zoom/2':y='ih/2-ih/zoom/2':d=150:s=${masse}:fps=25`
    const wie = ['-c:v', 'libx264', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', '-movflags', '+faststart']
    await ffmpeg('-nostdin', '-i', still, '-vf', fahrt, ...wie, '-y', fertig)
    c.get('lager').dateien.uebernehmen(name, fertig)
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}
