import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** Whom one meets here: people on cards, or in their short videos. */
export function Ansichten() {
  const { an } = useFunktionen()
  const gehen = useGehen()
  if (!an('kurzvideos')) return null
  return (
    <View role="tablist" style={stil.reihe}>
      <Chip rolle="tab" an text={t('kv.personen', 'Personen')} />
      <Chip rolle="tab" text={t('kv.titel', 'Videos')} onPress={() => gehen('/videos')} />
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', gap: ABSTAND.s, paddingHorizontal: RAND },
})
