import { probe } from '../../probe'

test.each(['simd_wasm', 'wasm'])('what finds faces (%s) reads no text as code', async (art) => {
  const skript = (await probe().als()('GET', `/kreativ/gesichter/face_detection_solution_${art}_bin.js`))
    .daten
  expect(skript).toContain('createMediapipeSolutionsWasm')
  expect(skript).not.toMatch(/new Function|new_\(Function|\beval\(/)
  // It is still a script.
  expect(() => new Function(skript)).not.toThrow()
})
