import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import type { Gutscheine, PartnerCheckin } from '../typen'
import { Anfang } from './Anfang'
import { Bewerten } from './Bewerten'
import { Gutschein } from './Gutschein'
import { NachDemCheckin } from './NachDemCheckin'
import { RaumFrage } from './RaumFrage'
import { tokenAusQr } from './tokenAusQr'
import { VorOrt } from './VorOrt'

/** Checks in at a business by its code, and shows the voucher that comes of it. */
export function CheckinSeite() {
  const { token: ausLink = '', erlebnis } = useParameter<{ token: string; erlebnis: string }>()
  const [token, setToken] = useState(() => tokenAusQr(ausLink))
  const [checkin, setCheckin] = useState<PartnerCheckin>()
  const [wo, setWo] = useState('')
  const { tu, laeuft, fehler, setFehler } = useTun()
  const { daten: meine, neuLaden } = useDaten<Gutscheine>('/me/partner-checkins')

  function einlesen(text: string) {
    const neuer = tokenAusQr(text)
    setFehler(neuer ? '' : t('abu.kein_code', 'Das ist kein VELUN-Check-in-QR.'))
    setToken(neuer)
  }

  function zumAnfang(grund = '') {
    setFehler(grund)
    setToken(undefined)
    setCheckin(undefined)
    setWo('')
  }

  const eingecheckt = (neuer: PartnerCheckin) => {
    setCheckin(neuer)
    neuLaden()
  }

  const oeffnen = (id: string) =>
    tu(async () => setCheckin(await api<PartnerCheckin>(pfad`/me/partner-checkins/${id}/gutschein`)))

  return (
    <Seite
      titel={t('app.ci_titel', 'Partner-Check-in')}
      unter={checkin ? `${checkin.partner} · ${checkin.ort}` : wo || undefined}
      zurueck="/(tabs)/profil"
      fehler={fehler}
    >
      {checkin ? (
        <>
          <Gutschein key={checkin.id} c={checkin} />
          <NachDemCheckin c={checkin} wochen={meine?.serie_wochen} />
          {checkin.raum_frage ? <RaumFrage f={checkin.raum_frage} /> : null}
          <Bewerten c={checkin} onFehler={setFehler} />
          <Knopf leise titel={t('abu.gutscheine', 'Meine Gutscheine')} onPress={() => zumAnfang()} />
        </>
      ) : token ? (
        <VorOrt
          key={token}
          token={token}
          erlebnis={erlebnis}
          onWo={setWo}
          onFehler={setFehler}
          onUnbekannt={zumAnfang}
          onDa={eingecheckt}
        />
      ) : (
        <Anfang gutscheine={meine} laeuft={laeuft} onText={einlesen} onOeffnen={oeffnen} />
      )}
    </Seite>
  )
}
