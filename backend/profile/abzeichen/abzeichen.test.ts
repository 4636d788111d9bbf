import type { Abzeichen } from '../../../src/profile/typen'
import { probe } from '../../probe'

test('a badge lights up with the act, on its day; each has a picture', async () => {
  const { als, chat, mitglied, promoter, zustand } = probe()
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

  // It is hers, whatever the other does later.
  await als('noah')('POST', '/me/blockieren/lea')
  zustand.chats.chats = {}
  expect(await erreicht()).toEqual(['echt', 'wort', 'verbunden'])

  for (const { bild } of Object.values(await gruppen()).flat())
    expect((await als()('GET', bild)).koepfe.get('content-type')).toBe('image/png')
})

test('a badge earned before two parted is there also for whoever looks only afterwards', async () => {
  const { als, mitglied, zustand } = probe()
  for (const wer of ['lea', 'noah']) mitglied(wer)
  zustand.friends.freundschaften.eine = { von: 'lea', an: 'noah', gefragt: 1, seit: 2, eng: [] }
  await als('noah')('DELETE', '/me/freundschaften/lea')
  const { gruppen } = (await als('lea')('GET', '/me/abzeichen?lang=de')).daten
  expect(gruppen.kunde_treue.find(({ id }: Abzeichen) => id === 'verbunden')).toMatchObject({
    erreicht: true,
  })
})

test('what a promoter has brought shows: customers, promoters among them, and who pays', async () => {
  const { als, promoter, zustand } = probe()
  promoter('lea')
  for (const [n, wer] of ['anna', 'ben', 'cora'].entries()) {
    const seit = Date.parse(`2026-03-0${n + 1}T12:00:00Z`)
    promoter(wer, {
      einlader: { mitglied: 'lea', art: 'p', kanal: null, freund: false, ueberstimmt: null, seit },
    })
    zustand.promoter.zahlende[wer] = { seit: seit + 1 }
  }
  delete zustand.promoterrollen.anna
  const { gruppen } = (await als('lea')('GET', '/me/abzeichen?lang=de')).daten
  const erreicht = (gruppe: string) =>
    gruppen[gruppe]
      .filter((eines: Abzeichen) => eines.erreicht)
      .map((eines: Abzeichen) => `${eines.id} ${eines.seit?.slice(0, 10)}`)
  expect(erreicht('promoter_kunden')).toEqual(['kunde1 2026-03-01'])
  expect(erreicht('promoter_team')).toEqual(['pteam1 2026-03-02'])
  expect(erreicht('rang')).toEqual(['bronze 2026-03-03'])
})
