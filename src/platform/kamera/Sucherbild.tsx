import { CameraView } from 'expo-camera'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

export interface Bilddatei {
  uri: string
  mime: string
  breite: number
  hoehe: number
}

export interface Sucherkamera {
  foto: () => Promise<Bilddatei>
  /** Films until it is stopped, at most for so many seconds. Resolves at its end; without a file to nothing. */
  filmen: (sekunden: number) => Promise<Bilddatei | undefined>
  /** It may come before the film has begun, and be lost: whoever waits for the end says it again. */
  stoppen: () => void
  /** In browsers the live picture itself, for what reads it. */
  bild?: () => HTMLVideoElement | null
}

export interface SucherbildProps {
  ref: Ref<Sucherkamera>
  vorn: boolean
  /** Gets ready to film. */
  film: boolean
  blitz: boolean
  stumm: boolean
  /** It can take a photo, or film, as asked. */
  onBereit: () => void
  /** It can't start. */
  onFehler: () => void
}

const QUALITAET = 0.85
const FRIST_MS = 3000

/** What the phone's camera sees. */
export function Sucherbild({ ref, vorn, film, blitz, stumm, onBereit, onFehler }: SucherbildProps) {
  const kamera = useRef<CameraView>(null)
  const [{ da, melden }] = useState(() => {
    let melden = () => {}
    const da = new Promise<void>((bereit) => {
      melden = bereit
    })
    return { da, melden }
  })

  useImperativeHandle(ref, () => ({
    async foto() {
      // Whoever is quicker than the camera gets their photo too.
      await Promise.race([da, new Promise((weiter) => setTimeout(weiter, FRIST_MS))])
      const bild = await kamera.current?.takePictureAsync({ quality: QUALITAET })
      if (!bild) throw new Error()
      return { uri: bild.uri, mime: 'image/jpeg', breite: bild.width || 3, hoehe: bild.height || 4 }
    },
    async filmen(sekunden) {
      const datei = await kamera.current?.recordAsync({ maxDuration: sekunden })
      return datei && { uri: datei.uri, mime: 'video/mp4', breite: 720, hoehe: 1280 }
    },
    stoppen: () => kamera.current?.stopRecording(),
  }))

  return (
    <CameraView
      ref={kamera}
      facing={vorn ? 'front' : 'back'}
      mirror={vorn}
      mode={film ? 'video' : 'picture'}
      videoQuality="720p"
      mute={stumm}
      flash={blitz && !vorn ? 'on' : 'off'}
      enableTorch={blitz && !vorn && film}
      onCameraReady={() => {
        melden()
        onBereit()
      }}
      onMountError={onFehler}
      style={StyleSheet.absoluteFill}
    />
  )
}
