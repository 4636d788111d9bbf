/*
 * Shows a camera in a sheet and hands on the first code that holds any text. What the camera reads
 * goes to lesen, which passes it through qrText, so that onText gets a search word or a path such
 * as /f/Ab12 and not the raw link. Opening and closing stay with the parent, through offen and
 * onZu.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { QrKamera } from '@/platform/kamera/QrKamera'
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
  // A ref and not state, because it changes at once: a second report of the code before the next
  // render is already turned away. Nothing here sets it back, so one mounted Kamera hands on one
  // code.
  const gelesen = useRef(false)

  function lesen(text: string) {
    // A blank reading returns before the mark is set and so doesn't use up the one chance.
    if (gelesen.current || !text.trim()) return
    gelesen.current = true
    onText(qrText(text))
  }

  return (
    <View style={stil.inhalt}>
      <QrKamera
        onCode={lesen}
        ohne={() => (
          <Hinweis
            art="warn"
            text={t('sg.qr_keine_kamera', 'Ohne Kamera kein Scannen — tippe den @Namen oder Code ein.')}
          />
        )}
        style={stil.kamera}
      >
        <Schrift art="neben" style={stil.mitte}>
          {t('sg.qr_text', 'Halte den VELUN-QR-Code einer Person in den Rahmen.')}
        </Schrift>
      </QrKamera>
    </View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.m },
  kamera: { height: 360, borderRadius: R.gross, overflow: 'hidden' },
  mitte: { textAlign: 'center' },
})
