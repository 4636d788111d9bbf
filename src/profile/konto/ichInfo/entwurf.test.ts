import { entwurfVon, mitText, mitVorlage, nutzlast } from './entwurf'

const SPORT = entwurfVon({ vorlage: 'sport', text: '', emoji: '🚴' })

test.each([
  ['nothing yet', entwurfVon(null), { vorlage: '', text: '', emoji: '' }],
  [
    'own words win over a template',
    entwurfVon({ vorlage: 'sport', text: 'Am See' }),
    { vorlage: '', text: 'Am See' },
  ],
  [
    'own words take the template away, not its emoji',
    mitText(SPORT, 'Am See '),
    { vorlage: '', text: 'Am See', emoji: '🚴' },
  ],
  ['blanks are no words', mitText(SPORT, '  '), { vorlage: 'sport', text: '' }],
  [
    'a template takes own words away',
    mitVorlage(mitText(SPORT, 'Am See'), 'akku', '🪫'),
    { vorlage: 'akku', text: '', emoji: '🪫' },
  ],
  ['the same template again takes it back', mitVorlage(SPORT, 'sport', '🚴'), { vorlage: '', emoji: '🚴' }],
])('%s', (_, entwurf, gesendet) => {
  expect(nutzlast(entwurf)).toMatchObject({ dauer: 'nie', ...gesendet })
})
