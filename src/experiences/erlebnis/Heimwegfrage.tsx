import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Geladenes, Tun } from './useErlebnis'

interface Props {
  e: Geladenes
  tun: Tun
  laeuft: boolean
}

/** What the notice after a meeting asks. */
export const Heimwegfrage = ({ e, tun, laeuft }: Props) => (
  <Karte titel={t('ewz.gut_angekommen', 'Gut angekommen?')} icon="shield-checkmark">
    {e.sicher?.vertrauensperson ? (
      <Schrift>
        {e.alarmiert
          ? t('ewz.mail_ging', 'Deine Vertrauensperson hat eine Mail bekommen. Melde dich bei ihr.')
          : t('ewz.sonst_mail', 'Ohne deine Bestätigung bekommt deine Vertrauensperson eine Mail.')}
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
