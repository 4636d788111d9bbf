/*
 * Supplies Polish texts for optional deeper questions, covering the intro, skipping, a free answer
 * and its visibility.
 */
import type { Uebersetzung } from '../de'

/**
 * The entries from gluecklich on are the questions; those before it are the surrounding texts.
 * text tells users that no more than two questions appear per visit, so a different limit needs
 * new wording here.
 */
export const tf: Uebersetzung['tf'] = {
  titel: 'Sięgnij głębiej',
  text: 'Jedno pytanie, jeśli chcesz — pominięcie jest całkiem w porządku. Więcej niż dwa na wizytę się nie pojawią.',
  ueberspringen: 'Pomiń',
  frei_platz: 'Własnymi słowami (dobrowolnie, krótko)',
  sicht_matching: 'Tylko do propozycji',
  sicht_profil: 'Pokaż na moim profilu',
  fertig: 'Na dziś wystarczy głębi — dziękujemy!',
  gluecklich: 'Co naprawdę daje ci szczęście?',
  wert: 'Wartość, z której nigdy nie rezygnujesz?',
  perfekter_tag: 'Jak wygląda twój idealny dzień?',
  tempo: 'W jakim tempie lubisz kogoś poznawać?',
  zuneigung: 'Jak najchętniej okazujesz uczucie?',
  liebe: 'Co znaczy dla ciebie miłość?',
  schlecht: 'Czego potrzebujesz, kiedy jest ci źle?',
  gelernt: 'Czego nauczyły cię wcześniejsze związki?',
  zeit_zweit: 'Ile czasu we dwoje — a ile dla ciebie?',
  treue: 'Co jest dla ciebie ważne w wierności?',
  sonntag_zweit: 'Jak wyobrażasz sobie zwykłą niedzielę we dwoje?',
  fuenf_jahre: 'Gdzie widzisz siebie za pięć lat?',
  familie_freunde: 'Rodzina i przyjaciele — jaką mają odgrywać rolę?',
}
