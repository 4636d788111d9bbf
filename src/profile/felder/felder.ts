/*
 * Holds the catalogue of profile questions as plain data, on which the rows, the sheets, the texts
 * and the stored changes are all built. A field's key ties these together: it names the place in
 * the profile record, selects the translated texts and, with the prefix "tiefer.", leads to a
 * nested answer. Choices come from a named list or from the field itself; top_interests has
 * neither, as its choices are the member's own interests. Array order matters, because filtering
 * by section or by dating keeps it.
 */
import type { ProfilAngaben, ProfilAuswahl } from '../typen'

/** One question of the profile: how it is asked, and where its choices come from. */
export interface ProfilFeld {
  /** Its name in the profile record; after "tiefer." stands the id of a deeper question. */
  key: keyof ProfilAngaben | `tiefer.${string}`
  /**
   * German text that uebersetzt hands to t beside the key from LABEL. A text in the language
   * package wins over it, so a new field also needs an entry in LABEL.
   */
  label: string
  /**
   * Its text key is built from fragenname: 'height_cm' asks for 'f.height_q', 'top_interests' for
   * 'f.top_q' and 'tiefer.tempo' for 'f.tempo_q'. Renaming a field's key therefore also changes
   * which question text is found.
   */
  frage: string
  /** One value, several, or a whole number. */
  typ: 'einzel' | 'mehrfach' | 'zahl'
  /**
   * Places the row under the heading with this key. A field in 'dating' needs dating: true as
   * well; without it the field would count as visible to members who have no such heading, and its
   * row would appear nowhere.
   */
  abschnitt: Abschnitt
  /** The list of the choice catalogue that the field offers. */
  quelle?: Liste | `tiefer.${string}`
  /** The field's own choices, in place of a list. */
  optionen?: readonly (readonly [wert: string, text: string])[]
  /** Before the value, the key of a choice's text. */
  praefix?: string
  /**
   * The lowest number, used by fields of type 'zahl'. Feldblatt puts 0 for a missing min or max,
   * so a number field should state both, as height does with 140 and 215.
   */
  min?: number
  /** The highest number, or the most values. */
  max?: number
  /**
   * Stands after the number, parted by a space: 178 with 'cm' reads '178 cm'. Without a unit the
   * number stands alone.
   */
  einheit?: string
  /**
   * Passed on to the choice sheet only; the number sheet does not receive it.
   */
  suche?: boolean
  /** The set-up questionnaire asks it. */
  einrichtung?: boolean
  /** Only for members with a room for love and partnership. */
  dating?: boolean
}

/**
 * The names of catalogue lists that can be offered directly. 'texte' is excluded because it maps
 * values to their texts, and 'tiefer' because its options lie one level deeper, under a question's
 * id; quelle reaches those in the form 'tiefer.tempo'.
 */
export type Liste = Exclude<keyof ProfilAuswahl, 'texte' | 'tiefer' | 'stile'>

/**
 * A new section also needs a heading in abschnitte. The compiler does not ask for it, since the
 * headings are an ordinary array, and fields of a section without a heading are not shown.
 */
export type Abschnitt = 'basis' | 'erleben' | 'leben' | 'interessen' | 'dating'

/**
 * Value and text of each group, shared by 'nur_mit' and 'seeking'. The values are repeated in
 * feldwert.ts, where gruppenListe drops whatever its own list does not contain, so a new group has
 * to be added in both places.
 */
const GRUPPEN = [
  ['frauen', 'Frauen'],
  ['maenner', 'Männer'],
  ['divers', 'Divers'],
] as const

/** Every fixed field of the profile, in the order in which it is shown and asked. */
export const FELDER: readonly ProfilFeld[] = [
  {
    key: 'region',
    label: 'Region / Kanton / Bundesland',
    frage: 'Wo bist du zuhause?',
    typ: 'einzel',
    quelle: 'regionen',
    suche: true,
    abschnitt: 'basis',
    einrichtung: true,
  },
  {
    key: 'height_cm',
    label: 'Grösse',
    frage: 'Wie gross bist du?',
    typ: 'zahl',
    min: 140,
    max: 215,
    einheit: 'cm',
    abschnitt: 'basis',
  },
  {
    key: 'languages',
    label: 'Sprachen',
    frage: 'Welche Sprachen sprichst du?',
    typ: 'mehrfach',
    quelle: 'sprachen',
    suche: true,
    max: 8,
    abschnitt: 'basis',
    einrichtung: true,
  },
  {
    key: 'erleben',
    label: 'Was du erleben willst',
    frage: 'Wofür suchst du hier Leute?',
    typ: 'mehrfach',
    quelle: 'erleben',
    praefix: 'kat.',
    abschnitt: 'erleben',
    einrichtung: true,
  },
  {
    key: 'gruppengroesse',
    label: 'Mit wem am liebsten?',
    frage: 'Lieber zu zweit, in kleiner Gruppe oder in grosser Runde?',
    typ: 'einzel',
    quelle: 'gruppengroesse',
    praefix: 'gruppe.',
    abschnitt: 'erleben',
    einrichtung: true,
  },
  {
    key: 'zeiten',
    label: 'Wann hast du Zeit?',
    frage: 'Wann hast du meistens Zeit?',
    typ: 'mehrfach',
    quelle: 'zeiten',
    praefix: 'zeit.',
    abschnitt: 'erleben',
    einrichtung: true,
  },
  {
    key: 'haeufigkeit',
    label: 'Wie oft?',
    frage: 'Wie oft möchtest du etwas unternehmen?',
    typ: 'einzel',
    quelle: 'haeufigkeit',
    praefix: 'oft.',
    abschnitt: 'erleben',
    einrichtung: true,
  },
  {
    key: 'nur_mit',
    label: 'Sicherheit in allen anderen Räumen',
    frage: 'In allen anderen Räumen: mit wem möchtest du dich treffen?',
    typ: 'mehrfach',
    optionen: GRUPPEN,
    abschnitt: 'erleben',
  },
  {
    key: 'industry',
    label: 'Berufsfeld',
    frage: 'In welchem Bereich arbeitest du?',
    typ: 'einzel',
    quelle: 'berufsfelder',
    abschnitt: 'leben',
    einrichtung: true,
  },
  {
    key: 'education',
    label: 'Ausbildung',
    frage: 'Deine höchste Ausbildung?',
    typ: 'einzel',
    quelle: 'bildung',
    abschnitt: 'leben',
  },
  {
    key: 'children',
    label: 'Kinder',
    frage: 'Hast du Kinder?',
    typ: 'einzel',
    optionen: [
      ['keine', 'keine'],
      ['bei_mir', 'ja, bei mir'],
      ['nicht_bei_mir', 'ja, nicht bei mir'],
    ],
    abschnitt: 'leben',
  },
  {
    key: 'smoking',
    label: 'Rauchen',
    frage: 'Rauchst du?',
    typ: 'einzel',
    optionen: [
      ['nein', 'nein'],
      ['gelegentlich', 'gelegentlich'],
      ['ja', 'ja'],
    ],
    abschnitt: 'leben',
    einrichtung: true,
  },
  {
    key: 'alcohol',
    label: 'Alkohol',
    frage: 'Trinkst du Alkohol?',
    typ: 'einzel',
    optionen: [
      ['nein', 'nein'],
      ['gelegentlich', 'gelegentlich'],
      ['regelmaessig', 'regelmässig'],
    ],
    abschnitt: 'leben',
  },
  {
    key: 'diet',
    label: 'Ernährung',
    frage: 'Wie isst du?',
    typ: 'einzel',
    optionen: [
      ['alles', 'alles'],
      ['vegetarisch', 'vegetarisch'],
      ['vegan', 'vegan'],
      ['anderes', 'anderes'],
    ],
    abschnitt: 'leben',
  },
  {
    key: 'pets',
    label: 'Haustiere',
    frage: 'Haustiere?',
    typ: 'einzel',
    quelle: 'haustiere',
    abschnitt: 'leben',
  },
  {
    key: 'religion',
    label: 'Religion / Weltanschauung',
    frage: 'Spielt Religion oder Weltanschauung eine Rolle?',
    typ: 'einzel',
    quelle: 'religion',
    abschnitt: 'leben',
  },
  {
    key: 'interests',
    label: 'Was du gern machst',
    frage: 'Was machst du gern? Wähl alles, was passt.',
    typ: 'mehrfach',
    quelle: 'interessen',
    max: 30,
    abschnitt: 'interessen',
    einrichtung: true,
  },
  {
    key: 'top_interests',
    label: 'Deine wichtigsten drei',
    frage: 'Welche drei davon sind dir am wichtigsten?',
    typ: 'mehrfach',
    max: 3,
    abschnitt: 'interessen',
    einrichtung: true,
  },
  {
    key: 'seeking',
    label: 'Ich möchte kennenlernen',
    frage: 'Wen möchtest du kennenlernen?',
    typ: 'mehrfach',
    optionen: GRUPPEN,
    abschnitt: 'dating',
    einrichtung: true,
    dating: true,
  },
  {
    key: 'goal',
    label: 'Ich suche',
    frage: 'Was suchst du gerade wirklich?',
    typ: 'einzel',
    quelle: 'goals',
    abschnitt: 'dating',
    einrichtung: true,
    dating: true,
  },
  {
    key: 'tiefer.tempo',
    label: 'Tempo',
    frage: 'In welchem Tempo lernst du jemanden gern kennen?',
    typ: 'einzel',
    quelle: 'tiefer.tempo',
    praefix: 'tfo.tempo.',
    abschnitt: 'dating',
    einrichtung: true,
    dating: true,
  },
  {
    key: 'wants_children',
    label: 'Kinderwunsch',
    frage: 'Möchtest du (weitere) Kinder?',
    typ: 'einzel',
    optionen: [
      ['ja', 'ja'],
      ['nein', 'nein'],
      ['offen', 'offen'],
      ['habe_schon', 'habe schon'],
    ],
    abschnitt: 'dating',
    einrichtung: true,
    dating: true,
  },
  {
    key: 'tiefer.zuneigung',
    label: 'Zuneigung',
    frage: 'Wie zeigst du Zuneigung am liebsten?',
    typ: 'mehrfach',
    quelle: 'tiefer.zuneigung',
    praefix: 'tfo.zuneigung.',
    max: 2,
    abschnitt: 'dating',
    einrichtung: true,
    dating: true,
  },
  {
    key: 'wishes',
    label: 'Was du dir wünschst',
    frage: 'Was wünschst du dir für deine Zukunft?',
    typ: 'mehrfach',
    quelle: 'wuensche',
    abschnitt: 'dating',
    dating: true,
  },
]

/** By this the texts know the field's question. */
export const fragenname = ({ key }: ProfilFeld): string =>
  key.replace('tiefer.', '').replace('height_cm', 'height').replace('top_interests', 'top')
