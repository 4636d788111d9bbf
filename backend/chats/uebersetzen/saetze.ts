import type { Sprache } from '../../../src/texts/sprachen'

/** What the development back end can translate: greetings, and some of what the demo members tell each other. */
export const SAETZE: Partial<Record<Sprache, string>>[] = [
  { de: 'Hallo!', fr: 'Salut !', it: 'Ciao!', en: 'Hello!' },
  { de: 'Guten Morgen!', fr: 'Bonjour !', it: 'Buongiorno!', en: 'Good morning!' },
  { de: 'Gute Nacht!', fr: 'Bonne nuit !', it: 'Buona notte!', en: 'Good night!' },
  { de: 'Bis morgen!', fr: 'À demain !', it: 'A domani!', en: 'See you tomorrow!' },
  { de: 'Wie geht es dir?', fr: 'Comment vas-tu ?', it: 'Come stai?', en: 'How are you?' },
  { de: 'Danke!', fr: 'Merci !', it: 'Grazie!', en: 'Thank you!' },
  { de: 'Sehr gern.', fr: 'Avec plaisir.', it: 'Molto volentieri.', en: 'My pleasure.' },
  { de: 'Gern!', fr: 'Volontiers !', it: 'Volentieri!', en: 'Gladly!' },
  { de: 'Ja.', fr: 'Oui.', it: 'Sì.', en: 'Yes.' },
  { de: 'Nein.', fr: 'Non.', it: 'No.', en: 'No.' },
  {
    de: 'Kommst du am Samstag mit auf den Markt?',
    fr: 'Tu viens avec moi au marché samedi ?',
    it: 'Vieni con me al mercato sabato?',
    en: 'Are you coming to the market with me on Saturday?',
  },
  {
    de: 'Neun Uhr beim Brunnen?',
    fr: 'Neuf heures à la fontaine ?',
    it: 'Alle nove alla fontana?',
    en: 'Nine o’clock at the fountain?',
  },
  { de: 'Perfekt.', fr: 'Parfait.', it: 'Perfetto.', en: 'Perfect.' },
  {
    de: 'Ich bringe Kaffee mit',
    fr: 'J’apporte du café',
    it: 'Porto io il caffè',
    en: 'I’ll bring coffee',
  },
  {
    de: 'Danke für den Tipp mit der Hütte!',
    fr: 'Merci pour le tuyau du refuge !',
    it: 'Grazie per la dritta del rifugio!',
    en: 'Thanks for the tip about the hut!',
  },
  {
    de: 'Nehmt die Stirnlampen mit.',
    fr: 'Prenez les lampes frontales.',
    it: 'Portate le lampade frontali.',
    en: 'Take the head torches.',
  },
  {
    de: 'Alles Gute zum Geburtstag!',
    fr: 'Joyeux anniversaire !',
    it: 'Buon compleanno!',
    en: 'Happy birthday!',
  },
]
