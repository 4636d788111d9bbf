import { api } from '@/shell/daten/api'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { PartnerWerbung } from './typen'
import { WerbenKnopf } from './WerbenKnopf'

/** The way from the promoters' area to the businesses. */
export function GewinnenKarte() {
  const gehen = useGehen()
  return (
    <Faltkarte name="gewinnen" titel={t('pg.nav', 'Partner gewinnen')} icon="storefront-outline">
      <Schrift art="neben" farbe="nebel">
        {t(
          'pg.app_text',
          'Restaurants, Erlebnisse, Wellness: Betriebe als VELUN-Partner gewinnen — dein Link, deine Liste.',
        )}
      </Schrift>
      <Knopf
        klein
        titel={`🏪 ${t('pg.wz_knopf', 'Betrieb melden')}`}
        onPress={() => portalOeffnen('/promoter#betrieb-melden', true)}
      />
      <WerbenKnopf
        leise
        titel={t('pg.werben', 'Partner werben')}
        text={async () => (await api<PartnerWerbung>('/promoter/partner-gewinnen')).teilen_text}
      />
      <Knopf
        klein
        leise
        titel={t('pg.app_knopf', 'Partner gewinnen öffnen')}
        onPress={() => gehen('/partner-gewinnen')}
      />
    </Faltkarte>
  )
}
