import { spracheSetzen } from '@/shell/texte'
import type { Nachricht } from '../typen'
import { moeglich } from './moeglich'

const MINUTE = 60_000

const nachricht = (mehr: Partial<Nachricht> = {}): Nachricht => ({
  id: 1,
  at: new Date(Date.now() - MINUTE).toISOString(),
  von_mir: false,
  text: 'Gern!',
  ...mehr,
})
const meine = (mehr: Partial<Nachricht> = {}) => nachricht({ von_mir: true, ...mehr })
const weg = { geloescht: true, text: '' }
const alt = new Date(Date.now() - 15 * MINUTE).toISOString()
const foto = { id: 'a', url: '', art: 'foto' } as const

beforeAll(() => spracheSetzen('de'))

const JEDE = 'markieren loeschen'

test.each<[string, Nachricht[], string]>([
  ["the other's", [nachricht()], `antworten ${JEDE} weiterleiten kopieren fixieren uebersetzen`],
  ['my own', [meine()], `antworten ${JEDE} weiterleiten info kopieren fixieren uebersetzen bearbeiten`],
  [
    'my own after 15 minutes',
    [meine({ at: alt })],
    `antworten ${JEDE} weiterleiten info kopieren fixieren uebersetzen`,
  ],
  [
    'my photo with words',
    [meine({ medium: foto })],
    `antworten ${JEDE} weiterleiten info kopieren fixieren uebersetzen`,
  ],
  ['a photo alone', [nachricht({ medium: foto, text: '' })], `antworten ${JEDE} weiterleiten fixieren`],
  [
    'a photo to keep',
    [nachricht({ medium: { ...foto, speichern: true }, text: '' })],
    `antworten ${JEDE} weiterleiten fixieren speichern`,
  ],
  [
    'a translated one',
    [nachricht({ uebersetzungen: { de: 'x' } })],
    `antworten ${JEDE} weiterleiten kopieren fixieren`,
  ],
  [
    'one translated into another language',
    [nachricht({ uebersetzungen: { fr: 'x' } })],
    `antworten ${JEDE} weiterleiten kopieren fixieren uebersetzen`,
  ],
  ['a deleted one', [meine(weg)], 'loeschen'],
  ['two', [meine(), nachricht()], `${JEDE} weiterleiten kopieren`],
  ['two, one of them deleted', [meine(weg), nachricht()], `${JEDE} kopieren`],
  ['two without words', [nachricht({ text: '' }), nachricht({ text: '' })], JEDE],
])('%s: what can be done', (_, gewaehlt, taten) => {
  expect(moeglich(gewaehlt, true).join(' ')).toBe(taten)
})

test('who may not write changes nothing that the other side sees', () => {
  expect(moeglich([meine()], false).join(' ')).toBe(`${JEDE} weiterleiten info kopieren uebersetzen`)
})
