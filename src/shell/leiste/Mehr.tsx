import { router } from 'expo-router'
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '../kit/Icon'
import { t } from '../texte'
import { F, R } from '../thema'
import { REITER_BILD } from './reiterBild'
import type { Reiter } from './reiterPlan'
import { useReiterPlan } from './useReiterPlan'

/** The tabs for which a crowded bar has no room. */
export function Mehr() {
  const { mehr } = useReiterPlan()
  const { top } = useSafeAreaInsets()
  return (
    <ScrollView contentContainerStyle={[stil.seite, { paddingTop: top + 16 }]}>
      <Text role="heading" style={[stil.titel, { color: F.milch }]}>
        {t('lm.titel', 'Mehr')}
      </Text>
      {mehr.map((reiter) => (
        <Zeile key={reiter} reiter={reiter} />
      ))}
      {mehr.length === 0 && (
        <Text style={{ color: F.nebel, fontSize: 15 }}>{t('lm.leer', 'Alles hat in der Leiste Platz.')}</Text>
      )}
    </ScrollView>
  )
}

function Zeile({ reiter }: { reiter: Reiter }) {
  const { titel, icon } = REITER_BILD[reiter]
  return (
    <Pressable
      role="button"
      aria-label={titel()}
      onPress={() => router.push(reiter === 'plus' ? '/neu' : `/(tabs)/${reiter}`)}
      style={({ pressed }) => [stil.zeile, { backgroundColor: pressed ? F.pflaumeHell : F.pflaume }]}
    >
      <Icon name={icon[1]} size={24} color={F.korall} />
      <Text style={[stil.label, { color: F.milch }]}>{titel()}</Text>
      <Icon name="chevron-forward" size={20} color={F.nebel} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  seite: { alignSelf: 'center', width: '100%', maxWidth: 640, padding: 16, gap: 10 },
  titel: { marginBottom: 6, fontSize: 24, fontWeight: '800' },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 58,
    padding: 16,
    borderRadius: R.mittel,
  },
  label: { flex: 1, fontSize: 16, fontWeight: '700' },
})
