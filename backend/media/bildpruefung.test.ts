import { app } from '../app/app'
import { probe } from '../probe'
import { jetzt } from '../uhr'

test.each([
  ['ja', 'approved', 200],
  ['nein', 'rejected', 404],
])(
  'a video that the review has held waits for a person, and after a %s it is %s',
  async (antwort, stand, bild) => {
    const { als, lager, zustand } = probe()
    await als('lea')('GET', '/me')
    await lager.dateien.schreiben('still', Buffer.from([1]))
    zustand.kurzvideos.videos.v = {
      ...{ von: 'lea', at: jetzt(), text: '', oeffentlich: true, dateien: { still: 'still' } },
      ...{ herzen: {}, ausgeblendet: {}, kommentare: [] },
    }
    const rufen = (weg: string, method = 'GET') =>
      app(lager).request(weg, { method, headers: { Origin: 'http://localhost', Host: 'localhost' } })
    const weg = `/dev/kurzvideos/v/${antwort}`
    expect(await (await rufen('/dev')).text()).toContain(weg)
    expect((await rufen('/dev/kurzvideos/v')).status).toBe(200)
    expect((await rufen(weg, 'POST')).status).toBe(302)
    expect(zustand.kurzvideos.videos.v.stand).toBe(stand)
    expect(await (await rufen('/dev')).text()).not.toContain(weg)
    expect((await rufen('/dev/kurzvideos/v')).status).toBe(bild)
  },
)
