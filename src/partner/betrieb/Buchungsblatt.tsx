import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { MeinErlebnis } from '../erlebnisseBeim'
import { gruppeText } from '../preis'
import { grenzen } from '../slot/grenzen'
import { Nachrichtfeld } from '../slot/Nachrichtfeld'
import { Personen } from '../slot/Personen'
import { ZuErlebnis } from '../slot/ZuErlebnis'
import { slotBeimErlebnis } from '../termin'
import type { Partner, PartnerAnfrage, PartnerBuchung, Slot } from '../typen'
import { useWunsch } from '../useWunsch'
import { gebuchtText } from './gebuchtText'

interface Props {
  partner: Partner
  slot?: Slot
  offen: boolean
  gebucht: boolean
  erlebnisse: readonly MeinErlebnis[]
  /** So many bookings and requests the member has taken back. */
  beendet: number
  /** With why it was refused, or nothing. */
  onFertig: (fehler: string) => Promise<unknown>
  onZu: () => void
}

/** For how many, and what the business should know; then that it is booked. */
export function Buchungsblatt({ partner, slot, offen, gebucht, erlebnisse, beendet, onFertig, onZu }: Props) {
  const gehen = useGehen()
  // Not in the form: that closes with a failed try.
  const wuenschen = useWunsch(beendet)
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('partnerkarte.buchen_knopf', 'Buchen')}
      unter={[slot?.start_lokal, slot?.leistung, partner.name].filter(Boolean).join(' · ')}
      onClose={onZu}
    >
      {gebucht ? (
        <Blattrolle contentContainerStyle={stil.inhalt}>
          <Hinweis art="ok" text={gebuchtText()} />
          <Knopf
            leise
            titel={t('abu.titel', 'Meine Buchungen & Anfragen')}
            onPress={() => {
              onZu()
              gehen('/buchungen')
            }}
          />
        </Blattrolle>
      ) : slot ? (
        <Formular
          partner={partner}
          slot={slot}
          erlebnisse={erlebnisse.filter((eines) => slotBeimErlebnis(slot, eines))}
          wuenschen={wuenschen}
          onFertig={onFertig}
        />
      ) : null}
    </Blatt>
  )
}

interface FormularProps extends Pick<Props, 'partner' | 'erlebnisse' | 'onFertig'> {
  slot: Slot
  wuenschen: ReturnType<typeof useWunsch>
}

function Formular({ partner, slot, erlebnisse, wuenschen, onFertig }: FormularProps) {
  const leistung = partner.leistungen.find(({ id }) => id === slot.leistung_id)
  const { min, max, anfang } = grenzen(slot, leistung)
  const [personen, setPersonen] = useState(anfang)
  const [nachricht, setNachricht] = useState('')
  const [erlebnis, setErlebnis] = useState('')
  const { tu, laeuft } = useTun()

  const buchen = () =>
    tu(async () => {
      const body = { personen, nachricht: nachricht.trim(), erlebnis_id: erlebnis || null }
      const weg = pfad`/partner/${partner.id}/slots/${slot.id}/buchen`
      const gleich = (v: PartnerAnfrage | PartnerBuchung) =>
        v.eigene && v.partner_id === partner.id && 'start_lokal' in v && v.start_lokal === slot.start_lokal
      const abgewiesen = await wuenschen(weg, body, gleich).then(
        () => '',
        (grund: Error) => grund.message,
      )
      await onFertig(abgewiesen)
    })

  return (
    <Blattrolle contentContainerStyle={stil.inhalt}>
      <Personen wert={personen} setzen={setPersonen} min={min} max={max} />
      <Schrift art="klein" farbe="nebel">
        {[
          t('partnerkarte.hoechstens', 'Höchstens {n} — so viele Plätze sind frei.', { n: max }),
          leistung && gruppeText(leistung),
        ]
          .filter(Boolean)
          .join(' · ')}
      </Schrift>
      <Nachrichtfeld wert={nachricht} setzen={setNachricht} />
      <ZuErlebnis erlebnisse={erlebnisse} wert={erlebnis} setzen={setErlebnis} />
      <Schrift art="klein" farbe="nebel">
        {t(
          'partnerkarte.buchen_text',
          'Bezahlt wird beim Betrieb — nie in der App. Der Betrieb sieht deinen Vornamen und deine Nachricht.',
        )}
      </Schrift>
      <Knopf titel={t('partnerkarte.buchen_knopf', 'Buchen')} laedt={laeuft} onPress={buchen} />
    </Blattrolle>
  )
}

const stil = StyleSheet.create({ inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s } })
