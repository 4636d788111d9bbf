import type { DokumentBeilage } from '../../../src/chats/beilage/typen'
import type { Nachricht } from '../../../src/chats/typen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

const TAG_MS = 24 * 3600_000

function zwei() {
  const gemacht = probe()
  gemacht.gespraech(['lea', 'noah'], 'Hoi')
  gemacht.mitglied('mia')
  const weg = '/me/chats/lea-noah'
  const [lea, noah, mia] = ['lea', 'noah', 'mia'].map((wer) => gemacht.als(wer)) as [Wer, Wer, Wer]
  const senden = (name: string, inhalt: string, wohin = weg) => {
    const form = new FormData()
    form.append('datei', new Blob([inhalt]), name)
    form.append('name', name)
    form.append('versand', 'eins')
    return lea('POST', `${wohin}/dokument`, form)
  }
  const letztes = async (): Promise<DokumentBeilage> => {
    const nachricht: Nachricht = (await noah('GET', weg)).daten.nachrichten.at(-1)
    return nachricht.beilage as DokumentBeilage
  }
  return { ...gemacht, weg, lea, noah, mia, senden, letztes }
}
type Wer = ReturnType<ReturnType<typeof probe>['als']>

test.each([
  ['Rechnung.pdf', '%PDF-1.7', 'Rechnung.pdf', 'application/pdf'],
  ['Gruss.pdf', '<script>alert(1)</script>', 'Gruss.txt', 'text/plain; charset=utf-8'],
  ['Menü\u202Efdp.docx', `PK\x03\x04${' '.repeat(40)}word/document.xml`, 'Menüfdp.docx', /wordprocessingml/],
  [
    '../Plan.ods',
    `PK\x03\x04${' '.repeat(26)}mimetypeapplication/vnd.oasis.opendocument.spreadsheet`,
    '..Plan.ods',
    /spreadsheet$/,
  ],
])('%s is called by what is in it, and leaves as a download', async (name, inhalt, erwartet, typ) => {
  const { als, noah, mia, senden, letztes } = zwei()
  // The reply to the first try was lost.
  for (let i = 0; i < 2; i++) expect((await senden(name, inhalt)).status).toBe(200)
  const { id, ...rest } = await letztes()
  expect(rest).toMatchObject({ name: erwartet, groesse: Buffer.byteLength(inhalt) })
  expect((await mia('POST', `/me/chat-dokumente/${id}/link`)).status).toBe(404)
  const { url } = (await noah('POST', `/me/chat-dokumente/${id}/link`)).daten
  const { status, koepfe, daten } = await als()('GET', url)
  expect([status, daten]).toEqual([200, inhalt])
  expect(koepfe.get('Content-Type')).toMatch(typ)
  expect(koepfe.get('Content-Disposition')).toBe(
    `attachment; filename="dokument.${rest.endung}"; filename*=UTF-8''${encodeURIComponent(erwartet)}`,
  )
  expect(
    (
      await als()(
        'GET',
        url.replace(/.$/, (letztes: string) => (letztes === 'a' ? 'b' : 'a')),
      )
    ).status,
  ).toBe(404)
})

test('programs stay outside, and among the strangers of a room documents too', async () => {
  const { senden, chat, zustand } = zwei()
  chat(['lea', 'mia'], { id: 'wandern', art: 'thema', raum: 'wandern' })
  expect((await senden('Rechnung.pdf', 'MZ\x90\x00')).status).toBe(415)
  expect((await senden('Rechnung.pdf', '%PDF-1.7', '/me/raumchats/wandern')).status).toBe(400)
  expect(zustand.media.dokumente).toEqual({})
})

test('it goes with its message, and after its time', async () => {
  const { lea, noah, weg, senden, letztes, zustand, lager } = zwei()
  await senden('Rechnung.pdf', '%PDF-1.7')
  const { id } = await letztes()
  const datei = zustand.media.dokumente[id]?.datei ?? ''
  uhrStellen(31 * TAG_MS)
  expect(await letztes()).toMatchObject({ name: 'Rechnung.pdf', abgelaufen: true })
  expect(lager.dateien.lesen(datei)).toBeUndefined()
  expect((await noah('POST', `/me/chat-dokumente/${id}/link`)).status).toBe(404)

  const { nachrichten } = (await lea('GET', weg)).daten
  await lea('DELETE', `/me/nachrichten/${nachrichten.at(-1).id}?fuer=alle`)
  uhrStellen(31 * TAG_MS + 120_000)
  await lea('GET', weg)
  expect(zustand.media.dokumente).toEqual({})
})
