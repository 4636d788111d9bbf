import { eigenerRaum } from '../../src/shell/eigenerRaum'
import { eintrag } from '../../src/shell/eintrag'
import type { Auflage, Publikum } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { chatFuer, chatsMit, chatZuZweit } from '../chats/chat'
import { erlebnisVon, themenchat } from '../chats/themenchat'
import { anonym } from '../chats/wer'
import { zeigbar } from '../discover/zeigbar'
import { ohneNamen } from '../experiences/teilnehmen'
import { istEngerFreund, status } from '../friends/freundschaft'
import { verstecktVor } from '../friends/zeigen'
import { zueinander } from '../friends/zueinander'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { text } from '../lesen'
import { meinProfil } from '../profile/meinProfil'
import { raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import type { GespeicherteStory } from './typen'

type Gezeigt = NurLesbar<Pick<GespeicherteStory, 'von' | 'fuer' | 'mitNamen'>>

function teile(fuer: string): [art: string, was: string] {
  const stelle = fuer.indexOf(':')
  return stelle < 0 ? [fuer, ''] : [fuer.slice(0, stelle), fuer.slice(stelle + 1)]
}

/** Whether the audience is one of people who know each other from a topic. */
export const fuerRaum = ({ fuer }: Gezeigt): boolean => ['raum', 'meine_raeume'].includes(teile(fuer)[0])

/** Nobody there knows the member by name. */
const verdeckt = (zustand: Zustand, wer: string, raum: string): boolean => {
  const chat = themenchat(zustand, wer, raum)
  return chat !== undefined && anonym(chat, wer)
}

/** The audiences from among whom the member keeps their name: topics, and experiences with others. */
export const ohneNamenVor = (zustand: Zustand, wer: string): Publikum[] => [
  ...raeumeVon(zustand, wer).flatMap((raum) =>
    verdeckt(zustand, wer, raum) ? (`raum:${raum}` as const) : [],
  ),
  ...chatsMit(zustand, wer).flatMap(([, chat]) =>
    chat.art === 'event' && anonym(chat, wer) ? (`erlebnis:${erlebnisVon(chat)}` as const) : [],
  ),
]

/**
 * The topics by which the member gets to see a story. All of somebody's rooms are the open ones: else a story would
 * tell who is in the others.
 */
export function raeumeZu(zustand: Zustand, ich: string, { von, fuer, mitNamen }: Gezeigt): string[] {
  const [art, was] = teile(fuer)
  const meine = raeumeVon(zustand, ich)
  return raeumeVon(zustand, von).filter(
    (raum) =>
      (art === 'raum' ? raum === was : istOffen(raum)) &&
      meine.includes(raum) &&
      // A yes was for that room alone.
      ((art === 'raum' && mitNamen) || !verdeckt(zustand, von, raum)),
  )
}

/** The event that a story is for. */
export function erlebnisZu({ experiences }: Zustand, { fuer }: Gezeigt) {
  const [art, was] = teile(fuer)
  return art === 'erlebnis' ? eintrag(nurLesen(experiences.erlebnisse), was) : undefined
}

/** They may keep their name to themselves since. */
function nenntSich(zustand: Zustand, story: Gezeigt): boolean {
  const eines = erlebnisZu(zustand, story)
  return story.mitNamen === true || (eines !== undefined && !ohneNamen(eines, story.von))
}

/** The outing to which the story takes others along, where its author keeps their name from them. */
export function verraten({ experiences }: Zustand, von: string, { sticker = [] }: Auflage): Publikum[] {
  return sticker.flatMap((s) => {
    const id = 'erlebnis_id' in s ? s.erlebnis_id : undefined
    const eines = eintrag(nurLesen(experiences.erlebnisse), id)
    return id && eines?.leute[von] && ohneNamen(eines, von) ? [`erlebnis:${id}` as const] : []
  })
}

const gehoertDazu = (zustand: Zustand, wer: string, erlebnis: string): boolean => {
  const eines = eintrag(zustand.experiences.erlebnisse, erlebnis)
  return eines !== undefined && (eines.gastgeber === wer || eines.leute[wer]?.stand === 'dabei')
}

const inGruppe = (zustand: Zustand, wer: string, nummer: string): boolean =>
  chatFuer(zustand, wer, eigenerRaum(nummer))?.art === 'gruppe'

/** Whether a story is for this member. What else may keep it from them `darfSehen` knows. */
export function gehoertZu(zustand: Zustand, ich: string, story: Gezeigt): boolean {
  const { von, fuer } = story
  const [art, was] = teile(fuer)
  switch (art) {
    case 'freunde':
      return status(zustand, von, ich) === 'freunde'
    case 'enge_freunde':
      return istEngerFreund(zustand, von, ich)
    case 'matches':
      return chatZuZweit(zustand, von, ich) !== undefined && zueinander(zustand, von, ich) === 'verbunden'
    case 'interessen':
      return (
        moegenDasselbe(zustand, von, ich) &&
        (zeigbar(zustand, ich, von) || zueinander(zustand, von, ich) === 'verbunden')
      )
    case 'gruppe':
      return [von, ich].every((wer) => inGruppe(zustand, wer, was))
    case 'erlebnis':
      return [von, ich].every((wer) => gehoertDazu(zustand, wer, was)) && nenntSich(zustand, story)
    default:
      return raeumeZu(zustand, ich, story).length > 0 && !verstecktVor(zustand, von, ich)
  }
}

function moegenDasselbe(zustand: Zustand, a: string, b: string): boolean {
  const [eine = [], andere = []] = [a, b].map((wer) => meinProfil(zustand, wer).angaben.interests)
  return eine.some((was) => andere.includes(was))
}

const FESTE: readonly string[] = [
  'meine_raeume',
  'freunde',
  'matches',
  'enge_freunde',
  'interessen',
] satisfies Publikum[]

/** Whom the member would like to show a story, where they belong there themselves. */
export function publikumLesen(zustand: Zustand, ich: string, wert: unknown): Publikum {
  const fuer = text(wert)
  const [art, was] = teile(fuer)
  const erlaubt =
    FESTE.includes(fuer) ||
    (art === 'raum' && raeumeVon(zustand, ich).includes(was)) ||
    (art === 'gruppe' && inGruppe(zustand, ich, was)) ||
    (art === 'erlebnis' && gehoertDazu(zustand, ich, was))
  if (!erlaubt) throw new Abweisung(400, t('abw.publikum', 'Wähle, wer deine Story sieht.'))
  return fuer as Publikum
}
