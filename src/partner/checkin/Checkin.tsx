import { useNavigation } from 'expo-router'
import { useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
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

/** The camera sees a code for as long as it is held there: what has just come to nothing is not tried again at once. */
const RUHE_MS = 5000

interface Parameter {
  token?: string
  erlebnis?: string
}

/** Checks in at a business by its code, and shows the voucher that comes of it. */
export function CheckinSeite() {
  const { token: ausLink = '', erlebnis } = useParameter<Parameter>()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  const [link, setLink] = useState(ausLink)
  const [token, setToken] = useState(() => tokenAusQr(ausLink))
  const [checkin, setCheckin] = useState<PartnerCheckin>()
  const [wo, setWo] = useState('')
  const gelesen = useRef({ text: '', wann: 0 })
  const { tu, laeuft, fehler, setFehler } = useTun()
  const { daten: meine, neuLaden } = useDaten<Gutscheine>('/me/partner-checkins')

  const wochen = meine?.serie_wochen ?? 0

  // The phone's own camera may read another code while this screen is open.
  if (ausLink !== link) {
    setLink(ausLink)
    const neuer = tokenAusQr(ausLink)
    if (neuer) {
      setToken(neuer)
      setCheckin(undefined)
      setWo('')
    }
  }
  /** Then the same link counts again another day. */
  const linkErledigt = () => navigation.setParams({ token: undefined })

  function einlesen(text: string) {
    const neuer = tokenAusQr(text)
    setFehler(neuer ? '' : t('abu.kein_code', 'Das ist kein VELUN-Check-in-QR.'))
    setToken(neuer)
  }

  function gesehen(text: string) {
    const { text: letzter, wann } = gelesen.current
    if (text === letzter && Date.now() - wann < RUHE_MS) return
    gelesen.current = { text, wann: Date.now() }
    einlesen(text)
  }

  function zumAnfang(grund = '') {
    gelesen.current.wann = Date.now()
    setFehler(grund)
    setToken(undefined)
    setCheckin(undefined)
    setWo('')
    linkErledigt()
  }

  const eingecheckt = (neuer: PartnerCheckin) => {
    setCheckin(neuer)
    linkErledigt()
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
          {checkin.schon ? (
            <Hinweis text={t('partnerportal.ci_schon', 'Du bist heute schon hier eingecheckt.')} />
          ) : null}
          <Gutschein key={checkin.id} c={checkin} />
          <NachDemCheckin c={checkin} />
          {checkin.raum_frage ? <RaumFrage f={checkin.raum_frage} /> : null}
          {wochen > 1 ? (
            <Schrift staerke={700}>
              {t('partnerportal.ci_serie', 'Treff-Serie: {n} Wochen', { n: wochen })}
            </Schrift>
          ) : null}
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
        <Anfang
          gutscheine={meine}
          laeuft={laeuft}
          onText={einlesen}
          onGesehen={gesehen}
          onOeffnen={oeffnen}
        />
      )}
    </Seite>
  )
}
