import { router } from 'expo-router'
import { EinrichtungKarte, useEinrichtung } from '@/pimo/einrichtung/EinrichtungKarte'
import { IchInfo } from '@/profile/konto/ichInfo/IchInfo'
import { PromoterKontoBand } from '@/profile/konto/konten/PromoterKontoBand'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Titel } from '@/shell/kit/seite/Titel'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { RolleKarte } from '../rolle/RolleKarte'
import { useRolle } from '../rolle/useRolle'
import { MeinLink } from './MeinLink'
import { Portalkarten } from './Portalkarten'
import { StartseiteTeilen } from './StartseiteTeilen'
import { Wettbewerb } from './Wettbewerb'

interface Props {
  /** "kunde" for who was sent here from what is for customers. */
  hinweis?: string
}

/** All that a promoter works with. Each account begins anew. */
export function PromoterBereich({ hinweis }: Props) {
  const { me } = useKonto()
  return <Bereich key={me?.id} hinweis={hinweis} />
}

function Bereich({ hinweis }: Props) {
  const { me } = useKonto()
  const einrichtung = useEinrichtung()
  const { daten: rolle } = useRolle()
  const abmelden = useAbmelden(verlustFragen)
  return (
    <>
      <Titel text={t('app.pr_bereich', 'Dein Promoter-Bereich')} unter={me?.display_name} />
      <PromoterKontoBand onFirmaWirdPromoter={() => portalOeffnen('/promoter#antrag')} />
      {/* Its steps are those of a full profile. */}
      {me?.nur_chat ? null : <EinrichtungKarte einrichtung={einrichtung} />}
      <Wettbewerb />
      <MeinLink />
      {hinweis === 'kunde' ? (
        <Hinweis
          art="warn"
          text={t(
            'rolle.hinweis_kunde',
            'Entdecken, Räume, Chats und PIMO sind für Kunden. Du bist als Promoter dabei — wenn du magst, wirst du mit einem Tipp auch Kunde.',
          )}
        />
      ) : null}
      <RolleKarte offen={rolle?.schritte.includes('promoter_werden')} />
      {me?.nur_promoter ? <IchInfo /> : null}
      {rolle?.selfie_noetig ? (
        <Karte titel={t('app.pr_schritt1', '1. Foto und Selfie')} icon="camera-outline">
          <Schrift art="neben" farbe="nebel">
            {t(
              'app.pr_schritt1_t',
              'Nur zur Verifizierung — das Selfie wird danach sofort gelöscht. Ohne diesen Schritt kann dein Antrag nicht freigegeben werden.',
            )}
          </Schrift>
          <Knopf
            klein
            titel={t('app.pr_verif', 'Jetzt verifizieren')}
            onPress={() => portalOeffnen('/start')}
          />
        </Karte>
      ) : null}
      <StartseiteTeilen />
      <Portalkarten />
      {me?.nur_promoter ? (
        <>
          <Knopf
            klein
            leise
            icon="settings-outline"
            titel={t('konto.titel', 'Mein Konto')}
            onPress={() => router.push('/konto')}
          />
          <Knopf
            klein
            leise
            icon="log-out-outline"
            titel={t('konto.logout', 'Abmelden')}
            onPress={abmelden}
          />
        </>
      ) : null}
    </>
  )
}
