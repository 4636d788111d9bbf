import { CODES, type Sprache } from '../../../src/texts/sprachen'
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
  ['alcohol', 'Weiss nicht so recht', {}],
  [
    'comm_style',
    'Telefonieren mag ich nicht, ich schreibe lieber',
    { 'personality.comm_style': 'nachrichten' },
  ],
  ['children', 'Ja, aber sie wohnen nicht bei mir', { children: 'nicht_bei_mir' }],
  [
    'alcohol',
    'Ein Glas Wein zum Essen. Das Rauchen habe ich 1985 aufgegeben',
    { smoking: 'nein', alcohol: 'gelegentlich' },
  ],
  ['comm_style', 'Schreiben lieber als telefonieren', { 'personality.comm_style': 'nachrichten' }],
  [
    'introvertiert_extrovertiert',
    'Lieber allein als unter vielen Leuten',
    { 'personality.introvertiert_extrovertiert': 2 },
  ],
  ['wichtig', 'Sonntags '.repeat(15), { 'notes.wichtig': `${'Sonntags '.repeat(13).trim()}…` }],
])('asked for %s, "%s" tells %j', (feld, text, erwartet) => {
  const verstanden = verstehen(text, frage(feld)).map((eines) => [eines.feld, eines.wert])
  expect(Object.fromEntries(verstanden)).toEqual(erwartet)
})

// In the member's own language, and where their account speaks another.
test.each<[Sprache, string, string, object]>([
  ['en', 'alcohol', 'Only now and then a glass', { alcohol: 'gelegentlich' }],
  ['en', 'interests', "I don't smoke and I read a lot", { smoking: 'nein', interests: ['lesen'] }],
  ['fr', 'alcohol', "Un verre de vin. J'ai arrêté de fumer", { smoking: 'nein', alcohol: 'gelegentlich' }],
  ['es', 'interests', 'Me gusta correr, nadar y leer', { interests: ['lesen', 'laufen', 'schwimmen'] }],
  ['fr', 'ruhig_lebhaft', 'Pas très calme', { 'personality.ruhig_lebhaft': 4 }],
  ['fr', 'interests', 'J’habite dans une ville avec ma sœur', {}],
  ['hi', 'interests', 'मुझे पढ़ना और खाना बनाना पसंद है', { interests: ['kochen', 'lesen'] }],
  ['it', 'alcohol', 'Ogni tanto un bicchiere di vino', { alcohol: 'gelegentlich' }],
  ['nl', 'interests', 'Ik hou van fietsen, niet van sport', { interests: ['velo'] }],
  ['pl', 'children', 'Nie mam dzieci', { children: 'keine' }],
  ['pt', 'humor', 'Muito importante', { 'personality.humor': 5 }],
  ['ru', 'spontan_planend', 'Никогда не планирую', { 'personality.spontan_planend': 2 }],
  ['tr', 'interests', 'Sigara içmiyorum, müzik dinlerim', { smoking: 'nein', interests: ['musik'] }],
])('in %s, asked for %s, "%s" tells %j', (sprache, feld, text, erwartet) => {
  for (const konto of [sprache, 'de'] as const) {
    const verstanden = inSprache(konto, () => verstehen(text, frage(feld)))
    expect(Object.fromEntries(verstanden.map((eines) => [eines.feld, eines.wert]))).toEqual(erwartet)
  }
})
