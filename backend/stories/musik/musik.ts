import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Musikliste } from '../../../src/stories/typen'
import { Abweisung } from '../../Abweisung'
import { ffmpeg } from '../../media/chatmedien/ffmpeg'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import { t } from '../../texte'
import { modul, type Ruf } from '../../umgebung'
import { klang, RATE } from './klang'
import { istStueck, STUECKE } from './stuecke'

/** The music of stories. */
export const musik = modul()

musik.get('/me/status-musik', (c) =>
  c.json<Musikliste>({ an: true, liste: Object.entries(STUECKE).map(([id, { titel }]) => ({ id, titel })) }),
)

musik.get('/static/audio/soundtracks/:datei{[a-z0-9-]+\\.mp3}', async (c) => {
  const id = c.req.param('datei').replace(/\.mp3$/, '')
  if (!istStueck(id)) throw new Abweisung(404, t('abw.musik', 'Dieses Stück gibt es nicht.'))
  await gespielt(c, id)
  return teilAntwort(c, dateiVon(id), {
    'Content-Type': 'audio/mpeg',
    'Cache-Control': 'public, max-age=86400',
  })
})

const dateiVon = (id: string): string => `musik-${id}`

const laufende = new Map<string, Promise<void>>()

/** A piece is played when somebody first asks for it, and kept. */
async function gespielt(c: Ruf, id: string): Promise<void> {
  const { dateien } = c.get('lager')
  if (await dateien.oeffnen(dateiVon(id))) return
  const lauf = laufende.get(id) ?? spielen(c, id)
  laufende.set(id, lauf)
  await lauf.finally(() => laufende.delete(id))
}

async function spielen(c: Ruf, id: string): Promise<void> {
  const stueck = STUECKE[id]
  if (!stueck) return
  const ordner = await mkdtemp(join(tmpdir(), 'velun-'))
  try {
    const [roh, fertig] = [join(ordner, 'roh'), join(ordner, 'fertig.mp3')]
    await writeFile(roh, klang(stueck))
    await ffmpeg(
      '-nostdin',
      '-f',
      's16le',
      '-ar',
      String(RATE),
      '-ac',
      '1',
      '-i',
      roh,
      '-b:a',
      '96k',
      '-y',
      fertig,
    )
    c.get('lager').dateien.uebernehmen(dateiVon(id), fertig)
  } finally {
    await rm(ordner, { recursive: true, force: true })
  }
}
