import type { Textstatus } from '../../src/media/kreativ/story/typen'
import { raumnummer } from '../../src/shell/eigenerRaum'
import type { Story, StoryGeteilt, Storygruppen, StoryZuschauer } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { meineChats } from '../chats/chat'
import { gesperrt } from '../chats/schloss'
import { finden } from '../finden'
import { text, wahr } from '../lesen'
import { bytesLoeschen } from '../media/chatmedien/chatmedien'
import { istFreundesgruppe } from '../rooms/runden/runde'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { storyAnlegen, storyBremsen } from './anlegen'
import { publikumPruefen, storyAnnehmen } from './annehmen'
import { textstatusLesen } from './auflageLesen'
import { istStueck } from './musik/stuecke'
import { ohneNamenVor } from './publikum'
import { laufendeVon } from './sichtbar'
import { eigeneStory, zuschauer } from './storyFuer'

/** The member's own stories. */
export const eigene = modul()

/** Those of the last day, the newest first. */
eigene.get('/me/stories', (c) => {
  const zustand = c.get('zustand')
  const meine = laufendeVon(zustand, c.get('ich').id).reverse()
  return c.json<Story[]>(meine.map(([id, story]) => eigeneStory(zustand, id, story)))
})

eigene.post('/me/stories', async (c) => c.json<StoryGeteilt>(await storyAnnehmen(c)))

/** Nothing but words on a colour. */
eigene.post('/me/stories/text', async (c) => {
  const { sichtbarkeit, musik, ...rest } = await koerper<
    Textstatus & { sichtbarkeit: string; musik: string }
  >(c)
  const textstatus = textstatusLesen(rest)
  storyBremsen(c)
  const inhalt = { art: 'foto', width: 9, height: 16, befund: {}, dateien: {} } as const
  const fuer = publikumPruefen(c.get('zustand'), c.get('ich').id, { sichtbarkeit: text(sichtbarkeit) })
  const overlay = { textstatus, ...(istStueck(musik) && { musik }) }
  return c.json<StoryGeteilt>(storyAnlegen(c, inhalt, undefined, () => ({ fuer, overlay })))
})

eigene.get('/me/stories/gruppen', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  return c.json<Storygruppen>({
    gruppen: meineChats(zustand, ich)
      .filter((chat) => istFreundesgruppe(chat) && !gesperrt(c, chat))
      .map(({ id, name = '' }) => ({ id: raumnummer(id) ?? id, name })),
    anonym: ohneNamenVor(zustand, ich.id),
  })
})

eigene.get('/me/stories/:id/zuschauer', (c) =>
  c.json<StoryZuschauer[]>(zuschauer(c.get('zustand'), meine(c))),
)

eigene.put('/me/stories/:id/album', async (c) => {
  const { im_album } = await koerper<{ im_album: boolean }>(c)
  const story = meine(c)
  if (story.geheim !== undefined) throw ausPrivatHolen()
  if (story.album && !wahr(im_album)) story.archivAb = jetzt()
  story.album = wahr(im_album)
  return c.json({ ok: true })
})

eigene.delete('/me/stories/:id', (c) => {
  const { stories, geloeschte } = c.get('zustand').stories
  const [id, story] = [c.req.param('id'), meine(c)]
  const { von, versand } = story
  bytesLoeschen(c, story)
  if (versand) geloeschte[id] = { von, versand, at: jetzt() }
  delete stories[id]
  return c.json({ ok: true })
})

export const ausPrivatHolen = () =>
  new Abweisung(409, t('abw.story_privat', 'Hol die Story zuerst aus dem privaten Bereich.'))

export const storyWeg = () => t('abw.story_weg', 'Diese Story gibt es nicht mehr.')

/** A story of the member's own. */
export function meine(c: Ruf<'/:id'>) {
  const { stories } = c.get('zustand').stories
  const story = finden(stories, c.req.param('id'), storyWeg())
  // Anybody else's is as good as none.
  return story.von === c.get('ich').id ? story : finden(stories, '', storyWeg())
}
