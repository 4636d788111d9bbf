import { View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Reihe } from './Reihe'

/** Whom one meets here: people on cards, or in their short videos. */
export function Ansichten() {
  const { an } = useFunktionen()
  const gehen = useGehen()
  if (!an('kurzvideos')) return null
  return (
    <View role="tablist">
      <Reihe>
        <Chip rolle="tab" an text={t('kv.personen', 'Personen')} />
        <Chip rolle="tab" text={t('kv.titel', 'Videos')} onPress={() => gehen('/videos')} />
      </Reihe>
    </View>
  )
}
