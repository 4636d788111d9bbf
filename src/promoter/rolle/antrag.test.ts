import { antragsseite, imProgramm, nurSelfieFehlt } from './antrag'

test.each([
  [true, true, true, '/start', true],
  [true, true, false, '/start', true],
  [true, false, true, '/promoter#antrag', false],
  [false, false, true, '/start', false],
  [false, true, false, '/promoter#antrag', false],
])(
  'simple %s, noted %s, selfie missing %s: the way leads to %s',
  (einfach, antrag_vorgemerkt, selfie_noetig, seite, nur) => {
    const lage = { einfach, antrag_vorgemerkt, selfie_noetig }
    expect([antragsseite(lage), nurSelfieFehlt(lage)]).toEqual([seite, nur])
  },
)

test.each([
  [{ promoter: 'ruhend' }, {}, true],
  [{ promoter: 'antrag_abgelehnt' }, { nur_promoter: true }, false],
  [{ antrag_vorgemerkt: true }, {}, true],
  [{}, { nur_promoter: true }, true],
  [{}, {}, false],
] as const)('%j of the account %j: the programme is for them: %s', (rolle, me, ja) => {
  expect(imProgramm({ antrag_vorgemerkt: false, ...rolle }, { nur_promoter: false, ...me })).toBe(ja)
})
