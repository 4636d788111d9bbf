import { unzipSync } from 'fflate'
import { probe } from '../../probe'
import { jetzt } from '../../uhr'
import { meineDaten } from './meineDaten'
import { zippen } from './zippen'

test('the export holds all that is the member’s, readable, and no secret of theirs or of others', async () => {
  const { als, lager } = probe({ demo: true })
  const [lea, noah] = [als('lea'), als('noah')]
  lager.dateien.schreiben('demo-0-0', Buffer.from('\xff\xd8\xffBild', 'latin1'))
  await lea('POST', '/me/chats/lea-noah', { text: 'Hoi Noah' })
  await noah('POST', '/me/chats/lea-noah', { text: 'Hoi Lea' })
  await noah('POST', '/me/melden', { user_id: 'lea', grund: 'betrug' })
  await als('samuel')('POST', '/me/blockieren/lea')
  await lea('POST', '/me/geraet-schluessel', { geraet: 'Handy' })
  await lea('PUT', '/me/geschuetzt', [])

  const zip = new Uint8Array(await new Response(zippen(meineDaten(lager, 'lea'))).arrayBuffer())
  const dateien = unzipSync(zip)
  const text = (name: string) => Buffer.from(dateien[name] ?? []).toString()
  const alles = Object.keys(dateien).map(text).join()
  for (const meins of ['Hoi Noah', 'Hoi Lea', 'lea@velun.example']) expect(alles).toContain(meins)
  expect(JSON.parse(text('personen.json')).noah).toBe('Noah')
  expect(text('chats.chats.json')).toMatch(/"at": "\d{4}-\d\d-\d\d /)
  expect(Object.keys(dateien).filter((name) => name.startsWith('dateien/'))).toEqual(['dateien/demo-0-0.jpg'])
  for (const geheim of ['auth.', 'geraete.', 'kennwort.', 'promoter.codes'])
    expect(Object.keys(dateien).filter((name) => name.startsWith(geheim))).toEqual([])
  expect(alles).not.toMatch(/"(hash|salz|token|code)":/)
  expect(text('chats.meldungen.json') + text('chats.blockiert.json')).toBe('')
})

test('of others’ videos and stories the export holds what the member has said to them, and not where they were', async () => {
  const { als, mitglied, lager, zustand } = probe()
  for (const wer of ['lea', 'noah']) mitglied(wer, { geburtsdatum: '1990-05-17' })
  zustand.kurzvideos.videos.see = {
    ...{ von: 'lea', at: jetzt(), text: 'Am Blausee', wo: { lat: 46.5, lon: 7.7 }, oeffentlich: true },
    ...{ stand: 'approved', dateien: { ganz: 'film' }, herzen: {}, ausgeblendet: {}, kommentare: [] },
  }
  expect((await als('noah')('POST', '/kurzvideos/see/kommentare', { text: 'Schön' })).status).toBe(200)
  const export_ = async (wer: string) => {
    const texte = []
    for await (const [, inhalt] of meineDaten(lager, wer)) texte.push(String(inhalt))
    return texte.join()
  }
  expect(await export_('noah')).toContain('Schön')
  expect(await export_('noah')).not.toMatch(/46\.5|Blausee|lea/i)
  expect(await export_('lea')).toMatch(/Blausee/)
})
