import type { Teil } from '../Teil'
import { modul } from '../umgebung'

const PAKET = 'ch.velun.app'

const appLinks = modul()

/** Android asks here whether this website's links may open the app, and which signature the app must bear. */
appLinks.get('/.well-known/assetlinks.json', (c) => {
  const schluessel = process.env.APP_ZERTIFIKAT?.split(',') ?? []
  if (!schluessel.length) return c.notFound()
  return c.json([
    {
      relation: ['delegate_permission/common.handle_all_urls'],
      target: { namespace: 'android_app', package_name: PAKET, sha256_cert_fingerprints: schluessel },
    },
  ])
})

export const website: Teil = { routen: [appLinks] }
