import { StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Person } from '@/shell/typen'
import { GrosseWege } from './GrosseWege'

interface Props {
  wer: Person
  /** Missing where the member can't call them yet. */
  onAnrufen?: (video: boolean) => void
}

/** A person, and both ways to call them. */
export function Rufzeile({ wer: { user_id, name, foto }, onAnrufen }: Props) {
  const einfach = useEinfach()
  return (
    <View style={stil.zeile}>
      <Rund name={name} uid={user_id} foto={foto} groesse={44} />
      <Schrift numberOfLines={1} farbe={onAnrufen ? 'milch' : 'nebel'} style={stil.name}>
        {name}
      </Schrift>
      {!onAnrufen ? null : einfach ? (
        <GrosseWege name={name} onAnrufen={onAnrufen} />
      ) : (
        <>
          <Rundknopf
            icon="call"
            label={`${t('wa.sprachanruf', 'Sprachanruf')}: ${name}`}
            groesse={44}
            onPress={() => onAnrufen(false)}
          />
          <Rundknopf
            icon="videocam"
            label={`${t('gc.videoanruf', 'Videoanruf')}: ${name}`}
            groesse={44}
            onPress={() => onAnrufen(true)}
          />
        </>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  // In large type the buttons find room below.
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.m },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 100 },
})
