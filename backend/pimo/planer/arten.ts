import type { Betriebskategorie } from '../../../src/texts/kennungen/betriebe'
import type { Thema } from '../../../src/texts/kennungen/themen'
import { t } from '../../texte'

export interface Art {
  /** What one calls it: beginnings of words. */
  worte: () => string
  /** As which Pimo offers it, where nothing was said. */
  name: () => string
  raum: Thema
  /** Where one does it. */
  kategorien: readonly Betriebskategorie[]
  /** When it usually begins. */
  uhr: string
  /** Each of these businesses does something else: who wants to play tennis is not sent to climb. */
  vielerlei?: true
}

/** What Pimo can plan. */
export const ARTEN = {
  essen: {
    worte: () =>
      t(
        'verstehen.essen',
        'essen, mittagessen, abendessen, nachtessen, zmittag, znacht, zmorge, lunch, dinner, brunch, frühstück, restaurant, pizza, fondue, raclette, sushi, zu mittag essen, mittag',
      ),
    name: () => t('planer.a_essen', 'Essen gehen'),
    raum: 'essen',
    kategorien: ['restaurant', 'bar_cafe'],
    uhr: '19:00',
  },
  kaffee: {
    worte: () => t('verstehen.kaffee', 'kaffee, café, tee trinken, kuchen, zvieri, glace'),
    name: () => t('planer.a_kaffee', 'Kaffee trinken'),
    raum: 'essen',
    kategorien: ['bar_cafe'],
    uhr: '15:00',
  },
  ausgang: {
    worte: () => t('verstehen.ausgang', 'ausgang, bar, bier, wein, drink, apéro, party, feiern, quizabend'),
    name: () => t('planer.a_ausgang', 'Etwas trinken'),
    raum: 'ausgang',
    kategorien: ['bar_cafe'],
    uhr: '20:00',
  },
  sport: {
    worte: () =>
      t(
        'verstehen.sport',
        'sport, yoga, klettern, bouldern, fitness, training, joggen, schwimmen, kajak, paddeln, tennis, fussball, ski, langlauf',
      ),
    name: () => t('planer.a_sport', 'Sport'),
    raum: 'sport',
    kategorien: ['sport'],
    uhr: '18:00',
    vielerlei: true,
  },
  wellness: {
    worte: () =>
      t('verstehen.wellness', 'wellness, sauna, massage, therme, thermalbad, hamam, dampfbad, spa'),
    name: () => t('planer.a_wellness', 'Wellness'),
    raum: 'wellness',
    kategorien: ['wellness'],
    uhr: '15:00',
    vielerlei: true,
  },
  kultur: {
    worte: () =>
      t(
        'verstehen.kultur',
        'kultur, kino, film, theater, konzert, museum, ausstellung, oper, tanzen, tanzkurs, salsa',
      ),
    name: () => t('planer.a_kultur', 'Kino oder Konzert'),
    raum: 'theater_kino',
    kategorien: ['kultur'],
    uhr: '19:00',
    vielerlei: true,
  },
  spiele: {
    worte: () =>
      t('verstehen.spiele', 'spielen, spieleabend, spielabend, brettspiel, jassen, kartenspiel, schach'),
    name: () => t('planer.a_spiele', 'Spielen'),
    raum: 'brettspiele',
    kategorien: ['laden', 'bar_cafe'],
    uhr: '19:00',
  },
  kurs: {
    worte: () =>
      t(
        'verstehen.kurs',
        'kurs, kochkurs, malkurs, workshop, töpfern, basteln, nähen, segelkurs, segeln, lernen',
      ),
    name: () => t('planer.a_kurs', 'Ein Kurs'),
    raum: 'hobby',
    kategorien: ['aktivitaet', 'laden'],
    uhr: '18:00',
    vielerlei: true,
  },
  ausflug: {
    worte: () =>
      t(
        'verstehen.ausflug',
        'ausflug, wandern, wanderung, spazier, velotour, velofahren, bootsfahrt, schifffahrt, picknick, grillieren, bräteln, in die berge',
      ),
    name: () => t('planer.a_ausflug', 'Ein Ausflug'),
    raum: 'tagesausflug',
    kategorien: ['ausflug', 'aktivitaet'],
    uhr: '10:00',
    vielerlei: true,
  },
  tiere: {
    worte: () => t('verstehen.tiere', 'tiere, tierpark, zoo, reiten, pferde, hundeschule, bauernhof'),
    name: () => t('planer.a_tiere', 'Zu den Tieren'),
    raum: 'natur_tiere',
    kategorien: ['tierpark', 'reitstall', 'hundeschule'],
    uhr: '14:00',
    vielerlei: true,
  },
} as const satisfies Readonly<Record<string, Art>>

export type Artname = keyof typeof ARTEN
