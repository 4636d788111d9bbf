import type { ProfilAngaben } from '../../../src/profile/typen'
import { LOCALE, type Sprache } from '../../../src/texts/sprachen'
import { sprache, t } from '../../texte'

export const STILE = ['warm', 'humorvoll', 'direkt', 'kurz'] as const
type Stil = (typeof STILE)[number]

export const stilLesen = (wert: string): Stil => STILE.find((einer) => einer === wert) ?? 'warm'

/** Three bios in this style, made of what the member likes. */
export function vorschlaege(angaben: ProfilAngaben, stil: Stil): string[] {
  const { top_interests = [], interests = [] } = angaben
  const [a, b, c] = [...new Set([...top_interests, ...interests])].map((eines) => t(`k.${eines}`, eines))
  const werte = {
    a: a ?? t('bio.v_a', 'gutes Essen'),
    b: b ?? t('bio.v_b', 'lange Spaziergänge'),
    c: c ?? t('bio.v_c', 'gute Gespräche'),
  }
  return SAETZE[stil]().map((satz) => imSatz(satz(PLAETZE), werte, sprache()))
}

const PLAETZE = { a: '{a}', b: '{b}', c: '{c}' }

/** Lists name interests with a capital letter. Within a sentence only German does. */
export function imSatz(satz: string, werte: Record<'a' | 'b' | 'c', string>, code: Sprache): string {
  return satz.replace(/\{([abc])\}/g, (_, platz: 'a' | 'b' | 'c', stelle: number) => {
    const wort = werte[platz]
    const [erster, rest] = [wort.charAt(0), wort.slice(1)]
    if (/(^|[.?!]\s+)$/.test(satz.slice(0, stelle))) return erster.toLocaleUpperCase(LOCALE[code]) + rest
    return (code === 'de' ? erster : erster.toLocaleLowerCase(LOCALE[code])) + rest
  })
}

type Satz = (werte: Record<'a' | 'b' | 'c', string>) => string

const SAETZE: Record<Stil, () => Satz[]> = {
  warm: () => [
    (w) =>
      t(
        'bio.warm1',
        'Mit mir gibt es {a}, {b} und immer ein offenes Ohr. Am schönsten ist es, wenn aus einem kurzen Treffen ein langer Abend wird.',
        w,
      ),
    (w) =>
      t(
        'bio.warm2',
        '{a} und {b}: Dabei lade ich auf. Noch lieber zu zweit oder mit Leuten, die man nach einer Stunde schon ewig kennt.',
        w,
      ),
    (w) =>
      t(
        'bio.warm3',
        'Ich nehme mir Zeit: für {a}, für {c} und für Menschen, die mir wichtig sind. Was macht deinen Tag gut?',
        w,
      ),
  ],
  humorvoll: () => [
    (w) =>
      t(
        'bio.humor1',
        '{a}: sehr gern. {b}: auch gern. Früh aufstehen: Dazu gebe ich ohne Kaffee keine Auskunft.',
        w,
      ),
    (w) =>
      t(
        'bio.humor2',
        'Meine Stärken: {a} und {b}. Meine Schwäche: das letzte Stück Kuchen. Wir können darüber verhandeln.',
        w,
      ),
    (w) =>
      t(
        'bio.humor3',
        'Bei {a} bin ich mit vollem Ernst dabei, bei {c} mit halbem Talent. Wer lacht, darf mitkommen.',
        w,
      ),
  ],
  direkt: () => [
    (w) =>
      t(
        'bio.direkt1',
        'Ich mag {a}, {b} und klare Worte. Schreib mir, was du diese Woche vorhast, und wir schauen, ob es passt.',
        w,
      ),
    (w) =>
      t(
        'bio.direkt2',
        'Lieber ein Treffen als hundert Nachrichten. Vorschlag: {a} oder {b}. Was nimmst du?',
        w,
      ),
    (w) =>
      t(
        'bio.direkt3',
        'Wichtig sind mir {a}, {c} und dass man sich aufeinander verlassen kann. Der Rest ergibt sich.',
        w,
      ),
  ],
  kurz: () => [
    (w) => t('bio.kurz1', '{a}, {b}, {c}. In dieser Reihenfolge, meistens.', w),
    (w) => t('bio.kurz2', 'Zu finden bei: {a}. Zu überreden zu: {b}.', w),
    (w) => t('bio.kurz3', 'Erst {a}, dann Kaffee. Kommst du mit?', w),
  ],
}
