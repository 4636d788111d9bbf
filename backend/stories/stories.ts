import { BILD_MELDEGRUENDE } from '../../src/shell/fragen/meldegruende'
import type { RingEintrag, Story } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { anschreiben } from '../chats/anfragen/anschreiben'
import { beideWollen } from '../chats/chat'
import { meldeantwort, melden } from '../chats/meldungen/melden'
import { sendenPruefen } from '../chats/schreiben/sendenPruefen'
import { sendungPruefen } from '../chats/schreiben/textPruefen'
import { gemeinter } from '../friends/person'
import { nurLesen } from '../lager/beobachten'
import { text, wahr, zahl } from '../lesen'
import { FORMATE } from '../media/chatmedien/formate'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { angemeldet, koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { storyWeg } from './eigene'
import { leuteMitStories } from './leute'
import { albumVon, laeuft, sichtbare, sichtbareVon } from './sichtbar'
import { storyFuer, unerkannt } from './storyFuer'
import type { GespeicherteStory } from './typen'

/** What members see of each other's stories, and do with them. */
export const stories = modul()

stories.use('/stories/*', angemeldet)

stories.get('/stories/ring', (c) => c.json<RingEintrag[]>(ring(c.get('zustand'), c.get('ich').id)))

stories.get('/stories/von/:id', (c) => {
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('id'))
  const zustand = c.get('zustand')
  const seine = sichtbareVon(zustand, ich, id)
  return c.json<Story[]>(seine.map(([eine, story]) => storyFuer(zustand, ich, eine, story)))
})

/** The album of a profile. There one only looks: what is old is not new to anybody. */
stories.get('/stories/album/:id', (c) => {
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('id'))
  const zustand = c.get('zustand')
  return c.json<Story[]>(
    albumVon(zustand, ich, id).map(([eine, story]) => ({
      ...storyFuer(zustand, ich, eine, story),
      gesehen: true,
    })),
  )
})

stories.post('/stories/:id/gesehen', (c) => {
  ansehen(hier(c))
  return c.json({ ok: true })
})

stories.post('/stories/:id/reaktion', async (c) => {
  const { emoji } = await koerper<{ emoji: string }>(c)
  const hiesige = hier(c)
  const { story, ich } = hiesige
  bremsen(c, 'story reaktion', 300)
  const neue = text(emoji)
  if (neue && !/^\p{RGI_Emoji}$/v.test(neue)) {
    throw new Abweisung(400, t('abw.reaktion', 'Diese Reaktion gibt es nicht.'))
  }
  // The call that says so may have got lost.
  ansehen(hiesige)
  if (neue) story.reaktionen[ich] = neue
  else delete story.reaktionen[ich]
  return c.json({ ok: true })
})

stories.post('/stories/:id/umfrage', async (c) => {
  const { option } = await koerper<{ option: number }>(c)
  const { story, ich } = hier(c)
  const optionen = story.overlay.sticker?.flatMap((s) => ('umfrage' in s ? s.umfrage.optionen : [])) ?? []
  const stimme = zahl(option)
  if (optionen[stimme] === undefined) {
    throw new Abweisung(400, t('abw.stimme', 'Diese Antwort gibt es nicht.'))
  }
  story.stimmen[ich] = stimme
  return c.json({ ok: true })
})

/** An answer goes where the two write to each other, under a line that says what it is about. */
stories.post('/stories/:id/antwort', async (c) => {
  const { art, ...rest } = await koerper<{ text: string; art: string; versand: string }>(c)
  const { story } = hier(c)
  sendenPruefen(c)
  const neu = sendungPruefen(rest)
  const frage = art === 'frage' && story.overlay.sticker?.find((s) => s.art === 'frage')
  const worum = frage && 'frage' in frage ? `«${frage.frage}»` : 'Story'
  const chat = anschreiben(c, story.von, `↩ ${worum}\n${neu.text}`, neu)
  return c.json({ weg: chat ? 'chat' : 'anfrage' })
})

stories.post('/stories/:id/melden', async (c) => {
  const { grund, text } = await koerper<{ grund: string; text: string }>(c)
  const { story } = fremde(c)
  melden(c, story.von, grund, text, {
    gruende: BILD_MELDEGRUENDE,
    belege: [{ ...beleg(story), was: { art: 'story', id: c.req.param('id') } }],
  })
  return c.json(meldeantwort(grund))
})

stories.put('/me/status/stumm/:id', async (c) => {
  const { stumm } = await koerper<{ stumm: boolean }>(c)
  const { id } = gemeinter(c, c.req.param('id'))
  const alle = c.get('zustand').stories.stumm
  const ich = c.get('ich').id
  alle[ich] ??= {}
  if (wahr(stumm)) alle[ich][id] = true
  else delete alle[ich][id]
  return c.json({ stumm: wahr(stumm) })
})

/** Somebody else's story that runs right now. */
function hier(c: Ruf<'/:id'>) {
  const eine = fremde(c)
  if (!laeuft(eine.story)) throw new Abweisung(404, storyWeg())
  return eine
}

/** The same, or one in their album. */
function fremde(c: Ruf<'/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const story = sichtbare(zustand, ich, c.req.param('id'))
  if (!story) throw new Abweisung(404, storyWeg())
  if (story.von === ich) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  return { zustand, ich, story }
}

function ansehen({ zustand, ich, story }: ReturnType<typeof hier>): void {
  const zeigen = beideWollen(zustand, { leute: [ich, story.von] }, 'read_receipts')
  story.gesehen[ich] ??= {
    ...{ at: jetzt(), zeigen },
    ...(unerkannt(zustand, ich, story) && { anonym: true }),
  }
}

/** Of all whose stories the member may see. */
function ring(zustand: Zustand, ich: string): RingEintrag[] {
  const leute = Object.values(nurLesen(zustand.stories.stories)).flatMap((eine) =>
    laeuft(eine) ? eine.von : [],
  )
  return leuteMitStories(zustand, ich, leute).map(({ foto, neueste, vorschau, ...eintrag }) => eintrag)
}

function beleg({ at, art, dateien, overlay }: GespeicherteStory) {
  const { beschriftung, texte = [], sticker = [] } = overlay
  const karten = sticker.flatMap((s) => {
    if ('umfrage' in s) return [s.umfrage.frage, ...s.umfrage.optionen]
    return 'frage' in s ? s.frage : ('name' in s && s.name) || []
  })
  return {
    at,
    worte: ['Story', beschriftung, ...texte.map((eins) => eins.text), ...karten].filter(Boolean).join(' · '),
    ...(dateien.ganz && { datei: dateien.ganz, typ: FORMATE[art].typ }),
  }
}
