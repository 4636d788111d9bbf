import { CODES } from '../../../src/texts/sprachen'
import { inSprache } from '../../texte'
import { FRAGEN, weiter } from './fragen'
import { verstehen, willWeiter } from './verstehen'

const frage = (feld: string) => {
  const gefunden = FRAGEN.find((eine) => eine.feld.endsWith(feld))
  if (!gefunden) throw new Error(feld)
  return gefunden
}

test('every suggested answer is understood in every language, as it is written on its button', () => {
  const falsch = CODES.flatMap((sprache) =>
    inSprache(sprache, () =>
      FRAGEN.flatMap((eine) =>
        eine
          .optionen()
          .filter(([wert, text]) => JSON.stringify(verstehen(text, eine)[0]?.wert) !== JSON.stringify(wert))
          .map(([, text]) => `${sprache}: ${text}`),
      ),
    ),
  )
  expect(falsch).toEqual([])
  expect(CODES.filter((sprache) => !willWeiter(inSprache(sprache, weiter)))).toEqual([])
})

test.each<[string, string, object]>([
  [
    'interests',
    'Am liebsten bin ich in den Bergen, koche oder gehe schwimmen.',
    { interests: ['wandern', 'kochen', 'schwimmen'] },
  ],
  ['interests', 'Velofahren, aber Sport im Fernsehen ist langweilig', { interests: ['velo'] }],
  ['interests', 'Ich rauche nicht und lese viel', { smoking: 'nein', interests: ['lesen'] }],
  ['interests', 'Hiking and cooking', { interests: ['wandern', 'kochen'] }],
  ['interests', 'Briefmarken', {}],
  [
    'introvertiert_extrovertiert',
    'Eigentlich brauche ich viel Ruhe',
    { 'personality.introvertiert_extrovertiert': 2 },
  ],
  ['introvertiert_extrovertiert', 'Kommt drauf an', { 'personality.introvertiert_extrovertiert': 3 }],
  ['spontan_planend', 'Ich plane nie', { 'personality.spontan_planend': 2 }],
  ['ruhig_lebhaft', 'Nicht so ruhig', { 'personality.ruhig_lebhaft': 4 }],
  ['humor', 'nicht so wichtig', { 'personality.humor': 2 }],
  ['conflict_style', 'Wir reden darüber', { 'personality.conflict_style': 'ansprechen' }],
  ['alcohol', 'Ab und zu ein Glas Wein', { alcohol: 'gelegentlich' }],
  ['alcohol', 'Nicht jeden Tag', { alcohol: 'gelegentlich' }],
  ['children', 'Nein, noch nicht', { children: 'keine' }],
  ['children', 'Zwei, sie leben bei mir', { children: 'bei_mir' }],
  ['children', 'Ja', {}],
  ['alcohol', 'Was geht dich das an', {}],
  ['wichtig', 'Sonntags '.repeat(15), { 'notes.wichtig': `${'Sonntags '.repeat(13).trim()}…` }],
])('asked for %s, "%s" tells %j', (feld, text, erwartet) => {
  const verstanden = verstehen(text, frage(feld)).map((eines) => [eines.feld, eines.wert])
  expect(Object.fromEntries(verstanden)).toEqual(erwartet)
})
