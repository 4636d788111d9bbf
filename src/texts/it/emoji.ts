/*
 * Italian texts for the emoji picker: search, recent emojis, the empty results and skin colour.
 * Entries starting with g_ are the headings of the emoji groups.
 */
import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: "Scegli un'emoji",
  zuletzt: 'Recenti',
  nichts: 'Nessuna emoji trovata.',
  suchen: 'Cerca emoji',
  zuletzt_leer: 'Qui compaiono le emoji che hai usato per ultime.',
  g_smileys: 'Faccine & persone',
  g_tiere: 'Animali & natura',
  g_essen: 'Mangiare & bere',
  g_aktivitaeten: 'Attività',
  g_reisen: 'Viaggi & luoghi',
  g_objekte: 'Oggetti',
  g_symbole: 'Simboli',
  g_flaggen: 'Bandiere',
  hautfarbe: 'Colore della pelle',
}
