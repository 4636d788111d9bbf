import { StyleSheet, View } from 'react-native'
import { useTipp } from '@/shell/einfach/einfach'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Ort } from '../typen'
import { useOrte } from './useOrte'

interface Props {
  label: string
  platzhalter: string
  text: string
  /** The text is the name of a place already chosen. */
  gewaehlt: boolean
  onText: (text: string) => void
  onOrt: (ort: Ort) => void
}

/** A place by its name, with what it could mean below. */
export function Ortfeld({ label, platzhalter, text, gewaehlt, onText, onOrt }: Props) {
  const orte = useOrte(gewaehlt ? '' : text)
  const minHeight = useTipp()
  return (
    <View>
      <Eingabe
        label={label}
        placeholder={platzhalter}
        autoCorrect={false}
        value={text}
        onChangeText={onText}
      />
      <Platz>
        {orte.length ? (
          <View style={[stil.liste, { borderColor: F.linie }]}>
            {orte.map((ort) => (
              <Tippflaeche
                key={`${ort.name} ${ort.lat} ${ort.lon}`}
                role="button"
                onPress={() => onOrt(ort)}
                style={({ pressed }) => [
                  stil.ort,
                  { minHeight },
                  pressed && { backgroundColor: F.pflaumeHell },
                ]}
              >
                <Schrift>{ort.anzeige || ort.name}</Schrift>
              </Tippflaeche>
            ))}
            <Schrift art="klein" farbe="nebel" style={stil.quelle}>
              {t('ort.quelle', 'Ortsdaten: GeoNames, CC BY 4.0')}
            </Schrift>
          </View>
        ) : null}
      </Platz>
    </View>
  )
}

const stil = StyleSheet.create({
  liste: { marginTop: ABSTAND.s, borderWidth: 1, borderRadius: R.mittel, overflow: 'hidden' },
  quelle: { paddingHorizontal: ABSTAND.l, paddingVertical: ABSTAND.s },
  ort: { justifyContent: 'center', paddingHorizontal: ABSTAND.l },
})
