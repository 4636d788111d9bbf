import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useWeg } from '@/media/zoom/useWeg'
import type { useZoom } from '@/media/zoom/useZoom'
import { vorgelesenerTipp } from '@/platform/eingabe/vorleser'
import { t } from '@/shell/texte'
import { type Geste, gesteVon, HALTEN_MS } from './geste'

interface Props {
  zoom: ReturnType<typeof useZoom>
  breite: number
  /** The member has the focus in a text field. A browser takes it away before the finger lifts. */
  schreibt: boolean
  /** From here on no story may step away below the finger. */
  onBeruehrt: () => void
  onHalten: () => void
  onGeste: (geste: Geste) => void
}

/** Lies over the picture and takes all touches that nothing on it wants. */
export function Gestenflaeche({ zoom, breite, schreibt, onBeruehrt, onHalten, onGeste }: Props) {
  const flaeche = useRef<ViewInstance>(null)
  const weg = useWeg()
  const griff = useRef({ zoom: false, gehalten: false, schrieb: false })
  const wecker = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(wecker.current), [])

  return (
    <View
      ref={flaeche}
      role="button"
      aria-label={t('ew.weiter', 'Weiter')}
      {...vorgelesenerTipp(() => onGeste('weiter'))}
      onLayout={() => zoom.vermessen(flaeche.current)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(beruehrung) => {
        onBeruehrt()
        weg.beginnen(beruehrung)
        zoom.griff(beruehrung)
        griff.current = { zoom: zoom.will(beruehrung), gehalten: false, schrieb: schreibt }
        if (griff.current.zoom) return
        wecker.current = setTimeout(() => {
          griff.current.gehalten = true
          onHalten()
        }, HALTEN_MS)
      }}
      onResponderMove={(beruehrung) => {
        if (zoom.will(beruehrung)) {
          griff.current.zoom = true
          clearTimeout(wecker.current)
        }
        if (griff.current.zoom) zoom.bewegen(beruehrung, weg.bisher(beruehrung))
      }}
      onResponderRelease={(beruehrung) => {
        clearTimeout(wecker.current)
        const bisher = weg.bisher(beruehrung)
        const x = beruehrung.nativeEvent.locationX / breite
        const geste = gesteVon({ ...bisher, ...griff.current, x })
        if (geste === 'zoom') zoom.loslassen(beruehrung, bisher)
        onGeste(geste)
      }}
      onResponderTerminate={() => {
        clearTimeout(wecker.current)
        zoom.abbrechen()
        onGeste('losgelassen')
      }}
      style={stil.flaeche}
    />
  )
}

/** Else a browser scrolls the page with the finger, or marks what lies below. Phones don't know it, nor do the types. */
const OHNE_ROLLEN = { touchAction: 'none' }

const stil = StyleSheet.create({
  flaeche: { ...StyleSheet.absoluteFill, zIndex: 2, userSelect: 'none', ...OHNE_ROLLEN },
})
