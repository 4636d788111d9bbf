import { useState } from 'react'
import { PartnerKarte } from '@/map/partner/PartnerKarte'
import { webseiteZeigen } from '@/platform/app/webseite'
import { webadresse } from '@/shell/daten/adresse'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { NurPromoter } from '../NurPromoter'
import type { PartnerPipeline, PartnerWerbung } from './typen'
import { WerbenKnopf } from './WerbenKnopf'
import { listenstand, partnerzahl } from './zahlen'

/** All that a promoter wins businesses with. */
export function PartnerGewinnen() {
  const werbung = useDaten<PartnerWerbung>('/promoter/partner-gewinnen')
  const { tu, fehler } = useTun()
  const [zieht, setZieht] = useState(false)
  const portal = (seite: string) => tu(() => portalOeffnen(seite, true))
  const titel = t('pg.nav', 'Partner gewinnen')
  if (werbung.status === 403) return <NurPromoter titel={titel} grund={werbung.fehler} />
  return (
    <Seite titel={titel} fehler={fehler || werbung.fehler} haelt={zieht}>
      {werbung.daten ? (
        <>
          <Karte titel={t('pg.wz_knopf', 'Betrieb melden')} icon="add-circle-outline">
            <Schrift art="neben" farbe="nebel">
              {t(
                'pg.einfach_kurz',
                'Ein Betrieb hat Ja gesagt? Melde ihn hier — in 3 Schritten, direkt am Handy.',
              )}
            </Schrift>
            <Knopf
              titel={`🏪 ${t('pg.wz_knopf', 'Betrieb melden')}`}
              onPress={() => portal('/promoter#betrieb-melden')}
            />
          </Karte>
          <Linkkarte werbung={werbung.daten} />
          {werbung.daten.seite_offen ? <Seitenkarte {...werbung.daten} oeffnen={tu} /> : null}
          <Karte titel={t('pg.karte', 'Wo es schon Partner gibt')} icon="map-outline">
            <Schrift art="neben" farbe="nebel">
              {t(
                'pg.karte_t',
                'Jede Nadel ist ein VELUN-Partner. Wo noch keine steht, ist Platz für deinen nächsten Betrieb.',
              )}
            </Schrift>
            <PartnerKarte hoehe={300} onGeste={setZieht} />
          </Karte>
        </>
      ) : null}
      <Listenkarte portal={portal} />
      <Knopf
        klein
        leise
        icon="open-outline"
        titel={t('pg.mehr', 'Sparten, Gesprächshilfe und Infoblatt im Portal')}
        onPress={() => portalOeffnen('/promoter#partner-gewinnen')}
      />
    </Seite>
  )
}

const Linkkarte = ({ werbung }: { werbung: PartnerWerbung }) => (
  <Karte titel={t('pg.link', 'Dein Partner-Link')} icon="storefront-outline">
    <Schrift selectable staerke={700}>
      {werbung.link}
    </Schrift>
    <Schrift art="neben" farbe="nebel">
      {partnerzahl(werbung)}
    </Schrift>
    <WerbenKnopf
      leise
      titel={t('pg.app_teilen', 'Partner-Link teilen')}
      text={async () => werbung.teilen_text}
    />
  </Karte>
)

interface Seitenwege extends Pick<PartnerWerbung, 'seite' | 'portal_info'> {
  oeffnen: (was: () => Promise<void>) => void
}

const Seitenkarte = ({ seite, portal_info, oeffnen }: Seitenwege) => (
  <Karte titel={t('pg.seite_knopf', 'Partner-Seite ansehen')} icon="globe-outline">
    <Schrift art="neben" farbe="nebel">
      {t(
        'pg.seite_hinweis',
        'So sieht der Betrieb VELUN. Zum Weitergeben nimm immer deinen Partner-Link — nur so wird der Betrieb dir zugeordnet.',
      )}
    </Schrift>
    <Knopf
      klein
      leise
      icon="open-outline"
      titel={t('pg.seite_knopf', 'Partner-Seite ansehen')}
      onPress={() => oeffnen(() => webseiteZeigen(webadresse(seite)))}
    />
    <Knopf
      klein
      leise
      icon="open-outline"
      titel={t('pg.portal_knopf', 'Was Betriebe im Partner-Portal können')}
      onPress={() => oeffnen(() => webseiteZeigen(webadresse(portal_info)))}
    />
  </Karte>
)

/** The promoter's own list, which lies on the website. */
function Listenkarte({ portal }: { portal: (seite: string) => void }) {
  const { daten } = useDaten<PartnerPipeline>('/promoter/partner-gewinnen/pipeline')
  return (
    <Karte titel={t('pg.pipe_titel', 'Meine Partner')} icon="people-outline">
      {daten ? <Schrift>{listenstand(daten)}</Schrift> : null}
      {daten?.faellig ? (
        <Schrift staerke={700} farbe="korall">
          {t('pg.faellig', '{n} Erinnerungen fällig', { n: daten.faellig })}
        </Schrift>
      ) : null}
      <Knopf
        klein
        leise
        icon="open-outline"
        titel={t('pg.app_portal', 'Meine Partner im Partner-Portal öffnen')}
        onPress={() => portal('/partner-portal#v-pipeline')}
      />
      <Knopf
        klein
        leise
        icon="add"
        titel={t('pg.erfassen', 'Partner erfassen')}
        onPress={() => portal('/partner-portal#v-erfassen')}
      />
    </Karte>
  )
}
