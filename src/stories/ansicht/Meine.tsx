import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { publikumName } from '@/shell/schreibweise/publikumName'
import { t } from '@/shell/texte'
import type { Story } from '../typen'

interface Props {
  story: Story
  onZuschauer: () => void
}

/** What has become of the member's own story, and whom it is for. */
export function Meine({ story, onZuschauer }: Props) {
  const { zuschauer = 0, lesebestaetigung, reaktionen = [], sichtbarkeit, gruppe } = story
  return (
    <View style={stil.zeile}>
      <Tippflaeche
        role="button"
        aria-label={t('ew.gesehen_von', 'Gesehen von {n}', { n: zuschauer })}
        onPress={onZuschauer}
        style={stil.augen}
      >
        <Icon name="eye" size={22} color="#fff" />
        <Schrift staerke={700} farbe="#ffffff">
          {lesebestaetigung === false ? '–' : zuschauer}
        </Schrift>
      </Tippflaeche>
      <View style={stil.reaktionen}>
        {reaktionen.map(({ emoji, n }) => (
          <Schrift key={emoji} farbe="#ffffff">{`${emoji} ${n}`}</Schrift>
        ))}
      </View>
      {sichtbarkeit && (
        <Schrift art="neben" farbe="#e4dbea" numberOfLines={1} style={stil.fuer}>
          {publikumName(sichtbarkeit, gruppe)}
        </Schrift>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, padding: ABSTAND.l, minHeight: 60 },
  augen: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, minHeight: TIPP },
  reaktionen: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.m },
  fuer: { flexShrink: 1 },
})
