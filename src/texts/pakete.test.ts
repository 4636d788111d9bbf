import { alleTexte, PAKETE, paketLaden } from './pakete'

jest.mock('@/platform/app/nachladen', () => ({ NACH_UND_NACH: true }))

test('a language begins with what the first screens say; the rest joins it, and comes at once from then on', async () => {
  await paketLaden('fr')
  expect(PAKETE.fr?.g).toHaveProperty('abbrechen', 'Annuler')
  expect(PAKETE.fr).not.toHaveProperty('tf')
  expect(alleTexte.da()).toBe(false)

  await alleTexte.laden()
  expect(alleTexte.da()).toBe(true)
  expect(PAKETE.fr?.g).toHaveProperty('abbrechen', 'Annuler')
  await paketLaden('it')
  expect([PAKETE.fr, PAKETE.it]).toEqual([
    expect.objectContaining({ tf: expect.anything() }),
    expect.objectContaining({ tf: expect.anything() }),
  ])
})
