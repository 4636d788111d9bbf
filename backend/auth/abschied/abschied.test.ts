import { TAG } from '../../bremsen'
import { faelligesTun } from '../../faellig'
import { probe } from '../../probe'
import { jetzt, uhrStellen } from '../../uhr'
import { kennwortHashen } from '../kennwort/hashen'

afterEach(() => uhrStellen(0))

test('a deletion asks for the password where there is one, signs out everywhere and can be taken back', async () => {
  const { als, zustand, lager } = probe()
  const lea = als('lea')
  zustand.kennwort.kennwoerter.lea = await kennwortHashen('geheim-genug')
  expect((await lea('GET', '/me')).daten.loeschen_ohne_passwort).toBe(false)
  expect((await lea('POST', '/me/loeschung', { passwort: 'falsch' })).status).toBe(400)
  expect((await lea('GET', '/me')).daten.deletion_at).toBeNull()
  expect((await lea('POST', '/me/loeschung', { passwort: 'geheim-genug' })).status).toBe(200)
  expect((await lea('GET', '/me')).status).toBe(403)

  uhrStellen(29 * TAG)
  const wieder = als('lea')
  expect((await wieder('GET', '/me')).daten.deletion_at).toMatch(/^\d{4}-/)
  await wieder('DELETE', '/me/loeschung')
  uhrStellen(31 * TAG)
  faelligesTun(lager)
  expect((await wieder('GET', '/me')).daten.deletion_at).toBeNull()
})

/** Whatever in the state still holds one of these words, by its place. */
function reste(was: unknown, worte: readonly string[], ort = ''): string[] {
  if (typeof was === 'string')
    return worte.some((wort) => was === wort || was.includes(`«${wort}»`)) ? [ort] : []
  if (typeof was !== 'object' || was === null) return []
  return Object.entries(was).flatMap(([name, teil]) => [
    ...(worte.includes(name) ? [`${ort}.${name}`] : []),
    ...reste(teil, worte, `${ort}.${name}`),
  ])
}

test('after 30 days nothing of any member is left, but what others have said themselves', async () => {
  const { als, zustand, lager } = probe({ demo: true })
  const [noah, lea] = [als('noah'), als('lea')]
  await noah('POST', '/me/chats/lea-noah', { text: 'Noahs Worte' })
  await lea('POST', '/me/chats/lea-noah', { text: 'Leas Worte' })
  await lea('POST', '/me/melden', { user_id: 'noah', grund: 'betrug' })
  await lea('POST', '/me/blockieren/samuel')
  for (const wer of Object.keys(zustand.mitglieder)) {
    if (wer === 'lea') continue
    const mitglied = zustand.mitglieder[wer]
    if (!mitglied) continue
    const { konto, nummer } = mitglied
    const worte = [wer, konto.email ?? wer, nummer || wer]
    konto.deletion_at = '2000-01-01 00:00:00'
    faelligesTun(lager)
    expect(reste(zustand, worte).filter((ort) => !/^\.chats\.meldungen\.[^.]+\.ueber$/.test(ort))).toEqual([])
  }
  expect(JSON.stringify(zustand)).not.toContain('Noahs Worte')
  const { chats } = (await lea('GET', '/me/posteingang')).daten
  expect(chats.find((chat: { chat_id: string }) => chat.chat_id === 'lea-noah')).toMatchObject({
    name: 'Gelöschtes Konto',
    letzte: { text: 'Leas Worte' },
  })
  const chat = (await lea('GET', '/me/chats/lea-noah')).daten
  expect(chat).toMatchObject({ kann_schreiben: false, anderer: { aktiv: false } })
  expect((await lea('POST', '/me/chats/lea-noah', { text: 'Noch da?' })).status).toBe(403)
  expect(jetzt()).toBeGreaterThan(0)
})
