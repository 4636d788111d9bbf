import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { TeilProps } from './Orte'
import type { Anlassleute } from './typen'

/** Everybody in the room, or some of them. */
export function Wer({ raumId, e: { alle, gewaehlte }, aendern, titel }: TeilProps) {
  const { daten, fehler } = useDaten<Anlassleute>(pfad`/me/kunden-raeume/${raumId}/anlass-leute`)
  const umschalten = (wer: string) =>
    aendern({
      gewaehlte: umgeschaltet(gewaehlte, wer),
    })
  return (
    <View style={stil.gruppe}>
      {titel}
      <View role="radiogroup" style={stil.reihe}>
        <Chip
          rolle="radio"
          an={alle}
          text={t('anl.alle', 'Alle im Raum')}
          onPress={() => aendern({ alle: true })}
        />
        <Chip
          rolle="radio"
          an={!alle}
          text={t('anl.einige', 'Ausgewählte')}
          onPress={() => aendern({ alle: false })}
        />
      </View>
      {alle ? null : (
        <View style={stil.reihe}>
          {daten?.leute?.map(({ user_id, name, herkunft }) => (
            <Chip
              key={user_id}
              an={gewaehlte.includes(user_id)}
              text={herkunft === 'freund' ? `${name} · ${t('anl.freund', 'Freund/in')}` : name}
              onPress={() => umschalten(user_id)}
            />
          ))}
        </View>
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </View>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
