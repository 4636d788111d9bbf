/*
 * Table test that feeds partial answers to verifGrund and matches the German text it returns.
 */
import type { SelfieErgebnis } from '../typen'
import { verifGrund } from './verifGrund'

// The first two rows carry the same hint: after a gesture reason it is left out, after a face
// reason it ends the text.
test.each<[Partial<SelfieErgebnis>, RegExp]>([
  [{ grund: 'geste', geste: 'Daumen hoch', hinweis: 'Mehr Licht.' }, /«Daumen hoch».*zeigen\.$/],
  [{ grund: 'gesicht', hinweis: 'Mehr Licht.' }, /gutes Licht\. Mehr Licht\.$/],
  [{ grund: 'geste_mensch', ergebnis: 'pruefung' }, /innerhalb von 24 Stunden/],
  [{ ergebnis: 'pruefung' }, /^Fast geschafft/],
  [{ geste_ausgefuehrt: false }, /«» war nicht deutlich/],
  [{}, /nötig sind 70 %/],
  [{ grund: 'neu', grenze: 80 }, /nötig sind 80 %/],
])('%j is told as %s', (antwort, text) => {
  // The row's own fields override this base.
  expect(verifGrund({ ergebnis: 'nicht', wert: 50, ...antwort })).toMatch(text)
})
