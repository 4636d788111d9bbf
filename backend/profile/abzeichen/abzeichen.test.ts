import type { Abzeichen } from '../../../src/profile/typen'
import { probe } from '../../probe'

test('a badge lights up with the act, on its day; each has a picture', async () => {
  const { als, chat, mitglied, promoter } = probe()
  mitglied('lea', { konto: { selfie_verifiziert: false } })
  const lea = als('lea')
  const gruppen = async (): Promise<Record<string, Abzeichen[]>> =>
    (await lea('GET', '/me/abzeichen?lang=de')).daten.gruppen
  const erreicht = async () =>
    (await gruppen()).kunde_treue?.filter((eines) => eines.erreicht).map(({ id }) => id)
  expect(await erreicht()).toEqual([])

  chat(['lea', 'noah'], { art: 'match', seit: Date.parse('2026-03-05T12:00:00Z') })
  promoter('lea').konto.selfie_verifiziert = true
  await lea('POST', '/me/chats/lea-noah', { text: 'Hoi' })
  expect(await erreicht()).toEqual(['echt', 'wort', 'verbunden'])
  expect((await gruppen()).kunde_treue?.find(({ id }) => id === 'verbunden')?.seit).toMatch(/^2026-03-05/)

  for (const { bild } of Object.values(await gruppen()).flat())
    expect((await als()('GET', bild)).koepfe.get('content-type')).toBe('image/png')
})
