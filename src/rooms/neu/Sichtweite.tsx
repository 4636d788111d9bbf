import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Entwurf } from './eroeffnen'

interface Props {
  art: Entwurf['art']
  geschuetzt: boolean
  onWahl: (art: Entwurf['art']) => void
}

/** Who finds the room. */
export const Sichtweite = ({ art, geschuetzt, onWahl }: Props) => (
  <View style={stil.wahl}>
    <Schrift art="neben" staerke={600}>
      {t('ui.raum_art', 'Wer findet den Raum?')}
    </Schrift>
    <View style={stil.chips}>
      <Chip
        rolle="radio"
        text={t('ui.art_privat', 'Privat — nur mit Einladung')}
        an={art === 'privat'}
        onPress={() => onWahl('privat')}
      />
      <Chip
        rolle="radio"
        text={t('rs.art_oeffentlich_kurz', 'Öffentlich — wird geprüft')}
        an={art === 'offen'}
        onPress={() => onWahl('offen')}
      />
    </View>
    <Schrift art="neben" farbe="nebel">
      {art === 'offen'
        ? t(
            'rs.art_oeffentlich_t',
            'Alle im Thema finden ihn. Wird vor dem Erscheinen geprüft. Eröffnen dürfen VELUN-Partner und Gastgeber eines grossen Raums.',
          )
        : t(
            'rs.art_privat_t',
            'Nur mit deiner Einladung — Link, QR oder aus deinen Verbindungen. Für alle anderen gibt es ihn nicht.',
          )}
    </Schrift>
    {geschuetzt && (
      <Hinweis
        art="warn"
        text={t(
          'rs.geschuetzt_regeln',
          'Geschützter Bereich: nur Leute mit Zugang sehen den Raum, kein Ort, kein Titelbild. Öffentliche Räume werden immer geprüft.',
        )}
      />
    )}
  </View>
)

const stil = StyleSheet.create({
  wahl: { gap: ABSTAND.m },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
