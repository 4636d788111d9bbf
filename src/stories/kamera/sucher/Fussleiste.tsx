import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { SCHATTEN } from './schatten'

interface Props {
  /** The shutter alone stays. */
  film: boolean
  onGalerie?: () => void
  onLinsen?: () => void
  /** The shutter. */
  children: ReactNode
}

export function Fussleiste({ film, onGalerie, onLinsen, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[stil.leiste, { paddingBottom: bottom + ABSTAND.xl }]}>
      {film ? null : (
        <Schrift art="neben" staerke={700} farbe="#ffffff" style={SCHATTEN}>
          {t('snap.halten', 'Antippen = Foto · Halten = Video')}
        </Schrift>
      )}
      <View style={stil.reihe}>
        <View style={stil.seite}>
          {onGalerie && !film ? (
            <Rundknopf
              aufBild
              icon="images"
              label={t('app.galerie', 'Aus der Galerie')}
              groesse={52}
              iconGroesse={24}
              onPress={onGalerie}
            />
          ) : null}
        </View>
        {children}
        <View style={stil.seite}>
          {onLinsen && !film ? (
            <Tippflaeche
              role="button"
              accessibilityHint={t(
                'snap.linsen_hinweis',
                'Öffnet die Kamera mit Linsen. Dein Gesicht wird nur auf dem Handy erkannt.',
              )}
              onPress={onLinsen}
              style={stil.linsen}
            >
              <View style={stil.linse}>
                <Icon name="happy-outline" size={24} color="#fff" />
              </View>
              <Schrift art="klein" staerke={700} farbe="#ffffff" style={SCHATTEN}>
                {t('snap.linsen_app', 'Linsen')}
              </Schrift>
            </Tippflaeche>
          ) : null}
        </View>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: ABSTAND.m,
    alignItems: 'center',
    paddingHorizontal: RAND,
    pointerEvents: 'box-none',
  },
  reihe: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  seite: { width: 96, alignItems: 'center' },
  // The circle stands level with the others, whatever hangs below it.
  linsen: { alignItems: 'center', gap: 2, marginBottom: -18 },
  linse: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.55)',
  },
})
