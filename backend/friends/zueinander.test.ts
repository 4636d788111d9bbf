import { probe } from '../probe'
import { vorbei, vorbeiMit } from './zueinander'

/** Lea once liked Noah; they became friends, and write to each other. */
async function freunde() {
  const hier = probe()
  const { mitglied, chat, als, zustand } = hier
  for (const id of ['lea', 'noah']) {
    mitglied(id, { konto: { sichtbarkeit: 'oeffentlich' }, benutzername: `${id}_in_wil` })
    zustand.profile[id]?.fotos.push({ id, datei: `${id}s_foto`, status: 'approved' })
  }
  const [lea, noah] = [als('lea'), als('noah')]
  await lea('POST', '/me/wischen', { user_id: 'noah', art: 'ja' })
  chat(['lea', 'noah'], { art: 'match' })
  await lea('POST', '/me/chats/lea-noah', { text: 'Hoi' })
  return { ...hier, lea, noah }
}

test('after the end each reads what was, and learns nothing new of the other', async () => {
  const { lea, noah, zustand, mitglied } = await freunde()
  await lea('DELETE', '/me/matches/lea-noah')
  mitglied('lea').konto.display_name = 'Anders'
  Object.assign(zustand.profile.lea?.angaben ?? {}, { bio: 'Neue Bio', region: 'Neuort' })
  zustand.chats.befinden.lea = { emoji: '🎉' } as never
  zustand.profile.lea?.fotos.unshift({ id: 'neu', datei: 'neues_foto', status: 'approved' })

  const verlauf = await noah('GET', '/me/chats/lea-noah')
  expect(verlauf.daten).toMatchObject({
    beendet: true,
    nachrichten: [{ text: 'Hoi' }],
    anderer: { name: 'Lea', foto: 'leas_foto' },
  })
  const wege = [
    'chats/lea-noah',
    'chats/lea-noah/export',
    'posteingang',
    'kontakt/lea',
    'freundschaften/lea',
    'fuer-dich/lea',
  ]
  for (const weg of wege) {
    const { daten } = await noah('GET', `/me/${weg}`)
    expect(JSON.stringify(daten)).not.toMatch(/Anders|Neue Bio|Neuort|🎉|neues_foto|"online":/)
  }
})

test('what one has ended comes back with both alone, whatever they had liked before', async () => {
  const { lea, noah } = await freunde()
  await lea('DELETE', '/me/matches/lea-noah')
  const schreiben = async () => (await noah('POST', '/me/chats/lea-noah', { text: 'Hallo?' })).status
  expect((await noah('POST', '/me/wischen', { user_id: 'lea', art: 'sehr' })).status).toBe(404)
  expect(await schreiben()).toBe(403)
  await noah('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  expect(await schreiben()).toBe(403)
  await lea('POST', '/me/freundschaften/noah/annehmen')
  expect(await schreiben()).toBe(200)
  expect((await lea('GET', '/me/posteingang')).daten.chats).toMatchObject([{ letzte: { text: 'Hallo?' } }])
})

test('said of one after another, it is the same', async () => {
  const { als, zustand } = probe({ demo: true })
  await als('lea')('POST', '/me/blockieren/mia')
  await als('noah')('DELETE', '/me/matches/lea-noah')
  await als('elif')('POST', '/me/blockieren/lea')
  const alle = Object.keys(zustand.mitglieder)
  for (const ich of ['lea', 'noah', 'mia', 'elif']) {
    expect(alle.filter(vorbeiMit(zustand, ich))).toEqual(alle.filter((wer) => vorbei(zustand, ich, wer)))
  }
  expect(alle.filter(vorbeiMit(zustand, 'lea')).length).toBeGreaterThan(2)
})
