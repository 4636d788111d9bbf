import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Erlebnis } from '../typen'
import type { Tun } from './useErlebnis'

interface Props {
  e: Erlebnis
  tun: Tun
  laeuft: boolean
}

/** What the notice after a meeting asks. */
export const Heimwegfrage = ({ e, tun, laeuft }: Props) => (
  <Karte titel={t('ewz.gut_angekommen', 'Gut angekommen?')} icon="shield-checkmark">
    {e.sicher?.vertrauensperson ? (
      <Schrift>
        {t('ewz.sonst_mail', 'Ohne deine Bestätigung bekommt deine Vertrauensperson eine Mail.')}
      </Schrift>
    ) : null}
    <Knopf
      titel={`✅ ${t('ewz.angekommen', 'Ich bin gut angekommen')}`}
      laedt={laeuft}
      onPress={() =>
        void tun('angekommen', undefined, () => t('ewz.bestaetigt', 'Bestätigt — gut angekommen.'))
      }
    />
  </Karte>
)
