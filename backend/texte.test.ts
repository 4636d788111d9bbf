import { app } from './app/app'
import { probe } from './probe'
import { inSprache, t } from './texte'

const WEG = '/gibt/es/nicht'

test('a member is answered in the language of the account, whatever the device speaks', async () => {
  const lea = probe().als('lea')
  await lea('PUT', '/me/sprache', { language: 'fr' })
  expect((await lea('GET', WEG)).daten.fehler).toBe('Cela n’existe pas ici.')
})

test.each([
  ['it', 'Qui non esiste.'],
  ['en-GB,en;q=0.9', 'There is no such thing here.'],
  ['zh', 'Das gibt es hier nicht.'],
])('before sign-in a device set to %s is answered "%s"', async (sprache, fehler) => {
  const antwort = await app(probe().lager).request(WEG, { headers: { 'Accept-Language': sprache } })
  expect(await antwort.json()).toEqual({ fehler })
})

test('a notice speaks the language of its reader', () => {
  const text = () => t('abw.weg', 'Das gibt es hier nicht.')
  expect(inSprache('fr', () => [text(), inSprache('it', text)])).toEqual([
    'Cela n’existe pas ici.',
    'Qui non esiste.',
  ])
})
