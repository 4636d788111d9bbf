import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tastaturHoeren } from '@/platform/tastatur'
import { useSchichtOffen } from '../kit/blatt/offen'
import { ABSTAND } from '../masse'
import { SchirmVorn } from '../wege/SchirmVorn'
import { Blase } from './Blase'
import { Figur } from './Figur'
import { weiter } from './fuehrung'
import { beimTipp, naechster } from './naechster'
import type { WiboSchritt, WiboStand } from './typen'
import { useSprecher } from './useSprecher'

interface Props {
  stand: WiboStand
  /** The one that it is at. */
  schritt: WiboSchritt
  /** Where all screens find it. */
  ort: readonly unknown[]
  /** The targets on this screen. */
  ziele: readonly string[]
  ueber: number
  onPlatz: (hoehe: number) => void
}

/** Pimo in the corner, with what to do now in a bubble above. */
export function Wegweiser({ stand, schritt, ort, ziele, ueber, onPlatz }: Props) {
  const { schritte, ausgeblendet: klein, label } = stand
  const tippt = useTastatur()
  const verdeckt = useSchichtOffen()
  // A screen behind another one has targets too: only the front one leads on.
  const vorn = use(SchirmVorn) !== false && !verdeckt
  const sprecher = useSprecher(schritt, vorn && !klein && !tippt)
  const unten = ABSTAND.m + ueber + useSafeAreaInsets().bottom

  const dort = vorn ? naechster(schritte, schritt, ziele) : undefined
  useEffect(() => {
    if (dort) weiter(ort, { schritt: dort.id })
  }, [dort, ort])

  const danach = beimTipp(schritte, schritt, ziele)
  const weiterTippen = () =>
    weiter(
      ort,
      danach === 'ende' ? { schritt: schritt.id, fertig: true } : { schritt: danach?.id ?? schritt.id },
    )
  const ausblenden = (ausgeblendet: boolean) => weiter(ort, { schritt: schritt.id, ausgeblendet })
  const zeigen = () => {
    sprecher.spielen()
    ausblenden(false)
  }
  return (
    <View
      testID="pimo-figur"
      onLayout={({ nativeEvent: { layout } }) =>
        onPlatz(layout.height ? Math.round(layout.height) + unten + ABSTAND.s : 0)
      }
      style={[stil.ecke, { bottom: unten }]}
    >
      {tippt ? null : (
        <>
          {klein ? null : (
            <Blase
              {...{ label, schritt, sprecher }}
              von={schritte.length}
              onWeiter={danach && weiterTippen}
              onAusblenden={() => ausblenden(true)}
            />
          )}
          <Figur {...{ stand, klein, sprecher }} onZeigen={zeigen} />
        </>
      )}
    </View>
  )
}

function useTastatur(): boolean {
  const [offen, setOffen] = useState(false)
  useEffect(() => tastaturHoeren((hoehe) => setOffen(hoehe > 0)), [])
  return offen
}

const stil = StyleSheet.create({
  ecke: {
    position: 'absolute',
    right: ABSTAND.m,
    left: ABSTAND.m,
    alignItems: 'flex-end',
    gap: ABSTAND.s,
    pointerEvents: 'box-none',
  },
})
