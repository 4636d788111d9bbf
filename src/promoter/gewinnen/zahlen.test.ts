import { listenstand, partnerzahl } from './zahlen'

test.each([
  [[], '0 Betriebe · 0 aktiv · 0 warten auf Bestätigung'],
  [
    [
      { stufe: 'aktiv', wartet_bestaetigung: false },
      { stufe: 'angemeldet', wartet_bestaetigung: true },
      { stufe: 'abgesagt', wartet_bestaetigung: false },
    ] as const,
    '3 Betriebe · 1 aktiv · 1 warten auf Bestätigung',
  ],
])('%j', (eintraege, worte) => expect(listenstand({ eintraege: [...eintraege] })).toBe(worte))

test.each([
  [{}, 'Deine Partner: 0 · Vergütung startet, sobald die Partnergebühr festgelegt ist.'],
  [{ verguetung: { gebuehr_eingefuehrt: true, partner: 4 } }, 'Deine Partner: 4'],
])('%j', (werbung, worte) => expect(partnerzahl(werbung)).toBe(worte))
