import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { Einladen } from './useEinladen'

/** Friends whose list no app hands out come by a story, or by a code to scan. */
export function SnapchatKarte({ wege: { wege, teilen } }: { wege: Einladen }) {
  const [offen, setOffen] = useState(false)
  const { snapchat, qr } = wege.daten ?? {}
  return (
    <Karte titel={t('kf.snap_titel', 'Freunde von Snapchat')}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'kf.snap_text',
          'Snapchat gibt keine Freundesliste heraus. Teile deine Einladung in deiner Snap-Story — oder lass den QR-Code scannen.',
        )}
      </Schrift>
      <View style={stil.reihe}>
        <Knopf
          klein
          leise
          titel={t('kf.snap_teilen', 'Einladung teilen')}
          disabled={!snapchat}
          onPress={() => void teilen(snapchat)}
        />
        <Knopf
          klein
          leise
          titel={offen ? t('g.schliessen', 'Schliessen') : t('kf.qr', 'QR-Code zeigen')}
          disabled={!qr}
          onPress={() => setOffen(!offen)}
        />
      </View>
      {offen && qr ? (
        <View style={stil.code}>
          <Image source={{ uri: qr }} alt={t('kf.qr', 'QR-Code zeigen')} style={stil.qr} />
          <Schrift art="klein" farbe="nebel" style={stil.mittig}>
            {t('kf.qr_text', 'Mit der Kamera (auch in Snapchat) scannen — dein persönlicher Einladungslink.')}
          </Schrift>
        </View>
      ) : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  code: { alignItems: 'center', gap: ABSTAND.s },
  // A scanner needs the code dark on white, whatever the theme.
  qr: { width: 220, height: 220, borderRadius: R.mittel, backgroundColor: '#fff' },
  mittig: { textAlign: 'center' },
})
