import { useRef, useState } from 'react'
import { type GestureResponderEvent, Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { ausschnitt, type Flaeche, gefuellt, gezoomt, groesse, mittig } from './ausschnitt'

interface Props {
  uri: string
  bild: Flaeche
  aspect: readonly [breite: number, hoehe: number]
  /** Hears the chosen part of the picture in its own dots, or null when the member cancels. */
  onFertig: (teil: ReturnType<typeof ausschnitt> | null) => void
}

/** Lets the member move and zoom a picture under a frame. */
export function Zuschnitt({ uri, bild, aspect, onFertig }: Props) {
  const rahmen = useRahmen(aspect)
  const [lage, setLage] = useState(() => mittig(bild, rahmen))
  const zoomen = (faktor: number) => setLage((bisher) => gezoomt(bild, rahmen, bisher, faktor))
  const ziehen = useZiehen(
    (x, y) => setLage((bisher) => gefuellt(bild, rahmen, { ...bisher, x: bisher.x + x, y: bisher.y + y })),
    zoomen,
  )
  // A turned phone changes the frame under the picture.
  const { x, y, zoom } = gefuellt(bild, rahmen, lage)
  const { breite, hoehe } = groesse(bild, rahmen, zoom)

  return (
    <Schicht onZu={() => onFertig(null)}>
      <View role="dialog" aria-modal style={[stil.seite, { backgroundColor: F.nacht }]}>
        <Schrift role="heading" groesse={18} staerke={800}>
          {t('app.zuschneiden', 'Ausschnitt wählen')}
        </Schrift>
        <View
          {...ziehen}
          testID="ausschnitt"
          style={[stil.rahmen, { width: rahmen.breite, height: rahmen.hoehe, backgroundColor: F.pflaume }]}
        >
          <Image
            source={{ uri }}
            style={{ width: breite, height: hoehe, transform: [{ translateX: x }, { translateY: y }] }}
          />
        </View>
        <View style={stil.reihe}>
          <Rundknopf
            icon="remove"
            label={t('app.kleiner', 'Kleiner')}
            groesse={48}
            onPress={() => zoomen(1 / 1.25)}
          />
          <Rundknopf
            icon="add"
            label={t('app.groesser', 'Grösser')}
            groesse={48}
            onPress={() => zoomen(1.25)}
          />
        </View>
        <View style={stil.reihe}>
          <Knopf
            leise
            titel={t('g.abbrechen', 'Abbrechen')}
            onPress={() => onFertig(null)}
            style={stil.knopf}
          />
          <Knopf
            titel={t('profil.uebernehmen', 'Übernehmen')}
            onPress={() => onFertig(ausschnitt(bild, rahmen, { x, y, zoom }))}
            style={stil.knopf}
          />
        </View>
      </View>
    </Schicht>
  )
}

/** As large as the window allows beside the buttons. */
function useRahmen([breite, hoehe]: Props['aspect']): Flaeche {
  const fenster = useWindowDimensions()
  const b = Math.min(fenster.width - 40, 480, ((fenster.height - 240) * breite) / hoehe)
  return { breite: b, hoehe: (b * hoehe) / breite }
}

/** One finger moves by what it has gone since the last event, two zoom by how far they have parted. */
function useZiehen(bewegen: (x: number, y: number) => void, zoomen: (faktor: number) => void) {
  const zuletzt = useRef({ x: 0, y: 0, abstand: 0 })

  const lesen = ({ nativeEvent: { touches, pageX, pageY } }: GestureResponderEvent) => {
    const [a, b] = touches
    if (!a || !b) return { x: pageX, y: pageY, abstand: 0 }
    return {
      x: (a.pageX + b.pageX) / 2,
      y: (a.pageY + b.pageY) / 2,
      abstand: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
    }
  }

  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: (ereignis: GestureResponderEvent) => {
      zuletzt.current = lesen(ereignis)
    },
    onResponderMove: (ereignis: GestureResponderEvent) => {
      const vorher = zuletzt.current
      const jetzt = lesen(ereignis)
      zuletzt.current = jetzt
      // A finger that comes or goes moves the middle by a leap.
      if (Boolean(vorher.abstand) !== Boolean(jetzt.abstand)) return
      bewegen(jetzt.x - vorher.x, jetzt.y - vorher.y)
      if (vorher.abstand) zoomen(jetzt.abstand / vorher.abstand)
    },
  }
}

const stil = StyleSheet.create({
  seite: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 20 },
  rahmen: { overflow: 'hidden', borderRadius: R.mittel },
  reihe: { flexDirection: 'row', gap: ABSTAND.s },
  // Both fit on a narrow phone in large type.
  knopf: { paddingHorizontal: ABSTAND.l },
})
