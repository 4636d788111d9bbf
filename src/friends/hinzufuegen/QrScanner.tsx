import { Camera, CameraView } from 'expo-camera'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { qrLeserBereiten } from '@/platform/kamera/qrLeser'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { qrText } from './qrText'

interface Props {
  offen: boolean
  onZu: () => void
  /** Gets what the first code leads to. */
  onText: (text: string) => void
}

/** Reads a person's code by the camera. */
export const QrScanner = ({ offen, onZu, onText }: Props) => (
  <Blatt hoch offen={offen} titel={t('sg.qr_scannen', 'QR-Code scannen')} onClose={onZu}>
    <Kamera onText={onText} />
  </Blatt>
)

function Kamera({ onText }: Pick<Props, 'onText'>) {
  // Nothing until the member has answered: a refusal shown before would be none.
  const [darf, setDarf] = useState<boolean>()
  const gelesen = useRef(false)

  useEffect(() => {
    qrLeserBereiten()
      .then(() => Camera.requestCameraPermissionsAsync())
      .then(({ granted }) => setDarf(granted))
      .catch(() => setDarf(false))
  }, [])

  function lesen({ data }: { data: string }) {
    if (gelesen.current || !data.trim()) return
    gelesen.current = true
    onText(qrText(data))
  }

  if (darf === undefined) return null
  return (
    <View style={stil.inhalt}>
      {darf ? (
        <>
          <CameraView
            facing="back"
            barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
            onBarcodeScanned={lesen}
            style={stil.kamera}
          />
          <Schrift art="neben" style={stil.mitte}>
            {t('sg.qr_text', 'Halte den VELUN-QR-Code einer Person in den Rahmen.')}
          </Schrift>
        </>
      ) : (
        <Hinweis
          art="warn"
          text={t('sg.qr_keine_kamera', 'Ohne Kamera kein Scannen — tippe den @Namen oder Code ein.')}
        />
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.m },
  kamera: { height: 360, borderRadius: R.gross, overflow: 'hidden' },
  mitte: { textAlign: 'center' },
})
