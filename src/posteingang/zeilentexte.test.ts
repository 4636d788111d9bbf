import { herkunft } from '@/chats/zeile/herkunft'
import type { ChatZeile } from '@/chats/zeile/typen'
import { spracheSetzen } from '@/shell/texte'
import { listenzeit, wieLange } from './listenzeit'
import { haken, vorschau } from './vorschau'
import { zustand } from './zustand'

const JETZT = new Date(2027, 0, 15, 12, 0)

beforeAll(async () => {
  await spracheSetzen('de')
  jest.useFakeTimers({ now: JETZT })
})
afterAll(() => jest.useRealTimers())

const vorMinuten = (n: number) =>
  new Date(JETZT.getTime() - n * 60_000).toISOString().slice(0, 19).replace('T', ' ')

const zeile = (teil: Partial<ChatZeile>): ChatZeile => ({
  id: 'd:1',
  art: 'direkt',
  typ: 'match',
  name: 'Noah',
  ungelesen: 0,
  ...teil,
})

const wort = (teil: Partial<NonNullable<ChatZeile['letzte']>>) => ({
  letzte: { at: vorMinuten(5), von_mir: false, text: 'Hoi', ...teil },
})

test.each<[Partial<ChatZeile>, string]>([
  [{ art: 'event', typ: 'event', kontakt: true, start: '2027-01-16 10:00:00' }, 'Event Sa., 16. Jan.'],
  [{ art: 'event', typ: 'event', abgesagt: true }, 'Event · abgesagt'],
  [{ kontakt: true, befinden: { text: 'Am See' } }, '✉ Nachrichtenanfrage'],
  [{ art: 'gruppe', typ: 'gruppe' }, '🔒 Gruppe'],
  [{ art: 'raum', typ: 'raum', region: 'Bern' }, 'Raum · Bern · offen für alle im Thema'],
  [{ art: 'raum', typ: 'kunde', herkunft: { thema: 'wandern' } }, 'Raum · Wandern'],
  [{ typ: 'freund', befinden: { text: 'Am See' }, team: true }, 'Am See'],
  [{ typ: 'freund', team: true, herkunft: { raum: 'wandern' } }, 'VELUN Team'],
  [{ typ: 'freund' }, 'Kontakt'],
  [{ herkunft: { raum: 'abenteuer', name: 'Nachtzug', geschuetzt: true } }, '🔒 aus Raum Nachtzug'],
  [{}, '♥ Verbindung'],
  [{ beendet: true, herkunft: { raum: 'wandern' } }, 'Diese Verbindung ist beendet.'],
])('the origin of %j reads "%s"', (teil, text) => {
  expect(herkunft(zeile(teil))).toBe(text)
})

test.each<[Partial<ChatZeile>, string]>([
  [{ typ: 'anfrage', ...wort({}) }, 'Anfrage gesendet — wartet auf Antwort'],
  [{}, 'Sag hallo!'],
  [{ beendet: true }, 'Noch still hier'],
  [{ art: 'gruppe' }, 'Noch still hier'],
  [wort({ empfehlung: true, text: '' }), '💞 Ich kenne jemanden für dich'],
  [wort({ medium: 'sprache', dauer: 59.7, text: '' }), '🎤 Sprachnachricht (1:00)'],
  [wort({ medium: 'sprache', dauer: 65 }), 'Hoi'],
  [wort({ medium: 'video' }), '🎬 Video · Hoi'],
  [wort({ bild: true, text: '' }), '🖼 Foto'],
  [wort({ geloescht: true, text: '' }), '🚫 Nachricht gelöscht'],
  [wort({ von_mir: true, gelesen: false }), 'Hoi'],
  [wort({ von_mir: true, gelesen: null }), 'Du: Hoi'],
  [{ art: 'gruppe', ...wort({ von_mir: true, gelesen: true }) }, 'Du: Hoi'],
  [{ art: 'gruppe', ...wort({ wer: 'Mia' }) }, 'Mia: Hoi'],
  [{ art: 'raum', ...wort({ wer: 'X', wer_anon_key: 'fuchs' }) }, 'Fuchs: Hoi'],
])('the preview of %j reads "%s"', (teil, text) => {
  expect(vorschau(zeile(teil))).toBe(text)
})

test.each<[Partial<ChatZeile>, string | undefined, string | undefined]>([
  [{ ungelesen: 1, ...wort({}) }, undefined, 'Neu'],
  [wort({}), undefined, 'Empfangen'],
  [wort({ von_mir: true, gelesen: false, status: 'zugestellt' }), 'zugestellt', 'Zugestellt'],
  [wort({ von_mir: true, gelesen: true }), 'gelesen', 'Geöffnet'],
  [wort({ von_mir: true }), undefined, 'Gesendet'],
  [wort({ von_mir: true, status: 'zugestellt' }), undefined, 'Zugestellt'],
  [{ typ: 'anfrage', ...wort({}) }, undefined, undefined],
  [{ art: 'gruppe', ...wort({ von_mir: true, gelesen: true }) }, undefined, undefined],
])('%j has the ticks %s and the state %s', (teil, ticks, stand) => {
  expect([haken(zeile(teil)), zustand(zeile(teil))?.text]).toEqual([ticks, stand])
})

test.each([
  [0, '12:00', 'jetzt'],
  [59, '11:01', '59 Min.'],
  [60, '11:00', '1 Std.'],
  [13 * 60, 'Do', '13 Std.'],
  [6 * 1440 - 1, 'Sa', '5 T.'],
  [6 * 1440, '09.01.', '6 T.'],
  [10_080, '08.01.', '1 Wo.'],
  [-3, '12:03', 'jetzt'],
])('%i minutes ago reads "%s" and "%s"', (minuten, zeit, her) => {
  expect([listenzeit(vorMinuten(minuten)), wieLange(vorMinuten(minuten))]).toEqual([zeit, her])
})
