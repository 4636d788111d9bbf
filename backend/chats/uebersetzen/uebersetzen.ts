import { falten } from '../../../src/shell/schreibweise/falten'
import type { Sprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { SAETZE } from './saetze'

/** From its first letter to its end; what stands between two sentences, such as an emoji, stays as it is. */
const SATZ = /\p{L}[^.!?…\n\p{Extended_Pictographic}]*[.!?…]*/gu

const nurWorte = (satz: string): string =>
  falten(satz)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/** Every known sentence, in all its languages. */
const BEKANNT = new Map(SAETZE.flatMap((satz) => Object.values(satz).map((worte) => [nurWorte(worte), satz])))

/** This back end knows a few sentences and translates nothing else: half a translation would be a wrong one. */
export function uebersetzen(text: string, ziel: Sprache): string {
  const fertig = text.replace(SATZ, (satz) => {
    const neu = BEKANNT.get(nurWorte(satz))?.[ziel]
    if (!neu)
      throw new Abweisung(
        422,
        t('abw.uebersetzen_nicht', 'Diese Nachricht können wir noch nicht übersetzen.'),
      )
    return neu + (/\s*$/.exec(satz)?.[0] ?? '')
  })
  if (nurWorte(fertig) === nurWorte(text))
    throw new Abweisung(422, t('abw.uebersetzen_nichts', 'Hier gibt es nichts zu übersetzen.'))
  return fertig
}
