import { TAG } from '../bremsen'
import { faelligesTun } from '../faellig'
import { probe } from '../probe'
import { ankreuzen } from '../rooms/angekreuzt'
import { jetzt, uhrStellen, verstreichen } from '../uhr'
import { LEER } from './leer'
import type { Ereignis } from './typen'

afterEach(() => uhrStellen(0))

const BERN = [46.95, 7.45] as const

/** Tim in Bern plans something, and his friend Lea may come upon it. */
function geplant(eines: Partial<Ereignis> = {}, kreuzt: string | null = 'wandern') {
  const alle = probe()
  const { mitglied, zustand } = alle
  for (const wer of ['tim', 'lea']) mitglied(wer)
  zustand.friends.freundschaften.beide = { von: 'tim', an: 'lea', gefragt: 1, seit: 2, eng: [] }
  if (kreuzt) ankreuzen(zustand, 'lea', kreuzt)
  ankreuzen(zustand, 'tim', eines.raum ?? 'wandern')
  zustand.experiences.erlebnisse.gurten = {
    ...{ ...structuredClone(LEER), titel: 'Auf den Gurten', raum: 'wandern', gastgeber: 'tim' },
    ...{ punkt: BERN, plaetze: 4, start: jetzt() + 3600_000, ende: jetzt() + 7200_000 },
    ...eines,
  }
  alle.chat(['tim', 'lea'], { id: 'k_ihrer', art: 'gruppe', raum: 'wandern' })
  alle.chat(['tim'], { id: 'k_fremd', art: 'gruppe', raum: 'wandern' })
  const lea = alle.als('lea')
  return {
    ...alle,
    lea,
    findet: async () => (await lea('GET', '/me/erlebnisse')).daten.erlebnisse.length === 1,
    oeffnet: async () => (await lea('GET', '/me/erlebnisse/gurten')).status === 200,
  }
}

test.each<[string, Partial<Ereignis>, string | null, boolean, boolean]>([
  ['in a topic of hers', {}, 'wandern', true, true],
  ['in another topic', {}, 'velo', false, true],
  ['in no topic of hers', {}, null, false, true],
  ['in a protected topic of hers', { raum: 'gesundheit' }, 'gesundheit', true, true],
  ['in a protected topic that she has not ticked', { raum: 'gesundheit' }, 'wandern', false, false],
  ['where she takes part', { leute: { lea: { stand: 'dabei', zeigen: false } } }, null, true, true],
  ['to which a friend invites her', { eingeladen: { lea: { von: ['tim'] } } }, null, true, true],
  [
    'in a protected topic, to which a friend invites her',
    { raum: 'gesundheit', eingeladen: { lea: { von: ['tim'] } } },
    'wandern',
    false,
    false,
  ],
  ['that is called off', { status: 'abgesagt' }, 'wandern', false, true],
  ['in her country', { reichweite: { art: 'laender', laender: ['CH'] } }, 'wandern', true, true],
  ['in another country', { reichweite: { art: 'laender', laender: ['DE'] } }, 'wandern', false, true],
  ['for those invited alone', { nurGeladene: true }, 'wandern', false, false],
  [
    'for those invited alone, as she is',
    { nurGeladene: true, eingeladen: { lea: { von: ['tim'] } } },
    null,
    true,
    true,
  ],
  [
    'that she has declined',
    { nurGeladene: true, eingeladen: { lea: { von: ['tim'], nein: true } } },
    'wandern',
    false,
    true,
  ],
  ['of a room that she is not in', { runde: 'k_fremd' }, 'wandern', false, false],
  ['of a room that she is in', { runde: 'k_ihrer' }, null, true, true],
  ['of hers for a few others in it', { runde: 'k_ihrer', nurGeladene: true }, 'wandern', false, false],
])('an experience %s: found, and opened by its link', async (_, eines, kreuzt, gefunden, offen) => {
  const { findet, oeffnet } = geplant(eines, kreuzt)
  expect([await findet(), await oeffnet()]).toEqual([gefunden, offen])
})

test('what friends plan among themselves is not for whom the host is no friend of any more', async () => {
  const eingeladen = { lea: { von: ['tim'] } }
  const { findet, oeffnet, als, lea } = geplant({ nurGeladene: true, eingeladen })
  await als('tim')('DELETE', '/me/freundschaften/lea')
  expect([await findet(), await oeffnet()]).toEqual([false, false])
  expect((await lea('POST', '/me/erlebnisse/gurten/teilnehmen', {})).status).toBe(404)
})

test.each([
  ['the end of what they had', 'tim', 'DELETE', '/me/freundschaften/lea'],
  ['a block', 'tim', 'POST', '/me/blockieren/lea'],
  ['a deletion', 'lea', 'POST', '/me/loeschung'],
] as const)(
  'after %s neither of two who have planned something waits for the other',
  async (_, wer, method, weg) => {
    const leute = { lea: { stand: 'dabei', zeigen: true } } as const
    const { als, zustand, lager, oeffnet } = geplant({
      nurGeladene: true,
      leute: { ...leute },
      gesagt: 'bald',
    })
    await als(wer)(method, weg, {})
    for (let i = 0; i < 2; i++) faelligesTun(lager)
    expect(Object.values(zustand.push.glocke).map(({ an, art }) => `${an} ${art}`)).toEqual([
      'tim erlebnis.verlassen',
      ...(wer === 'tim' ? ['lea erlebnis.draussen'] : []),
    ])
    expect(await oeffnet()).toBe(false)
  },
)

test('within a radius only who is there finds it, and everybody of the host’s region where the host wants that', async () => {
  const { findet, zustand } = geplant({ reichweite: { art: 'umkreis', km: 25 } })
  expect(await findet()).toBe(false)
  const daheim = (lat: number, lon: number) =>
    Object.assign(zustand.profile.lea ?? {}, { standort: { wo: { lat, lon }, radius_km: 50 } })
  daheim(47.05, 7.5)
  expect(await findet()).toBe(true)
  daheim(46.2, 6.15)
  expect(await findet()).toBe(false)
  for (const wer of ['tim', 'lea']) Object.assign(zustand.profile[wer]?.angaben ?? {}, { region: 'bern' })
  const { gurten } = zustand.experiences.erlebnisse
  if (gurten) gurten.unterraum = true
  expect(await findet()).toBe(true)
})

test('what a business offers is found until the member switches offers off for that room', async () => {
  const { findet, lea } = geplant({ gastgeber: undefined, betrieb: 'kletterei' })
  expect(await findet()).toBe(true)
  await lea('PUT', '/me/partner-angebote/raum', { raum: 'wandern', an: false })
  expect(await findet()).toBe(false)
})

test.each<[string, Partial<Ereignis>, string, boolean, boolean]>([
  ['for all in the topic', {}, 'tim-lea', true, true],
  ['for those invited alone', { nurGeladene: true }, 'tim-lea', true, true],
  ['for those invited alone, into a group', { nurGeladene: true }, 'k_ihrer', false, false],
  [
    'for those invited alone, by a guest',
    { nurGeladene: true, gastgeber: 'anna', leute: { tim: { stand: 'dabei', zeigen: true } } },
    'tim-lea',
    false,
    false,
  ],
  ['of a room, into that room', { runde: 'k_ihrer' }, 'k_ihrer', true, true],
  ['of a room, to somebody who is not in it', { runde: 'k_fremd' }, 'tim-lea', false, false],
])('telling in a chat of a plan %s', async (_, eines, chat, geht, oeffenbar) => {
  const { als, chat: chatten, mitglied, oeffnet } = geplant(eines)
  mitglied('anna')
  chatten(['tim', 'lea'], { art: 'match' })
  const weg = chat.startsWith('k_') ? `/me/raumchats/${chat}` : `/me/chats/${chat}`
  const { erlebnisse } = (await als('tim')('GET', `${weg}/erlebnisse`)).daten
  const { status } = await als('tim')('POST', `${weg}/beilage`, { art: 'erlebnis', erlebnis_id: 'gurten' })
  expect([erlebnisse.length === 1, status === 200, await oeffnet()]).toEqual([geht, geht, oeffenbar])
})

test('an invitation outlasts the message that brought it, where messages vanish by themselves', async () => {
  const start = jetzt() + 3 * TAG
  const { als, chat, oeffnet } = geplant({ nurGeladene: true, start, ende: start + 1 })
  chat(['tim', 'lea'], { art: 'match', timer: 86_400 })
  await als('tim')('POST', '/me/chats/tim-lea/beilage', { art: 'erlebnis', erlebnis_id: 'gurten' })
  verstreichen(TAG + 1)
  expect((await als('lea')('GET', '/me/chats/tim-lea')).daten.nachrichten).toEqual([])
  expect(await oeffnet()).toBe(true)
})

test.each([
  ['a yes', { leute: { lea: { stand: 'dabei', zeigen: true } } }, true],
  ['another invitation', { eingeladen: { lea: { von: ['tim'] } } }, true],
  ['neither', {}, false],
] as const)(
  'a plan told of in a message that is deleted for all stays open after %s',
  async (_, schon, offen) => {
    const { als, chat, oeffnet, zustand } = geplant({ nurGeladene: true })
    chat(['tim', 'lea'], { art: 'match' })
    const tim = als('tim')
    const senden = async () =>
      (await tim('POST', '/me/chats/tim-lea/beilage', { art: 'erlebnis', erlebnis_id: 'gurten' })).daten.id
    if ('eingeladen' in schon)
      Object.assign(zustand.experiences.erlebnisse.gurten ?? {}, structuredClone(schon))
    const karten = [await senden(), await senden()]
    if ('leute' in schon) Object.assign(zustand.experiences.erlebnisse.gurten ?? {}, structuredClone(schon))
    const stand = []
    for (const id of karten) {
      await tim('DELETE', `/me/nachrichten/${id}?fuer=alle`)
      stand.push(await oeffnet())
    }
    expect(stand).toEqual([true, offen])
  },
)
