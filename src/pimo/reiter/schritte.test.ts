import { schritte, serienBalken } from './schritte'

const leer = { me: null, profil: {}, fotos: [], gespraech: null }
const offene = (lage: Partial<Parameters<typeof schritte>[0]>) =>
  schritte({ ...leer, ...lage })
    .filter(({ fertig }) => !fertig)
    .map(({ key }) => key)

test.each([
  [{}, ['foto', 'verifikation', 'einrichtung', 'gespraech']],
  [{ fotos: [{ id: 'a', status: 'review' }] }, ['foto', 'verifikation', 'einrichtung', 'gespraech']],
  [
    { fotos: [{ id: 'a', status: 'approved' }], profil: { onboarding_step: 17 } },
    ['verifikation', 'einrichtung', 'gespraech'],
  ],
  [
    {
      fotos: [{ id: 'a', status: 'approved' }],
      me: { selfie_verifiziert: true, promoter_offen: true },
      gespraech: { fertig: true },
      profil: { onboarding_step: 18, vollstaendigkeit: { prozent: 90, fehlt: ['bio', 'alter'] } },
    },
    ['promoter', 'partner', 'bio'],
  ],
])('%j leaves %j open', (lage, erwartet) => {
  expect(offene(lage)).toEqual(erwartet)
})

test('a streak fills its bars day by day', () => {
  expect([0, 1, 4, 5, 6, 10].map(serienBalken)).toEqual([0, 1, 4, 5, 1, 5])
})
