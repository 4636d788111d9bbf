import { useCallback, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FingerabdruckKarte } from '@/auth/schluessel/FingerabdruckKarte'
import { PushKarte } from '@/mitteilungen/einstellungen/PushKarte'
import { PimoLernen } from '@/pimo/lernen/PimoLernen'
import { useFokus } from '@/platform/useFokus'
import { BetriebVerbinden } from '@/promoter/betrieb/BetriebVerbinden'
import { EinladerNachtrag } from '@/promoter/EinladerNachtrag'
import { RolleKarte } from '@/promoter/rolle/RolleKarte'
import { abmeldenFragen } from '@/shell/ausgang/abmeldenFragen'
import { abfragen } from '@/shell/daten/abfragen'
import { useDaten } from '@/shell/daten/useDaten'
import { EinfachSchalter } from '@/shell/einfach/EinfachSchalter'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Einwilligungen } from '../typen'
import { Benutzername } from './benutzername/Benutzername'
import { ChatKarte } from './ChatKarte'
import { DatenKarte } from './daten/DatenKarte'
import { LoeschungHinweis } from './daten/LoeschungHinweis'
import { ErscheinungKarte } from './ErscheinungKarte'
import { EinwilligungenKarte } from './einwilligungen/EinwilligungenKarte'
import { FreundeKarte } from './FreundeKarte'
import { GeschlechtKarte } from './GeschlechtKarte'
import { GeraeteKarte } from './geraete/GeraeteKarte'
import { VerknuepfteZeile } from './geraete/VerknuepfteZeile'
import { IchInfo } from './ichInfo/IchInfo'
import { Kontofuss } from './Kontofuss'
import { KontoWechsel } from './konten/KontoWechsel'
import { KontoseiteCtx } from './kontoseite'
import { kontoZeile } from './kontoZeile'
import { PasswortKarte } from './PasswortKarte'
import { PaarKarte } from './paar/PaarKarte'
import { SprachKarte } from './SprachKarte'
import { SucheKarte } from './SucheKarte'
import { SichernKarte } from './zugang/SichernKarte'
import { TelefonKarte } from './zugang/TelefonKarte'

/** All that a member decides about the account, card by card. */
export function Konto() {
  const { me, laden } = useKonto()
  const einwilligungen = useDaten<Einwilligungen>('/me/consents')
  const [fehler, melden] = useState('')

  const kontoNeuLaden = useCallback(async () => {
    // Before the loads: what another card reports meanwhile must stay.
    melden('')
    // Every card has its own record, and screens below may show what has changed.
    await Promise.all([laden(), abfragen.refetchQueries({ type: 'active' })])
  }, [laden])
  const seite = useMemo(() => ({ melden, kontoNeuLaden }), [kontoNeuLaden])

  useFokus(
    useCallback(() => {
      laden()
    }, [laden]),
  )

  return (
    <KontoseiteCtx value={seite}>
      <Seite
        titel={t('konto.titel', 'Mein Konto')}
        unter={me ? kontoZeile(me) : t('app.laedt', 'Lädt …')}
        rechts={<AbmeldeKnopf />}
        zurueck="/"
        fehler={fehler}
        daten={{ daten: me ?? undefined, fehler: einwilligungen.fehler, neuLaden: kontoNeuLaden }}
        umrisse="karten"
        style={stil.karten}
      >
        {(me) => (
          <>
            {me.nur_promoter ? null : <EinfachSchalter />}
            {me.warnung ? (
              <Hinweis art="warn" text={t('app.hinweis_team', 'Hinweis vom VELUN-Team: ') + me.warnung} />
            ) : null}
            {me.deletion_at ? <LoeschungHinweis am={me.deletion_at} /> : null}
            <FingerabdruckKarte melden={melden} />
            <VerknuepfteZeile />
            <PushKarte />
            <EinladerNachtrag />
            <RolleKarte />
            <IchInfo />
            <Benutzername />
            <KontoWechsel />
            {me.nur_chat ? null : <BetriebVerbinden />}
            <ChatKarte />
            {me.nur_promoter ? null : <PimoLernen />}
            <FreundeKarte />
            {me.nur_chat ? null : <PasswortKarte />}
            <ErscheinungKarte />
            <SprachKarte />
            <PaarKarte />
            {/* Else they would become a customer by it, unasked. */}
            {me.nur_promoter ? null : <SucheKarte me={me} />}
            <SichernKarte me={me} />
            <GeschlechtKarte />
            <TelefonKarte />
            {einwilligungen.laedt || einwilligungen.daten ? (
              <EinwilligungenKarte stand={einwilligungen.daten} />
            ) : null}
            <DatenKarte me={me} />
            <GeraeteKarte />
            <Kontofuss />
          </>
        )}
      </Seite>
    </KontoseiteCtx>
  )
}

function AbmeldeKnopf() {
  const abmelden = useAbmelden(abmeldenFragen)
  return (
    <Tippflaeche role="button" onPress={abmelden} style={stil.abmelden}>
      <Icon name="log-out-outline" size={22} color={F.milch} />
      <Schrift art="leiste" farbe="nebel">
        {t('konto.logout', 'Abmelden')}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  karten: { gap: ABSTAND.s },
  abmelden: { alignItems: 'center', justifyContent: 'center', minWidth: 56, minHeight: 44 },
})
