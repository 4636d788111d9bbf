import { CODES, type Sprache } from '../../../src/texts/sprachen'
import de from './felder/de.json'
import en from './felder/en.json'
import es from './felder/es.json'
import fr from './felder/fr.json'
import hi from './felder/hi.json'
import it from './felder/it.json'
import nl from './felder/nl.json'
import pl from './felder/pl.json'
import pt from './felder/pt.json'
import ru from './felder/ru.json'
import tr from './felder/tr.json'
import { worteIn } from './worteIn'

interface Ausdruck {
  feld: string
  worte: { anfang: string; ganz: boolean }[]
}

const FELDER: Readonly<Record<Sprache, Readonly<Record<string, string>>>> = {
  ...{ de, en, es, fr, hi, it, nl, pl, pt, ru, tr },
}

/** Each language's expressions by the first two letters of their first word. */
export const WORTSCHATZ = CODES.map((code) => ({ code, ausdruecke: verzeichnisVon(FELDER[code]) }))

/** The fields of what begins at this word. Of two single words that fit, the longer says more. */
export function felderAb(
  worte: readonly string[],
  ab: number,
  { ausdruecke }: Pick<(typeof WORTSCHATZ)[number], 'ausdruecke'>,
): string[] {
  const passend = (ausdruecke.get(worte[ab]?.slice(0, 2) ?? '') ?? []).filter((ausdruck) =>
    ausdruck.worte.every(({ anfang, ganz }, i) => {
      const wort = worte[ab + i]
      return ganz ? wort === anfang : wort?.startsWith(anfang)
    }),
  )
  const laenge = ({ worte: [erstes, zweites] }: Ausdruck) =>
    zweites ? Number.POSITIVE_INFINITY : (erstes?.anfang.length ?? 0)
  const laengstes = Math.max(0, ...passend.map(laenge).filter(Number.isFinite))
  return passend.filter((eines) => laenge(eines) >= laengstes).map(({ feld }) => feld)
}

/** `*` stands for any ending. */
function verzeichnisVon(felder: Readonly<Record<string, string>>): ReadonlyMap<string, Ausdruck[]> {
  const alle = Object.entries(felder).flatMap(([feld, liste]) =>
    liste.split(', ').map((ausdruck) => ({
      feld,
      worte: ausdruck.split(' ').flatMap((wort) =>
        worteIn(wort).map((anfang, i, { length }) => ({
          anfang,
          ganz: i < length - 1 || !wort.endsWith('*'),
        })),
      ),
    })),
  )
  return Map.groupBy(alle, ({ worte }) => worte[0]?.anfang.slice(0, 2) ?? '')
}
