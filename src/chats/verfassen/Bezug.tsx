import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { Zitat } from '../Zitat'
import type { Entwurf } from './entwurf'

interface Props extends Pick<Entwurf, 'bearbeitet' | 'antwortAuf'> {
  onZu: () => void
}

/** Above the composer: the message that is being changed or answered. */
export function Bezug({ bearbeitet, antwortAuf, onZu }: Props) {
  if (!bearbeitet && !antwortAuf) return null
  return (
    <View style={stil.leiste}>
      <View style={stil.inhalt}>
        {bearbeitet ? (
          <View style={stil.bearbeitet}>
            <Icon name="create-outline" size={18} color={F.nebel} />
            <Schrift art="neben" numberOfLines={1} style={stil.text}>
              {angabe(t('gc.bearbeiten', 'Bearbeiten'), bearbeitet.text)}
            </Schrift>
          </View>
        ) : antwortAuf ? (
          <Zitat a={{ ...antwortAuf, weg: antwortAuf.geloescht }} vonMir={false} />
        ) : null}
      </View>
      <Rundknopf icon="close" label={t('g.abbrechen', 'Abbrechen')} groesse={34} onPress={onZu} />
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    paddingTop: ABSTAND.s,
  },
  inhalt: { flex: 1 },
  bearbeitet: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  text: { flex: 1 },
})
