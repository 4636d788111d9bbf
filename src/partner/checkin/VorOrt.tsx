import { useEffect, useEffectEvent, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { t } from '@/shell/texte'
import type { CheckinInfo, PartnerCheckin } from '../typen'
import { ungefaehr } from './ungefaehr'

interface Props {
  token: string
  erlebnis?: string
  /** Whose code it is, once that is known. */
  onWo: (wo: string) => void
  onFehler: (fehler: string) => void
  /** The code leads nowhere. */
  onUnbekannt: (fehler: string) => void
  onDa: (checkin: PartnerCheckin) => void
}

/** The business whose code was read, and the button to check in there. */
export function VorOrt({ token, erlebnis, onWo, onFehler, onUnbekannt, onDa }: Props) {
  const { daten: info, fehler } = useDaten<CheckinInfo>(pfad`/checkin-info/${token}`)
  const [nameTeilen, setNameTeilen] = useState(false)
  const { tu, laeuft } = useTun(onFehler)

  const gelesen = useEffectEvent(() => {
    if (info) onWo(`${info.name} · ${info.ort}`)
    else if (fehler) onUnbekannt(fehler)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is told once.
  useEffect(gelesen, [info, fehler])

  const einchecken = () =>
    tu(async () => {
      const body = {
        ...(await ungefaehr()),
        ...(erlebnis && { erlebnis_id: erlebnis }),
        name_teilen: nameTeilen,
      }
      onDa(await api<PartnerCheckin>(pfad`/me/checkin/${token}`, 'POST', body))
    })

  if (!info) return <Umrisse art="karten" />
  return (
    <Karte titel={info.name} icon="location">
      <Schrift art="neben" farbe="nebel">
        {info.ort}
      </Schrift>
      {info.vorteil ? <Schrift art="blatt">{info.vorteil}</Schrift> : null}
      <SchalterZeile
        label={t(
          'partnerportal.ci_name_teilen',
          'Meinen Vornamen mit dem Betrieb teilen (sonst sieht er nur die Initiale)',
        )}
        wert={nameTeilen}
        setzen={setNameTeilen}
      />
      <Knopf titel={t('partnerportal.ci_knopf', 'Jetzt einchecken')} laedt={laeuft} onPress={einchecken} />
      <Schrift art="klein" farbe="nebel">
        {t(
          'partnerportal.ci_standort',
          'Wenn du erlaubst, prüfen wir grob, ob du vor Ort bist — gespeichert wird dein Standort nie.',
        )}
      </Schrift>
    </Karte>
  )
}
