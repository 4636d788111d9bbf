import { befindenText } from './befinden'

test.each([
  [undefined, ''],
  [{}, ''],
  [{ emoji: '🌊' }, '🌊'],
  [{ vorlage: 'sport' }, 'Beim Sport'],
  [{ vorlage: 'sport', text: 'Auf dem Velo', emoji: '🚲' }, '🚲 Auf dem Velo'],
  [{ vorlage: 'constructor' }, 'constructor'],
])('the mood %j reads "%s"', (befinden, text) => {
  expect(befindenText(befinden)).toBe(text)
})
