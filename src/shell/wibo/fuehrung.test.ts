import { api } from '../daten/api'
import { pimoFigurSetzen } from './figur'
import { laden } from './fuehrung'
import type { WiboStand } from './typen'

jest.mock('@/platform/speicher/speicher')
jest.mock('../daten/api', () => ({ api: jest.fn(async () => undefined) }))

const stand = (nutzer: string) => ({ an: true, fluss: 'kunde', schritte: [], nutzer }) as unknown as WiboStand

test('a guide that one member has switched off on this phone still leads the next', async () => {
  await pimoFigurSetzen('lea', true, false)
  expect(await laden(stand('lea'))).toBeNull()
  expect(await laden(stand('noah'))).toEqual(stand('noah'))
  expect(api).not.toHaveBeenCalled()
})
