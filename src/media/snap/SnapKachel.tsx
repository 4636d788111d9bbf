import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { schonGesehen, useGesehen } from '../medium/gesehen'
import type { MediumProps } from '../medium/MediumAnsicht'
import { Oeffner } from '../medium/Oeffner'
import type { Medium } from '../typen'
import { kachel } from './kachel'

const SnapVollbild = nachgeladen(async () => (await import('./SnapVollbild')).SnapVollbild)

/** The second of two taps that close a snap may fall on its tile, and is not meant for the day's second look. */
const RUHE_MS = 500

/** A snap in the talk: never its picture, only how it stands and what can be done. */
export function SnapKachel({ md, onNeu, onFehler, onLongPress, antworten }: MediumProps) {
  const { id, art, von_mir, screenshot, loeschbar } = md
  const [offen, setOffen] = useState<Medium>()
  const geschlossen = useRef(0)
  const { tu, laeuft } = useTun(onFehler)
  const farben = useBlase(von_mir)
  // The back end may not know yet that this device has shown it.
  const gesehen = useGesehen(md) && !von_mir
  const { text, voll, tippen } = kachel(
    gesehen ? { ...md, sichtbar: false, nochmal: false, geoeffnet: true } : md,
  )
  const farbe = von_mir ? farben.zeichen : art === 'video' ? F.violett : F.korall

  const nochmals = () =>
    api(pfad`/me/snaps/${id}/nochmal`, 'POST').catch((fehler) => {
      // Another snap may have had today's second look.
      onNeu(md)
      throw fehler
    })
  const oeffnen = () =>
    tu(async () => {
      if (Date.now() - geschlossen.current < RUHE_MS || (await schonGesehen(md))) return
      if (tippen === 'nochmal') await nochmals()
      // As it is now: what the talk knows of it changes while it shows.
      setOffen(md)
    })
  const zurueckholen = () => tu(() => api(pfad`/me/snaps/${id}/loeschen`, 'POST').finally(() => onNeu(md)))

  return (
    <View style={stil.spalte}>
      <Oeffner onOeffnen={tippen && oeffnen} onLongPress={onLongPress} style={stil.zeile}>
        <View
          style={[
            stil.zeichen,
            { borderColor: voll || von_mir ? farbe : F.nebel },
            voll && { backgroundColor: farbe },
          ]}
        />
        <Schrift
          art="neben"
          staerke={tippen ? 700 : 400}
          farbe={tippen ? farben.schrift : farben.neben}
          style={stil.text}
        >
          {text}
        </Schrift>
      </Oeffner>
      {tippen && md.unscharf_grund === 'nackt' ? (
        <Schrift art="klein" farbe={farben.neben}>
          {t('cm.unscharf_nackt', 'Kann nackte Haut zeigen.')}
        </Schrift>
      ) : null}
      {von_mir && screenshot ? (
        <Schrift art="klein" farbe={farben.schrift}>
          📸 {t('snap.screenshot', 'Screenshot gemacht')}
        </Schrift>
      ) : null}
      {loeschbar ? (
        <Tippflaeche
          role="button"
          disabled={laeuft}
          onPress={zurueckholen}
          style={[stil.pille, { borderColor: farben.linie }]}
        >
          <Schrift art="klein" staerke={700} farbe={farben.schrift}>
            ↩ {t('snap.zurueckholen', 'Zurückholen')}
          </Schrift>
        </Tippflaeche>
      ) : null}
      {offen ? (
        <SnapVollbild
          md={offen}
          antworten={antworten}
          onZu={() => {
            geschlossen.current = Date.now()
            setOffen(undefined)
            onNeu(md)
          }}
        />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  spalte: { gap: 4, alignItems: 'flex-start' },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  zeichen: { width: 18, height: 18, borderWidth: 3, borderRadius: 5 },
  text: { flexShrink: 1 },
  pille: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: R.pille },
})
