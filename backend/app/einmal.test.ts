import sharp from 'sharp'
import { mitTelefon } from '../auth/nummer/telefonProbe'
import { probe } from '../probe'

const WEG = '/me/chats/lea-noah'

function zuZweit() {
  const { als, chat, zustand } = probe()
  chat(['lea', 'noah'])
  const stand = () => zustand.chats.chats['lea-noah']
  return { lea: als('lea'), noah: als('noah'), zustand, stand }
}

test('a call that comes again, before or after the first has ended, counts once and hears the same', async () => {
  const { lea, stand } = zuZweit()
  const sticker = (name: string) => lea('POST', `${WEG}/beilage`, { art: 'sticker', sticker: 'prost' }, name)
  const [erste, zweite] = await Promise.all([sticker('a'), sticker('a')])
  expect(erste.status).toBe(200)
  expect(zweite).toEqual(erste)
  expect(await sticker('a')).toEqual(erste)
  expect(stand()?.nachrichten).toHaveLength(1)
  await sticker('b')
  expect(stand()?.nachrichten).toHaveLength(2)
})

test('a reaction stands and a deletion has worked, also when asked for twice', async () => {
  const { lea, noah, stand } = zuZweit()
  const { id } = (await lea('POST', WEG, { text: 'Hoi' })).daten
  const reagieren = () => noah('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' }, 'herz')
  await reagieren()
  expect((await reagieren()).daten.reaktionen_n).toHaveLength(1)
  expect(stand()?.nachrichten[0]?.reaktionen).toEqual({ noah: '❤️' })
  const loeschen = () => lea('DELETE', `/me/nachrichten/${id}?fuer=alle`, undefined, 'weg')
  expect([(await loeschen()).status, (await loeschen()).status]).toEqual([200, 200])
})

test('another member, another call and one that failed are not answered out of the past', async () => {
  const { lea, noah, stand } = zuZweit()
  await lea('POST', WEG, { text: 'Von Lea' }, 'gleich')
  expect((await noah('POST', WEG, { text: 'Von Noah' }, 'gleich')).daten.text).toBe('Von Noah')
  expect((await lea('POST', `${WEG}/tippt`, undefined, 'gleich')).daten).toEqual({ ok: true })
  expect((await lea('POST', WEG, { text: '' }, 'leer')).status).toBe(400)
  expect((await lea('POST', WEG, { text: 'Doch' }, 'leer')).status).toBe(200)
  expect(stand()?.nachrichten).toHaveLength(3)
})

test('the right code again signs in as before, and no token can be read in what is kept', async () => {
  const { ruf, senden, code, wer, zustand } = mitTelefon()
  await senden()
  const pruefen = () => ruf('POST', '/auth/telefon/bestaetigen', { ...wer, code: code() }, 'anmeldung')
  const [erste, zweite] = [await pruefen(), await pruefen()]
  expect(erste.daten.token).toBeTruthy()
  expect(zweite).toEqual(erste)
  expect(Object.keys(zustand.auth.sitzungen)).toHaveLength(1)
  expect(JSON.stringify(zustand)).not.toContain(erste.daten.token)
})

test('an upload that comes again replaces nothing twice', async () => {
  const { lea, zustand } = zuZweit()
  const bild = await sharp({ create: { width: 40, height: 50, channels: 3, background: 'red' } })
    .png()
    .toBuffer()
  const form = new FormData()
  form.append('datei', new File([new Uint8Array(bild)], 'a.png'))
  const { id } = (await lea('POST', '/me/fotos', form)).daten
  const zuschneiden = () => lea('PUT', `/me/fotos/${id}/ausschnitt`, form, 'ausschnitt')
  const antworten = await Promise.all([zuschneiden(), zuschneiden()])
  expect(antworten.map(({ status }) => status)).toEqual([200, 200])
  expect(zustand.profile.lea?.fotos).toHaveLength(1)
})

test('of many replies the newest are kept for each caller, and nobody loses theirs to another', async () => {
  const { lea, noah, stand, zustand } = zuZweit()
  await noah('POST', WEG, { text: 'Von Noah' }, 'noahs')
  for (let i = 0; i < 120; i++) await lea('POST', '/me/telefon-findbar', { an: i % 2 === 0 }, `n${i}`)
  await lea('POST', WEG, { text: 'Von Lea' }, 'leas')
  const { antworten, kurzeAntworten } = zustand.betrieb
  expect(Object.keys({ ...antworten, ...kurzeAntworten }).length).toBeLessThan(60)
  await noah('POST', WEG, { text: 'Von Noah' }, 'noahs')
  await lea('POST', WEG, { text: 'Von Lea' }, 'leas')
  expect(stand()?.nachrichten).toHaveLength(2)
})
