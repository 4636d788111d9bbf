import { createHash } from 'node:crypto'
import { LEER } from '../experiences/leer'
import { probe } from '../probe'
import { ankreuzen } from '../rooms/angekreuzt'
import { LEERE_RUNDE } from '../rooms/runden/runde'
import { jetzt } from '../uhr'

/**
 * Tim knows Lea from a topic alone, Mia is her friend. Lea has a story for the topic, a short video, and an event and a
 * room for all.
 */
async function bekannte() {
  const hier = probe()
  const { als, chat, mitglied, zustand } = hier
  for (const wer of ['lea', 'mia', 'tim']) {
    mitglied(wer, { geburtsdatum: '1990-05-17', benutzername: `${wer}.k`, findbar: true })
    ankreuzen(zustand, wer, 'wandern')
  }
  mitglied('lea').nummer = '+41791111101'
  zustand.friends.freundschaften.a = { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] }
  const status = { text: 'Hoi', hintergrund: '#7c3aed', schrift: 'klar', sichtbarkeit: 'meine_raeume' }
  await als('lea')('POST', '/me/stories/text', status)
  zustand.kurzvideos.videos.film = {
    ...{ von: 'lea', at: jetzt(), text: '', oeffentlich: true, stand: 'approved' },
    ...{ dateien: {}, herzen: {}, ausgeblendet: {}, kommentare: [] },
  }
  zustand.experiences.erlebnisse.see = {
    ...{ ...LEER, gastgeber: 'lea', raum: 'wandern', plaetze: 5 },
    ...{ start: jetzt() + 3_600_000, ende: jetzt() + 7_200_000 },
  }
  chat(['lea'], { id: 'k_7', art: 'gruppe', raum: 'wandern' })
  zustand.runden.runden.k_7 = { ...LEERE_RUNDE, gastgeber: ['lea'], art: 'offen' }
  return hier
}

type Ruf = ReturnType<ReturnType<typeof probe>['als']>

/** Where somebody comes upon Lea, or may do something with what she shows. */
async function trifft(ruf: Ruf): Promise<string[]> {
  const name = await ruf('POST', '/me/kontakte/finden', { q: 'Lea' })
  const wege = {
    story: (await ruf('GET', '/stories/von/lea')).daten.length > 0,
    ring: (await ruf('GET', '/stories/ring')).daten.length > 0,
    video: (await ruf('GET', '/kurzvideos/feed')).daten.videos.length > 0,
    herz: (await ruf('POST', '/kurzvideos/film/herz', { an: true })).status === 200,
    kommentar: (await ruf('POST', '/kurzvideos/film/kommentare', { text: 'Schön' })).status === 200,
    name: name.daten.personen.length > 0,
    seite: (await ruf('GET', '/me/freundschaften/lea')).status === 200,
    kontakt: (await ruf('GET', '/me/kontakt/lea')).status === 200,
    event: (await ruf('GET', '/me/erlebnisse/see')).daten.gastgeber === 'Lea',
    raum: (await ruf('GET', '/me/kunden-raeume/7')).daten.gastgeber.includes('Lea'),
  }
  return Object.entries(wege).flatMap(([weg, da]) => (da ? weg : []))
}

async function vorgeschlagen(ruf: Ruf): Promise<boolean> {
  const { vorschlaege } = (await ruf('GET', '/me/freundschaften/vorschlaege')).daten
  return vorschlaege.some(({ user_id }: { user_id: string }) => user_id === 'lea')
}

const UEBERALL = ['story', 'ring', 'video', 'herz', 'kommentar', 'name', 'seite', 'kontakt', 'event', 'raum']

test.each([
  ['nobody hides', {}, UEBERALL],
  ['she makes a pause', { lea: 'verborgen' }, []],
  ['she is anonymous', { lea: 'anonym' }, []],
  ['she is anonymous and likes him', { lea: 'anonym', mag: 'tim' }, UEBERALL],
  ['the others make a pause', { tim: 'verborgen', mia: 'verborgen' }, []],
] as const)(
  'while %s, that holds for a stranger everywhere, and a friend comes upon her as ever',
  async (_, lage, sieht) => {
    const { als, mitglied, zustand } = await bekannte()
    const { mag, ...sichtbarkeit } = { mag: '', ...lage }
    for (const [wer, wie] of Object.entries(sichtbarkeit)) mitglied(wer).konto.sichtbarkeit = wie
    if (mag) zustand.discover.antworten.lea = { [mag]: { art: 'ja', wann: 1 } }
    expect(await trifft(als('tim'))).toEqual(sieht)
    expect(await vorgeschlagen(als('tim'))).toBe(sieht.length > 0)
    expect(await trifft(als('mia'))).toEqual(UEBERALL)
  },
)

test('whoever has asked for deletion is found by nothing and asked for nothing, until they take it back', async () => {
  const { als } = await bekannte()
  const [lea, tim, fremd] = [als('lea'), als('tim'), als()]
  await tim('PUT', '/me/consents/kontakte', { version: 'v1' })
  const such = (await tim('POST', '/me/kontakte/finden', { q: '@lea.k' })).daten.personen[0].such

  async function gefunden(): Promise<number[]> {
    const { id, schluessel } = (await tim('GET', '/me/kontakte/schluessel')).daten
    const hashes = [createHash('sha256').update(`${schluessel}|+41791111101`).digest('hex')]
    const buch = await tim('POST', '/me/kontakte/abgleich', { schluessel_id: id, hashes })
    const suchen = ['Lea', '@lea.k', '079 111 11 01', '/f/LEA24'].map(
      async (q) => (await tim('POST', '/me/kontakte/finden', { q, land: 'CH' })).daten.personen.length,
    )
    const einlader = ['Lea', '+41791111101', 'LEA24'].map(
      async (q) =>
        (await fremd('GET', `/einladung/suche?q=${encodeURIComponent(q)}`)).daten.treffer.length as number,
    )
    const code = (await fremd('GET', '/einladung/wer?art=f&code=LEA24')).status === 200
    return [
      ...[buch.daten.treffer.length, Number(code), Number(await vorgeschlagen(tim))],
      ...(await Promise.all([...suchen, ...einlader])),
    ]
  }
  expect(await gefunden()).toEqual(Array(10).fill(1))

  await lea('POST', '/me/loeschung', {})
  expect(await gefunden()).toEqual(Array(10).fill(0))
  expect(await trifft(tim)).toEqual([])
  expect((await tim('POST', '/me/kontakte/nachricht', { ...such, text: 'Hoi' })).status).toBe(404)
  expect((await tim('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })).status).toBe(404)
  const alle = await tim('POST', '/me/freundschaften/anfragen-alle', { user_ids: ['lea'] })
  expect(alle.daten.ergebnis).toEqual({ lea: 'nicht_gefunden' })

  await als('lea')('DELETE', '/me/loeschung')
  expect(await gefunden()).toEqual(Array(10).fill(1))
  expect((await tim('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })).status).toBe(200)
})
