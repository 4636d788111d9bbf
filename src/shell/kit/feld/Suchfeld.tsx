import { type StyleProp, StyleSheet, TextInput, type TextStyle, View } from 'react-native'
import { EINFACH_TIPP, sg, useEinfach } from '../../einfach/einfach'
import { TIPP } from '../../masse'
import { t } from '../../texte'
import { F, R } from '../../thema'
import { Icon } from '../Icon'
import { Tippflaeche } from '../Tippflaeche'

interface Props {
  wert: string
  onChange: (text: string) => void
  hinweis?: string
  /** Takes the focus as it appears. */
  fokus?: boolean
  /** Of the field itself, which stands out from a sheet by default. */
  style?: StyleProp<TextStyle>
}

export function Suchfeld({ wert, onChange, hinweis = t('app.suchen', 'Suchen …'), fokus, style }: Props) {
  const einfach = useEinfach()
  const masse = {
    minHeight: einfach ? EINFACH_TIPP : TIPP,
    fontSize: sg(16, einfach),
    // Room for the button that empties it, which else would cut the hint.
    paddingRight: wert ? 44 : 14,
  }
  return (
    <View style={stil.rahmen}>
      <TextInput
        aria-label={hinweis}
        placeholder={hinweis}
        placeholderTextColor={F.nebel}
        autoCorrect={false}
        autoFocus={fokus}
        returnKeyType="search"
        value={wert}
        onChangeText={onChange}
        style={[stil.feld, masse, { color: F.milch, backgroundColor: F.nacht }, style]}
      />
      {/* On the field, not beside it: the focus ring follows the whole pill. */}
      <View style={stil.lupe}>
        <Icon name="search" size={18} color={F.nebel} />
      </View>
      {wert ? (
        <Tippflaeche
          role="button"
          aria-label={t('g.abbrechen', 'Abbrechen')}
          onPress={() => onChange('')}
          style={stil.leeren}
        >
          <Icon name="close-circle" size={20} color={F.nebel} />
        </Tippflaeche>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { justifyContent: 'center' },
  feld: { paddingLeft: 40, paddingVertical: 10, borderRadius: R.pille },
  lupe: { position: 'absolute', left: 14, pointerEvents: 'none' },
  leeren: {
    position: 'absolute',
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
