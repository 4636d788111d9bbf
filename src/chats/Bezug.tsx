import { StyleSheet, Text, View } from 'react-native'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Entwurf } from './entwurf'
import { Zitat } from './Zitat'

interface Props {
  entwurf: Entwurf
  name: string
  onZu: () => void
}

/** Above the composer: the message that is being changed or answered. */
export function Bezug({ entwurf: { bearbeitet, antwortAuf }, name, onZu }: Props) {
  if (!bearbeitet && !antwortAuf) return null
  return (
    <View style={stil.leiste}>
      <View style={stil.inhalt}>
        {bearbeitet ? (
          <Text numberOfLines={1} style={[stil.text, { color: F.milch }]}>
            ✎ {t('gc.bearbeiten', 'Bearbeiten')}: {bearbeitet.text}
          </Text>
        ) : antwortAuf ? (
          <Zitat a={{ ...antwortAuf, medium: Boolean(antwortAuf.medium) }} vonMir={false} name={name} />
        ) : null}
      </View>
      <Rundknopf icon="close" label={t('g.abbrechen', 'Abbrechen')} groesse={34} onPress={onZu} />
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14, paddingTop: 8 },
  inhalt: { flex: 1 },
  text: { fontSize: 14 },
})
