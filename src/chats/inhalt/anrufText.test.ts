import type { ChatAnruf } from '../typen'
import { anrufUnter, dauerText } from './anrufText'

test.each([
  [59, '59 Sek.'],
  [60, '1 Min.'],
  [89, '1 Min.'],
  [90, '2 Min.'],
  [3569, '59 Min.'],
  [3570, '1 Std. 0 Min.'],
  [5400, '1 Std. 30 Min.'],
])('%i seconds last "%s"', (sekunden, text) => {
  expect(dauerText(sekunden)).toBe(text)
})

test.each([
  ['raus', 'besetzt', 'Besetzt'],
  ['raus', 'verpasst', 'Keine Antwort'],
  ['raus', 'abgelehnt', 'Keine Antwort'],
  ['rein', 'abgelehnt', 'Abgelehnt'],
  ['rein', 'verpasst', ''],
] as const)('a call %s that ended "%s" reads "%s"', (richtung, status, text) => {
  const anruf: ChatAnruf = { id: '1', at: '', richtung, status, dauer_s: 0, video: false, verpasst: false }
  expect(anrufUnter(anruf)).toBe(text)
})
