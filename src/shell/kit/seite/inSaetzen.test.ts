import { inSaetzen } from './inSaetzen'

test.each([
  ['Alles ruhig. Hier steht, was kommt. Bald.', 'Alles ruhig.', 'Hier steht, was kommt. Bald.'],
  ['Noch leer? Schreib jemandem!', 'Noch leer?', 'Schreib jemandem!'],
  ['सब शांत है। यहाँ दिखेगा।', 'सब शांत है।', 'यहाँ दिखेगा।'],
  ['Kommt noch', 'Kommt noch', ''],
])('%s', (worte, titel, text) => {
  expect(inSaetzen(worte)).toEqual({ titel, text })
})
