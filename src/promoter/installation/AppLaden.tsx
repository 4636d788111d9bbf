import { webseiteOeffnen } from '@/platform/app/webseite'
import { INSTALLIERBAR } from '@/platform/installation'
import { PLAY_STORE } from '@/shell/daten/einstellungen'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { tippgeberLesen } from '../tippgeber'
import { storeLink } from './fund'

/** From a phone's browser to the store, together with the invitation that led here. */
export const AppLaden = () =>
  PLAY_STORE && INSTALLIERBAR ? (
    <Textknopf
      mittig
      titel={t('web.app', 'App laden')}
      onPress={async () => webseiteOeffnen(storeLink(PLAY_STORE, await tippgeberLesen()))}
    />
  ) : null
