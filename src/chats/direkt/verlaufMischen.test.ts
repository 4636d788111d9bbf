import type { ChatVerlauf, Nachricht } from '../typen'
import { verlaufMischen } from './verlaufMischen'

const nachricht = (id: number, mehr: Partial<Nachricht> = {}): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: true,
  text: `Nummer ${id}`,
  status: 'gesendet',
  ...mehr,
})

const eins = nachricht(1, { uebersetzungen: { fr: 'Numéro 1' } })
const zwei = nachricht(2)

const bisher: ChatVerlauf = {
  nachrichten: [eins, zwei],
  bildschutz: false,
  herkunft: 'match',
  team: false,
  hinweise: [],
  kann_schreiben: true,
  nachfassen: false,
  beendet: false,
  online: { online: true, zuletzt: null },
}

const gemischt = (neues: Partial<ChatVerlauf>) => verlaufMischen(bisher, { nachrichten: [], ...neues })

test('new messages join the end, and one already there does not come twice', () => {
  const drei = nachricht(3)
  expect(gemischt({ nachrichten: [nachricht(2), drei] }).nachrichten).toEqual([eins, zwei, drei])
})

test('only the message that changed becomes a new object', () => {
  const { nachrichten } = gemischt({ haken: { 1: 'gesendet', 2: 'gelesen' } })
  expect(nachrichten[0]).toBe(eins)
  expect(nachrichten[1]).toEqual({ ...zwei, status: 'gelesen', gelesen: true })
})

test('an edit drops the translations; the same words again change nothing', () => {
  const { nachrichten } = gemischt({
    bearbeitungen: [
      { id: 1, text: 'Neu' },
      { id: 2, text: zwei.text },
    ],
  })
  expect(nachrichten[0]).toEqual({ ...eins, text: 'Neu', bearbeitet: true, uebersetzungen: {} })
  expect(nachrichten[1]).toBe(zwei)
})

test('changed records replace their message, and those gone leave the list', () => {
  const geloescht = nachricht(2, { text: '', geloescht: true })
  expect(gemischt({ geaendert: [geloescht], entfernt: [1] }).nachrichten).toEqual([geloescht])
})

test('presence holds for one load; what only a full load tells stays', () => {
  const { online, kann_schreiben } = gemischt({ kann_schreiben: false })
  expect([online, kann_schreiben]).toEqual([undefined, true])
})
