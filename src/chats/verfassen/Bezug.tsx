import { StyleSheet, Text, View } from 'react-native'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Nachricht } from '../typen'
import { Zitat } from '../Zitat'
import type { Entwurf } from './entwurf'

interface Props {
  entwurf: Entwurf
  nachrichten?: readonly Nachricht[]
  onZu: () => void
}

/** Above the composer: the message that is being changed or answered. */
export function Bezug({ entwurf: { bearbeitet, antwortAuf }, nachrichten, onZu }: Props) {
  if (!bearbeitet && !antwortAuf) return null
  // Its author may have changed or deleted it since.
  const frage = nachrichten?.find(({ id }) => id === antwortAuf?.id) ?? antwortAuf
  return (
    <View style={stil.leiste}>
      <View style={stil.inhalt}>
        {bearbeitet ? (
          <Text numberOfLines={1} style={[stil.text, { color: F.milch }]}>
            ✎ {t('gc.bearbeiten', 'Bearbeiten')}: {bearbeitet.text}
          </Text>
        ) : frage ? (
          <Zitat a={{ ...frage, weg: frage.geloescht }} vonMir={false} />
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
