import type { ServerHinweis } from '../../src/mitteilungen/typen'

/** Notices as the team might write them, to be put up from the development page. */
export const MUSTER: Record<string, Omit<ServerHinweis, 'id'>> = {
  'Neue AGB': {
    art: 'wichtig',
    anstoss: true,
    titel: 'Unsere AGB haben sich geändert',
    text: 'Neu steht darin, wie lange wir gelöschte Fotos aufbewahren: 30 Tage.',
    annahme: 'agb:v2',
  },
  Pflichthinweis: {
    art: 'info',
    pflicht: true,
    titel: 'Bitte prüf deine Nummer',
    text: 'Ohne gültige Handynummer kommst du bei einem neuen Gerät nicht mehr in dein Konto.',
    knopf: 'Zum Konto',
    ziel: '/konto',
    fuss: 'Du siehst das, bis du es gelesen hast.',
  },
  Neuheit: {
    art: 'info',
    neuheit: true,
    titel: 'Neu: Benachrichtigungen nach deinem Geschmack',
    text: 'Du bestimmst jetzt einzeln, wovon du hörst.',
    knopf: 'Ansehen',
    zeige: { app: { ziel: '/push-einstellungen' } },
  },
  Räume: {
    art: 'info',
    neuheit: true,
    titel: 'Was unternimmst du gern?',
    text: 'Tipp an, was dich lockt. In diesen Räumen triffst du andere, die es auch mögen.',
    knopf: 'Alle Räume ansehen',
    ziel: '/raeume',
    auswahl: {
      optionen: [
        { raum: 'wandern', text: 'Wandern' },
        { raum: 'brettspiele', text: 'Brettspiele' },
        { raum: 'konzerte', text: 'Konzerte' },
        { raum: 'camping', text: 'Camping' },
      ],
      url: '/me/hinweise/raum',
      fragen: 'Zwei Fragen beantworten',
      app_fragen_ziel: '/(tabs)/raeume?fragen={raum}',
      fertig: 'Fertig',
      nein: 'Nichts davon',
      spaeter_url: '/me/hinweise/spaeter',
      spaeter: 'Ein andermal',
    },
  },
  Anstoss: {
    art: 'info',
    anstoss: true,
    titel: 'Wer passt zu dir?',
    text: 'Freunde finden sich leichter, wenn dein Profil etwas von dir erzählt.',
    knopf: 'Zum Profil',
    ziel: '/profil',
  },
}

export const WARNUNG = 'Bitte bleib im Ton freundlich.'
