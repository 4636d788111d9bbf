import type { Verstanden } from '../../../src/pimo/typen'
import { t } from '../../texte'
import type { Mengen } from './menge'

export interface Frage {
  /** The field that the answer fills. */
  feld: string
  worte: () => string
  /** The suggested answers in the language of the moment. */
  optionen: () => Option[]
  /** What "no", "little" and "very" answer. */
  mengen?: Mengen
  /** Only for members with a room for love and partnership. */
  dating?: boolean
}

/** A value, its text, and what else one says for it. */
export type Option = readonly [wert: Verstanden['wert'], text: string, sonst?: string]

/** Most people do one of these. Whoever tells of others is understood too. */
const BELIEBT = ['wandern', 'kochen', 'musik', 'reisen', 'sport', 'lesen', 'kino', 'freunde']

const dazwischen = (): Option => [3, t('pimo.c_beides', 'Beides, je nachdem')]

const WICHTIG: Mengen = {
  nein: 2,
  wenig: 2,
  manchmal: 3,
  viel: 5,
  genannt: [3, () => t('pimo.c_wichtig', 'wichtig')],
}

export const ALKOHOL: Mengen = {
  nein: 'nein',
  wenig: 'gelegentlich',
  manchmal: 'gelegentlich',
  viel: 'regelmaessig',
}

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
      [
        2,
        t('profil.r_intro', 'Eher introvertiert'),
        t(
          'verstehen.allein',
          'allein, zeit für mich, lieber für mich, zuhause, zu hause, daheim, ruhe, zu zweit, kleine gruppe, kleine runde, kleinen gruppen, kleiner runde, anstrengend, rückzug, für mich, müde, elei, für mi',
        ),
      ],
      dazwischen(),
      [
        4,
        t('profil.r_extro', 'eher extrovertiert'),
        t(
          'verstehen.gesellschaft',
          'blüh, unter leuten, unter menschen, viele leute, viele menschen, vielen leuten, vielen menschen, party, partys, mittendrin, gesellschaft, liebe es, under lüt, under de lüt, vill lüt, viu lüt',
        ),
      ],
    ],
    mengen: { nein: 2, wenig: 2, viel: 4 },
  },
  {
    feld: 'personality.spontan_planend',
    worte: () => t('pimo.q_spontan', 'Ein freier Samstag: Hast du einen Plan, oder schaust du, was kommt?'),
    optionen: () => [
      [
        2,
        t('profil.r_spontan', 'Eher spontan'),
        t(
          'verstehen.ungeplant',
          'spontan, schau, treiben, was kommt, drauflos, lueg, luege, was chunnt, nach lust und laune',
        ),
      ],
      dazwischen(),
      [
        4,
        t('profil.r_planend', 'eher planend'),
        t('verstehen.geplant', 'plan, organisier, agenda, kalender, vorher, liste'),
      ],
    ],
  },
  {
    feld: 'personality.ruhig_lebhaft',
    worte: () => t('pimo.q_ruhig', 'Was würden deine Freunde sagen: Bist du ruhig oder lebhaft?'),
    optionen: () => [
      [
        2,
        t('profil.r_ruhig', 'Eher ruhig'),
        t('verstehen.ruhig', 'ruhig, ruhe, gelassen, still, entspannt, gemütlich, zuhör'),
      ],
      dazwischen(),
      [
        4,
        t('profil.r_lebhaft', 'eher lebhaft'),
        t('verstehen.lebhaft', 'lebhaft, lebendig, energie, temperament, quirlig, laut, aufgedreht'),
      ],
    ],
  },
  {
    feld: 'personality.humor',
    worte: () => t('pimo.q_humor', 'Wie wichtig ist dir, dass man zusammen lachen kann?'),
    optionen: wichtig,
    mengen: WICHTIG,
  },
  {
    feld: 'personality.direkt',
    worte: () =>
      t('pimo.q_direkt', 'Sagst du geradeheraus, was du denkst, oder wählst du deine Worte vorsichtig?'),
    optionen: () => [
      [
        2,
        t('profil.r_vorsichtig', 'Eher vorsichtig'),
        t('verstehen.vorsichtig', 'vorsichtig, diplomatisch, überlegt, behutsam, überlege'),
      ],
      dazwischen(),
      [
        5,
        t('profil.r_direkt', 'sehr direkt'),
        t(
          'verstehen.direkt',
          'direkt, geradeheraus, ehrlich, was ich denke, unverblümt, gradus, graduse, grad use',
        ),
      ],
    ],
  },
  {
    feld: 'personality.comm_style',
    worte: () => t('pimo.q_comm', 'Wie redest du am liebsten mit Menschen, die du magst?'),
    optionen: () => [
      [
        'persoenlich',
        t('profil.c_persoenlich', 'persönlich'),
        t('verstehen.persoenlich', 'persönlich, treffen, sehen, gegenüber, kaffee'),
      ],
      ['telefon', t('profil.c_telefon', 'telefonieren'), t('verstehen.telefon', 'telefon, anruf')],
      [
        'nachrichten',
        t('profil.c_schreiben', 'schreiben'),
        t('verstehen.nachrichten', 'schreib, nachricht, chat, texte, whatsapp, sms, schriib'),
      ],
    ],
  },
  {
    feld: 'personality.conflict_style',
    worte: () => t('pimo.q_konflikt', 'Und wenn es einmal Streit gibt: Was tust du zuerst?'),
    optionen: () => [
      [
        'ansprechen',
        t('profil.k_ansprechen', 'ansprechen'),
        t('verstehen.ansprechen', 'ansprech, spreche, reden, rede, klär, diskutier'),
      ],
      ['abwarten', t('js.w_abwarten', 'abwarten'), t('verstehen.abwarten', 'abwart, warte, schlafe')],
      [
        'abstand',
        t('profil.k_abstand', 'Abstand nehmen'),
        t('verstehen.abstand', 'abstand, ziehe mich zurück, rückzug, spazier, luft, zieh mich zurück'),
      ],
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
    mengen: {
      ...ALKOHOL,
      // "A glass" is one now and then.
      genannt: ['gelegentlich', () => t('verstehen.glas', 'glas, bier, wein, apéro, wochenende, anlass')],
    },
  },
  {
    feld: 'children',
    worte: () => t('f.children_q', 'Hast du Kinder?'),
    mengen: { nein: 'keine' },
    optionen: () => [
      ['keine', t('profil.k_keine', 'keine')],
      [
        'bei_mir',
        t('profil.k_bei_mir', 'ja, leben bei mir'),
        t('verstehen.bei_mir', 'bei mir, bei uns, mit mir, mit uns, zuhause, zu hause'),
      ],
      [
        'nicht_bei_mir',
        t('profil.k_nicht', 'ja, leben nicht bei mir'),
        t(
          'verstehen.woanders',
          'ausgezogen, erwachsen, beim vater, bei ihrem vater, bei der mutter, bei ihrer mutter',
        ),
      ],
    ],
  },
  {
    feld: 'personality.romantik',
    worte: () => t('pimo.q_romantik', 'Kerzen, kleine Zettel, lange Blicke: Wie wichtig ist dir Romantik?'),
    optionen: wichtig,
    mengen: WICHTIG,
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
    mengen: { nein: 2, wenig: 2, manchmal: 3, viel: 4 },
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
    mengen: { nein: 2, wenig: 2, manchmal: 3, viel: 4 },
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
