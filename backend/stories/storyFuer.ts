import { eigenerRaum } from '../../src/shell/eigenerRaum'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Story, StoryZuschauer } from '../../src/stories/typen'
import { beideWollen, blockiert, chatMit } from '../chats/chat'
import { themenchat } from '../chats/themenchat'
import { werHier } from '../chats/wer'
import { person } from '../friends/person'
import type { NurLesbar } from '../lager/beobachten'
import { istOffen } from '../rooms/themen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { fuerRaum, raeumeZu } from './publikum'
import { endet } from './sichtbar'
import type { GespeicherteStory } from './typen'

type Eine = NurLesbar<GespeicherteStory>

const allgemein = (id: string, story: Eine): Story => {
  const { art, width, height, dauer, at, overlay } = story
  return {
    id,
    art,
    width,
    height,
    ...(dauer && { dauer }),
    created_at: serverZeit(at),
    expires_at: serverZeit(endet(story)),
    overlay: overlay as Story['overlay'],
  }
}

/** Somebody else's story, as the member gets it. */
export const storyFuer = (zustand: Zustand, ich: string, id: string, story: Eine): Story => ({
  ...allgemein(id, story),
  von: person(zustand, story.von),
  gesehen: ich in story.gesehen,
  meine_reaktion: story.reaktionen[ich] ?? '',
  ...(ich in story.stimmen && { meine_stimme: story.stimmen[ich] }),
})

/** The member's own, with what has become of it. */
export function eigeneStory(zustand: Zustand, id: string, story: Eine): Story {
  const { von, stand = 'review', fuer, album = false } = story
  const gruppe = fuer.startsWith('gruppe:') && chatMit(zustand, eigenerRaum(fuer.slice('gruppe:'.length)))
  const reaktionen = new Map<string, number>()
  for (const [wer, emoji] of Object.entries(story.reaktionen)) {
    if (!blockiert(zustand, von, wer)) reaktionen.set(emoji, (reaktionen.get(emoji) ?? 0) + 1)
  }
  return {
    ...allgemein(id, story),
    status: stand,
    ...(stand === 'rejected' && { reason: verstoss() }),
    sichtbarkeit: fuer,
    ...(gruppe && { gruppe: gruppe.name }),
    im_album: album,
    zuschauer: zuschauerIds(zustand, story).length,
    lesebestaetigung: zeigtLesen(zustand, von),
    reaktionen: [...reaktionen].map(([emoji, n]) => ({ emoji, n })),
    ...umfrage(zustand, story),
  }
}

export const verstoss = () =>
  t('abw.story_regeln', 'Diese Story verstösst gegen unsere Regeln. Deshalb sieht sie niemand.')

const zeigtLesen = (zustand: Zustand, wer: string) => beideWollen(zustand, { leute: [wer] }, 'read_receipts')

function umfrage(zustand: Zustand, { von, overlay, stimmen }: Eine): Pick<Story, 'umfrage'> {
  const frage = overlay.sticker?.find((s) => s.art === 'umfrage')
  if (!frage || !('umfrage' in frage)) return {}
  const gezaehlt = frage.umfrage.optionen.map(
    (_, i) =>
      Object.entries(stimmen).filter(([wer, stimme]) => stimme === i && !blockiert(zustand, von, wer)).length,
  )
  return { umfrage: { stimmen: gezaehlt } }
}

/** Of whose look the author hears: both want it, or they have reacted. */
function zuschauerIds(zustand: Zustand, { von, gesehen, reaktionen }: Eine): string[] {
  if (!zeigtLesen(zustand, von)) return []
  return Object.entries(gesehen)
    .filter(
      ([wer, { zeigen }]) => wer !== von && (zeigen || wer in reaktionen) && !blockiert(zustand, von, wer),
    )
    .sort(([, a], [, b]) => b.at - a.at)
    .map(([wer]) => wer)
}

export const zuschauer = (zustand: Zustand, story: Eine): StoryZuschauer[] =>
  zuschauerIds(zustand, story).map((wer) => ({
    ...alsZuschauer(zustand, wer, story),
    at: serverZeit(story.gesehen[wer]?.at ?? story.at),
    reaktion: story.reaktionen[wer] ?? '',
  }))

/** Who has come by a room stands there as the room knows them. */
function alsZuschauer(zustand: Zustand, wer: string, story: Eine) {
  if (!fuerRaum(story)) return person(zustand, wer)
  const raeume = raeumeZu(zustand, wer, story).map((raum) => {
    const chat = themenchat(zustand, wer, raum)
    return chat ? werHier(zustand, chat, wer) : { name: '', anonym: !istOffen(raum) }
  })
  if (raeume.some(({ anonym }) => !anonym)) return person(zustand, wer)
  const name = raeume.find((hier) => hier.name)?.name ?? t('anon.jemand', 'Jemand aus dem Raum')
  return { user_id: '', name, foto: null }
}
