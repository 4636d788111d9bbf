import { IM_BROWSER } from '@/platform/geraet/imBrowser'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { t } from '@/shell/texte'

const ort = () => WEBSITE.replace(/^https?:\/\//, '')

/** What stands in place of a call where none can be made: in such a build, or in a browser that can't. */
export const nurImBrowser = (): string =>
  IM_BROWSER
    ? t('wa.browser_anrufen', 'Dieser Browser kann nicht anrufen.')
    : t(
        'wa.app_update_anrufen',
        'Anrufen geht in dieser App-Version nicht — auf {ort} im Browser schon: gratis, direkt von Gerät zu Gerät.',
        { ort: ort() },
      )

/** The same where somebody calls. */
export const annehmenNurImBrowser = (): string =>
  IM_BROWSER
    ? t('wa.browser_annehmen', 'Dieser Browser kann keine Anrufe annehmen.')
    : t('wa.app_update', 'Anrufe annehmen geht in dieser App-Version nicht — auf {ort} im Browser schon.', {
        ort: ort(),
      })
