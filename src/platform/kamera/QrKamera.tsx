import { Camera, CameraView } from 'expo-camera'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { qrLeserBereiten } from './qrLeser'

interface Props {
  /** Hears a code again and again for as long as the camera sees it. */
  onCode: (text: string) => void
  /** What stands there without the camera, with another way to allow it. */
  ohne: (erlauben: () => void) => ReactNode
  style: StyleProp<ViewStyle>
  /** Stands below the picture. */
  children?: ReactNode
}

/** Reads QR codes, once the member lets the app see. */
export function QrKamera({ onCode, ohne, style, children }: Props) {
  // Nothing until the member has answered: a refusal shown before would be none.
  const [darf, setDarf] = useState<boolean>()

  const erlauben = useCallback(
    () =>
      qrLeserBereiten()
        .then(() => Camera.requestCameraPermissionsAsync())
        .then(({ granted }) => setDarf(granted))
        .catch(() => setDarf(false)),
    [],
  )
  useEffect(() => void erlauben(), [erlauben])

  if (darf === undefined) return null
  if (!darf) return ohne(erlauben)
  return (
    <>
      {/* In a browser the picture has no height of its own. */}
      <View style={style}>
        <CameraView
          facing="back"
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => onCode(data)}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {children}
    </>
  )
}
