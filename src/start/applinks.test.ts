import type { ExpoConfig } from 'expo/config'
import { appPfad, redirectSystemPath } from './applinks'

jest.mock('@/shell/daten/einstellungen', () => ({ WEBSITE: 'https://velun.example' }))

test.each([
  ['velun:///chat/abc?entwurf=Hoi', '/chat/abc?entwurf=Hoi'],
  ['VELUN://', '/'],
  ['velun:////raum/einladung/t-1', '/raum/einladung/t-1'],
  ['https://velun.example', '/'],
  ['https://www.Velun.example/', '/'],
  ['https://velun.example.boese.example/f/AB', 'https://velun.example.boese.example/f/AB'],
  ['https://velun.example/partner/b_1/karte/', '/betrieb/b_1'],
  ['https://velun.example/checkin/t-9#unten', '/checkin?token=t-9'],
  ['https://velun.example/f/ab12?k=whatsapp', '/handy?f=AB12&k=whatsapp'],
  ['https://velun.example/p/ab12?k=SMS', '/register?p=AB12'],
  ['https://velun.example/register?p=AB12&wibo=kunde&auto=1', '/register?p=AB12&wibo=kunde'],
  ['https://velun.example/passwort-neu?token=a-_1', '/passwort?token=a-_1'],
  ['https://velun.example/p/ab12?fr=1', '/handy?p=AB12&fr=1'],
  ['https://velun.example/raum?r=sport&k=7', '/raum/k_7'],
  ['https://velun.example/raum', '/raeume'],
  ['https://velun.example/erlebnis?id=9&einladung=a%2Fb', '/erlebnis/9'],
  ['https://velun.example/erlebnis?id=..%2Fkonto', '/'],
  ['https://velun.example/videos?v=k7&zu=x', '/videos?v=k7'],
  ['https://velun.example/gruppenanruf?id=a_1&auto=1&kamera=1', '/gruppenanruf?id=a_1'],
  ['https://velun.example/impressum', '/'],
  ['/raum', '/raum'],
  ['/chat/abc', '/chat/abc'],
  ['mailto:a@b.example', 'mailto:a@b.example'],
  ['velun:///anruf?id=7&annehmen=1&daten=%7B%7D', '/anruf?id=7'],
  ['velun://anruf?id=7&%61nnehmen=1', '/anruf?id=7'],
  ['velun://anruf?id=7%2526annehmen%253D1', '/anruf?id=7%2526annehmen%253D1'],
  ['', ''],
])('%s opens %s', (link, route) => {
  expect(appPfad(link)).toBe(route)
})

test('content shared into the app opens the share screen, whatever else the link holds', () => {
  expect(redirectSystemPath({ path: 'velun:///konto?dataUrl=velunShareKey' })).toBe('/teilen')
})

test('a phone hands the app the links that it opens, and leaves it every other page', () => {
  process.env.API_URL = 'https://velun.example'
  const config: ExpoConfig = jest.requireActual('../../app.config').default
  const seiten = [config.android?.intentFilters?.[0]?.data ?? []].flat()
  const zurApp = (link: string) => {
    const { host, pathname } = new URL(link)
    return seiten.some((eine) => eine.host === host && new RegExp(`^${eine.pathPattern}$`).test(pathname))
  }
  for (const weg of [
    'f/AB',
    'p/AB',
    'partner/b/karte',
    'checkin/t',
    'raum?k=7',
    'raum/einladung/t',
    'erlebnis?id=9',
    'gruppenanruf?id=a',
    'passwort-neu?token=t',
  ]) {
    expect([weg, zurApp(`https://velun.example/${weg}`), zurApp(`https://www.velun.example/${weg}`)]).toEqual(
      [weg, true, true],
    )
  }
  for (const weg of ['agb', 'datenschutz', '', 'partner/werden']) {
    expect([weg, zurApp(`https://velun.example/${weg}`)]).toEqual([weg, false])
  }
})
