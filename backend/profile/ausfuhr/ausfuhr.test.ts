import { unzipSync } from 'fflate'
import { anmelden } from '../../auth/sitzungen'
import { LEER } from '../../experiences/leer'
import type { Lager } from '../../lager/lager'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { probe } from '../../probe'
import { jetzt } from '../../uhr'
import { browser } from '../../website/browser'
import { meineDaten } from './meineDaten'
import { zippen } from './zippen'

/** The texts of the export, or of these files in it, as one. */
async function ausgefuehrt(lager: Lager, wer: string, welche = /./): Promise<string> {
  const texte = []
  for await (const [name, inhalt] of meineDaten(lager, wer)) if (welche.test(name)) texte.push(String(inhalt))
  return texte.join()
}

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

type Wer = ReturnType<ReturnType<typeof probe>['als']>
type Zwei = Record<'lea' | 'noah', Wer>

test.each<[string, (zwei: Zwei) => Promise<unknown>]>([
  ['was sent away', ({ lea }) => lea('POST', '/me/kunden-raeume/7/entfernen', { user_id: 'noah' })],
  ['has left', ({ noah }) => noah('POST', '/me/kunden-raeume/7/verlassen')],
  ['was blocked', ({ lea }) => lea('POST', '/me/blockieren/noah')],
  ['has blocked the other', ({ noah }) => noah('POST', '/me/blockieren/lea')],
])('who %s gets what they said themselves, and no more of the other', async (_, geschehen) => {
  const { als, chat, gespraech, lager, zustand } = probe()
  const [lea, noah] = [als('lea'), als('noah')]
  gespraech(['lea', 'noah'], 'Leas Morgen', 'Noahs Antwort')
  chat(['lea', 'noah', 'mia'], { id: 'k_7', art: 'gruppe', raum: 'wandern', name: 'Gipfel' })
  const inGruppe = (wer: Wer, text: string) => wer('POST', '/me/raumchats/k_7/senden', { text })
  await inGruppe(noah, 'Noahs Gruss')
  await inGruppe(als('mia'), 'Mias Gruss')
  const umfrage = { frage: 'Leas Frage', antworten: ['Ja', 'Nein'], dauer_stunden: 24 }
  await lea('POST', '/me/raumchats/k_7/beilage', { art: 'umfrage', ...umfrage })
  await lea('POST', '/me/kunden-raeume/7/umfragen', umfrage)
  for (const [tabelle, weg] of [
    [zustand.chats.umfragen, '/me/chat-umfragen'],
    [zustand.planen.umfragen, '/me/kunden-raeume/7/umfragen'],
  ] as const)
    for (const id of Object.keys(tabelle)) await noah('POST', `${weg}/${id}/stimme`, { antwort_id: '1' })

  await geschehen({ lea, noah })
  await inGruppe(lea, 'Leas Adresse')
  const daten = await ausgefuehrt(lager, 'noah')
  expect(daten).toContain('Noahs Gruss')
  expect(daten).toContain('Noahs Antwort')
  expect(daten).not.toContain('Leas Adresse')
  // What they were told of in time may still stand under the bell.
  const chats = await ausgefuehrt(lager, 'noah', /^(chats|planen)/)
  expect(chats).not.toContain('Leas Frage')
  const entzweit = zustand.chats.blockiert.lea ?? zustand.chats.blockiert.noah
  expect(daten.includes('Leas Morgen')).toBe(!entzweit)
  expect(daten.includes('Lea')).toBe(!entzweit)
  expect(chats).not.toContain('Mias Gruss')
  expect(JSON.stringify([zustand.chats, zustand.planen])).toContain('Leas Frage')
})

test('what is locked or private leaves by the website only with a code to the member', async () => {
  const { rufen, kekse, zustand, mitglied, chat } = browser({ demo: false })
  mitglied('lea', { konto: { email: 'lea@velun.example', telefon_bestaetigt: false } })
  const offen = chat(['lea', 'noah'])
  kekse.set('velun_web', anmelden(zustand, mitglied('lea'), 'beweis', 'Website').token)
  const istZip = async (...ruf: Parameters<typeof rufen>) => (await rufen(...ruf)).text.startsWith('PK')
  expect(await istZip('/konto/daten.zip')).toBe(true)

  offen.je.lea = { gesperrt: true }
  expect((await rufen('/konto/daten.zip')).nach).toBe('/konto')
  expect((await rufen('/konto')).text).not.toContain('daten.zip')
  expect((await rufen('/konto', {})).text).toContain('l•••@velun.example')
  const code = zustand.auth.ausgang.at(-1)?.code ?? ''
  const falscher = code === '000000' ? '000001' : '000000'
  expect(await istZip('/konto/daten.zip', { code: falscher })).toBe(false)
  expect(await istZip('/konto/daten.zip', { code })).toBe(true)
  expect(await istZip('/konto/daten.zip', { code })).toBe(false)

  offen.je.lea = {}
  expect(await istZip('/konto/daten.zip')).toBe(true)
  zustand.stories.stories.tagebuch = {
    ...{ von: 'lea', at: jetzt(), art: 'foto', fuer: 'freunde', stand: 'approved', width: 9, height: 9 },
    ...{ overlay: {}, geheim: 'x', dateien: { ganz: 'bild' }, gesehen: {}, reaktionen: {}, stimmen: {} },
  }
  expect(await istZip('/konto/daten.zip')).toBe(false)
})

test('of others’ videos and stories the export holds what the member has said to them, and not where they were', async () => {
  const { als, mitglied, lager, zustand } = probe()
  for (const wer of ['lea', 'noah']) mitglied(wer, { geburtsdatum: '1990-05-17' })
  zustand.kurzvideos.videos.see = {
    ...{ von: 'lea', at: jetzt(), text: 'Am Blausee', wo: { lat: 46.5, lon: 7.7 }, oeffentlich: true },
    ...{ stand: 'approved', dateien: { ganz: 'film' }, herzen: {}, ausgeblendet: {}, kommentare: [] },
  }
  expect((await als('noah')('POST', '/kurzvideos/see/kommentare', { text: 'Schön' })).status).toBe(200)
  expect(await ausgefuehrt(lager, 'noah')).toContain('Schön')
  expect(await ausgefuehrt(lager, 'noah')).not.toMatch(/46\.5|Blausee|lea/i)
  expect(await ausgefuehrt(lager, 'lea')).toMatch(/Blausee/)
})

test('who hides is named by no file, and by no id that would lead to them', async () => {
  const { als, mitglied, chat, lager, zustand } = probe()
  mitglied('lea', { geburtsdatum: '1990-01-01' })
  mitglied('florian_1', { konto: { sichtbarkeit: 'anonym', display_name: 'Florian' } })
  zustand.experiences.erlebnisse.fest = {
    ...{ ...structuredClone(LEER), raum: 'wandern', gastgeber: 'florian_1', titel: 'Fest', plaetze: 9 },
    ...{ seit: jetzt(), start: jetzt() + 3600_000, ende: jetzt() + 7200_000, gemerkt: { lea: 'gemerkt' } },
  }
  mitteilen(zustand, 'lea', { art: 'erlebnis.neu', wer: 'florian_1' }, () => 'Jemand plant etwas')
  const lea = als('lea')
  const alles = await ausgefuehrt(lager, 'lea')
  expect(alles).toContain('Jemand plant etwas')
  expect(alles).toContain('Fest')
  expect(alles).not.toMatch(/florian/i)

  // Had it leaked all the same, it would open nobody.
  const bitten = async () =>
    (await lea('POST', '/me/freundschaften/anfrage', { user_id: 'florian_1' })).status
  const alle = () => lea('POST', '/me/freundschaften/anfragen-alle', { user_ids: ['florian_1'] })
  expect([await bitten(), (await alle()).daten.ergebnis]).toEqual([404, { florian_1: 'nicht_gefunden' }])
  // Who has his @name may ask, and so may who sits in a room with him.
  mitglied('florian_1').benutzername = 'flori'
  await lea('POST', '/me/kontakte/finden', { q: '@flori', land: 'CH' })
  expect(await bitten()).toBe(200)
  chat(['noah', 'florian_1'], { id: 'k_7', art: 'gruppe', raum: 'wandern' })
  expect((await als('noah')('POST', '/me/freundschaften/anfrage', { user_id: 'florian_1' })).status).toBe(200)
})
