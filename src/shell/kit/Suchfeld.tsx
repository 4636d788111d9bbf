import { StyleSheet, TextInput, View } from 'react-native'
import { t } from '../texte'
import { F, R } from '../thema'
import { Icon } from './Icon'

export function Suchfeld({ wert, onChange }: { wert: string; onChange: (text: string) => void }) {
  const hinweis = t('app.suchen', 'Suchen …')
  return (
    <View style={stil.rahmen}>
      <TextInput
        aria-label={hinweis}
        placeholder={hinweis}
        placeholderTextColor={F.nebel}
        autoCorrect={false}
        value={wert}
        onChangeText={onChange}
        style={[stil.feld, { color: F.milch, backgroundColor: F.nacht }]}
      />
      {/* On the field, not beside it: the focus ring follows the whole pill. */}
      <View style={stil.lupe}>
        <Icon name="search" size={18} color={F.nebel} />
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { justifyContent: 'center' },
  feld: { paddingLeft: 40, paddingRight: 14, paddingVertical: 11, fontSize: 16, borderRadius: R.pille },
  lupe: { position: 'absolute', left: 14, pointerEvents: 'none' },
})
