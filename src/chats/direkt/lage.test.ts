import { anfrageText, darfSnap, lage, schreibsperre } from './lage'
import type { Stand } from './useVerlauf'

const verlauf = (mehr: Partial<Stand> = {}): Stand => ({
  nachrichten: [],
  bildschutz: false,
  herkunft: 'match',
  team: false,
  hinweise: [],
  kann_schreiben: false,
  nachfassen: false,
  beendet: false,
  anderer: { verifiziert: true, aktiv: true },
  ...mehr,
})
const anfrage = (an_mich: boolean, erste_nachricht_frei = false) => ({
  id: '1',
  an_mich,
  erste_nachricht_frei,
})
const inaktiv = { verifiziert: true, aktiv: false }

test.each([
  ['', undefined],
  ['', verlauf({ kann_schreiben: true, beendet: true })],
  ['Diese Verbindung ist beendet.', verlauf({ beendet: true, anfrage: anfrage(false), anderer: inaktiv })],
  ['Wartet, bis Noah annimmt.', verlauf({ anfrage: anfrage(false), anderer: inaktiv })],
  ['Schreiben geht erst nach deiner Foto-Verifikation.', verlauf({ anfrage: anfrage(true) })],
  ['Dieses Konto ist nicht mehr aktiv.', verlauf({ anderer: inaktiv })],
  ['Dieses Konto ist nicht mehr aktiv.', verlauf({ anderer: undefined })],
])('in place of the composer stands "%s"', (text, verlauf) => {
  expect(schreibsperre(verlauf, 'Noah')).toBe(text)
})

test.each([
  ['tippt …', { tippt: true, online: { online: true, zuletzt: null } }],
  ['online', { online: { online: true, zuletzt: null } }],
  [
    '🚲 Beim Sport',
    { herkunft: 'freund', anderer: { ...inaktiv, befinden: { vorlage: 'sport', emoji: '🚲' } } },
  ],
  ['VELUN Team', { herkunft: 'freund', team: true }],
  ['Kontakt', { herkunft: 'freund' }],
  ['Nachrichtenanfrage', { herkunft: 'freund', anfrage: anfrage(true) }],
  ['Verbindung', {}],
] as const)('under the name stands "%s"', (text, mehr) => {
  expect(lage(verlauf(mehr)).text).toBe(text)
})

test.each([
  [
    'Noah aus Gipfeltreff möchte dir schreiben.',
    { anfrage: anfrage(true), herkunft_info: { name: 'Gipfeltreff' } },
  ],
  ['Noah möchte dir schreiben. Antwortest du, nimmst du an.', { anfrage: anfrage(true) }],
  ['Schreib Noah eine erste Nachricht', { anfrage: anfrage(false, true) }],
  ['Anfrage gesendet.', { anfrage: anfrage(false) }],
])('an open request says "%s"', (anfang, mehr) => {
  expect(anfrageText(verlauf(mehr), 'Noah')).toContain(anfang)
})

test.each([
  [false, { herkunft: 'freund', kann_schreiben: true, darf_snap: false }],
  [true, { herkunft: 'freund', kann_schreiben: true }],
  [false, { herkunft: 'freund' }],
  [false, { kann_schreiben: true }],
] as const)('a snap goes from the chat: %s', (soll, mehr) => {
  expect(darfSnap(verlauf(mehr))).toBe(soll)
})
