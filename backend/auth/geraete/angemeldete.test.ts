import { gegeben } from '../../gegeben'
import { probe } from '../../probe'

test('a device ended from another one is refused at once, and its key opens nothing any more', async () => {
  const { als, zustand } = probe()
  const [handy, altes] = [als('lea'), als('lea')]
  const { schluessel } = (await altes('POST', '/me/geraet-schluessel', { geraet: 'Altes' })).daten
  const eigener = (await handy('POST', '/me/geraet-schluessel', { geraet: 'Handy' })).daten.schluessel

  const liste = (await handy('GET', '/me/sessions')).daten
  expect(liste).toHaveLength(2)
  const anderes = liste.find((eines: { diese: boolean }) => !eines.diese)
  // Nobody else ends it.
  expect((await als('noah')('DELETE', `/me/sessions/${anderes.id}`)).status).toBe(404)
  expect((await handy('DELETE', `/me/sessions/${anderes.id}`)).status).toBe(200)
  expect((await altes('GET', '/me')).status).toBe(403)
  expect((await als()('POST', '/auth/geraet-login', { schluessel, geraet: '' })).status).toBe(403)
  expect((await handy('GET', '/me')).status).toBe(200)
  expect((await als()('POST', '/auth/geraet-login', { schluessel: eigener, geraet: '' })).status).toBe(200)
  expect(Object.keys(zustand.geraete.schluessel)).toHaveLength(1)
})

test('a device that has changed its account is ended with both, and no link of its own brings it back', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('firma')
  zustand.konten.firmen.firma = { von: 'lea' }
  const [handy, altes] = [als('lea'), als('lea')]
  const vorher = (await handy('GET', '/me/sessions')).daten
  const { url } = (await altes('POST', '/auth/einmal-link', { ziel: '/konto' })).daten
  // Twice, as the first answer may have been lost.
  const wechseln = async () => (await altes('POST', '/me/konten/firma/wechseln')).status
  expect([await wechseln(), await wechseln()]).toEqual([200, 200])
  expect((await altes('GET', '/me')).status).toBe(200)

  const liste: { id: string; diese: boolean }[] = (await handy('GET', '/me/sessions')).daten
  expect(liste.map(({ id }) => id).sort()).toEqual(vorher.map(({ id }: { id: string }) => id).sort())
  await handy('DELETE', `/me/sessions/${liste.find(({ diese }) => !diese)?.id}`)
  expect((await altes('GET', '/me')).status).toBe(403)
  expect((await als()('GET', new URL(url).pathname)).koepfe.get('Set-Cookie')).toBeNull()
  expect(Object.keys(zustand.auth.sitzungen)).toHaveLength(1)
})

test('a company’s account is a tap away for its owner alone, whose devices both accounts see', async () => {
  const { als, zustand } = probe()
  const { mitglied } = gegeben(zustand)
  const [lea, andere, noah] = [als('lea'), als('lea'), als('noah')]
  mitglied('firma', { konto: { nur_promoter: true } })
  zustand.konten.firmen.firma = { von: 'lea' }
  expect((await noah('POST', '/me/konten/firma/wechseln')).status).toBe(404)
  expect((await noah('GET', '/me/konten')).daten.konten).toHaveLength(1)

  expect((await lea('GET', '/me/konten')).daten.konten).toMatchObject([
    { id: 'lea', art: 'privat', rollen: ['kunde'], aktiv: true },
    { id: 'firma', art: 'firma', rollen: ['firma'], aktiv: false },
  ])
  const { token } = (await lea('POST', '/me/konten/firma/wechseln')).daten
  expect(token).toEqual(expect.any(String))

  const geraete = (await andere('GET', '/me/sessions')).daten
  const inDerFirma = geraete.find(({ device_label: name }: { device_label: string }) =>
    name.includes('Firma'),
  )
  await andere('DELETE', `/me/sessions/${inDerFirma.id}`)
  expect(Object.values(zustand.auth.sitzungen).map(({ mitglied }) => mitglied)).not.toContain('firma')
})
