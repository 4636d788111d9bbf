import type { Href } from 'expo-router'
import type { IconName } from '../kit/Icon'
import { t } from '../texte'
import type { Funktion } from '../typen'

export interface NeuWahl {
  ziel: Href
  titel: () => string
  text: () => string
  icon: IconName
  funktion: Funktion
}

/** What a member can start now. */
export const neuWahlen = (an: (funktion: Funktion) => boolean): NeuWahl[] =>
  WAHLEN.filter(({ funktion }) => an(funktion))

const WAHLEN: readonly NeuWahl[] = [
  {
    ziel: '/freunde',
    titel: () => t('pe.neuer_chat', 'Neuer Chat'),
    text: () => t('ui.neu_chat_t', 'Einem Freund schreiben oder anrufen.'),
    icon: 'chatbubbles',
    funktion: 'gratis_chat',
  },
  {
    ziel: '/(tabs)/matches?neu=kontakt',
    titel: () => t('kh.titel', 'Kontakt hinzufügen'),
    text: () => t('ui.neu_kontakt_t', 'Finden über Name, @Name, Nummer oder E-Mail — oder einladen.'),
    icon: 'person-add',
    funktion: 'gratis_chat',
  },
  {
    ziel: '/freunde?gruppe=1',
    titel: () => t('gc.gruppe_neu', 'Neue Gruppe'),
    text: () => t('ui.neu_gruppe_t', 'Eine Gruppe mit deinen Freunden.'),
    icon: 'people',
    funktion: 'gratis_chat',
  },
  {
    ziel: '/story-neu',
    titel: () => t('ui.neu_story', 'Story'),
    text: () => t('ui.neu_story_t', '24 Stunden sichtbar — Foto oder kurzes Video, mit Text und Stickern.'),
    icon: 'camera',
    funktion: 'stories',
  },
  {
    ziel: '/erlebnis-neu',
    titel: () => t('ui.neu_erlebnis', 'Event oder Tour'),
    text: () =>
      t(
        'ui.neu_erlebnis_t',
        'Motorradtour, Wanderung, Kartenabend, Treffen — andere aus dem Raum machen mit.',
      ),
    icon: 'map',
    funktion: 'erlebnisse',
  },
  {
    ziel: '/raum-neu',
    titel: () => t('ui.neu_raum', 'Raum eröffnen'),
    text: () => t('ui.neu_raum_t', 'Offen für alle im Thema oder privat mit Einladung per Link oder QR.'),
    icon: 'people-circle',
    funktion: 'kunden_raeume',
  },
]
