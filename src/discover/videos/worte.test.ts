import type { Kurzvideo } from './typen'
import { gruendeText, statusText, warumText } from './worte'

test.each<[string[], string | undefined, string]>([
  [['neu', 'naehe'], undefined, 'Neu · In deiner Nähe'],
  [['raum', 'beliebt'], 'theater_kino', 'Aus deinem Raum theater kino'],
  [['toString'], undefined, ''],
])('the reasons %j read as one line', (gruende, raum, text) => {
  const video = { gruende, raum } as Pick<Kurzvideo, 'gruende' | 'raum'>
  expect(gruendeText(video)).toBe(text)
  expect(warumText(video)).toContain(text ? `Weil: ${text}.` : 'neu genug ist.')
})

test.each<[Kurzvideo['status'], boolean, string | undefined, string]>([
  ['approved', true, undefined, 'Auf Entdecken'],
  ['approved', false, undefined, 'Nur für dich'],
  ['rejected', true, undefined, 'Abgelehnt'],
  ['rejected', false, 'Zu laut.', 'Abgelehnt — Zu laut.'],
  ['review', true, undefined, 'Wird geprüft'],
])('one that is %s, public: %j, reads so', (status, oeffentlich, reason, text) => {
  expect(statusText({ status, oeffentlich, reason })).toBe(text)
})
