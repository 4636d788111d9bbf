import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { ffmpeg } from '../../media/chatmedien/ffmpeg'
import { klang, RATE } from '../../stories/musik/klang'
import { STUECKE, type Stueck } from '../../stories/musik/stuecke'
import type { Ruf } from '../../umgebung'
import { GESICHTER, type Szene } from '../gesichter'
import { hochbild } from '../portraet'
import { DEMOVIDEOS } from './kurzvideos'
import { DEMOSTORIES } from './stories'

const laufende = new Map<string, Promise<void>>()

interface Gezeigtes {
  szene: Szene
  gesicht?: number
  /** What sounds in the film. */
  musik?: string
}

const GEZEIGT: Record<string, readonly Gezeigtes[]> = {
  // A story's music plays beside its film.
  story: DEMOSTORIES.map(({ szene = 'see', gesicht }) => ({ szene, gesicht })),
  kurz: DEMOVIDEOS,
}

/** Draws the picture or the film of a demo story or video, unless it is there: "story-3", "kurz-3-film". */
export async function demostoryDa(c: Ruf, name = ''): Promise<void> {
  const [, art = '', nummer, film] = /^(story|kurz)-(\d+)(-film)?$/.exec(name) ?? []
  const eines = GEZEIGT[art]?.[Number(nummer)]
  if (!eines || (await c.get('lager').dateien.oeffnen(name))) return
  const lauf = laufende.get(name) ?? malen(c, name, eines, Number(nummer), film !== undefined)
  laufende.set(name, lauf)
  await lauf.finally(() => laufende.delete(name))
}

async function malen(c: Ruf, name: string, eines: Gezeigtes, nummer: number, film: boolean) {
  const { szene, gesicht = -1, musik = '' } = eines
  const bild = await hochbild(szene, GESICHTER[gesicht], nummer)
  if (!film) return c.get('lager').dateien.schreiben(name, bild)
  await filmen(c, name, bild, '540x960', STUECKE[musik])
}

/** A film of six seconds in which the camera comes slowly nearer. */
export async function filmen(
  c: Ruf,
  name: string,
  bild: Buffer,
  masse: string,
  stueck?: Stueck,
): Promise<void> {
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const [still, fertig] = [join(ordner, 'bild.jpg'), join(ordner, 'film.mp4')]
    await writeFile(still, bild)
    const ton = join(ordner, 'ton')
    if (stueck) await writeFile(ton, klang(stueck))
    const dazu = stueck ? ['-f', 's16le', '-ar', String(RATE), '-ac', '1', '-i', ton, '-shortest'] : []
    const fahrt = `zoompan=z='1+on/600':x='iw/2-iw/zoom/2':y='ih/2-ih/zoom/2':d=150:s=${masse}:fps=25`
    const wie = ['-c:v', 'libx264', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', '-movflags', '+faststart']
    await ffmpeg('-nostdin', '-i', still, ...dazu, '-vf', fahrt, ...wie, '-y', fertig)
    c.get('lager').dateien.uebernehmen(name, fertig)
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}
