import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Camera, type CameraRef, useCameraDevice, usePhotoOutput } from 'react-native-vision-camera'
import {
  createFaceDetectorOutput,
  type Face,
  transformFacesToPreviewCoordinates,
} from 'react-native-vision-camera-face-detector'
import { type Gesicht, HOECHSTENS, type LinsenbildProps, TAKT_MS } from './typen'

/** With the first opening of a run the phone only begins to list its cameras. */
const KEINE_NACH_MS = 3000
/** By then the camera has gone over to the next finder, or closed. */
const LOSGELASSEN_MS = 3000

/** The phone's live picture, in which it finds faces by itself. */
export function Linsenbild({ ref, vorn, sucht, onGesichter, onFehler }: LinsenbildProps) {
  const kamera = useRef<CameraRef>(null)
  const geraet = useCameraDevice(vorn ? 'front' : 'back')
  const fotos = usePhotoOutput({ containerFormat: 'jpeg' })
  const zuletzt = useRef(0)
  const fehler = useEffectEvent(onFehler)
  const gefunden = useEffectEvent((gesichter: Face[]) => {
    const nun = Date.now()
    if (nun - zuletzt.current < TAKT_MS || !kamera.current?.preview) return
    zuletzt.current = nun
    try {
      onGesichter(
        transformFacesToPreviewCoordinates(gesichter, kamera.current).slice(0, HOECHSTENS).map(gesicht),
      )
    } catch {
      // Until the preview has its first picture, no place can be told in it.
    }
  })
  // One for each side, and no other: the camera begins anew with a new one.
  const [finder, setFinder] = useState<ReturnType<typeof createFaceDetectorOutput>>()
  useEffect(() => {
    const neuer = createFaceDetectorOutput({
      cameraFacing: vorn ? 'front' : 'back',
      mirrorMode: vorn ? 'on' : 'off',
      autoMode: true,
      performanceMode: 'fast',
      runLandmarks: true,
      minFaceSize: 0.15,
      trackingEnabled: true,
      onFacesDetected: (gesichter) => gefunden(gesichter),
      // The next picture may do better.
      onError: () => undefined,
    })
    setFinder(neuer)
    return () => void setTimeout(() => loslassen(neuer), LOSGELASSEN_MS)
  }, [vorn])

  useEffect(() => {
    if (geraet) return
    const uhr = setTimeout(() => fehler(), KEINE_NACH_MS)
    return () => clearTimeout(uhr)
  }, [geraet])

  useImperativeHandle(ref, () => ({
    async foto() {
      const foto = await fotos.capturePhoto({ flashMode: 'off', enableShutterSound: false }, {})
      try {
        const pfad = await foto.saveToTemporaryFileAsync()
        return {
          uri: `file://${pfad.replace(/^file:\/\//, '')}`,
          mime: 'image/jpeg',
          // The sensor lies on its side; the file is turned.
          breite: Math.min(foto.width, foto.height),
          hoehe: Math.max(foto.width, foto.height),
        }
      } finally {
        foto.dispose()
      }
    },
  }))

  if (!geraet) return null
  return (
    <Camera
      ref={kamera}
      isActive
      device={geraet}
      mirrorMode={vorn ? 'on' : 'off'}
      resizeMode="cover"
      outputs={sucht && finder ? [fotos, finder] : [fotos]}
      onError={onFehler}
      style={StyleSheet.absoluteFill}
    />
  )
}

function loslassen(finder: ReturnType<typeof createFaceDetectorOutput>) {
  try {
    finder.dispose()
  } catch {
    // It ends its thread by a call that older Androids may lack; by then the finder itself is closed.
  }
}

const gesicht = ({ bounds, rollAngle, landmarks }: Face): Gesicht => ({
  left: bounds.x,
  top: bounds.y,
  width: bounds.width,
  height: bounds.height,
  roll: rollAngle,
  linkesAuge: landmarks?.LEFT_EYE,
  rechtesAuge: landmarks?.RIGHT_EYE,
})
