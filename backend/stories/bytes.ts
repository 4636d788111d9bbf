import { Abweisung } from '../Abweisung'
import { FORMATE } from '../media/chatmedien/formate'
import { blobAntwort, teilAntwort } from '../media/chatmedien/teilAntwort'
import { linkVon, schluesselGeben } from '../media/links'
import { fertigNachholen } from '../media/malen/nachholen'
import { demostoryDa } from '../saat/stories/storybild'
import { modul, type Ruf } from '../umgebung'
import { getrennt } from './auflageLesen'
import { storyWeg } from './eigene'
import { sichtbare } from './sichtbar'
import type { GespeicherteStory } from './typen'
import { dateiVon } from './verschlossen'

/** The pictures and films of stories. */
export const bytes = modul()

/** Players send no token: so a film has an address of its own, for a while. */
bytes.get('/storyfilm/:id', (c) => {
  const id = c.req.param('id')
  return ausgeben(c, linkVon(c, id), id, 'ganz')
})

/** What is shown itself, or its still picture. */
bytes.get('/stories/:id/medien', (c) => {
  c.header('Vary', 'Authorization', { append: true })
  const { vorschau, fertig } = c.req.query()
  const fassung = vorschau === '1' ? (fertig === '1' ? 'fertig' : 'still') : 'ganz'
  return ausgeben(c, c.get('ich').id, c.req.param('id'), fassung)
})

bytes.get('/stories/:id/link', (c) => {
  const id = c.req.param('id')
  dieser(c, c.get('ich').id, id)
  return c.json({ url: `/storyfilm/${id}${schluesselGeben(c, id)}` })
})

function dieser(c: Ruf, wer: string | undefined, id: string) {
  const story = wer === undefined ? undefined : sichtbare(c.get('zustand'), wer, id)
  if (!story?.dateien.ganz) throw new Abweisung(404, storyWeg())
  return story
}

async function ausgeben(c: Ruf, wer: string | undefined, id: string, fassung: 'ganz' | 'still' | 'fertig') {
  if (fassung === 'fertig') await nachholen(c, dieser(c, wer, id), id)
  const story = dieser(c, wer, id)
  const { art, dateien, geheim } = story
  const still = dateien.still ?? dateien.ganz
  const name = { ganz: dateien.ganz, still, fertig: dateien.fertig ?? still }[fassung]
  const typ = { 'Content-Type': name === dateien.ganz ? FORMATE[art].typ : 'image/jpeg' }
  const offen = geheim !== undefined && name && (await dateiVon(c.get('lager'), id, story, name))
  // Nothing readable stays anywhere of what lies encrypted here.
  if (offen) return blobAntwort(c, offen, { ...typ, 'Cache-Control': 'private, no-store' })
  await demostoryDa(c, name)
  return teilAntwort(c, name, { ...typ, 'Cache-Control': 'private, max-age=300' })
}

async function nachholen(c: Ruf, { art, dateien, overlay, geheim }: GespeicherteStory, id: string) {
  if (dateien.fertig || geheim !== undefined) return
  await demostoryDa(c, art === 'foto' ? dateien.ganz : dateien.still)
  const offen = () => {
    const story = c.get('zustand').stories.stories[id]
    return story?.geheim === undefined ? story : undefined
  }
  await fertigNachholen(c.get('lager').dateien, offen, getrennt(overlay))
}
