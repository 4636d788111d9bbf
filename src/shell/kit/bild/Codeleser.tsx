import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { QrKamera } from '@/platform/kamera/QrKamera'
import { t } from '../../texte'
import { R } from '../../thema'
import { Knopf } from '../Knopf'
import { Schrift } from '../Schrift'

interface Props {
  /** Hears a code again and again for as long as the camera sees it. */
  onCode: (text: string) => void
  /** What the camera is for, while it may not look. */
  ohne: string
  /** Stands below the picture. */
  children?: ReactNode
}

/** The camera as one way among others to take a QR code in. */
export const Codeleser = ({ onCode, ohne, children }: Props) => (
  <QrKamera
    onCode={onCode}
    ohne={(erlauben) => (
      <>
        <Schrift art="neben">{ohne}</Schrift>
        <Knopf
          klein
          leise
          icon="camera"
          titel={t('app.ci_kamera_knopf', 'Kamera erlauben')}
          onPress={erlauben}
          style={stil.knopf}
        />
      </>
    )}
    style={stil.kamera}
  >
    {children}
  </QrKamera>
)

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start' },
  kamera: { height: 300, borderRadius: R.mittel, overflow: 'hidden', backgroundColor: '#000' },
})
