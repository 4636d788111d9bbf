import { app } from '../../app/app'
import { faelligesTun } from '../../faellig'
import { probe } from '../../probe'

function hier() {
  const alles = probe()
  const entscheiden = async (wer: string, was: string) =>
    (
      await app(alles.lager).request(`http://localhost/dev/promoter/${wer}/${was}`, {
        method: 'POST',
        headers: { Origin: 'http://localhost' },
      })
    ).status
  return { ...alles, entscheiden }
}

test('code, tab and card come with the approval; pause, bar and end change them all', async () => {
  const { mitglied, als, zustand, entscheiden } = hier()
  const konto = mitglied('anna', { konto: { nur_chat: true, selfie_verifiziert: false } }).konto
  zustand.promoter.einstiege.anna = { schritte: {} }
  const anna = als('anna')
  const rolle = async () => (await anna('GET', '/me/rolle')).daten
  const me = async () => (await anna('GET', '/me')).daten
  const einstieg = async () => (await anna('GET', '/me/einstieg')).daten

  expect(await rolle()).toMatchObject({ rolle: 'kunde', promoter: '', schritte: ['promoter_werden'] })
  const { daten } = await anna('POST', '/me/einstieg/wahl', { wahl: 'promoter' })
  expect(daten.schritte.map(({ schritt }: { schritt: string }) => schritt)).toEqual(['kontakte', 'promoter'])
  expect(daten.promoter_blatt).toEqual({
    selfie: false,
    auszahlung: false,
    auszahlung_ziel: false,
    stand: 'beantragt',
  })
  expect(await rolle()).toMatchObject({ promoter: '', antrag_vorgemerkt: true, selfie_noetig: true })
  // Nobody is approved unseen.
  expect(await entscheiden('anna', 'annehmen')).toBe(404)

  konto.selfie_verifiziert = true
  expect(await rolle()).toMatchObject({ promoter: 'antrag_offen', schritte: [] })
  expect((await einstieg()).promoter_blatt).toMatchObject({ selfie: true, stand: 'offen' })
  expect(await me()).toMatchObject({ promoter_aktiv: false })

  expect(await entscheiden('anna', 'annehmen')).toBe(302)
  const { promoter_blatt, schritte } = await einstieg()
  expect(schritte.at(-1).schritt).toBe('link')
  const { code } = promoter_blatt
  expect(promoter_blatt.link).toMatch(new RegExp(`/p/${code}$`))
  expect((await als()('GET', new URL(promoter_blatt.qr).pathname)).koepfe.get('content-type')).toBe(
    'image/png',
  )
  const wer = async () => (await als()('GET', `/einladung/wer?art=p&code=${code}`)).status
  expect(await wer()).toBe(200)

  expect(await rolle()).toMatchObject({
    rolle: 'beides',
    promoter: 'aktiv',
    // A chat account has no such tab.
    promoter_tab: false,
    schritte: ['ansicht_wechseln', 'pausieren', 'beenden'],
  })
  const pause = (pausiert: boolean) => anna('PUT', '/me/rolle/pause', { pausiert })
  expect((await pause(true)).daten).toMatchObject({
    promoter: 'pausiert',
    schritte: ['fortsetzen', 'beenden'],
  })
  expect((await pause(true)).status).toBe(200)
  expect(await me()).toMatchObject({ promoter_aktiv: true, promoter_pausiert: true })
  expect(await wer()).toBe(200)

  zustand.promoter.incentives['2026-4'] = { leute: { anna: 1 } }
  await entscheiden('anna', 'sperren')
  expect(zustand.promoter.incentives['2026-4'].leute).toEqual({})
  expect([(await pause(false)).status, await wer()]).toEqual([409, 404])
  expect(await me()).toMatchObject({ promoter_aktiv: false, promoter_pausiert: false })
  await entscheiden('anna', 'beenden')
  expect(await rolle()).toMatchObject({ rolle: 'kunde', promoter: '', schritte: ['promoter_werden'] })
})

test('who only recommends the app is led to the application again after a refusal', async () => {
  const { mitglied, als, zustand, entscheiden } = hier()
  mitglied('paul', { konto: { nur_promoter: true, selfie_verifiziert: true, email: 'paul@velun.example' } })
  const antrag = async () => (await als('paul')('GET', '/me/einrichtung?app=1')).daten.schritte.at(-1)
  zustand.promoterrollen.paul = { stand: 'beantragt', seit: 0 }
  expect(await antrag()).toMatchObject({ schritt: 'antrag', erledigt: true })
  await entscheiden('paul', 'ablehnen')
  expect(zustand.auth.ausgang).toMatchObject([{ an: 'paul@velun.example', kanal: 'email' }])
  expect(await antrag()).toMatchObject({ schritt: 'antrag', erledigt: false })
  // A company has neither a birthday nor a face.
  zustand.konten.firmen.paul = { von: 'lea' }
  expect((await als('paul')('GET', '/me/einrichtung?app=1')).daten).toMatchObject({ nr: 2, von: 2 })
})

test('who only recommends the app becomes a customer by their own word, and says who they are', async () => {
  const { promoter, als, zustand } = hier()
  const beat = promoter('beat', { konto: { nur_promoter: true } })
  const ruf = als('beat')
  expect((await ruf('GET', '/me/rolle')).daten).toMatchObject({
    rolle: 'promoter',
    schritte: ['kunde_werden', 'beenden'],
  })
  const werden = async () => (await ruf('PUT', '/me/suche', { sichtbarkeit: 'oeffentlich' })).status
  expect(await werden()).toBe(400)
  expect(beat.konto.nur_promoter).toBe(true)
  await ruf('POST', '/me/geschlecht', { antwort: 'mann' })
  zustand.konten.firmen.beat = { von: 'lea' }
  expect(await werden()).toBe(403)
  delete zustand.konten.firmen.beat
  expect(await werden()).toBe(200)
  expect((await ruf('GET', '/me/rolle')).daten).toMatchObject({ rolle: 'beides', promoter_tab: true })
})

test('whoever deletes their account is still paid what they have earned by then, and hears so before', async () => {
  const { als, promoter, mitglied, zustand, lager } = hier()
  promoter('lea')
  const einlader = {
    mitglied: 'lea',
    art: 'p',
    kanal: null,
    freund: false,
    ueberstimmt: null,
    seit: 1,
  } as const
  mitglied('noah', { einlader })
  zustand.promoter.zahlende.noah = { seit: 1 }
  const gesagt = async (wer: string) => (await als(wer)('GET', '/me/loeschung')).daten.verdienst
  expect([await gesagt('noah'), await gesagt('lea')]).toEqual([
    undefined,
    expect.stringMatching(/ohne .* IBAN/),
  ])
  const auszahlung = { name: 'Lea', strasse: 'Weg 1', ort: 'Wil', iban: 'CH9300762011623852957' }
  Object.assign(zustand.promoterrollen.lea ?? {}, { auszahlung })
  expect(await gesagt('lea')).toContain('CH93 •••• 2957')
  mitglied('lea').konto.deletion_at = '2000-01-01 00:00:00'
  faelligesTun(lager)
  const betrag = { ...auszahlung, letzter_monat: 500, dieser_monat: 500 }
  expect(Object.values(zustand.promoter.restbetraege)).toEqual([betrag])
  expect(JSON.stringify(zustand)).not.toContain('"lea"')
})
