import { CODES } from '../../../src/texts/sprachen'
import { nameVon } from '../../chats/wer'
import { verbundene } from '../../friends/verbundene'
import { aufenthalt } from '../../map/ort'
import { ortstag, wanduhr } from '../../partner/ortszeit'
import { ortIn } from '../../profile/ort/orte'
import { inSprache } from '../../texte'
import type { Zustand } from '../../zustand'
import { willWeiter } from '../gespraech/verstehen'
import { gleich, gross } from '../worte'
import { ARTEN, type Artname } from './arten'
import type { Plan, Vorhaben } from './typen'
import { verstanden } from './verstanden'

/** What a sentence means when this member says it, by the clocks of this plan. */
function hoerer(zustand: Zustand, wer: string, { zone, seit }: Plan) {
  const ich = zustand.mitglieder[wer]
  const namen = new Map(ich && verbundene(zustand, ich).map((eines) => [eines, nameVon(zustand, eines)]))
  const als = { tag: ortstag(seit, zone), uhr: wanduhr(seit, zone).slice(11, 16) }
  const land = ich?.konto.country ?? ''
  const hoeren = (text: string, { art, tag, woche, uhr }: Partial<Vorhaben> = {}) => {
    const meist = uhr ?? (art && ARTEN[art].uhr)
    const geplant = tag && meist ? { tag, uhr: meist } : undefined
    return verstanden(text, { ...als, geplant, woche: woche && tag }, namen, land, meist)
  }
  return { land, hoeren }
}

/** What the member has told of a plan so far. Each answer adds to the sentence before, or corrects it. */
export function vorhabenVon(zustand: Zustand, wer: string, plan: Plan): Vorhaben {
  const { land, hoeren } = hoerer(zustand, wer, plan)
  let bisher: Vorhaben = { freunde: [], fremde: [], angehoerige: 0 }
  for (const { text, auf } of plan.gesagt) {
    if (auf === 'wo') {
      const wo = ortIn(text, land)
      if (wo) bisher = { ...bisher, wo: { lat: wo.lat, lon: wo.lon } }
      continue
    }
    const { freunde, fremde, angehoerige, ohne, stattdessen, nur: _, ...neu } = hoeren(text, bisher)
    // "Rather with Luca" is without Mia.
    if (stattdessen && freunde.length + fremde.length + angehoerige)
      bisher = { ...bisher, freunde: [], fremde: [], angehoerige: 0 }
    bisher = {
      ...bisher,
      // Another day leaves nothing of the one named before.
      ...(neu.tag && { woche: undefined }),
      ...Object.fromEntries(Object.entries(neu).filter(([, wert]) => wert !== undefined)),
      freunde: [...bisher.freunde.filter((alle) => !hinfaellig(alle, ohne, freunde)), ...freunde],
      fremde: [...bisher.fremde, ...fremde],
      angehoerige: bisher.angehoerige + angehoerige,
    }
    if (auf === 'was') {
      const art = angeboten(text)
      if (art) Object.assign(bisher, { art, titel: undefined })
      else if (!willWeiter(text)) bisher.titel ??= gross(text.trim())
    }
  }
  return bisher
}

/** Who doesn't come after all, and of two Toms the name, once it is said which. */
const hinfaellig = (alle: readonly string[], ohne: readonly string[], neue: readonly string[][]): boolean =>
  alle.some((wer) => ohne.includes(wer)) ||
  (alle.length > 1 && neue.some(([einer = '', ...andere]) => !andere.length && alle.includes(einer)))

/**
 * What a sentence does to a plan: it corrects it ("rather with Luca", "Mia has cancelled"), adds to it ("at eight"), or
 * says nothing of it, like a "yes" that is typed. Anything else is a plan of its own.
 */
export function beitrag(
  zustand: Zustand,
  wer: string,
  plan: Plan,
  text: string,
): 'aendert' | 'dazu' | 'nichts' | undefined {
  const { art, tag, ohne, stattdessen, nur } = hoerer(zustand, wer, plan).hoeren(text)
  if (nur) return nur
  const dabei = () => vorhabenVon(zustand, wer, plan).freunde.flat()
  const aendert =
    (stattdessen && !(art && tag)) ||
    (!art && ohne.length > 0 && ohne.some((einer) => dabei().includes(einer)))
  return aendert ? 'aendert' : undefined
}

/** Whether somebody who asks for something else means a plan: what, and when or with whom. Yesterday is over. */
export const istVorhaben = ({ art, tag, freunde }: Vorhaben, heute: string): boolean =>
  art !== undefined && (tag ? tag >= heute : freunde.length > 0)

/** The kind that Pimo has offered in these words, in whichever language they were read. */
const angeboten = (text: string): Artname | undefined =>
  (Object.keys(ARTEN) as Artname[]).find((art) =>
    CODES.some((code) => gleich(inSprache(code, ARTEN[art].name)) === gleich(text)),
  )

export const woGesucht = (zustand: Zustand, ich: string, { wo }: Vorhaben) =>
  wo ?? aufenthalt(zustand, ich)?.punkt
