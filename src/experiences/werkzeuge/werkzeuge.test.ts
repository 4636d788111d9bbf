import { etiketten } from './etiketten'
import { WERKZEUGE_LEER, type Werkzeuge, werkzeugeBody } from './werkzeuge'

const alle = () => true

test.each<[string, Partial<Werkzeuge>, object]>([
  ['nothing chosen', {}, {}],
  [
    'an amount with a comma',
    { kosten: '12,5' },
    { kosten_betrag: 12.5, kosten_waehrung: 'CHF', kosten_text: '' },
  ],
  [
    'costs without an amount',
    { kostenText: ' Benzin ', waehrung: 'EUR' },
    { kosten_betrag: null, kosten_waehrung: 'EUR', kosten_text: 'Benzin' },
  ],
  ['a minimum', { mindestens: 4, frist: 48 }, { mindestens: 4, mindest_frist_stunden: 48 }],
  ['several days', { mehrtaegig: true, unterkunft: ' Zelt ' }, { mehrtaegig: true, unterkunft: 'Zelt' }],
])('%s is sent as it was meant', (_, wahl, gesendet) => {
  expect(werkzeugeBody({ ...WERKZEUGE_LEER, ...wahl }, alle, 'CH')).toEqual({
    ...gesendet,
    reichweite: { art: 'umkreis', km: 50 },
  })
  expect(werkzeugeBody({ ...WERKZEUGE_LEER, ...wahl }, () => false, 'CH')).toEqual({})
})

test('"my country" is the one of the account', () => {
  const w: Werkzeuge = { ...WERKZEUGE_LEER, reichweite: 'land', unterraum: true }
  expect(werkzeugeBody(w, alle, 'de')).toEqual({
    reichweite: { art: 'laender', laender: ['DE'] },
    unterraum_region: true,
  })
})

test('tags say what an experience is like, and what it costs', () => {
  expect(
    etiketten({ niveau: 'alle', kosten: { betrag: 12.5, waehrung: 'EUR', text: 'Benzin' }, mindestens: 3 }),
  ).toEqual(['📶 Für alle', '💶 EUR 12.50 pro Person · Benzin', '✋ findet statt ab 3'])
  expect(etiketten({ kosten: { betrag: null, text: 'Kollekte' } })).toEqual(['💶 Kosten teilen · Kollekte'])
  expect(etiketten({})).toEqual([])
})
