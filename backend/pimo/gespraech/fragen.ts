import type { Verstanden } from '../../../src/pimo/typen'
import { t } from '../../texte'

export interface Frage {
  /** The field that the answer fills. */
  feld: string
  worte: () => string
  /** The suggested answers in the language of the moment: each value with its text. */
  optionen: () => Option[]
  /** Only for members with a room for love and partnership. */
  dating?: boolean
}

export type Option = readonly [wert: Verstanden['wert'], text: string]

/** Most people do one of these. Whoever tells of others is understood too. */
const BELIEBT = ['wandern', 'kochen', 'musik', 'reisen', 'sport', 'lesen', 'kino', 'freunde']

const dazwischen = (): Option => [3, t('pimo.c_beides', 'Beides, je nachdem')]

/**
 * What Pimo asks, in this order. The questionnaire that follows asks for the rest, so nobody answers twice. Each
 * suggested answer is a text of the tables: that is how it is understood in every language.
 */
export const FRAGEN: readonly Frage[] = [
  {
    feld: 'interests',
    worte: () =>
      t('pimo.q_interests', 'Fangen wir mit dem Schönsten an: Was machst du gern, wenn du frei hast?'),
    optionen: () => BELIEBT.map((wert) => [[wert], t(`k.${wert}`, wert)]),
  },
  {
    feld: 'personality.introvertiert_extrovertiert',
    worte: () =>
      t('pimo.q_intro', 'Und unter vielen Leuten: Blühst du auf, oder tankst du lieber allein auf?'),
    optionen: () => [
      [2, t('profil.r_intro', 'Eher introvertiert')],
      dazwischen(),
      [4, t('profil.r_extro', 'eher extrovertiert')],
    ],
  },
  {
    feld: 'personality.spontan_planend',
    worte: () => t('pimo.q_spontan', 'Ein freier Samstag: Hast du einen Plan, oder schaust du, was kommt?'),
    optionen: () => [
      [2, t('profil.r_spontan', 'Eher spontan')],
      dazwischen(),
      [4, t('profil.r_planend', 'eher planend')],
    ],
  },
  {
    feld: 'personality.ruhig_lebhaft',
    worte: () => t('pimo.q_ruhig', 'Was würden deine Freunde sagen: Bist du ruhig oder lebhaft?'),
    optionen: () => [
      [2, t('profil.r_ruhig', 'Eher ruhig')],
      dazwischen(),
      [4, t('profil.r_lebhaft', 'eher lebhaft')],
    ],
  },
  {
    feld: 'personality.humor',
    worte: () => t('pimo.q_humor', 'Wie wichtig ist dir, dass man zusammen lachen kann?'),
    optionen: wichtig,
  },
  {
    feld: 'personality.direkt',
    worte: () =>
      t('pimo.q_direkt', 'Sagst du geradeheraus, was du denkst, oder wählst du deine Worte vorsichtig?'),
    optionen: () => [
      [2, t('profil.r_vorsichtig', 'Eher vorsichtig')],
      dazwischen(),
      [5, t('profil.r_direkt', 'sehr direkt')],
    ],
  },
  {
    feld: 'personality.comm_style',
    worte: () => t('pimo.q_comm', 'Wie redest du am liebsten mit Menschen, die du magst?'),
    optionen: () => [
      ['persoenlich', t('profil.c_persoenlich', 'persönlich')],
      ['telefon', t('profil.c_telefon', 'telefonieren')],
      ['nachrichten', t('profil.c_schreiben', 'schreiben')],
    ],
  },
  {
    feld: 'personality.conflict_style',
    worte: () => t('pimo.q_konflikt', 'Und wenn es einmal Streit gibt: Was tust du zuerst?'),
    optionen: () => [
      ['ansprechen', t('profil.k_ansprechen', 'ansprechen')],
      ['abwarten', t('js.w_abwarten', 'abwarten')],
      ['abstand', t('profil.k_abstand', 'Abstand nehmen')],
    ],
  },
  {
    feld: 'alcohol',
    worte: () => t('f.alcohol_q', 'Trinkst du Alkohol?'),
    optionen: () => [
      ['nein', t('profil.o_nein', 'nein')],
      ['gelegentlich', t('profil.gelegentlich', 'gelegentlich')],
      ['regelmaessig', t('profil.regelmaessig', 'regelmässig')],
    ],
  },
  {
    feld: 'children',
    worte: () => t('f.children_q', 'Hast du Kinder?'),
    optionen: () => [
      ['keine', t('profil.k_keine', 'keine')],
      ['bei_mir', t('profil.k_bei_mir', 'ja, leben bei mir')],
      ['nicht_bei_mir', t('profil.k_nicht', 'ja, leben nicht bei mir')],
    ],
  },
  {
    feld: 'personality.romantik',
    worte: () => t('pimo.q_romantik', 'Kerzen, kleine Zettel, lange Blicke: Wie wichtig ist dir Romantik?'),
    optionen: wichtig,
    dating: true,
  },
  {
    feld: 'personality.naehe',
    worte: () => t('pimo.q_naehe', 'Wie viel Nähe brauchst du in einer Beziehung?'),
    optionen: () => [
      [2, t('profil.r_wenig_naehe', 'Wenig Nähe')],
      dazwischen(),
      [4, t('profil.r_viel_naehe', 'viel Nähe')],
    ],
    dating: true,
  },
  {
    feld: 'personality.freiraum',
    worte: () => t('pimo.q_freiraum', 'Und wie viel Freiraum?'),
    optionen: () => [
      [2, t('profil.r_wenig_frei', 'Wenig Freiraum')],
      dazwischen(),
      [4, t('profil.r_viel_frei', 'viel Freiraum')],
    ],
    dating: true,
  },
  {
    feld: 'notes.wichtig',
    worte: () =>
      t('pimo.q_notiz', 'Zum Schluss in deinen Worten: Was soll ich mir über dich merken? Ein Satz genügt.'),
    optionen: () => [],
  },
]

function wichtig(): Option[] {
  return [
    [5, t('profil.r_sehr_wichtig', 'sehr wichtig')],
    [3, t('pimo.c_wichtig', 'wichtig')],
    [2, t('pimo.c_wenig_wichtig', 'weniger wichtig')],
  ]
}

/** Leads on without an answer. */
export const weiter = (): string => t('app.ueberspringen', 'Überspringen')
