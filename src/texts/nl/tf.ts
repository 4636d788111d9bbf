import type { Uebersetzung } from '../de'

export const tf: Uebersetzung['tf'] = {
  titel: 'Dieper gaan',
  text: 'Een vraag, als je wilt — overslaan is helemaal prima. Meer dan twee zijn het er nooit per bezoek.',
  ueberspringen: 'Overslaan',
  frei_platz: 'In je eigen woorden (vrijwillig, kort)',
  sicht_matching: 'Alleen voor de suggesties',
  sicht_profil: 'Op mijn profiel tonen',
  fertig: 'Genoeg diepgang voor vandaag — dank je!',
  gluecklich: 'Wat maakt je echt gelukkig?',
  wert: 'Een waarde die je nooit opgeeft?',
  perfekter_tag: 'Hoe ziet jouw perfecte dag eruit?',
  tempo: 'In welk tempo leer je iemand graag kennen?',
  zuneigung: 'Hoe laat je het liefst genegenheid zien?',
  liebe: 'Wat betekent liefde voor jou?',
  schlecht: 'Wat heb je nodig als het slecht met je gaat?',
  gelernt: 'Wat heb je van eerdere relaties geleerd?',
  zeit_zweit: 'Hoeveel tijd samen — en hoeveel voor jezelf?',
  treue: 'Wat vind je belangrijk aan trouw?',
  sonntag_zweit: 'Hoe stel je je een gewone zondag samen voor?',
  fuenf_jahre: 'Waar zie je jezelf over vijf jaar?',
  familie_freunde: 'Familie en vrienden — welke rol moeten ze spelen?',
}
