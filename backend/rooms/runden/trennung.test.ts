import { vereinen } from '../../auth/konto/vereinen'
import { faelligesTun } from '../../faellig'
import { probe } from '../../probe'

/** Lea leads this room, or group of friends, in which Noah helps; Mia and Ruth are in it too. */
function runde(raum?: string) {
  const hier = probe()
  const { als, chat, zustand } = hier
  chat(['lea', 'noah', 'mia', 'ruth'], { id: 'k_7', art: 'gruppe', name: 'Schieber', raum })
  zustand.runden.runden.k_7 = {
    ...{ gastgeber: ['lea', 'noah'], art: 'privat', beschreibung: '', token: 'link' },
    ...{ eingeladen: {}, entfernt: {} },
  }
  const weg = '/me/kunden-raeume/7'
  const beitreten = async (wer: string) =>
    (await als(wer)('POST', `${weg}/beitreten`, { token: 'link' })).status
  return {
    ...hier,
    ...{ weg, beitreten },
    leute: () => zustand.chats.chats.k_7?.leute,
    befreunden: (von: string, an: string) => {
      zustand.friends.freundschaften[von + an] = { von, an, gefragt: 1, seit: 1, eng: [] }
    },
    gehoert: (wer: string) =>
      Object.values(zustand.push.glocke).flatMap(({ an, text }) => (an === wer ? text : [])),
  }
}

test.each([
  ['a room', 'jassen'],
  ['a group of friends', undefined],
])('a block between two of whom one leads %s takes the other out of it', async (_, raum) => {
  const { als, leute, weg, gehoert, beitreten, zustand } = runde(raum)
  const senden = (wer: string, text: string) => als(wer)('POST', '/me/raumchats/k_7/senden', { text })
  for (const wer of ['ruth', 'noah']) await senden(wer, `Hoi, hier ist ${wer}`)

  // Whoever is blocked hears nothing of it and has no way back.
  await als('lea')('POST', '/me/blockieren/ruth')
  expect(leute()).toEqual(['lea', 'noah', 'mia'])
  expect((await als('ruth')('GET', weg)).status).toBe(404)
  expect((await senden('ruth', 'Ohne Lea?')).status).toBe(404)
  expect([gehoert('ruth'), await beitreten('ruth')]).toEqual([[], 404])
  const worte = async (wer: string) =>
    (await als(wer)('GET', '/me/raumchats/k_7')).daten.nachrichten.map(({ text }: { text: string }) => text)
  expect(await worte('lea')).toEqual(['Hoi, hier ist noah'])
  expect(await worte('mia')).toHaveLength(2)

  // Whoever blocks the host knows why they are out; a host's rights end with it.
  await als('noah')('POST', '/me/blockieren/lea')
  expect(leute()).toEqual(['lea', 'mia'])
  expect(gehoert('noah')).toEqual([expect.stringContaining('«Schieber»')])
  expect(gehoert('noah')[0]).not.toContain('Lea')
  expect((await als('noah')('GET', `${weg}/einladung`)).status).toBe(404)
  delete zustand.chats.blockiert.noah
  if (raum) expect(await beitreten('noah')).toBe(200)

  // Two of whom neither leads it stay, out of each other's sight.
  await als('mia')('POST', '/me/blockieren/noah')
  expect(leute()).toContain('mia')
})

test('nobody brings into a group whom its main host has blocked', async () => {
  const { als, befreunden } = runde()
  befreunden('noah', 'samuel')
  als('samuel')
  await als('lea')('POST', '/me/blockieren/samuel')
  const [weg, user_ids] = ['/me/gratis-chat/gruppen/7', ['samuel']]
  expect((await als('noah')('GET', `${weg}/dazuholbar`)).daten.leute).toEqual([])
  expect((await als('noah')('POST', `${weg}/mitglieder`, { user_ids })).status).toBe(403)
})

type Runde = ReturnType<typeof runde>

test.each([
  ['leaves it', ({ als }: Runde) => als('lea')('POST', '/me/kunden-raeume/7/verlassen')],
  [
    'deletes the account',
    ({ mitglied, lager }: Runde) => {
      mitglied('lea').konto.deletion_at = '2000-01-01 00:00:00'
      faelligesTun(lager)
    },
  ],
])('as the main host %s, the same holds for who follows', async (_, gehen) => {
  const hier = runde()
  await hier.als('mia')('POST', '/me/blockieren/noah')
  await hier.als('ruth')('POST', '/me/blockieren/mia')
  expect(hier.leute()).toHaveLength(4)
  await gehen(hier)
  expect(hier.leute()).toEqual(['noah', 'ruth'])
  expect(hier.gehoert('mia')).toHaveLength(1)
})

test('as two accounts become one, a block of either holds in the company of the other', async () => {
  const { als, chat, leute, mitglied, lager, befreunden, zustand } = runde('jassen')
  const andere = chat(['mia', 'lea', 'ruth'], { id: 'k_8', art: 'gruppe', name: 'Wir' })
  await als('ruth')('POST', '/me/raumchats/k_8/senden', { text: 'Hoi zäme' })
  befreunden('lea', 'ruth')
  await als('zweit')('POST', '/me/blockieren/ruth')
  vereinen(lager, mitglied('lea'), mitglied('zweit'))
  expect(leute()).toEqual(['lea', 'noah', 'mia'])
  expect(andere.leute).toContain('ruth')
  expect((await als('lea')('GET', '/me/raumchats/k_8')).daten.nachrichten).toEqual([])
  expect(zustand.friends.freundschaften).toEqual({})
})

test('who comes to lead a room after a deletion hears so, and may leave it; who has opened it may not, until it is archived', async () => {
  const { als, weg, leute, gehoert, zustand, lager } = runde('jassen')
  const verlassen = async (wer: string) => (await als(wer)('POST', `${weg}/verlassen`)).status
  expect(await verlassen('lea')).toBe(409)
  Object.assign(zustand.mitglieder.lea?.konto ?? {}, { deletion_at: '2000-01-01 00:00:00' })
  faelligesTun(lager)
  expect(gehoert('noah')).toEqual(['Du leitest jetzt den Raum «Schieber».'])
  expect((await als('noah')('GET', weg)).daten).toMatchObject({ rolle: 'gastgeber', verlassbar: true })
  expect(await verlassen('noah')).toBe(200)
  expect([leute(), gehoert('mia')]).toEqual([['mia', 'ruth'], ['Du leitest jetzt den Raum «Schieber».']])

  const anderer = runde('jassen')
  await anderer.als('lea')('POST', `${weg}/archivieren`)
  expect((await anderer.als('lea')('POST', `${weg}/verlassen`)).status).toBe(200)
})

test('a locked group is locked still for whoever was sent away and comes back', async () => {
  const { als, weg, zustand, befreunden } = runde()
  befreunden('lea', 'mia')
  await als('mia')('POST', '/me/posteingang/gesperrt', { schluessel: 'r:k_7', gesperrt: true })
  await als('lea')('POST', `${weg}/entfernen`, { user_id: 'mia' })
  await als('lea')('POST', `/me/gratis-chat/gruppen/7/mitglieder`, { user_ids: ['mia'] })
  expect(zustand.chats.chats.k_7?.leute).toContain('mia')
  expect((await als('mia')('GET', '/me/raumchats/k_7')).status).toBe(423)
})
