import type { TiefereFrage } from '../kennungen/tiefereFragen'
import type { MitZeilen } from './mitZeilen'

export const tf = {
  titel: 'Tiefer gehen',
  text: 'Eine Frage, wenn du magst — überspringen ist völlig in Ordnung. Mehr als zwei gibt es pro Besuch nicht.',
  ueberspringen: 'Überspringen',
  frei_platz: 'In eigenen Worten (freiwillig, kurz)',
  sicht_matching: 'Nur für die Vorschläge',
  sicht_profil: 'Auf meinem Profil zeigen',
  fertig: 'Für heute genug Tiefgang — danke!',
  gluecklich: 'Was macht dich wirklich glücklich?',
  wert: 'Ein Wert, auf den du nie verzichtest?',
  perfekter_tag: 'Wie sieht dein perfekter Tag aus?',
  tempo: 'In welchem Tempo lernst du jemanden gern kennen?',
  zuneigung: 'Wie zeigst du Zuneigung am liebsten?',
  liebe: 'Was bedeutet Liebe für dich?',
  schlecht: 'Was brauchst du, wenn es dir schlecht geht?',
  gelernt: 'Was hast du aus früheren Beziehungen gelernt?',
  zeit_zweit: 'Wie viel Zeit zu zweit — und wie viel für dich?',
  treue: 'Was ist dir an Treue wichtig?',
  sonntag_zweit: 'Wie stellst du dir einen normalen Sonntag zu zweit vor?',
  fuenf_jahre: 'Wo siehst du dich in fünf Jahren?',
  familie_freunde: 'Familie und Freunde — welche Rolle sollen sie spielen?',
} satisfies MitZeilen<TiefereFrage>
