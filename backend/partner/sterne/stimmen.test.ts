import { LEER } from '../../experiences/leer'
import { neueId } from '../../kennung'
import { probe } from '../../probe'
import { jetzt } from '../../uhr'

test('a business hears one voice of each member, and none of who planned something there alone', async () => {
  const { als, zustand } = probe()
  zustand.partner.betriebe.cafe = {
    ...{ name: 'Café', kategorie: 'bar_cafe', hauptsparte: 'gastro', ort: 'Bern', punkt: [46.95, 7.44] },
    ...{ zone: 'Europe/Zurich', zeiten: [], leistungen: [], aktionen: [], fotos: 0 },
    ...{ sterne: { summe: 10, anzahl: 2 }, abgesagt: {}, ohneRaum: {}, gezeigt: 0, angesehen: 0 },
    ...{ token: 'code', email: '' },
  }
  const dabei = { stand: 'dabei', zeigen: true } as const
  /** They were there, and say how it was. */
  async function gewesen(leute: string[], sterne: number) {
    const id = neueId()
    const [gastgeber = '', ...gaeste] = leute
    zustand.experiences.erlebnisse[id] = {
      ...structuredClone(LEER),
      ...{
        titel: 'Kaffee',
        raum: 'kochen',
        plaetze: 2,
        gastgeber,
        treffpunktBetrieb: 'cafe',
        start: jetzt() - 60_000,
        ende: jetzt() - 1,
      },
      leute: Object.fromEntries(gaeste.map((wer) => [wer, dabei])),
    }
    for (const wer of leute) {
      const partner = [{ partner_id: 'cafe', sterne }]
      await als(wer)('POST', `/me/erlebnisse/${id}/bewertung`, { sterne, text: '', partner })
    }
  }
  const stand = async () => (await als()('GET', '/partner/cafe')).daten.bewertung

  for (let i = 0; i < 5; i++) await gewesen(['tim'], 1)
  expect(await stand()).toEqual({ sterne: '5.0', anzahl: 2 })
  for (let i = 0; i < 5; i++) await gewesen(['tim', 'anna'], 1)
  expect(await stand()).toEqual({ sterne: '3.0', anzahl: 4 })
  // A visit counts with the same voice.
  const { id } = (await als('tim')('POST', '/me/checkin/code', {})).daten
  await als('tim')('POST', `/me/partner-checkins/${id}/bewertung`, { sterne: 5, text: '' })
  expect(await stand()).toEqual({ sterne: '4.0', anzahl: 4 })
})
