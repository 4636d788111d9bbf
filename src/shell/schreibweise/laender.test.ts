import fr from '@/texts/gemacht/start/fr.json'
import { PAKETE } from '@/texts/pakete'
import { spracheSetzen } from '../texte'
import { laenderListe, laenderSuchen, landName } from './laender'

beforeEach(() => spracheSetzen('de'))

const codes = (text: string, hoechstens?: number) => laenderSuchen(text, hoechstens).map(({ code }) => code)

test.each([
  ['osterreich', ['AT']],
  [' SÃO tome', ['ST']],
  ['li', ['LI', 'IT', 'AU', 'BZ']],
  ['xk', ['XK']],
  ['   ', []],
  ['atlantis', []],
])('searching "%s" begins with %j', (text, gefunden) => {
  expect(codes(text, 4)).toEqual(gefunden)
})

test('the order follows the names of the language, after the neighbours', async () => {
  expect(codes('insel')).toHaveLength(12)
  expect(codes('ag')).toContain('AG')
  const erste = () => laenderListe().slice(5, 8)
  expect(erste().map(({ name }) => name)).toEqual(['Italien', 'Afghanistan', 'Ägypten'])
  PAKETE.fr = fr
  await spracheSetzen('fr')
  expect(erste().map(({ name }) => name)).toEqual(['Italie', 'Afghanistan', 'Afrique du Sud'])
  expect([landName('ch'), landName('zz')]).toEqual(['Suisse', 'zz'])
})

test.each([
  ['CD', 'Kongo-Kinshasa'],
  ['CI', 'Côte d’Ivoire'],
  ['MD', 'Republik Moldau'],
  ['SB', 'Salomon-Inseln'],
  ['XK', 'Kosovo'],
  ['ZW', 'Zimbabwe'],
])('%s is called %s, the Swiss way', (code, name) => {
  expect(landName(code)).toBe(name)
})
