import type { Coachrat } from '../../../src/chats/direkt/menue/typen'
import { inGemeinterSprache } from '../../pimo/verstehen/gemeinteSprache'
import { treffer } from '../../pimo/verstehen/woerter'
import { t } from '../../texte'
import { betrugsmuster } from '../anfragen/betrugsmuster'
import type { Gespraech } from './hier'

interface Lage {
  /** What the member wants to know. */
  frage: string
  /** The other's latest words; empty when the member spoke last. */
  worte: string
  name: string
}

type Regel = [passt: (lage: Lage) => unknown, rat: (lage: Lage) => Coachrat]

const TREFFEN = /\b(treffen|kaffee|kafi|znacht|abendessen|spazier\w*|wochenende|samstag|sonntag|date)\b/i

/** Whether this is about something sad: no cheerful draft answers it. */
const istTraurig = (worte: string): boolean =>
  inGemeinterSprache(worte, () =>
    treffer(
      worte,
      t(
        'verstehen.traurig',
        'traurig, müde., stress, krank, allein, einsam, schwer, schlimm, leider, gestorben, verstorben, tot., tod., beerdigung, spital, unfall, verlor, gekündigt, getrennt, weine, geweint, angst, schmerz, mies., beschissen, gstorbe, truurig',
      ),
    ),
  ) > 0

const willEnden = (frage: string): boolean =>
  inGemeinterSprache(frage, () =>
    treffer(
      frage,
      t(
        'verstehen.beenden',
        'absagen, sage ich ab, sag ich ab, beend, kein interesse, nicht mehr, abbrechen, nein sagen, kei luscht, keine lust, nümm, korb geben',
      ),
    ),
  ) > 0

/** The first that fits counts. */
const REGELN: Regel[] = [
  [
    ({ worte }) => betrugsmuster(worte),
    () => ({
      rat: t(
        'coach.vorsicht',
        'Hier geht es um Geld, Codes oder einen Wechsel in eine andere App. Schick nichts, und frag jemanden, dem du vertraust. Wenn es dir komisch vorkommt: «Melden» im Menü.',
      ),
    }),
  ],
  [
    ({ frage }) => willEnden(frage),
    ({ name }) => ({
      rat: t('coach.ende', 'Kurz, freundlich und ohne Ausrede. Eine klare Absage ist netter als Schweigen.'),
      entwurf: t(
        'coach.ende_e',
        'Hoi {name}, danke für die netten Gespräche. Ich merke, dass es für mich nicht passt, und wünsche dir alles Gute!',
        { name },
      ),
    }),
  ],
  [
    ({ frage, worte }) => TREFFEN.test(`${frage} ${worte}`),
    () => ({
      rat: t(
        'coach.treffen',
        'Schlag etwas Kleines vor, mit Ort und Tag: Das ist leichter zu beantworten als «irgendwann mal». Beim ersten Mal am besten dort, wo Leute sind.',
      ),
      entwurf: t('coach.treffen_e', 'Lust auf einen Kaffee am Samstag? Eine Stunde, ganz unkompliziert.'),
    }),
  ],
  [
    ({ worte }) => worte.includes('?'),
    ({ name }) => ({
      rat: t(
        'coach.frage',
        '{name} hat dich etwas gefragt. Antworte ehrlich und mit einem Detail, dann gib die Frage zurück.',
        { name },
      ),
      entwurf: t('coach.frage_e', 'Gute Frage! Da muss ich kurz überlegen … Wie ist es bei dir?'),
    }),
  ],
  [
    ({ worte }) => istTraurig(worte),
    ({ name }) => ({
      rat: t('coach.traurig', '{name} hat es gerade nicht leicht. Zuhören hilft mehr als ein Ratschlag.', {
        name,
      }),
      entwurf: t('coach.traurig_e', 'Das klingt anstrengend. Magst du erzählen, was los ist?'),
    }),
  ],
  [
    ({ worte }) => worte,
    ({ name }) => ({
      rat: t(
        'coach.weiter',
        'Greif etwas auf, das {name} gerade erzählt hat, und frag nach dem Wie oder Warum. So geht es von selbst weiter.',
        { name },
      ),
      entwurf: t('coach.weiter_e', 'Das klingt schön! Wie bist du eigentlich dazu gekommen?'),
    }),
  ],
]

/** Advice on the next line, by what was said last. */
export function rat(frage: string, zuletzt: Gespraech['zuletzt'], name: string): Coachrat {
  const letzte = zuletzt.at(-1)
  const lage = { frage, worte: letzte && !letzte.vonMir ? letzte.text : '', name }
  const regel = REGELN.find(([passt]) => passt(lage))
  if (regel) return regel[1](lage)
  if (letzte) {
    return {
      rat: t(
        'coach.still',
        'Du hast zuletzt geschrieben. Ein zweiter, leichter Satz ist völlig in Ordnung, ein dritter eher nicht.',
      ),
      entwurf: t(
        'coach.still_e',
        'Hoi {name}, mir ist gerade etwas eingefallen: Was war das Schönste an deiner Woche?',
        { name },
      ),
    }
  }
  return {
    rat: t(
      'coach.anfang',
      'Der erste Satz darf klein sein: ein Gruss, ein Detail aus dem Profil, eine Frage.',
    ),
    entwurf: t(
      'coach.anfang_e',
      'Hoi {name}! Dein Profil hat mich neugierig gemacht. Was machst du am liebsten, wenn du frei hast?',
      { name },
    ),
  }
}
