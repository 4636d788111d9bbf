import { eingeblendet } from './eingeblendet'

const eine = (kennung: string) => ({ kennung, titel: '', text: '', daten: kennung, wann: 0 })
const vorn = () => eingeblendet.alle().at(-1)?.kennung

test('the newest takes the place of all but a ringing call, and of one that is being answered', () => {
  eingeblendet.regeln((daten) => (daten === 'anruf' ? 'vorn' : 'ganz'))
  eingeblendet.kommen([eine('1'), eine('2')])
  eingeblendet.kommen([eine('3')])
  expect(eingeblendet.alle()).toHaveLength(1)
  expect(vorn()).toBe('3')

  eingeblendet.kommen([eine('anruf'), eine('4')])
  expect(vorn()).toBe('anruf')
  eingeblendet.weg('anruf')
  const fertig = eingeblendet.beantworten('4')
  eingeblendet.kommen([eine('5')])
  expect(vorn()).toBe('4')
  fertig()
  eingeblendet.kommen([eine('6')])
  expect(eingeblendet.alle()).toHaveLength(1)
})
