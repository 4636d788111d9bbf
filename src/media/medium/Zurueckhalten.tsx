import { useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { ausgang } from '@/shell/ausgang/ausgang'
import { stockt } from '@/shell/ausgang/haengt'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'

/** Keeps a picture here that is just leaving, until all of it has left. One that is stuck has its own ways on. */
export function Zurueckhalten({ id }: { id: string }) {
  const moeglich = useSyncExternalStore(ausgang.hoeren, () =>
    ausgang.alle().some((einer) => einer.id === id && einer.laeuft && einer.anteil !== 1 && !stockt(einer)),
  )
  return moeglich ? (
    <Rundknopf
      icon="close"
      label={t('app.verwerfen', 'Verwerfen')}
      aufBild
      groesse={28}
      iconGroesse={16}
      onPress={() => ausgang.verwerfen(id)}
      style={stil.knopf}
    />
  ) : null
}

const stil = StyleSheet.create({ knopf: { position: 'absolute', top: 6, right: 6 } })
