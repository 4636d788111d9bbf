import type { Medium } from '../typen'
import { zaehltFuer } from './gesehen'

const neu: Medium = { id: '1', url: '/1', art: 'foto', sichtbar: true }
const nochmal: Medium = { ...neu, sichtbar: false, nochmal: true }
const bericht = { ruf: { weg: '/me/chatmedien/1/gesehen' }, bild: 'sichtbar' }

test.each([
  ['what was shown and not reported yet can’t be opened', neu, bericht, true],
  ['nor while the talk has not heard of the report', neu, { ...bericht, angekommen: true }, true],
  ['then the second look is offered at once', nochmal, { ...bericht, angekommen: true }, false],
  ['and not twice', nochmal, { ...bericht, bild: 'nochmal', angekommen: true }, true],
  ['another one stays as it is', { ...neu, id: '2' }, bericht, false],
])('%s', (_, md, eintrag, zaehlt) => {
  expect(zaehltFuer(md)(eintrag)).toBe(zaehlt)
})
