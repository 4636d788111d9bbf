import { probe } from '../probe'

test('everybody reads the leisure rooms of those who want it, and no other room', async () => {
  const { als, mitglied, zustand } = probe()
  const lea = als('lea')
  for (const wer of ['lea', 'noah']) {
    mitglied(wer, { geburtsdatum: '1995-05-05' })
    Object.assign(zustand.profile[wer] ?? {}, {
      fotos: [{ id: 'f', datei: 'f', status: 'approved' }],
      angaben: { region: 'Bern' },
    })
  }
  for (const raum of ['velo', 'dating_fest', 'paare', 'gesundheit']) {
    await lea('PUT', '/me/raeume', { raum, aktiv: true, gesundheit_ok: true })
  }
  const liest = async () => (await als('noah')('GET', '/me/fuer-dich/lea')).daten.interessen
  expect(await liest()).toEqual([])
  await lea('PUT', '/me/interessen-zeigen', { an: true })
  expect((await lea('GET', '/me/raeume')).daten.interessen_zeigen).toBe(true)
  expect(await liest()).toEqual(['velo'])
  await lea('PUT', '/me/interessen-zeigen', { an: false })
  expect(await liest()).toEqual([])
})

test('offers of businesses leave the rooms in which a member does not want them', async () => {
  const { als, mitglied } = probe({ demo: true })
  mitglied('lea').funktionen.partner = true
  const lea = als('lea')
  const raeume = async () =>
    (await lea('GET', '/me/erlebnisse')).daten.erlebnisse.flatMap(
      (eines: { raum: string; partner_event?: object }) => (eines.partner_event ? [eines.raum] : []),
    )
  const raum = 'sport'
  await lea('PUT', '/me/raeume', { raum, aktiv: true })
  expect(await raeume()).toContain(raum)
  const setzen = async (welcher: string, an: boolean) =>
    (await lea('PUT', '/me/partner-angebote/raum', { raum: welcher, an })).status
  expect([await setzen('constructor', false), await setzen(raum, false)]).toEqual([404, 200])
  expect(await raeume()).not.toContain(raum)
  expect((await lea('GET', '/me/partner-angebote')).daten).toMatchObject({
    offen: true,
    raeume: { [raum]: false },
  })
  await setzen(raum, true)
  expect(await raeume()).toContain(raum)
})
