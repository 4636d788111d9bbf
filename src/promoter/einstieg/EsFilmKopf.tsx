import { Image, StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Titel } from '@/shell/kit/seite/Titel'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'
import type { EinstiegStand } from '../typen'
import { balken } from './balken'

interface Props {
  st: EinstiegStand | null
  titel: string
  unter?: string
}

/** The top of each screen on a new member's way in, with how far they are. */
export const EsFilmKopf = ({ st, titel, unter }: Props) => (
  <View style={stil.kopf}>
    <View style={stil.marke}>
      <Image source={require('../../../assets/icon-klein.png')} style={stil.icon} alt="" />
      <Schrift staerke={800} farbe="korall" style={stil.name}>
        VELUN
      </Schrift>
    </View>
    {st ? (
      <View aria-hidden style={stil.balken}>
        {balken(st).map(({ name, voll }) => (
          <View key={name} style={[stil.teil, { backgroundColor: voll ? F.korall : F.pflaumeHell }]} />
        ))}
      </View>
    ) : null}
    <Titel text={titel} unter={unter} />
  </View>
)

const stil = StyleSheet.create({
  kopf: { gap: ABSTAND.l },
  marke: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  icon: { width: 32, height: 32, borderRadius: 8 },
  name: { letterSpacing: 3 },
  balken: { flexDirection: 'row', gap: ABSTAND.xs },
  teil: { flex: 1, height: 4, borderRadius: R.pille },
})
