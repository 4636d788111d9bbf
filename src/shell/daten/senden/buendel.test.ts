import { api } from '../api'

jest.mock('../einstellungen', () => ({
  API_URL: 'https://velun.example',
  APP_SCHLUESSEL: '',
  VERTRIEB: 'apk',
}))
jest.mock('../../konto/token', () => ({ tokenLesen: async () => 'geheim' }))

const zeile = (nr: number, status: number, inhalt: unknown) =>
  `${JSON.stringify({ nr, status, koepfe: {}, text: JSON.stringify(inhalt) })}\n`

/** Answers the bundle in these pieces, all others with their path. */
function backend(stuecke: (steuerung: ReadableStreamDefaultController) => void, status = 200) {
  const wege: string[] = []
  global.fetch = (async (adresse: string) => {
    const { pathname } = new URL(adresse)
    wege.push(pathname)
    if (pathname !== '/buendel') return new Response(JSON.stringify(pathname))
    const body = new ReadableStream({ start: stuecke })
    return new Response(body, { status })
  }) as typeof fetch
  return wege
}

const bytes = (text: string) => new TextEncoder().encode(text)

test('reads of one moment go as one; a slow one holds up none, a failed one fails alone', async () => {
  let spaeter = () => {}
  const wege = backend((antwort) => {
    const [vorn, hinten] = [zeile(2, 200, 'c').slice(0, 9), zeile(2, 200, 'c').slice(9)]
    antwort.enqueue(bytes(zeile(1, 404, { fehler: 'Weg.' }) + vorn))
    antwort.enqueue(bytes(hinten))
    spaeter = () => {
      antwort.enqueue(bytes(zeile(0, 200, 'a')))
      antwort.close()
    }
  })
  const langsam = api('/a')
  const fehlt = api('/b')
  await expect(api('/c')).resolves.toBe('c')
  await expect(fehlt).rejects.toMatchObject({ status: 404, message: 'Weg.' })
  spaeter()
  await expect(langsam).resolves.toBe('a')
  expect(wege).toEqual(['/buendel'])
  await expect(api('/d')).resolves.toBe('/d')
})

test('a line that breaks fails those that had not come yet', async () => {
  backend((antwort) => {
    antwort.enqueue(bytes(zeile(0, 200, 'a')))
    setTimeout(() => antwort.error(new Error('gekappt')))
  })
  const rufe = await Promise.allSettled([api('/a'), api('/b')])
  expect(rufe).toEqual([
    { status: 'fulfilled', value: 'a' },
    { status: 'rejected', reason: expect.objectContaining({ status: 0 }) },
  ])
})

test('a back end that takes none together gets them one by one', async () => {
  const wege = backend((antwort) => antwort.close(), 404)
  expect(await Promise.all([api('/a'), api('/b')])).toEqual(['/a', '/b'])
  expect(wege).toEqual(['/buendel', '/a', '/b'])
})
