import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { PersonFoto } from '../PersonFoto'
import type { Interessent } from '../typen'

interface Props {
  leute: readonly Interessent[]
  offen: boolean
  onPress: () => void
}

/** So many have room beside the heading on the smallest phone. */
const HOECHSTENS = 4

/** Who likes the member, as a row of faces that opens to their cards. */
export const Gesichter = ({ leute, offen, onPress }: Props) => (
  <Tippflaeche role="button" aria-expanded={offen} onPress={onPress} style={stil.zeile}>
    <Schrift art="neben" staerke={700} numberOfLines={1} style={stil.titel}>
      {`${t('ent.mag_dich', 'Mag dich')} · ${leute.length}`}
    </Schrift>
    <View aria-hidden style={stil.gesichter}>
      {leute.slice(0, HOECHSTENS).map(({ user_id, fotos, art }) => (
        <PersonFoto
          klein
          key={user_id}
          uid={user_id}
          foto={fotos[0]}
          style={[
            stil.gesicht,
            { borderColor: art === 'sehr' ? F.violett : F.nacht, backgroundColor: F.pflaumeHell },
          ]}
        />
      ))}
    </View>
    <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
  </Tippflaeche>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, marginHorizontal: RAND },
  titel: { flex: 1 },
  gesichter: { flexDirection: 'row', paddingLeft: ABSTAND.s },
  gesicht: { width: 48, height: 48, marginLeft: -ABSTAND.s, borderRadius: 24, borderWidth: 2 },
})
