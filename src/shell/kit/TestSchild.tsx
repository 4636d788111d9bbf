import { useRouter } from 'expo-router'
import { Pressable, StyleSheet, Text } from 'react-native'
import { t } from '../texte'
import { F, R } from '../thema'
import { Icon } from './Icon'

/** Marks a feature that only promoters see so far; a tap leads to where they report faults. */
export function TestSchild({ an }: { an: boolean }) {
  const router = useRouter()
  if (!an) return null
  return (
    <Pressable
      role="button"
      hitSlop={10}
      onPress={() => router.push('/support')}
      style={[stil.schild, { backgroundColor: F.warnBg }]}
    >
      <Icon name="flask-outline" size={13} color={F.warnText} />
      <Text style={[stil.text, { color: F.warnText }]}>
        {t('ui.test_schild', 'Test — nur für Promoter sichtbar · Fehler melden')}
      </Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  schild: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: R.pille,
  },
  text: { flexShrink: 1, fontSize: 11, fontWeight: '700' },
})
