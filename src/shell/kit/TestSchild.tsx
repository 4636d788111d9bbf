import { useRouter } from 'expo-router'
import { StyleSheet } from 'react-native'
import { t } from '../texte'
import { F, R } from '../thema'
import { Icon } from './Icon'
import { Schrift } from './Schrift'
import { Tippflaeche } from './Tippflaeche'

/** Marks a feature that only promoters see so far; a tap leads to where they report faults. */
export function TestSchild({ an }: { an: boolean }) {
  const router = useRouter()
  if (!an) return null
  return (
    <Tippflaeche
      role="button"
      onPress={() => router.push('/support')}
      style={[stil.schild, { backgroundColor: F.warnBg }]}
    >
      <Icon name="flask-outline" size={13} color={F.warnText} />
      <Schrift art="leiste" staerke={700} farbe="warnText" style={stil.text}>
        {t('ui.test_schild', 'Test — nur für Promoter sichtbar · Fehler melden')}
      </Schrift>
    </Tippflaeche>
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
  text: { flexShrink: 1 },
})
