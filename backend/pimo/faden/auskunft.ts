import { CODES } from '../../../src/texts/sprachen'
import { ortstag } from '../../partner/ortszeit'
import { inSprache } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { eingewilligt } from '../einwilligung'
import { gefahrIn, nurHilfe } from '../gefahr/gefahr'
import { sagtAb } from '../planer/absage'
import { ergaenzterPlan, gemeint, neuerPlan, zoneVon } from '../planer/planen'
import type { Plan } from '../planer/typen'
import { istVorhaben } from '../planer/vorhaben'
import { inGemeinterSprache } from '../verstehen/gemeinteSprache'
import { inBesterSprache, liste, schlicht, treffer } from '../verstehen/woerter'
import { gleich } from '../worte'
import { THEMEN, type Thema } from './themen'
import type { ZuDir } from './zuDir'

export interface Auskunft {
  /** Help for this comes before all else; in doubt it is named besides. */
  gefahr?: ReturnType<typeof gefahrIn>
  thema?: string
  /** What there is to say about this very account. */
  zuDir?: ZuDir
  /** What was no question but something to do. */
  plan?: Plan
}

/** What Pimo knows to say, wherever it was asked. */
export function auskunft(c: Ruf, frage: string): Auskunft {
  const gefahr = gefahrIn(frage)
  return nurHilfe(gefahr) ? { gefahr } : { gefahr, ...antwortAuf(c, frage) }
}

function antwortAuf(c: Ruf, frage: string): Auskunft {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const vorhaben = gemeint(c, frage)
  const gefragt = themaVon(frage)
  if ((vorhaben.art || gefragt === 'planen') && sagtAb(frage)) return { thema: 'buchung' }
  // Who asks wants to know, who says something wants to do it; who complains of an evening at the cinema does not.
  if (!gefragt || !(THEMEN[gefragt]?.mensch || frage.includes('?'))) {
    const heute = ortstag(jetzt(), zoneVon(c))
    if (istVorhaben(vorhaben, heute)) return { plan: neuerPlan(zustand, ich, frage, zoneVon(c)) }
    const plan = ergaenzterPlan(c, frage)
    if (plan) return { plan }
  }
  const thema =
    gefragt ??
    inBesterSprache(
      () => themaIn(frage),
      ({ laenge }) => laenge,
    ).thema
  if (!thema) return {}
  return { thema, zuDir: eingewilligt(c) ? THEMEN[thema]?.zuDir?.(zustand, ich) : undefined }
}

/**
 * The topic that a question is about: its own words in any language, or how one asks for it in the member's or in that of
 * the question. A word of a third says nothing: "cena" is a dinner, and a price in Polish.
 */
function themaVon(frage: string): string | undefined {
  const woertlich = Object.entries(THEMEN).find(([, thema]) =>
    CODES.some((sprache) => gleich(inSprache(sprache, thema.frage)) === gleich(frage)),
  )
  return woertlich?.[0] ?? themaIn(frage).thema ?? inGemeinterSprache(frage, () => themaIn(frage)).thema
}

function themaIn(frage: string): { thema?: string; laenge: number } {
  const [thema, laenge] = Object.entries(THEMEN)
    .map(([name, eines]): [string, number] => [name, gewichtVon(frage, eines)])
    .reduce((bestes, eines) => (eines[1] > bestes[1] ? eines : bestes))
  return { thema: laenge ? thema : undefined, laenge }
}

/** Nothing says a question better than all of its words. */
const GANZ = 100

/** What takes two words says more than either of them. */
function gewichtVon(frage: string, { worte, dazu, allein, gewicht = 1 }: Thema): number {
  if (allein) return liste(worte()).includes(schlicht(frage)) ? GANZ : 0
  const laenge = treffer(frage, worte()) * gewicht
  if (!dazu || !laenge) return laenge
  return treffer(frage, dazu()) && laenge + 1
}
