import { MELDEGRUENDE, type Meldegrund } from '../../../src/shell/fragen/meldegruende'
import { Abweisung } from '../../Abweisung'
import { bremsen, MINUTE, TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import * as lesen from '../../lesen'
import { zweitdatei } from '../../media/zweitdatei'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Beleg } from '../typen'

const TEXT_MAX = 1000
/** So that real ones don't drown. */
const MELDUNGEN_JE_TAG = 30
/** Within this time the same report is a second tap, or one whose reply was lost. */
const NOCHMAL_MS = 10 * MINUTE

interface Angaben {
  gruende?: readonly Meldegrund[]
  /** What it is about. Their files are kept too, whatever becomes of the first ones. */
  belege?: readonly Beleg[]
  /** The chat of several in which it happened. */
  chat?: string
}

/** Puts a report of this member before the people who look at them. */
export function melden(
  c: Ruf,
  ueber: string,
  grund: unknown,
  text: unknown,
  { gruende = MELDEGRUENDE, belege = [], chat }: Angaben = {},
): void {
  if (!gruende.includes(grund as Meldegrund))
    throw new Abweisung(400, t('abw.grund', 'Bitte wähle einen Grund.'))
  bremsen(c, 'melden', MELDUNGEN_JE_TAG, TAG)
  const { meldungen } = c.get('zustand').chats
  const neue = {
    von: c.get('ich').id,
    ueber,
    grund: String(grund),
    text: lesen.text(text).slice(0, TEXT_MAX),
    ...(chat && { chat }),
  }
  const inhalt = (eine: typeof neue, ihre: readonly NurLesbar<Beleg>[]) =>
    JSON.stringify([
      ...[eine.von, eine.ueber, eine.grund, eine.text, eine.chat],
      ...ihre.map(({ at, worte }) => [at, worte]),
    ])
  const schon = Object.values(nurLesen(meldungen)).some(
    (eine) => jetzt() - eine.wann < NOCHMAL_MS && inhalt(eine, eine.belege) === inhalt(neue, belege),
  )
  if (schon) return
  meldungen[neueId()] = {
    ...neue,
    wann: jetzt(),
    belege: belege.map((beleg) => ({ ...beleg, ...(beleg.datei && { datei: zweitdatei(c, beleg.datei) }) })),
  }
}

/** What whoever has reported a picture hears. */
export const meldeantwort = (grund: unknown): { ok: true; text?: string } => ({
  ok: true,
  ...(grund === 'intimbild' && {
    text: t(
      'abw.intimbild',
      'Danke, dass du es sagst. Wir schauen das Bild sofort an. Hilfe bekommst du auch bei der Opferhilfe.',
    ),
  }),
})
