import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Wybierz emoji',
  zuletzt: 'Ostatnie',
  nichts: 'Nie znaleziono emoji.',
  suchen: 'Szukaj emoji',
  zuletzt_leer: 'Tu pojawią się ostatnio używane emoji.',
  g_smileys: 'Buźki i osoby',
  g_tiere: 'Zwierzęta i przyroda',
  g_essen: 'Jedzenie i napoje',
  g_aktivitaeten: 'Aktywności',
  g_reisen: 'Podróże i miejsca',
  g_objekte: 'Przedmioty',
  g_symbole: 'Symbole',
  g_flaggen: 'Flagi',
  hautfarbe: 'Kolor skóry',
}
