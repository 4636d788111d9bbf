import { Camera, CameraView } from 'expo-camera'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Datei } from '@/platform/datei/dateiTeil'
import { useEinfach } from '@/shell/einfach/einfach'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  /** What the button says. */
  titel: string
  laedt: boolean
  onBild: (bild: Datei) => void
}

/** The running camera towards the member: what it takes is of now, and no file. */
export function Selfiekamera({ titel, laedt, onBild }: Props) {
  // The button has to be in sight while the member holds the gesture.
  const maxWidth = Math.min(260, useWindowDimensions().height * (useEinfach() ? 0.27 : 0.35))
  const kamera = useRef<CameraView>(null)
  const [zustand, setZustand] = useState<'fragt' | 'startet' | 'bereit' | 'gesperrt'>('fragt')
  const [nimmtAuf, setNimmtAuf] = useState(false)

  useEffect(() => {
    Camera.requestCameraPermissionsAsync()
      .then(({ granted }) => setZustand(granted ? 'startet' : 'gesperrt'))
      .catch(() => setZustand('gesperrt'))
  }, [])

  async function aufnehmen() {
    setNimmtAuf(true)
    const bild = await kamera.current
      ?.takePictureAsync({ quality: 0.85, imageType: 'jpg', shutterSound: false })
      .catch(() => undefined)
    setNimmtAuf(false)
    if (bild) onBild({ uri: bild.uri, name: 'selfie.jpg', typ: 'image/jpeg' })
  }

  if (zustand === 'gesperrt') {
    return <Hinweis art="fehler" text={t('app.kein_kamera', 'Kein Kamerazugriff.')} />
  }
  return (
    <View style={stil.inhalt}>
      <View style={[stil.rahmen, { maxWidth, backgroundColor: F.nacht }]}>
        {zustand !== 'fragt' && (
          <CameraView
            ref={kamera}
            facing="front"
            onCameraReady={() => setZustand('bereit')}
            onMountError={() => setZustand('gesperrt')}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <Knopf
        icon="camera"
        titel={titel}
        disabled={zustand !== 'bereit'}
        laedt={laedt || nimmtAuf}
        onPress={aufnehmen}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m },
  rahmen: {
    alignSelf: 'center',
    width: '100%',
    aspectRatio: 4 / 5,
    borderRadius: R.gross,
    overflow: 'hidden',
  },
})
