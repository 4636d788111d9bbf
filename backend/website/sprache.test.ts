import { anmelden } from '../auth/sitzungen'
import { browser } from './browser'

// Drawing one takes a second here.
jest.mock('qrcode', () => ({ toString: async () => '' }))

const FUER_ALLE = ['/partner-werden', '/partner-werden/portal', '/start', '/login', '/virus', '/agb']
const PORTAL = ['/betriebsportal', '/betriebsportal/betriebe/lindenhof']
const ANGEMELDET = ['/promoter', '/partner-portal', '/meeting/app', '/konto', '/start']

/** What German and French share, and what stands in the demo data. */
const GLEICH = new Set(
  `Adresse Bar CHF Camping Challenge IBAN Meeting Restaurant Scanne Selfie Sport VELUN ZIP amp des
  hallo example lindenhof Lindenhof Café Bern Tisch Gern Fenster
  Bad Ragaz Grindelwald Zürich Lea Luc LUCPRO`.split(/\s+/),
)

const worte = (seite: string): string[] =>
  seite
    .replace(/<(style|script)[\s\S]*?<\/\1>/g, '')
    .replace(/<[^>]*>/g, (marke) => /(?:placeholder|aria-label)="([^"]*)"/.exec(marke)?.[1] ?? ' ')
    .replace(/http\S+/g, '')
    .match(/\p{L}{3,}/gu) ?? []

/** The words of each page, as a browser in this language shows it. */
async function lesen(sprache: string): Promise<[seite: string, worte: string[]][]> {
  const { rufen, kekse, promoter, zustand } = browser({ sprache })
  const seiten: [string, string[]][] = []
  const alle = async (...wege: string[]) => {
    for (const weg of wege) {
      const { status, text } = await rufen(weg)
      expect([weg, status]).toEqual([weg, 200])
      seiten.push([weg, worte(text)])
    }
  }
  await alle('/betriebsportal', ...FUER_ALLE)
  const { nach } = await rufen('/dev/betriebe/zugang/lindenhof', {})
  await alle(nach)
  await rufen(nach, { passwort: 'Linde im Hof' })
  await alle(...PORTAL)
  const luc = promoter('luc', { konto: { language: sprache } })
  kekse.set('velun_web', anmelden(zustand, luc, 'beweis', 'Website').token)
  await alle(...ANGEMELDET)
  return seiten
}

test('no page read in French has a word of the German one', async () => {
  const deutsch = await lesen('de')
  const geblieben = (await lesen('fr')).map(([seite, franzoesisch], i) => [
    seite,
    franzoesisch.filter((wort) => deutsch[i]?.[1].includes(wort) && !GLEICH.has(wort)),
  ])
  expect(geblieben.filter(([, woerter]) => woerter?.length)).toEqual([])
})
