import { ortVon, ueberholt } from './ort'

const JETZT = 100_000
const meldung = (daten: object, alter = 0) => ({
  kennung: '1',
  titel: '',
  text: '',
  daten,
  wann: JETZT - alter,
})

test.each([
  [{ art: 'nachricht', match_id: 42 }, 0, true],
  [{ art: 'anfrage', chat_id: '42' }, 0, true],
  [{ art: 'nachricht', match_id: '43' }, 0, false],
  [{ art: 'gruppe', raum: '42' }, 0, false],
  [{ art: 'anruf', match_id: '42' }, 45_000, false],
  [{ art: 'anruf', match_id: '42' }, 45_001, true],
])('in chat 42 a notification of %j, %i ms old, has nothing more to say: %p', (daten, alter, ja) => {
  expect(ueberholt(meldung(daten, alter), { match_id: '42' }, JETZT)).toBe(ja)
})

test('the notification of a call goes with its ringing, those of others stay', () => {
  const weg = [{ art: 'anruf', anruf_id: 7 }, { art: 'anruf', anruf_id: '8' }, { art: 'nachricht' }].map(
    (daten) => ueberholt(meldung(daten), { anruf_id: '7' }, JETZT),
  )
  expect(weg).toEqual([true, false, false])
})

test('a call of several rings no longer on the device where the member has opened it', () => {
  const ruf = meldung({ art: 'anruf', gruppenanruf_id: 'g', von: 'lea' })
  const weg = [{ gruppenanruf_id: 'g' }, { gruppenanruf_id: 'h' }, { match_id: '42' }].map((ort) =>
    ueberholt(ruf, ort, JETZT),
  )
  expect(weg).toEqual([true, false, false])
})

test.each([
  ['/chat/42', { match_id: '42' }],
  ['/raum/k_4?von=push', { raum: 'k_4' }],
  ['/chat/%E0%A4%A', undefined],
  ['/konto', undefined],
])('%s shows %j', (weg, ort) => {
  expect(ortVon(weg)).toEqual(ort)
})
