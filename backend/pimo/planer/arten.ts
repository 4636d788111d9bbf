import type { Betriebskategorie } from '../../../src/texts/kennungen/betriebe'
import type { Thema } from '../../../src/texts/kennungen/themen'
import { t } from '../../texte'

export interface Art {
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
    name: () => t('planer.a_essen', 'Essen gehen'),
    raum: 'essen',
    kategorien: ['restaurant', 'bar_cafe'],
    uhr: '19:00',
  },
  kaffee: {
    name: () => t('planer.a_kaffee', 'Kaffee trinken'),
    raum: 'essen',
    kategorien: ['bar_cafe'],
    uhr: '15:00',
  },
  ausgang: {
    name: () => t('planer.a_ausgang', 'Etwas trinken'),
    raum: 'ausgang',
    kategorien: ['bar_cafe'],
    uhr: '20:00',
  },
  sport: {
    name: () => t('planer.a_sport', 'Sport'),
    raum: 'sport',
    kategorien: ['sport'],
    uhr: '18:00',
    vielerlei: true,
  },
  wellness: {
    name: () => t('planer.a_wellness', 'Wellness'),
    raum: 'wellness',
    kategorien: ['wellness'],
    uhr: '15:00',
    vielerlei: true,
  },
  kultur: {
    name: () => t('planer.a_kultur', 'Kino oder Konzert'),
    raum: 'theater_kino',
    kategorien: ['kultur'],
    uhr: '19:00',
    vielerlei: true,
  },
  spiele: {
    name: () => t('planer.a_spiele', 'Spielen'),
    raum: 'brettspiele',
    kategorien: ['laden', 'bar_cafe'],
    uhr: '19:00',
  },
  kurs: {
    name: () => t('planer.a_kurs', 'Ein Kurs'),
    raum: 'hobby',
    kategorien: ['aktivitaet', 'laden'],
    uhr: '18:00',
    vielerlei: true,
  },
  ausflug: {
    name: () => t('planer.a_ausflug', 'Ein Ausflug'),
    raum: 'tagesausflug',
    kategorien: ['ausflug', 'aktivitaet'],
    uhr: '10:00',
    vielerlei: true,
  },
  tiere: {
    name: () => t('planer.a_tiere', 'Zu den Tieren'),
    raum: 'natur_tiere',
    kategorien: ['tierpark', 'reitstall', 'hundeschule'],
    uhr: '14:00',
    vielerlei: true,
  },
} as const satisfies Readonly<Record<string, Art>>

export type Artname = keyof typeof ARTEN
