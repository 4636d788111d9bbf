import { probe } from '../probe'
import { jetzt, uhrStellen } from '../uhr'

const TAG = 24 * 3600_000
afterEach(() => uhrStellen(0))

function neu() {
  const { zustand, mitglied, als } = probe()
  mitglied('lea', { konto: { display_name: 'Lea' } })
  const einlader = { mitglied: 'lea', art: 'f', kanal: 'wa', freund: false, ueberstimmt: null } as const
  const anna = mitglied('anna', { einlader })
  anna.konto.nur_chat = true
  zustand.promoter.einstiege.anna = { schritte: {} }
  const ruf = als('anna')
  const stand = async () => (await ruf('GET', '/me/einstieg')).daten
  return { zustand, anna, ruf, stand, lea: als('lea') }
}

test('the welcome names the inviter and stays due until there is a choice; put off, it comes back', async () => {
  const { ruf, stand, lea } = neu()
  expect(await stand()).toMatchObject({
    aktiv: true,
    popup: true,
    einlader: 'Lea',
    wahlen: ['gratis', 'beides', 'kunde', 'promoter'],
  })
  await ruf('POST', '/me/einstieg/gesehen', {})
  expect((await stand()).popup).toBe(true)

  expect((await ruf('POST', '/me/einstieg/wahl', { wahl: 'spaeter' })).daten.popup).toBe(false)
  expect((await ruf('GET', '/me/posteingang')).daten.einstieg).toBe(false)
  uhrStellen(3 * TAG)
  expect((await stand()).popup).toBe(true)
  expect((await ruf('POST', '/me/einstieg/wahl', { wahl: 'firma' })).status).toBe(400)

  // Who was here before is led nowhere.
  expect((await lea('GET', '/me/einstieg')).daten).toMatchObject({ aktiv: false, popup: false })
  await lea('POST', '/me/freundschaften/anna/blockieren')
  expect((await stand()).einlader).toBeUndefined()
})

test('the steps follow the choice and what the account has', async () => {
  const { anna, ruf, stand } = neu()
  const schritt = (name: string, aktion: string) =>
    ruf('POST', '/me/einstieg/schritt', { schritt: name, aktion })

  const { daten } = await ruf('POST', '/me/einstieg/wahl', { wahl: 'kunde' })
  expect(daten).toMatchObject({ popup: false, fertig: false, naechster: { schritt: 'konto' } })
  expect((await schritt('konto', 'erledigt')).status).toBe(400)
  // The step before was left out: it waits on the card, and doesn't open again by itself.
  expect((await schritt('kontakte', 'spaeter')).daten.naechster).toBeUndefined()
  expect((await schritt('kontakte', 'wieder')).daten.naechster.schritt).toBe('konto')
  expect((await schritt('konto', 'spaeter')).daten.naechster.schritt).toBe('kontakte')
  expect((await schritt('konto', 'wieder')).daten.naechster.schritt).toBe('konto')

  anna.konto.nur_chat = false
  expect(await stand()).toMatchObject({ naechster: { schritt: 'kontakte' }, pimo: true })
  expect((await schritt('kontakte', 'erledigt')).daten.fertig).toBe(true)
  // A later look at the page that changes nothing doesn't undo it.
  expect((await schritt('kontakte', 'spaeter')).daten.fertig).toBe(true)
  expect((await ruf('GET', '/me/posteingang')).daten.einstieg).toBe(false)
})

test('nobody is new for ever', async () => {
  const { ruf, stand, zustand } = neu()
  await ruf('POST', '/me/einstieg/gesehen', {})
  expect(zustand.promoter.einstiege.anna?.gesehen).toBeCloseTo(jetzt(), -4)
  uhrStellen(31 * TAG)
  expect(await stand()).toMatchObject({ aktiv: false, popup: false })
})
