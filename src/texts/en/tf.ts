import type { Uebersetzung } from '../de'

export const tf: Uebersetzung['tf'] = {
  titel: 'Going deeper',
  text: 'One question, if you like — skipping is perfectly fine. There are never more than two per visit.',
  ueberspringen: 'Skip',
  frei_platz: 'In your own words (optional, short)',
  sicht_matching: 'Only for suggestions',
  sicht_profil: 'Show on my profile',
  fertig: 'Deep enough for today — thank you!',
  gluecklich: 'What makes you truly happy?',
  wert: 'A value you never give up?',
  perfekter_tag: 'What does your perfect day look like?',
  tempo: 'At what pace do you like to get to know someone?',
  zuneigung: 'How do you like to show affection?',
  liebe: 'What does love mean to you?',
  schlecht: 'What do you need when you are feeling low?',
  gelernt: 'What have you learned from past relationships?',
  zeit_zweit: 'How much time together — and how much for yourself?',
  treue: 'What matters to you about being faithful?',
  sonntag_zweit: 'How do you picture an ordinary Sunday together?',
  fuenf_jahre: 'Where do you see yourself in five years?',
  familie_freunde: 'Family and friends — what part should they play?',
}
