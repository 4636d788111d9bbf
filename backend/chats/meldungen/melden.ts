import { MELDEGRUENDE, type Meldegrund } from '../../../src/shell/fragen/meldegruende'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import * as lesen from '../../lesen'
import { zweitdatei } from '../../media/zweitdatei'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Anfrage } from '../../umgebung'
import type { Beleg } from '../typen'

const TEXT_MAX = 1000
/** So that real ones don't drown. */
const MELDUNGEN_JE_TAG = 30

interface Angaben {
  gruende?: readonly Meldegrund[]
  /** What it is about. Their files are kept too, whatever becomes of the first ones. */
  belege?: readonly Beleg[]
  /** The chat of several in which it happened. */
  chat?: string
}

/** Puts a report of this member before the people who look at them. */
export function melden(
  c: Anfrage,
  ueber: string,
  grund: unknown,
  text: unknown,
  { gruende = MELDEGRUENDE, belege = [], chat }: Angaben = {},
): void {
  if (!gruende.includes(grund as Meldegrund))
    throw new Abweisung(400, t('abw.grund', 'Bitte wähle einen Grund.'))
  bremsen(c, 'melden', MELDUNGEN_JE_TAG, TAG)
  c.get('zustand').chats.meldungen[neueId()] = {
    von: c.get('ich').id,
    ueber,
    grund: String(grund),
    text: lesen.text(text).slice(0, TEXT_MAX),
    wann: jetzt(),
    ...(chat && { chat }),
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
