import { StyleSheet, TextInput, View } from 'react-native'
import { t } from '../texte'
import { F, R } from '../thema'
import { Icon } from './Icon'

export function Suchfeld({ wert, onChange }: { wert: string; onChange: (text: string) => void }) {
  const hinweis = t('app.suchen', 'Suchen …')
  return (
    <View style={[stil.feld, { backgroundColor: F.nacht }]}>
      <Icon name="search" size={18} color={F.nebel} />
      <TextInput
        aria-label={hinweis}
        placeholder={hinweis}
        placeholderTextColor={F.nebel}
        autoCorrect={false}
        value={wert}
        onChangeText={onChange}
        style={[stil.text, { color: F.milch }]}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  feld: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14, borderRadius: R.pille },
  text: { flex: 1, minWidth: 0, paddingVertical: 11, fontSize: 16 },
})
