import type { Uebersetzung } from '../de'

export const tf: Uebersetzung['tf'] = {
  titel: 'Andare più a fondo',
  text: 'Una domanda, se ti va — saltarla va benissimo. Più di due per visita non ce ne sono.',
  ueberspringen: 'Salta',
  frei_platz: 'Con parole tue (facoltativo, breve)',
  sicht_matching: 'Solo per i suggerimenti',
  sicht_profil: 'Mostra sul mio profilo',
  fertig: 'Abbastanza profondità per oggi — grazie!',
  gluecklich: 'Che cosa ti rende davvero felice?',
  wert: 'Un valore a cui non rinunci mai?',
  perfekter_tag: "Com'è la tua giornata perfetta?",
  tempo: 'Con che ritmo ti piace conoscere qualcuno?',
  zuneigung: 'Come dimostri più volentieri il tuo affetto?',
  liebe: "Che cosa significa per te l'amore?",
  schlecht: 'Di che cosa hai bisogno quando stai male?',
  gelernt: 'Che cosa hai imparato dalle relazioni passate?',
  zeit_zweit: 'Quanto tempo in due — e quanto per te?',
  treue: 'Che cosa conta per te nella fedeltà?',
  sonntag_zweit: 'Come immagini una normale domenica in due?',
  fuenf_jahre: 'Dove ti vedi fra cinque anni?',
  familie_freunde: 'Famiglia e amici — che ruolo devono avere?',
}
