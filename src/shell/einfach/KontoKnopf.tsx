import { router } from 'expo-router'
import { Pressable, StyleSheet, Text } from 'react-native'
import { Rund } from '../kit/bild/Rund'
import { useKonto } from '../konto/KontoProvider'
import { t } from '../texte'
import { F, R } from '../thema'
import { EINFACH_TIPP } from './einfach'

/** Leads to the account where simple mode has no tab for it. */
export function KontoKnopf() {
  const { me } = useKonto()
  return (
    <Pressable
      role="button"
      onPress={() => router.navigate('/konto')}
      style={({ pressed }) => [
        stil.knopf,
        { backgroundColor: F.pflaume, borderColor: F.milch },
        pressed && stil.gedrueckt,
      ]}
    >
      <Rund name={me?.display_name} uid={me?.id} groesse={46} />
      <Text style={[stil.text, { color: F.milch }]}>{t('ea.konto', 'Mein Konto')}</Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  knopf: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    gap: 10,
    minHeight: EINFACH_TIPP,
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 18,
    borderWidth: 2,
    borderRadius: R.pille,
  },
  gedrueckt: { opacity: 0.8 },
  text: { flexShrink: 1, fontSize: 19, fontWeight: '800' },
})
