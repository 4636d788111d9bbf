/** The personal questions of a profile; `max` is how many of its options an answer may hold. */
export const TIEFERE_FRAGEN = {
  gluecklich: {
    max: 3,
    optionen: [
      'natur',
      'menschen',
      'ruhe',
      'abenteuer',
      'etwas_schaffen',
      'bewegung',
      'gutes_essen',
      'musik_kultur',
    ],
  },
  wert: {
    max: 1,
    optionen: [
      'ehrlichkeit',
      'verlaesslichkeit',
      'humor',
      'freiheit',
      'respekt',
      'grosszuegigkeit',
      'loyalitaet',
    ],
  },
  perfekter_tag: { max: 1, optionen: ['draussen', 'stadt', 'zuhause', 'mit_freunden', 'spontan'] },
  tempo: { max: 1, optionen: ['langsam', 'normal', 'schnell'] },
  zuneigung: { max: 2, optionen: ['worte', 'zeit', 'beruehrung', 'hilfe', 'geschenke'] },
  liebe: {
    max: 2,
    optionen: ['geborgenheit', 'abenteuer_zu_zweit', 'augenhoehe', 'leidenschaft', 'beste_freundschaft'],
  },
  schlecht: { max: 2, optionen: ['reden', 'ruhe', 'naehe', 'ablenkung', 'praktische_hilfe'] },
  gelernt: { max: 2, optionen: ['kommunikation', 'grenzen', 'geduld', 'mich_selbst', 'noch_offen'] },
  zeit_zweit: { max: 1, optionen: ['viel_zusammen', 'ausgewogen', 'viel_fuer_mich'] },
  treue: { max: 1, optionen: ['absolut', 'emotional_wichtiger', 'offen_besprechen'] },
  sonntag_zweit: {
    max: 1,
    optionen: ['ausschlafen_brunch', 'draussen_aktiv', 'freunde_familie', 'jeder_fuer_sich', 'spontan'],
  },
  fuenf_jahre: { max: 2, optionen: ['familie', 'zusammen_wohnen', 'reisen', 'beruf', 'offen'] },
  familie_freunde: { max: 1, optionen: ['sehr_eng', 'wichtig', 'eigenstaendig'] },
} as const satisfies Record<string, { max: number; optionen: readonly string[] }>

export type TiefereFrage = keyof typeof TIEFERE_FRAGEN
