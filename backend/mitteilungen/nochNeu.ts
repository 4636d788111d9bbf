import type { Art } from '../../src/mitteilungen/arten'
import { eintrag } from '../../src/shell/eintrag'
import { eingeladenVon, laeuft } from '../experiences/sichtbar'
import type { Eines } from '../experiences/typen'
import { status } from '../friends/freundschaft'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { fuerMitglied, type Mitteilung } from './mitteilen'

type Leute = Record<'an' | 'wer', string>

/** What may be taken back, answered or over before its news goes out. */
const ZWEIER: Partial<Record<Art, (zustand: Zustand, leute: Leute) => boolean>> = {
  'freund.anfrage': (zustand, { an, wer }) => status(zustand, an, wer) === 'an_mich',
  'freund.angenommen': (zustand, { an, wer }) => status(zustand, an, wer) === 'freunde',
}

const stand = ({ leute }: Eines, wer: string) => eintrag(leute, wer)?.stand
const kommt = (eines: Eines, { an }: Leute) => ['dabei', 'angefragt'].includes(stand(eines, an) ?? '')

/** The same of an experience that is still on. */
const ERLEBNIS: Partial<Record<Art, (eines: Eines, leute: Leute, zustand: Zustand) => boolean>> = {
  'erlebnis.eingeladen': (eines, { an }, zustand) =>
    !stand(eines, an) && eingeladenVon(zustand, an, eines).length > 0,
  'erlebnis.anfrage': (eines, { wer }) => stand(eines, wer) === 'angefragt',
  'erlebnis.neu_dabei': (eines, { wer }) => stand(eines, wer) === 'dabei',
  'erlebnis.verlassen': (eines, { wer }) => stand(eines, wer) !== 'dabei',
  'erlebnis.angenommen': kommt,
  'erlebnis.festgelegt': kommt,
  'erlebnis.nachgerueckt': kommt,
  'erlebnis.angebot': () => true,
}

/** Whether news that the night has kept back is still any. */
export function nochNeu(zustand: Zustand, { an, wer = '', daten }: Pick<Mitteilung, 'an' | 'wer' | 'daten'>) {
  const { art, erlebnis_id } = daten
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis_id)
  if (!eines) return ZWEIER[art]?.(zustand, { an, wer }) ?? true
  if (art !== 'erlebnis.abgesagt') {
    const stimmt = ERLEBNIS[art]
    return !stimmt || (laeuft(eines) && stimmt(eines, { an, wer }, zustand))
  }
  // Whoever was asked that very night and has not answered knows of nothing that could be off.
  const gefragt = fuerMitglied(zustand.mitteilungen, an).some(
    ([, { raus, daten: andere }]) =>
      !raus && andere.art === 'erlebnis.eingeladen' && andere.erlebnis_id === erlebnis_id,
  )
  return !gefragt || stand(eines, an) !== undefined
}
