import { eigenerRaum } from '../../src/shell/eigenerRaum'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Auflage, Story, StoryZuschauer } from '../../src/stories/typen'
import { beideWollen, blockiert, chatFuer } from '../chats/chat'
import { themenchat } from '../chats/themenchat'
import { werHier } from '../chats/wer'
import { ohneNamen } from '../experiences/teilnehmen'
import { person, personFuer } from '../friends/person'
import type { NurLesbar } from '../lager/beobachten'
import { istOffen } from '../rooms/themen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { erlebnisZu, fuerRaum, raeumeZu, verraten } from './publikum'
import { endet } from './sichtbar'
import type { GespeicherteStory } from './typen'

type Eine = NurLesbar<GespeicherteStory>
type Stand = Pick<Eine, 'stand' | 'film'>

const allgemein = (id: string, story: Eine): Story => {
  const { art, width, height, dauer, at, overlay } = story
  return {
    id,
    art,
    width,
    height,
    ...(dauer && { dauer }),
    ...(art === 'video' && { link: `/stories/${id}/link` }),
    created_at: serverZeit(at),
    expires_at: serverZeit(endet(story)),
    overlay: overlay as Auflage,
  }
}

/** Somebody else's story, as the member gets it. */
export const storyFuer = (zustand: Zustand, ich: string, id: string, story: Eine): Story => ({
  ...allgemein(id, story),
  overlay: ohneVerrat(zustand, story),
  von: person(zustand, story.von),
  ...(unerkannt(zustand, ich, story) && { anonym: true }),
  gesehen: ich in story.gesehen,
  meine_reaktion: story.reaktionen[ich] ?? '',
  ...(ich in story.stimmen && { meine_stimme: story.stimmen[ich] }),
})

/** Its author may have become anonymous at the outing since: then nothing on the story leads there. */
function ohneVerrat(zustand: Zustand, { von, mitNamen, overlay }: Eine): Auflage {
  const alles = overlay as Auflage
  if (mitNamen || !verraten(zustand, von, alles).length) return alles
  return { ...alles, sticker: alles.sticker?.filter((s) => !('erlebnis_id' in s)) }
}

/** The member's own, with what has become of it. */
export function eigeneStory(zustand: Zustand, id: string, story: Eine): Story {
  const { von, fuer, album = false } = story
  const stand = standVon(story)
  const gruppe =
    fuer.startsWith('gruppe:') && chatFuer(zustand, von, eigenerRaum(fuer.slice('gruppe:'.length)))
  const reaktionen = new Map<string, number>()
  for (const [wer, emoji] of Object.entries(story.reaktionen)) {
    if (zaehlt(zustand, story, wer)) reaktionen.set(emoji, (reaktionen.get(emoji) ?? 0) + 1)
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

/** What its author hears of it. */
export const standVon = ({ stand, film }: Stand) =>
  stand === 'approved' && film ? 'review' : (stand ?? 'review')

export const verstoss = () =>
  t('abw.story_regeln', 'Diese Story verstösst gegen unsere Regeln. Deshalb sieht sie niemand.')

/**
 * Whom the author hears of: not of themselves, where two accounts have become one, nor after a block. An alias stays:
 * whoever goes missing just then would be found out.
 */
const zaehlt = (zustand: Zustand, { von, gesehen }: Eine, wer: string): boolean =>
  wer !== von && (gesehen[wer]?.anonym === true || !blockiert(zustand, von, wer))

const zeigtLesen = (zustand: Zustand, wer: string) => beideWollen(zustand, { leute: [wer] }, 'read_receipts')

function umfrage(zustand: Zustand, story: Eine): Pick<Story, 'umfrage'> {
  const { overlay, stimmen } = story
  const frage = overlay.sticker?.find((s) => s.art === 'umfrage')
  if (!frage || !('umfrage' in frage)) return {}
  const gezaehlt = frage.umfrage.optionen.map(
    (_, i) =>
      Object.entries(stimmen).filter(([wer, stimme]) => stimme === i && zaehlt(zustand, story, wer)).length,
  )
  return { umfrage: { stimmen: gezaehlt } }
}

/** Of whose look the author hears: both want it, or they have reacted, which is a word to the author. */
function zuschauerIds(zustand: Zustand, story: Eine): string[] {
  const { von, gesehen, reaktionen } = story
  const will = zeigtLesen(zustand, von)
  return Object.entries(gesehen)
    .filter(([wer, { zeigen }]) => ((will && zeigen) || wer in reaktionen) && zaehlt(zustand, story, wer))
    .sort(([, a], [, b]) => b.at - a.at)
    .map(([wer]) => wer)
}

export const zuschauer = (zustand: Zustand, story: Eine): StoryZuschauer[] =>
  zuschauerIds(zustand, story).map((wer) => ({
    ...alsZuschauer(zustand, wer, story),
    at: serverZeit(story.gesehen[wer]?.at ?? story.at),
    reaktion: story.reaktionen[wer] ?? '',
  }))

/** The rooms by which a member gets to see a story, and as whom each knows them. */
const wieRaeume = (zustand: Zustand, wer: string, story: Eine) =>
  raeumeZu(zustand, wer, story).map((raum) => {
    const chat = themenchat(zustand, wer, raum)
    return chat ? werHier(zustand, chat, wer) : { name: '', anonym: !istOffen(raum) }
  })

/** Whether a member comes to a story from where its author doesn't know them by name. */
export function unerkannt(zustand: Zustand, wer: string, story: Eine): boolean {
  if (fuerRaum(story)) return wieRaeume(zustand, wer, story).every(({ anonym }) => anonym)
  const erlebnis = erlebnisZu(zustand, story)
  return erlebnis !== undefined && story.von !== erlebnis.gastgeber && ohneNamen(erlebnis, wer)
}

/** Who came under an alias keeps it, wherever the two meet later: else one name would give away the other. */
function alsZuschauer(zustand: Zustand, wer: string, story: Eine) {
  if (!story.gesehen[wer]?.anonym && !unerkannt(zustand, wer, story)) {
    return personFuer(zustand, story.von, wer)
  }
  return { user_id: '', name: decknameFuer(zustand, wer, story), foto: null }
}

function decknameFuer(zustand: Zustand, wer: string, story: Eine): string {
  if (!fuerRaum(story)) return t('anon.jemand_event', 'Jemand vom Event')
  const { name } = wieRaeume(zustand, wer, story).find((hier) => hier.anonym && hier.name) ?? {}
  return name ?? t('anon.jemand', 'Jemand aus dem Raum')
}
