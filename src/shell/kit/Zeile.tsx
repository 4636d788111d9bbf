import { Pressable, StyleSheet, Text, View } from 'react-native'
import { t } from '../texte'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'

interface Props {
  label: string
  wert?: string | null
  onPress: () => void
  icon?: IconName
  hinweis?: string
  letzte?: boolean
}

/** A row of settings that leads to where its value is chosen. */
export function Zeile({ label, wert, onPress, icon, hinweis, letzte }: Props) {
  const text = wert || t('app.waehlen', 'Wählen')
  return (
    <Pressable
      role="button"
      aria-label={`${label}: ${text}`}
      onPress={onPress}
      style={({ pressed }) => [
        stil.zeile,
        // A breath of the text colour shows on both palettes.
        !letzte && { borderBottomWidth: 1, borderBottomColor: `${F.milch}0f` },
        pressed && { backgroundColor: `${F.milch}08` },
      ]}
    >
      {icon && <Icon name={icon} size={20} color={F.nebel} />}
      <View style={stil.text}>
        <Text style={[stil.label, { color: F.milch }]}>{label}</Text>
        {hinweis && <Text style={[stil.hinweis, { color: F.nebel }]}>{hinweis}</Text>}
      </View>
      <Text numberOfLines={1} style={[stil.wert, { color: wert ? F.nebel : F.korall }]}>
        {text}
      </Text>
      <Icon name="chevron-forward" size={18} color={F.linie} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 13, paddingHorizontal: 4 },
  text: { flex: 1, gap: 1 },
  label: { fontSize: 15, fontWeight: '600' },
  hinweis: { fontSize: 12 },
  wert: { maxWidth: '45%', fontSize: 14 },
})
