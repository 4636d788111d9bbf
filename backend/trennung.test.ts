import { teile } from './lager/lager'
import { blaetter } from './tabelle'

test('whatever keeps something between people says what ends when they part', () => {
  const stumme = teile.filter(([, { tabellen = {}, nach }]) => {
    const orte = blaetter(tabellen as object).map(({ blatt }) => Object.keys(blatt.wessen))
    return !nach && orte.some((einer) => einer.length > 1 || /[#*]/.test(einer.join()))
  })
  expect(stumme.map(([name]) => name)).toEqual([])
})
