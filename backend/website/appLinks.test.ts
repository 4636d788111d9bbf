import { probe } from '../probe'

test('a phone learns whose app may open the website’s links, once the key is set', async () => {
  const fragen = () => probe().als()('GET', '/.well-known/assetlinks.json')
  expect((await fragen()).status).toBe(404)
  process.env.APP_ZERTIFIKAT = 'AB:01,CD:02'
  const { daten } = await fragen()
  delete process.env.APP_ZERTIFIKAT
  expect(daten[0].target).toEqual({
    namespace: 'android_app',
    package_name: 'ch.velun.app',
    sha256_cert_fingerprints: ['AB:01', 'CD:02'],
  })
})
