import {
  type Anlass as Gezeigt,
  TERMINANTWORTEN,
  type Terminantwort,
} from '../../../src/rooms/raum/planen/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { TAG } from '../../bremsen'
import type { Chat } from '../../chats/typen'
import { nameVon, verborgen } from '../../chats/wer'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Anlass } from './typen'

type Einer = NurLesbar<Anlass>
type Raum = NurLesbar<Chat>

/** Whoever planned it has to be there still, and who was not asked knows nothing of it. */
export const kennt = (zustand: Zustand, chat: Raum, { von, geladen }: Einer, wer: string): boolean =>
  [von, wer].every((einer) => chat.leute.includes(einer)) &&
  (von === wer || !geladen || eintrag(geladen, wer) === true) &&
  !verborgen(zustand, chat, von, wer)

/** Who can vote beside whoever plans it. */
export const geladene = (zustand: Zustand, chat: Raum, anlass: Einer): string[] =>
  chat.leute.filter((wer) => wer !== anlass.von && kennt(zustand, chat, anlass, wer))

export const standVon = ({ experiences }: Zustand, { abgesagt, fest }: Einer): Gezeigt['status'] => {
  if (!fest) return abgesagt ? 'abgesagt' : 'offen'
  return eintrag(nurLesen(experiences.erlebnisse), fest.erlebnis)?.status === 'offen'
    ? 'festgelegt'
    : 'abgesagt'
}

export const fristVorbei = ({ frist }: Einer): boolean => frist <= jetzt()

/** All of its dates are over. */
export const verstrichen = ({ termine, fest }: Einer): boolean =>
  Math.max(...termine.filter((_, i) => !fest || i === fest.termin)) + TAG < jetzt()

/** Who of these has answered so for the date at this place. */
export const mitAntwort = (
  { stimmen }: Einer,
  leute: readonly string[],
  termin: number,
  antwort: Terminantwort,
): string[] => leute.filter((wer) => eintrag(stimmen, wer)?.termine[termin] === antwort)

const ortsstimmen = ({ stimmen }: Einer, leute: readonly string[], ort: number): number =>
  leute.filter((wer) => eintrag(stimmen, wer)?.ort === ort).length

/** The place that most would like; of several the one named first. */
export const lieblingsort = (anlass: Einer, leute: readonly string[]): number =>
  groesste(anlass.orte.map((_, i) => ortsstimmen(anlass, leute, i)))

const groesste = (zahlen: readonly number[]): number => zahlen.indexOf(Math.max(...zahlen))

export function alsAnlass(zustand: Zustand, ich: string, chat: Raum, id: string, anlass: Einer): Gezeigt {
  const { von, titel, text, frist, mindestens, orte, fest } = anlass
  const eingeladen = geladene(zustand, chat, anlass)
  const alle = [von, ...eingeladen]
  const meine = eintrag(anlass.stimmen, ich)
  const status = standVon(zustand, anlass)
  const zu = fristVorbei(anlass) || status !== 'offen'
  const termine = anlass.termine.map((start, i) => ({
    id: String(i),
    start: serverZeit(start),
    ...(Object.fromEntries(
      TERMINANTWORTEN.map((antwort) => [antwort, mitAntwort(anlass, alle, i, antwort).length]),
    ) as Record<Terminantwort, number>),
    meine: meine?.termine[i] ?? ('' as const),
  }))
  return {
    ...{ id, titel, text, status, mindestens, termine },
    frist: serverZeit(frist),
    frist_vorbei: fristVorbei(anlass),
    planer: nameVon(zustand, von),
    ich_planer: von === ich,
    abgestimmt: alle.filter((wer) => eintrag(anlass.stimmen, wer)).length,
    eingeladen: eingeladen.length,
    orte: orte.map(({ name, betrieb }, i) => ({ id: String(i), name, partner: betrieb !== undefined })),
    ...(orte.length > 1 && {
      ort_wahl: {
        meine: String(meine?.ort ?? ''),
        ergebnis: zu
          ? orte.map((_, i) => ({ ort_id: String(i), stimmen: ortsstimmen(anlass, alle, i) }))
          : [],
        ergebnis_sichtbar: zu,
      },
    }),
    ...(fest && { termin_id: String(fest.termin), ort_id: String(fest.ort), erlebnis_id: fest.erlebnis }),
    ...(von === ich && status === 'offen' && { vorschlag: vorschlag(anlass, alle, termine, zu) }),
  }
}

/** The date that suits most, of those still to come. */
function vorschlag(
  anlass: Einer,
  alle: readonly string[],
  termine: Gezeigt['termine'],
  zu: boolean,
): Gezeigt['vorschlag'] {
  const [bester] = termine
    .filter(({ ja }, i) => ja > 0 && (anlass.termine[i] ?? 0) > jetzt())
    .sort((a, b) => b.ja - a.ja || b.vielleicht - a.vielleicht)
  if (!bester) return undefined
  // Which place leads stays hidden as long as others vote, from whoever asked too.
  const ort = zu || anlass.orte.length === 1 ? lieblingsort(anlass, alle) : undefined
  return {
    termin_id: bester.id,
    start: bester.start,
    ja: bester.ja,
    ort_id: ort === undefined ? '' : String(ort),
    ort: ort === undefined ? '' : (anlass.orte[ort]?.name ?? ''),
  }
}
