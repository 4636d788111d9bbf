import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useZeigen } from '@/shell/kit/seite/Rollraum'
import { ABSTAND } from '@/shell/masse'
import { alsDatum, tag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { MeinErlebnis } from '../erlebnisseBeim'
import { Nachrichtfeld } from '../slot/Nachrichtfeld'
import { Personen } from '../slot/Personen'
import { Tage } from '../slot/Tage'
import { ZuErlebnis } from '../slot/ZuErlebnis'
import { terminBeimErlebnis, uhrzeit } from '../termin'
import type { Partner } from '../typen'
import { useWunsch } from '../useWunsch'

interface Props {
  /** For whom it is asked from the start. */
  fuer?: MeinErlebnis
  partner: Partner
  erlebnisse: readonly MeinErlebnis[]
  /** So many bookings and requests the member has taken back. */
  beendet: number
  onGesendet: () => Promise<unknown>
}

const TAGE = 14

/** Today and the days after it on this device's calendar; of an experience those that are still to come. */
const naechsteTage = (fuer?: MeinErlebnis): string[] => {
  const von = new Date(Math.max(Date.now(), alsDatum(fuer?.start)?.getTime() ?? 0))
  const tage = Array.from({ length: TAGE }, (_, i) =>
    // At noon: no change of clocks moves that into another day.
    tag(new Date(von.getFullYear(), von.getMonth(), von.getDate() + i, 12)),
  )
  const bis = tag(alsDatum(fuer?.ende))
  return bis ? tage.filter((einer, i) => !i || einer <= bis) : tage
}

/** Asks for a table or a place for many. It opens by its button, and stays open. */
export function Gruppenanfrage({ fuer, partner, erlebnisse, beendet, onGesendet }: Props) {
  const [offen, setOffen] = useState(fuer !== undefined)
  const [gesendet, setGesendet] = useState(false)
  const [tage] = useState(() => naechsteTage(fuer))
  const [datum, setDatum] = useState(tage[0])
  const [zeit, setZeit] = useState('')
  const [personen, setPersonen] = useState(fuer?.belegt ?? 2)
  const [nachricht, setNachricht] = useState('')
  const [erlebnis, setErlebnis] = useState(fuer?.id ?? '')
  const { tu, laeuft, fehler, setFehler } = useTun()
  // The others come on the day of their experience, so this is for none on another.
  const moegliche = erlebnisse.filter((eines) =>
    terminBeimErlebnis({ datum: datum ?? '', zeit: uhrzeit(zeit) }, eines),
  )
  const dazu = moegliche.some(({ id }) => id === erlebnis) ? erlebnis : ''
  const wuenschen = useWunsch(beendet)
  const formular = useRef<ViewInstance>(null)
  const zeigen = useZeigen()
  const gefragt = fuer !== undefined
  // Who comes from their event's page has tapped this there, and the business has much else to show.
  useEffect(() => {
    if (gefragt) zeigen(formular.current)
  }, [gefragt, zeigen])

  const oeffnen = () => {
    setOffen(true)
    setGesendet(false)
  }

  const senden = () => {
    const um = uhrzeit(zeit)
    if (um === undefined) {
      return setFehler(t('abu.uhrzeit', 'Diese Uhrzeit gibt es nicht. Schreib sie zum Beispiel so: 19:00'))
    }
    return tu(async () => {
      const body = { datum, zeit: um, personen, nachricht, leistung_id: null, erlebnis_id: dazu || null }
      await wuenschen(
        pfad`/partner/${partner.id}/anfrage`,
        body,
        (v) => v.eigene && v.partner_id === partner.id && 'datum' in v && v.datum === datum,
      )
      setGesendet(true)
      setNachricht('')
      await onGesendet()
    })
  }

  const knopf = <Knopf leise icon="people" titel={titel()} onPress={oeffnen} />
  if (!offen) return knopf
  return (
    <View ref={formular} style={stil.formular}>
      {gesendet ? knopf : null}
      <Karte titel={titel()} icon="people">
        <Schrift art="neben" farbe="nebel">
          {t(
            'partnerkarte.anfrage_text',
            'Preise auf Anfrage. Der Betrieb sieht deinen Vornamen und deine Nachricht — nie deine E-Mail oder Telefonnummer. Die Antwort bekommst du in VELUN und per E-Mail.',
          )}
        </Schrift>
        <Tage tage={tage} wahl={datum} setWahl={setDatum} />
        <Personen wert={personen} setzen={setPersonen} />
        <Eingabe
          maxLength={5}
          aria-label={t('partnerkarte.zeit', 'Zeit (freiwillig)')}
          placeholder={`${t('partnerkarte.zeit', 'Zeit (freiwillig)')} 19:00`}
          value={zeit}
          onChangeText={setZeit}
        />
        <Nachrichtfeld wert={nachricht} setzen={setNachricht} />
        <ZuErlebnis erlebnisse={moegliche} wert={dazu} setzen={setErlebnis} />
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        {gesendet ? (
          <Hinweis
            art="ok"
            text={t('partnerkarte.gesendet', 'Gesendet! Der Betrieb wurde per E-Mail informiert.')}
          />
        ) : (
          <Knopf titel={t('partnerkarte.senden', 'Anfrage senden')} laedt={laeuft} onPress={senden} />
        )}
      </Karte>
    </View>
  )
}

const titel = () => t('partnerkarte.anfrage_titel', 'Gruppe anfragen')

const stil = StyleSheet.create({ formular: { gap: ABSTAND.l } })
