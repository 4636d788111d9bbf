import type { Neues, Seite } from '../../src/chats/verlauf/typen'
import { probe } from '../probe'
import { schreiben } from './nachricht'

/** Two chats of Lea's with ten messages each, numbered from 1: one between two, one of a group. */
function zehnGesagt() {
  const { als, chat, zustand } = probe()
  const zwei = chat(['noah', 'lea'])
  const runde = chat(['lea', 'mia', 'noah'], { id: 'k_runde', art: 'gruppe', name: 'Runde' })
  const ids = (wo: typeof zwei) =>
    Array.from({ length: 10 }, (_, i) => schreiben(zustand, wo, 'noah', { text: `${i + 1}` }).id)
  const arten = [
    { weg: '/me/chats/noah-lea', ids: ids(zwei), chat: zwei },
    { weg: '/me/raumchats/k_runde', ids: ids(runde), chat: runde },
  ]
  return { lea: als('lea'), noah: als('noah'), arten, zustand }
}
const texte = ({ nachrichten }: Seite) => nachrichten.map(({ text }) => text).join(' ')

test('every kind of chat comes whole, or in pages from any message on', async () => {
  const { lea, arten } = zehnGesagt()
  for (const { weg, ids, chat } of arten) {
    const laden = async (frage: string): Promise<Seite> => (await lea('GET', `${weg}${frage}`)).daten
    const ganz = await laden('')
    expect([texte(ganz), ganz.frueher]).toEqual(['1 2 3 4 5 6 7 8 9 10', undefined])

    for (const [frage, erwartet, rand] of [
      ['seite=4', '7 8 9 10', { frueher: true, spaeter: false }],
      [`seite=4&vor=${ids[6]}`, '3 4 5 6', { frueher: true, spaeter: true }],
      [`seite=4&vor=${ids[2]}`, '1 2', { frueher: false, spaeter: true }],
      [`seite=4&um=${ids[4]}`, '3 4 5 6', { frueher: true, spaeter: true }],
      [`seite=4&um=${ids[0]}`, '1 2', { frueher: false, spaeter: true }],
      [`seite=4&hinter=${ids[7]}`, '9 10', { frueher: true, spaeter: false }],
    ] as const) {
      const seite = await laden(`?${frage}`)
      expect([frage, texte(seite)]).toEqual([frage, erwartet])
      expect(seite).toMatchObject(rand)
    }
    // What the member has deleted for themselves leaves no gap.
    for (const eine of chat.nachrichten.slice(7, 9)) eine.entferntVon = { lea: 1 }
    expect(texte(await laden('?seite=4'))).toBe('5 6 7 10')
  }
})

test('no page parts the pictures of an album', async () => {
  const { lea, arten, zustand } = zehnGesagt()
  for (const { weg, ids, chat } of arten) {
    for (const eine of chat.nachrichten.slice(3, 8)) {
      const id = `bild${eine.id}`
      zustand.media.medien[id] = {
        ...{ id, von: 'noah', chat: chat.id, nachricht: eine.id, at: eine.at, art: 'foto', album: 'a' },
        ...{ width: 1, height: 1, befund: {}, dateien: {}, gesehen: {}, aufgedeckt: {} },
      }
      eine.medium = { id, art: 'foto', geprueftAm: 0 }
    }
    const laden = async (frage: string) => texte((await lea('GET', `${weg}?${frage}`)).daten)
    expect(await laden('seite=4')).toBe('4 5 6 7 8 9 10')
    expect(await laden(`seite=4&hinter=${ids[0]}`)).toBe('2 3 4 5 6 7 8')
  }
})

test('without news each poll of any chat is the same small reply; what changes comes alone', async () => {
  const { lea, noah, arten } = zehnGesagt()
  for (const { weg, ids, chat } of arten) {
    const neues = async (stand?: number): Promise<Neues> =>
      (await lea('GET', `${weg}?nach=${ids[9]}&stand=${stand}`)).daten
    const { stand } = (await lea('GET', `${weg}?seite=4`)).daten
    // What happened in the same millisecond may come twice.
    chat.nachrichten.forEach((eine) => {
      Object.assign(eine, { geaendert: 1, zugestellt: 1, gelesen: 1 })
    })
    const erstes = await neues(stand)
    expect(erstes).toMatchObject({ nachrichten: [], geaendert: [], entfernt: [], haken: {} })
    expect(await neues(erstes.stand)).toEqual(erstes)

    const aendern = weg.includes('raum') ? `${weg}/nachrichten/${ids[1]}` : `/me/nachrichten/${ids[1]}`
    await noah('PATCH', aendern, { text: 'zwei' })
    expect((await neues(erstes.stand)).geaendert?.map(({ text }) => text)).toEqual(['zwei'])
  }
})

test('whoever does not look has read nothing', async () => {
  const { lea, arten } = zehnGesagt()
  const ungelesen = async () =>
    (await lea('GET', '/me/posteingang')).daten.chats.map((eine: { ungelesen: number }) => eine.ungelesen)
  for (const { weg } of arten) await lea('GET', `${weg}?seite=4&ungesehen=1`)
  expect(await ungelesen()).toEqual([10, 10])
  for (const { weg } of arten) await lea('GET', `${weg}?seite=4`)
  expect(await ungelesen()).toEqual([0, 0])
})
