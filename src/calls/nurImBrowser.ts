import { WEBSITE } from '@/shell/daten/einstellungen'
import { t } from '@/shell/texte'

const ort = () => WEBSITE.replace(/^https?:\/\//, '')

/** What stands in place of a call in a build that can't make any. */
export const nurImBrowser = (): string =>
  t(
    'wa.app_update_anrufen',
    'Anrufen geht in dieser App-Version nicht — auf {ort} im Browser schon: gratis, direkt von Gerät zu Gerät.',
    { ort: ort() },
  )

/** The same where somebody calls. */
export const annehmenNurImBrowser = (): string =>
  t('wa.app_update', 'Anrufe annehmen geht in dieser App-Version nicht — auf {ort} im Browser schon.', {
    ort: ort(),
  })
