import { TAG } from '../bremsen'
import { aufenthalt } from '../map/ort'
import { probe } from '../probe'
import { meinProfil } from '../profile/meinProfil'
import { tagNach, tagUm } from '../tage'
import { uhrStellen, verstreichen } from '../uhr'

afterEach(() => uhrStellen(0))

test('what follows from a member’s own records holds until these change, or the day does', () => {
  const { mitglied, zustand, lager } = probe()
  for (const wer of ['lea', 'noah']) mitglied(wer)
  const orte = () => ['lea', 'noah'].map((wer) => aufenthalt(zustand, wer)?.punkt.lat)
  expect(orte()).toEqual([undefined, undefined])
  const profil = meinProfil(zustand, 'lea')
  profil.standort = { radius_km: 5, wo: { lat: 47, lon: 8 } }
  expect(orte()).toEqual([47, undefined])

  const [von, bis] = [tagNach(tagUm()), tagNach(tagUm())]
  profil.reise = { ort: 'Rom', lat: 42, lon: 12, radius_km: 5, von, bis }
  lager.beginnen()()
  expect(orte()).toEqual([47, undefined])
  verstreichen(TAG)
  expect(orte()).toEqual([42, undefined])
  verstreichen(TAG)
  expect(orte()).toEqual([47, undefined])
  delete zustand.profile.lea
  expect(orte()).toEqual([undefined, undefined])
})
